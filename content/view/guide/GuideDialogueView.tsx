/*
 * Builds a speech panel with a portrait above it and a text to fill in.
 */
import { Box, Image, Lacquer, Paper, PaperNote, PaperText } from '@content/kit';

/**
 * The portrait comes first and reaches 20 into the panel, which hides its lower edge.
 */
export default (
  <Box size={[680, 250]} centerX={0} centerY={160} script="game/module/guide/GuideDialogueScript">
    <Image skin="texture/icon/half/Half_4.png" size={[360, 360]} at={[-10, -340]} />
    <Lacquer inset={0} />
    <Paper inset={[18, 18, 22, 18]} />
    <PaperText id="labDes" fontSize={26} leading={8} wrap x={48} width={584} centerY={-18} />
    <PaperNote text="点击任意处继续" centerX={0} bottom={36} />
  </Box>
);
