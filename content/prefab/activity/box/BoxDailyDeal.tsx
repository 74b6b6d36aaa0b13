/*
 * Lays out the daily deals page, a fixed banner over rows built from DailyDealItem.
 */
import { ActivityPage } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/packs/DailyDealScript"
    banner={{
      picture: 'banner_tehui.jpg',
      title: '每日特惠',
      note: '钻石足额到账，好礼另外加赠，\n首次购买赠品翻倍！',
    }}
    item="prefab/activity/packs/DailyDealItem"
  />
);
