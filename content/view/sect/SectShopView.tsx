/*
 * Lays out the sect's shop as a banner with one purse above the shared shelves of offers.
 */
import { Purse, TopBanner, Window } from '@content/kit';
import { Shelves } from '../shop/shelves';
import { sectScript } from './pieces';

/**
 * The shelves start at 290, which is 232 below the top of the banner at 58.
 */
export default (
  <Window title="宗门商店" script={sectScript('SectShopScript')}>
    <TopBanner at={[18, 58]} picture="bg_shop.jpg" title="门贡兑换" note="">
      <Purse id="purse" link="获取道具" width={226} x={14} bottom={12} />
    </TopBanner>
    <Shelves x={18} top={290} bottom={20} />
  </Window>
);
