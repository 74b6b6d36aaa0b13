/*
 * Gathers equipment, talents, mount and wing as four tabs under one row of hero heads, each page
 * made elsewhere.
 */
import { TabWindow } from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { equipPage } from './equipPage';
import { ridePage } from './ridePage';
import { talentPage } from './talentPage';

/**
 * Mount and wing come from the same `ridePage`, called once for each kind. The first tab has no
 * function id, unlike the other three, so nothing here ties it to a function being open.
 */
export default (
  <TabWindow
    id="GeneralView"
    script="game/module/general/GeneralMainScript"
    title="装备"
    trigger={GuideTrigger.TriggerJueseTabChange}
    pageTop={HEADS_HEIGHT}
    tabs={[
      { caption: '装备', title: '装备', redId: 100202, page: equipPage },
      { caption: '天赋', title: '天赋', redId: 100203, funcId: 2000011, page: talentPage },
      { caption: '坐骑', title: '坐骑', redId: 100204, funcId: 2000012, page: ridePage('mount') },
      { caption: '翅膀', title: '翅膀', redId: 100205, funcId: 2000013, page: ridePage('wing') },
    ]}
  >
    <HeroHeadList redIds={[100220, 100221, 100222, 100223]} />
  </TabWindow>
);
