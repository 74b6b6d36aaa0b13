/*
 * Lets the player give flowers to one contestant: a banner says who receives them, then come the
 * flowers owned, a counter for the amount and the button to give.
 */
import {
  Counter,
  DarkButton,
  GoldButton,
  HBox,
  ItemIcon,
  ink,
  Portrait,
  RimText,
  Text,
  TopBanner,
  Window,
} from '@content/kit';
import { scriptOf } from './parts';

/**
 * btnMost stands beside the counter as if part of it: the counter ends at 90 + 400 = 490 and the
 * button starts at 498.
 */
export default (
  <Window title="送花" height={640} script={scriptOf('WudaohuiFlowerScript')}>
    <TopBanner picture="bg_flower.png" x={18} y={58}>
      <Portrait id="imageHead" x={26} centerY={0} />
      <RimText id="labelName" fontSize={32} color={ink.title} at={[154, 68]} />
      <RimText id="labelServer" bold={false} at={[154, 118]} />
    </TopBanner>
    <HBox left={0} right={0} y={298} height={96} gap={8} align="center" justify="center">
      <Text text="我的鲜花：" fontSize={26} />
      <ItemIcon id="owned" showName={false} />
    </HBox>
    <Counter tens={false} width={400} x={90} y={418} />
    <DarkButton id="btnMost" caption="最大" width={104} x={498} y={418} />
    <GoldButton id="btnGive" plate="l" caption="赠送鲜花" centerX={0} bottom={30} />
  </Window>
);
