/*
 * Gathers the boss pages into one tabbed window. The world and mingyu tabs are the same `ListPage`
 * with a different boss type, picture and title; the others come finished from `pages`.
 */
import { TabWindow } from '@content/kit';
import { BossFunction, BossType } from '@/core/const/contest/boss';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { ListPage, sectPage, shenyuPage, vipPage } from './pages';

/**
 * This `redId` reaches the reminder button inside the page; the tab itself has another one,
 * 500103.
 */
const worldPage = (
  <ListPage kind={BossType.WorldBoss} picture="bg_worldboss.jpg" title="群仙伐妖" redId={500106} />
);
const mingyuPage = (
  <ListPage kind={BossType.MingYuBoss} picture="bg_mingyuboss.jpg" title="幽冥夺宝" redId={500107} />
);

/**
 * Three tabs carry a `funcId`. The sect tab has neither that nor a `redId`, and a tab change is
 * reported under the given guide trigger.
 */
export default (
  <TabWindow
    id="BossMainView"
    title="BOSS"
    script="game/module/boss/BossMainScript"
    trigger={GuideTrigger.TriggerBossTabChange}
    tabs={[
      { caption: 'VIP', title: '专属BOSS', redId: 500102, page: vipPage },
      { caption: '世界', title: '世界BOSS', funcId: BossFunction.World, redId: 500103, page: worldPage },
      { caption: '冥域', title: '冥域BOSS', funcId: BossFunction.Mingyu, redId: 500104, page: mingyuPage },
      { caption: '神域', title: '神域BOSS', funcId: BossFunction.Lingxiao, redId: 500105, page: shenyuPage },
      { caption: '宗门', title: '宗门BOSS', page: sectPage },
    ]}
  />
);
