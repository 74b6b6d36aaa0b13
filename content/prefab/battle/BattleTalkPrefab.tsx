import { Box, Image, PaperText } from '@content/kit';

/** Its origin is the tip of the bubble's tail. */
export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/effect/BattleTalkScript">
    <Image id="imageBubble" skin="atlas/battle/p9g_qipao5.png" size={[236, 66]} x={-30} bottom={0}>
      <PaperText id="labTalk" fontSize={20} wrap at={[18, 12]} width={200} />
    </Image>
  </Box>
);
