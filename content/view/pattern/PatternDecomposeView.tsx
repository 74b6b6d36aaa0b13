/*
 * Lets the player select several patterns to decompose, either in the grid or by star through two
 * check boxes, and shows a count of them.
 */
import { CheckBox, GoldButton, Note, Text, Window } from '@content/kit';
import { PatternGrid } from '@content/prefab/pattern/cells';

/**
 * The grid ends at 112 + 684 = 796, 10 above the check boxes.
 */
export default (
  <Window
    id="PatternDecomposeView"
    title="战纹分解"
    height={984}
    script="game/module/general/pattern/PatternDecomposeScript"
  >
    <Note text="分解可得战纹精华，强化所用的精华全数返还" at={[28, 72]} />
    <Text id="labelCount" right={28} y={68} />
    <PatternGrid select="multiple" x={26} y={112} height={684} />
    <CheckBox id="checkThree" caption="三星及以下" centerX={-110} y={806} />
    <CheckBox id="checkFour" caption="四星" centerX={130} y={806} />
    <GoldButton id="btnDecompose" plate="l" caption="分 解" centerX={0} bottom={26} />
  </Window>
);
