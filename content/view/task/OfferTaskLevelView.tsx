/*
 * Lays out the popup that compares the present bounty level with the next, on two sheets of the
 * same shape with an arrow between.
 */
import { HBox, Image, ink, Paper, PaperNote, PaperText, Popup, piece, Text, VBox } from '@content/kit';
import { onPaper } from '@/core/const/palette';

/**
 * The labels inside have the same ids on both sheets, so they must be looked up through the
 * sheet's own id. The four qualities take colours 2 to 5 of the palette, as `index + 2`.
 */
const LevelSheet = ({ id, caption }: { id: string; caption: string }) => (
  <Paper id={id} size={[250, 340]}>
    <PaperNote text={caption} centerX={0} y={20} />
    <PaperText id="labelLevels" fontSize={36} bold color={ink.accentOnPaper} centerX={0} y={48} />
    <HBox left={0} right={0} y={104} justify="center">
      <PaperText text="每日任务数：" />
      <PaperText id="labelTotals" bold />
    </HBox>
    <PaperNote text="可出现的品质" centerX={0} y={152} />
    <VBox id="columns" x={100} y={188} gap={6}>
      {['普通', '稀有', '精英', '史诗'].map((words, index) => (
        <PaperText text={words} bold color={onPaper.quality[index + 2]} />
      ))}
    </VBox>
  </Paper>
);

/**
 * The condition and the words for the top level share one place at the foot, so one must be hidden
 * while the other shows.
 */
export default (
  <Popup title="悬赏等级" size={[640, 490]} script="game/module/task/OfferTaskLevelViewScript">
    <HBox left={0} right={0} y={64} height={340} gap={14} align="center" justify="center">
      <LevelSheet id="boxNow" caption="当前等级" />
      <Image id="imageArrow" skin={piece('arrow-next')} />
      <LevelSheet id="boxNext" caption="下一等级" />
    </HBox>
    <Text id="labelCondition" centerX={0} bottom={34} />
    <Text id="labelTop" text="已满级" bold color={ink.heading} centerX={0} bottom={34} />
  </Popup>
);
