/*
 * Lists ready-made situations in which the windows for paid offers can be opened, keyed by
 * location and then by a sample name. Two helpers build most of them from an activity id and
 * further commands.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity } = LocationIds;
const [PACKS, RECHARGE] = [70121, 70124];

const opened = (actId: number, ...gm: string[]) =>
  ({ as: 'lv30', gm: [`activity ${actId} 100`, ...gm], args: () => ({ actId }) }) as const;
/**
 * The later args replace those spread from opened. So page(RECHARGE, 21601, 'pay 2') runs
 * 'activity 21601 100', then 'pay 2', and opens with actEnterId 70124 and actId 21601.
 */
const page = (actEnterId: number, actId: number, ...gm: string[]) => ({
  ...opened(actId, ...gm),
  args: () => ({ actEnterId, actId }),
});

export default {
  [Activity.FirstChargeView]: { offer: { as: 'new' }, paid: { as: 'lv30', gm: ['pay 100701'] } },
  [Activity.KaifuXGMainView]: { full: opened(20801) },
  [Activity.ChaoZhiPackageView]: { full: opened(21301), half: opened(21305, 'pay 102205') },
  [Activity.OneDiamondView]: { full: opened(21901, 'pay 1') },
  [Activity.LangHuanSelectView]: {
    // A function, so the table is read when the sample is used and not while this module loads.
    full: () => [ServiceCenter.cfgService.activityContainer.getAct34Defines(26001)!.cfgData.optional, [1]],
  },
  [Activity.ActivityCommonListView]: {
    deals: page(RECHARGE, 20501, 'pay 101402'),
    dayRebate: page(RECHARGE, 21601, 'pay 2'),
    greatRecharge: page(RECHARGE, 21602, 'pay 4'),
    totals: page(RECHARGE, 22001, 'pay 3'),
    customGift: page(RECHARGE, 26001, 'pay 2'),
    limitedGift: page(PACKS, 21801),
  },
} satisfies WindowSamples;
