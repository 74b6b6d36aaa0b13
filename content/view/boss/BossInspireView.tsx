/*
 * Offers to strengthen the player in a boss fight for ingots, showing the effect, the present
 * bonus and the price above the button. The description shrinks to stay within 570, as the popup
 * is 620 wide.
 */
import { GoldButton, Image, ink, Popup, piece, RimText, Text } from '@content/kit';
import { IngotPrice } from './parts';

export default (
  <Popup id="BossInspireView" title="鼓舞" size={[620, 500]} script="game/module/boss/BossInspireScript">
    <Image skin={piece('fx-glow')} size={[260, 260]} centerX={0} y={10} />
    <Image skin="atlas/boss/pic_guwu.png" centerX={0} y={66} />
    <Text id="labelDes" fontSize={22} width={570} align="center" shrink centerX={0} y={226} />
    <RimText id="labelNow" fontSize={30} color={ink.goodOnLacquer} centerX={0} y={274} />
    <IngotPrice labelId="labelCost" width={200} centerX={0} bottom={108} />
    <GoldButton id="btnInspire" caption="鼓舞" width={220} centerX={0} bottom={32} />
  </Popup>
);
