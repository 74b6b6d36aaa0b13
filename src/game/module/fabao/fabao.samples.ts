import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;

function candidates() {
  const eUids = ServiceCenter.fabaoEquipService.getAllUnOnlineFabaoEquips();
  return { eUids, selectNum: 2, selectUids: eUids.slice(0, 1), cb() {} };
}

export default {
  [General.GeneralFabaoView]: { awake: () => ({}), asleep: { as: 'new', args: () => ({}) } },
  [General.FabaoChangeView]: {
    full: () => ({ fabaoStype: 1 }),
    empty: { as: 'new', args: () => ({ fabaoStype: 2 }) },
  },
  [General.FabaoEquipInfoView]: {
    red: () => ({ eUid: ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(0).putonDict[4] }),
    refusedGone: () => ({ eUid: -1 }),
  },
  [General.FabaoEquipComposeSelectView]: { full: candidates },
  [General.GeneralFabaoSkillView]: {
    locked: () => ({ skillId: 9003101, isActive: false }),
    top: () => ({ skillId: 9003224, isActive: true }),
  },
} satisfies WindowSamples;
