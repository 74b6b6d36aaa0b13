/*
 * Lays out an alert with a price and a tick box for not being asked again today.
 */
import { Box, Image, piece, Text } from '@content/kit';
import { Alert, CurrencyAlertScript, Price } from './alert';

/**
 * The footroom lifts the sheet's edge to 174, so the tick row, 108 to 164, lies on lacquer.
 */
export default (
  <Alert height={386} footroom={56} close={false}>
    <CurrencyAlertScript of="game/module/core/alert/AlertNoTipsViewScript" />
    <Price bottom={190} />
    <Box id="boxTick" size={[220, 56]} centerX={0} bottom={108}>
      <Image skin={piece('check-off')} at={[14, 9]} />
      <Image id="imageTick" skin="atlas/common/tb_gou.png" at={[15, 9]} visible={false} />
      <Text text="今日不再提示" x={62} centerY={0} />
    </Box>
  </Alert>
);
