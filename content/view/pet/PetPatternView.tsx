/*
 * Frames the shared pattern panel as a pet window, leaving the behaviour to its script.
 */
import { Window } from '@content/kit';
import { PatternPanel } from '@content/prefab/pattern/panel';

export default (
  <Window id="PetPatternView" title="宠物战纹" script="game/module/pet/PetPatternScript" height={1056}>
    <PatternPanel at={[18, 62]} />
  </Window>
);
