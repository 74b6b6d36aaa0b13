/*
 * Lays out one boss in the revival reminder list, with a bell cell that can be ticked.
 */
import { Box, Image, PaperText, Portrait, Row } from '@content/kit';
import { REMINDER_COLUMNS, REMINDER_ROW } from '@content/view/boss/parts';

/**
 * The columns come from the shared parts, so a change there moves these cells too.
 */
const { name, level, bell } = REMINDER_COLUMNS;

/**
 * seletImage is centred over imageBell, so showing it covers the plain bell.
 */
export default (
  <Box size={REMINDER_ROW} script="game/module/boss/WorldBossReviveItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Portrait id="bossIcon" at={[16, 4]} scale={0.86} />
    <PaperText id="bossName" bold fontSize={28} centerY={0} shrink {...name} />
    <PaperText id="bossLevel" fontSize={26} align="center" centerY={0} {...level} />
    <Box id="seletBg" y={0} height={REMINDER_ROW[1]} {...bell}>
      <Image id="imageBell" centered />
      <Image id="seletImage" skin="atlas/boss/bell-on.png" centered>
        <Image skin="atlas/common/tb_gou.png" right={-12} bottom={0} />
      </Image>
    </Box>
  </Box>
);
