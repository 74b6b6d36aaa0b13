/*
 * Lays out a popup for choosing how many missed turns to take back. A slider and a pair of step
 * buttons set the count, and the figures around them show the most allowed, the present choice and
 * its cost. The numbers are empty here and come from the script.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  Paper,
  PaperText,
  Popup,
  piece,
  Text,
} from '@content/kit';

/**
 * The row spans the sheet and centres its parts, so it stays in the middle however long the number
 * gets.
 */
const Figure = ({ id, caption, unit, y }: { id: string; caption: string; unit?: string; y: number }) => (
  <HBox left={0} right={0} y={y} height={36} gap={8} align="center" justify="center">
    <PaperText text={caption} />
    <PaperText id={id} fontSize={28} bold color={ink.goodOnPaper} />
    {unit !== undefined && <PaperText text={unit} />}
  </HBox>
);

/**
 * The bar starts with no width, for the slider's script to stretch. Bubble and knob are anchored
 * at their middle, so the same x puts one over the other. The step buttons are placed by their
 * middle too: the left one spans 22 to 78, and a knob centred on the track's start at 110 reaches
 * just to 78.
 */
export default (
  <Popup title="资源找回" size={[600, 590]} script="game/module/dailytask/RetrieveView">
    <Paper at={[20, 60, 560, 410]}>
      <PaperText id="labelName" fontSize={32} bold color={ink.accentOnPaper} centerX={0} y={24} />
      <Figure id="labelMost" caption="今日最大可追回" unit="次" y={78} />
      <Figure id="labelCount" caption="当前追回" y={118} />
      <Box id="slider" at={[110, 166, 340, 110]} script="framework/ui/CustomHslider">
        <Image id="imgBg" skin={piece('p9g_jd_3')} at={[0, 69, 340, 22]} />
        <Image id="imgBar" skin={piece('p9g_jd_4')} at={[0, 72, 0, 16]} />
        <Image id="imgTipsBg" skin={piece('p9g_qipao3')} size={[72, 56]} anchor={[0.5, 0]} y={0}>
          <PaperText id="labelValues" bold centerX={0} y={8} />
        </Image>
        <Box id="imgCore" size={[64, 64]} anchor={[0.5, 0.5]} y={80} touch="catch">
          <Image skin={piece('pic_huakuai')} centered />
        </Box>
      </Box>
      <IconButton id="btnLess" skin={piece('wz_jian')} size={[56, 56]} at={[50, 246]} />
      <IconButton id="btnMore" skin={piece('wz_jia')} size={[56, 56]} at={[510, 246]} />
      <Figure id="labelCost" caption="消耗活跃度：" y={300} />
      <Text text="未使用的已追回次数于次日5点清除" fontSize={20} color={ink.badOnPaper} centerX={0} y={354} />
    </Paper>
    <DarkButton id="btnCancel" caption="取消" centerX={-120} bottom={28} />
    <GoldButton id="btnOk" caption="确定" centerX={120} bottom={28} />
  </Popup>
);
