/*
 * Declares the wudaohui windows, six dialogs and two popups, the popups being the skill info and
 * champion forecast views. No row passes options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

/**
 * The group is kept whole, so rows read as ids plus key; here each key equals the last part of its
 * path.
 */
const ids = LocationIds.Wudaohui;

export default defineTables({
  cfgLocation: [
    dialog(ids.WudaohuiFlowerView, 'wudaohui/WudaohuiFlowerView'),
    dialog(ids.WudaohuiBattleLogView, 'wudaohui/WudaohuiBattleLogView'),
    dialog(ids.Wudaohui8ForecastView, 'wudaohui/Wudaohui8ForecastView'),
    dialog(ids.WudaohuiRankRewardView, 'wudaohui/WudaohuiRankRewardView'),
    dialog(ids.WudaohuiReportView, 'wudaohui/WudaohuiReportView'),
    dialog(ids.WudaohuiChampionView, 'wudaohui/WudaohuiChampionView'),
    popup(ids.WudaohuiSkillInfoView, 'wudaohui/WudaohuiSkillInfoView'),
    popup(ids.WudaohuiChampionForecastView, 'wudaohui/WudaohuiChampionForecastView'),
  ],
});
