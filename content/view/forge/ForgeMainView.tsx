/*
 * Gathers the five ways to strengthen equipment as tabs under one list of hero heads, whose height
 * is kept free above the pages.
 */
import { TabWindow } from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { jewelPage } from './jewelPage';
import { stepPage } from './stepPage';
import { washPage } from './washPage';

/**
 * The second and third tabs name no page of their own: stepPage serves them as well as the first.
 * Washing is the one tab without a red dot.
 */
export default (
  <TabWindow
    id="ForgeMainView"
    script="game/module/forge/ForgeMainScript"
    title="强化"
    trigger={GuideTrigger.TriggerDuanzaoTabChange}
    pageTop={HEADS_HEIGHT}
    tabs={[
      { caption: '强化', title: '强化', funcId: 3002011, redId: 100102, page: stepPage },
      { caption: '精炼', title: '精炼', funcId: 3002012, redId: 100103 },
      { caption: '锻造', title: '锻造', funcId: 3002013, redId: 100104 },
      { caption: '洗炼', title: '洗炼', funcId: 3002014, page: washPage },
      { caption: '宝石', title: '宝石', funcId: 3002015, redId: 100106, page: jewelPage },
    ]}
  >
    <HeroHeadList redIds={[100107, 100108, 100109, 100110]} />
  </TabWindow>
);
