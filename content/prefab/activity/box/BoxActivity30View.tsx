/*
 * Lays out the page for accumulated recharge, a timed banner over rows built from Activity30Item.
 */
import { ActivityPage } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/rebates/Activity30Script"
    banner={{
      picture: 'bg_leichong.jpg',
      title: '累充返利',
      note: '活动期间累计充值，\n档档有礼，最高得SSR伙伴！',
      timed: true,
    }}
    item="prefab/activity/rebates/Activity30Item"
  />
);
