import { Counter, DarkButton, GrowingPopup, HBox } from '@content/kit';
import { BUY_WIDTH, BuyButton, Goods, Total } from './buying';

export default (
  <GrowingPopup
    title="购买道具"
    width={600}
    close="closeImage"
    script="game/module/common/CommonShoppingTipsScript"
  >
    <Goods />
    <Counter />
    <Total />
    <HBox width={BUY_WIDTH} gap={40} justify="center">
      <DarkButton id="cancelButton" caption="取 消" width={220} />
      <BuyButton />
    </HBox>
  </GrowingPopup>
);
