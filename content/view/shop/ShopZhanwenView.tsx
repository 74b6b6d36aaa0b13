/*
 * Lays out the rune shop in the same shape as the sect's shop, with its own banner and script.
 */
import { Purse, TopBanner, Window } from '@content/kit';
import { Shelves } from './shelves';

/**
 * The purse here has no link and keeps its default width.
 */
export default (
  <Window title="战纹商店" script="game/module/shop/ShopZhanwenScript">
    <TopBanner
      at={[18, 58]}
      picture="bg_zhanwenshop.jpg"
      title="获取战纹"
      note="以须弥塔所得的须弥晶，换取战纹。"
    >
      <Purse id="purse" x={14} bottom={12} />
    </TopBanner>
    <Shelves x={18} top={290} bottom={20} />
  </Window>
);
