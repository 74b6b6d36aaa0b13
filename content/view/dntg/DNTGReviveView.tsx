import { DarkButton, Digits, GoldButton, HBox, Markup, Note, Popup, piece, Text } from '@content/kit';
import { IngotPrice } from '../boss/parts';

export default (
  <Popup
    id="DNTGReviveView"
    title="复活"
    size={[560, 450]}
    close={false}
    script="game/module/dntg/DNTGReviveScript"
  >
    <Markup id="htmlKillDes" width={476} centerX={0} y={72} fontSize={26} leading={10} align="center" />
    <HBox left={0} right={0} y={176} height={72} gap={8} align="center" justify="center">
      <Digits id="fontTime" skin={piece('digits-power')} />
      <Text text="秒后安全复活" fontSize={26} />
    </HBox>
    <Note text="（一定几率掉层）" centerX={0} y={256} />
    <IngotPrice labelId="labelCostNum" width={200} right={50} bottom={104} />
    <DarkButton id="imageReviveBtn0" caption="安全复活" width={200} left={50} bottom={32} />
    <GoldButton id="imageReviveBtn" caption="原地复活" width={200} right={50} bottom={32} />
  </Popup>
);
