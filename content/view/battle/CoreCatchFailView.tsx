/*
 * Announces that the pet got away; the words are fixed and the strip itself takes no touches.
 */
import { Box, Image, Note, RimText } from '@content/kit';

export default (
  <Box size={[720, 212]} centered touch="none" script="game/module/battle/CoreCatchFailViewScript">
    <Image skin="atlas/common/p9g_failbg.png" inset={0} />
    <RimText text="神宠宝宝走了!" font="Serif" fontSize={44} stroke={3} centerX={0} y={58} />
    <Note text="点击空白处关闭" centerX={0} bottom={26} />
  </Box>
);
