/*
 * Describes a popup in which the player ticks prizes in a three-column list and confirms the
 * choice with one button.
 */
import { GoldButton, HBox, ink, Paper, PaperText, Popup, VirtualList } from '@content/kit';

/**
 * The list allows multiple selection, and the number two stands only in the heading, so the limit
 * and labelCount are matters for the script.
 */
export default (
  <Popup title="自选奖励" height={600} script="game/module/activity/act34/Activity34SelectView">
    <Paper at={[20, 60, 560, 424]}>
      <HBox left={0} right={0} y={20} height={40} gap={8} align="center" justify="center">
        <PaperText text="请选择两件珍宝" fontSize={26} bold />
        <PaperText id="labelCount" fontSize={26} bold color={ink.goodOnPaper} />
      </HBox>
      <VirtualList
        id="candidates"
        item="prefab/activity/act34/Activity34Item"
        cell={[160, 156]}
        columns={3}
        select="multiple"
        at={[30, 76, 500, 330]}
      />
    </Paper>
    <GoldButton id="btnOk" caption="选择" centerX={0} bottom={26} />
  </Popup>
);
