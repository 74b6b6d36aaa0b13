/*
 * One layer of the experience copy, with a picture, name, description, lock, and the controls for
 * fighting. What belongs to the current layer is gathered in "boxCurrent", so one switch shows or
 * hides all of it.
 */
import { Box, GoldButton, IconButton, Image, ink, PaperText, piece, RedDot, Row } from '@content/kit';
import { LAYER_ROW } from '@content/view/copy/rows';

/**
 * "labelDes" and "labelTimes" start at the same point, 126 by 68, so only one of them can be read
 * at a time. The lock likewise lies where the battle button stands.
 */
export default (
  <Box size={LAYER_ROW} script="game/module/expcopy/sub/ExpCopyItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image id="imageLayer" skin="atlas/fuben/tb_layer.png" size={[84, 86]} x={22} centerY={0} />
    <PaperText id="labelName" fontSize={28} bold at={[126, 20]} />
    <PaperText id="labelDes" fontSize={22} color={ink.quietOnPaper} at={[126, 68]} />
    <Image id="imageLock" skin={piece('lock')} right={84} centerY={0} scale={1.4} />
    <Box id="boxCurrent" inset={0}>
      <PaperText id="labelTimes" fontSize={22} bold color={ink.goodOnPaper} at={[126, 68]} />
      <IconButton id="btnAdd" skin={piece('btn-add')} at={[290, 82, 44, 44]} />
      <GoldButton id="btnBattle" caption="挑战" width={160} right={22} centerY={0}>
        <RedDot id="redDot" right={0} top={-6} />
      </GoldButton>
    </Box>
  </Box>
);
