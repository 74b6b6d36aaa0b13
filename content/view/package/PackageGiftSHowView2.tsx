/*
 * Offers a gift's rewards in a horizontal list, of which one is to be picked and then confirmed.
 * It builds on `Tooltip` directly, so the card has no item story.
 */
import { CARD_TEXT_WIDTH, Fact, Heading, VirtualList } from '@content/kit';
import { Tooltip } from '../material/tooltip';
import { UseButton } from './pieces';

export default (
  <Tooltip
    facts={<Fact id="labelCount" caption="拥有数量：" />}
    script="game/module/package/PackageGiftShow2Script"
  >
    <Heading text="请从以下奖励中选取1个" width={CARD_TEXT_WIDTH} />
    <VirtualList
      id="choices"
      item="prefab/package/PackageGiftRewardItem"
      cell={[112, 156]}
      gap={[0, 0]}
      horizontal
      size={[CARD_TEXT_WIDTH, 156]}
    />
    <UseButton id="btnOk" caption="确定" />
  </Tooltip>
);
