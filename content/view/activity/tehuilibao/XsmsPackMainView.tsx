/*
 * Describes the popup of a flash sale, a timed banner over the list of its packs.
 */
import { FeastBanner, Popup, VirtualList, WIDE_CLAIM_ROW } from '@content/kit';
import { SALE_CELL } from './cells';

/**
 * The banner is as high as a sale's cell, 320, and ends at 378. The list's inset of 388 is a plain
 * number and must follow if SALE_CELL changes.
 */
export default (
  <Popup
    title="限时秒杀"
    size={[692, 1054]}
    centerY={20}
    script="game/module/activity/tehuilibao/XsmsPackMainViewScript"
  >
    <FeastBanner
      picture="bg_miaosha1.png"
      pictureId="imageBg"
      title=""
      note="元宝足额到账，另赠四倍好礼"
      timed
      height={SALE_CELL[1]}
      at={[18, 58]}
    />
    <VirtualList
      id="rows"
      item="prefab/activity/tehuilibao/XcMsPacMainItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      inset={[388, 18, 20, 18]}
    />
  </Popup>
);
