/*
 * Puts the pill panel under the row of hero heads; both start from the window's offset of [18,
 * 58].
 */
import { Window } from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { PillPanel } from '@content/prefab/general/pillPanel';

export default (
  <Window id="GeneralDanYaoMainView" script="game/module/general/danyao/GeneralDanYaoMainScript" title="丹药">
    <HeroHeadList redIds={[100250, 100251, 100252, 100253]} at={[18, 58]} />
    <PillPanel at={[18, 58 + HEADS_HEIGHT]} />
  </Window>
);
