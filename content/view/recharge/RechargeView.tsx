/*
 * Lays out the recharge window as a banner above a vertical list of goods. Rows come from the item
 * prefab, and a text stands in when the list is empty.
 */
import { PAGE_WIDTH, TopBanner, VirtualList, Window } from '@content/kit';

export default (
  <Window title="充值" script="game/module/recharge/RechargeView">
    <TopBanner
      picture="bg_chongzhi.png"
      title="仙缘宝库"
      note="每次充值都有额外赠送，一颗钻石可抵两个元宝"
      at={[18, 58]}
    />
    <VirtualList
      id="panelList"
      item="prefab/recharge/RechargeItem"
      cell={[PAGE_WIDTH, 115]}
      gap={[0, 8]}
      margin={[0, 6]}
      select="none"
      empty="暂无商品"
      at={[18, 290, PAGE_WIDTH, 868]}
    />
  </Window>
);
