/*
 * Lays out the main shop, where eight tabs share a single banner and a single set of shelves.
 */
import { Purse, TabWindow, TopBanner } from '@content/kit';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Shelves } from './shelves';

/**
 * The tabs are bare captions with no page of their own, so the script has to refill the shelves.
 * The purses start at 14, 225 and 436.
 */
export default (
  <TabWindow
    title="商店"
    tabs={['金券', '折扣', '荣誉', '魂晶', '宗门', '道具', '探宝', '凌霄']}
    trigger={GuideTrigger.TriggerShopTabChange}
    script="game/module/shop/ShopMainScript"
  >
    <TopBanner picture="bg_shop.jpg" title="" note="">
      {[0, 1, 2].map(slot => (
        <Purse id="purses" link="获取道具" width={206} x={14 + slot * 211} bottom={12} />
      ))}
    </TopBanner>
    <Shelves top={232} bottom={0} />
  </TabWindow>
);
