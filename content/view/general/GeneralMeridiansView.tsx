/*
 * Joins the vein page and the xinfa page as two tabs beneath one row of hero heads.
 */
import { TabWindow } from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { VEIN_FUN_ID, XINFA_FUN_ID } from '@/services/meridian/meridianRules';
import { veinPage, xinfaPage } from './meridianPages';

/**
 * Function ids come from `meridianRules` rather than being written here, so the tabs follow the
 * ids the rules use. `pageTop` keeps the pages clear of the heads.
 */
export default (
  <TabWindow
    id="GeneralMeridiansView"
    script="game/module/general/equip/jingmai/GeneralMeridiansMain"
    title="经脉"
    trigger={GuideTrigger.TriggerJinmaiTabChange}
    pageTop={HEADS_HEIGHT}
    tabs={[
      { caption: '经脉', title: '经脉', funcId: VEIN_FUN_ID, redId: 100305, page: veinPage },
      { caption: '心法', title: '心法', funcId: XINFA_FUN_ID, redId: 100306, page: xinfaPage },
    ]}
  >
    <HeroHeadList redIds={[100301, 100302, 100303, 100304]} />
  </TabWindow>
);
