/*
 * Lays out the page for accumulated advanced summons, a timed banner over rows built from
 * CallActItem.
 */
import { ActivityPage } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/welfare/CallActScript"
    banner={{
      picture: 'banner_zhaohuan.jpg',
      title: '广结仙缘',
      note: '活动期间累计高级召唤，\n赢取SSR伙伴凤九歌！',
      timed: true,
    }}
    item="prefab/activity/welfare/CallActItem"
  />
);
