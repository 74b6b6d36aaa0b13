/*
 * Presents the VIP card with six benefit lines and a button to activate it. The lines need 6 * 36
 * + 5 * 12 = 276, which fits the sheet of 312.
 */
import { GoldButton, Image, PAGE_WIDTH, Paper, Popup, Stage } from '@content/kit';
import { Benefits } from './benefits';

export default (
  <Popup title="VIP卡" size={[692, 850]} script="game/module/vip/VipActivateView">
    <Stage picture="bg_vipka.jpg" height={340} at={[18, 58]}>
      <Image skin="atlas/vip/wz_v1.png" centerX={0} bottom={16} />
    </Stage>
    <Paper at={[18, 410, PAGE_WIDTH, 312]}>
      <Benefits count={6} x={150} width={440} />
    </Paper>
    <GoldButton id="btnActivate" plate="l" caption="免费激活" centerX={0} bottom={22} />
  </Popup>
);
