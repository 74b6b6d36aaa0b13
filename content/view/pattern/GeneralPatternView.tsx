/*
 * Joins the list of heroes' heads and the pattern panel in one window; the panel starts right
 * where the heads end.
 */
import { Window } from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { PatternPanel } from '@content/prefab/pattern/panel';

export default (
  <Window id="GeneralPatternView" title="战纹" script="game/module/general/pattern/GeneralPatternScript">
    <HeroHeadList at={[18, 58]} />
    <PatternPanel at={[18, 58 + HEADS_HEIGHT]} />
  </Window>
);
