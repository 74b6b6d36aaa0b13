import { Box, Image, PaperText, Portrait, piece, Row } from '@content/kit';

export default (
  <Box size={[580, 88]} script="game/module/boss/WorldBossReviveItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <Portrait id="bossIcon" at={[16, 8]} scale={0.64} />
    <PaperText id="bossName" bold fontSize={26} x={100} centerY={0} />
    <PaperText id="bossLevel" x={270} width={110} align="center" centerY={0} />
    <Box id="seletBg" at={[400, 0, 180, 88]}>
      <Image skin={piece('check-off')} size={[44, 44]} centered />
      <Image id="seletImage" skin={piece('check-on')} size={[44, 44]} centered />
    </Box>
  </Box>
);
