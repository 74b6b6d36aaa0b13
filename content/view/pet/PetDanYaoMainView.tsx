/*
 * Puts the pill panel into a window for pets, with a script of its own.
 */
import { Window } from '@content/kit';
import { PillPanel } from '@content/prefab/general/pillPanel';

export default (
  <Window id="PetDanYaoMainView" script="game/module/pet/PetDanYaoMainScript" title="宠物丹药" height={1056}>
    <PillPanel at={[18, 62]} />
  </Window>
);
