/*
 * Fills the shared revive popup with a countdown, a note and a second button for the safe revival;
 * `caption` names the choice made on the spot.
 */
import { DarkButton, Digits, HBox, Note, piece, Text } from '@content/kit';
import { RevivePopup } from '../boss/BossReviveView';

export default (
  <RevivePopup id="DNTGReviveView" script="game/module/dntg/DNTGReviveScript" caption="原地复活">
    <HBox left={0} right={0} y={176} height={72} gap={8} align="center" justify="center">
      <Digits id="fontTime" skin={piece('digits-power')} />
      <Text text="秒后安全复活" fontSize={26} />
    </HBox>
    <Note text="（一定几率掉层）" centerX={0} y={256} />
    <DarkButton id="imageReviveBtn0" caption="安全复活" width={200} left={50} bottom={32} />
  </RevivePopup>
);
