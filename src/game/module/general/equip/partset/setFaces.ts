import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents as Events } from '@/core/events/equipment/BattleListServiceEvents';
import type { SetKind } from '@/services/partset/PartSet';

const { General } = LocationIds;

/** All in which the windows of the two sets differ. Lists go by `SetStep`. */
export const SET_FACES = {
  lingxiao: {
    suitView: General.GeneralLxEquipSuitView,
    requests: ['lingXiaoActivate', 'lingXiaoQuench', 'lingXiaoUpgrade'],
    notActiveEvent: Events.GenerLingxiaoNotActive,
    notActiveTip: 'general.lingxiao.notactive',
    /** Where a step has none, the piece's name is the heading. */
    headings: [],
    sleepingSkill: 'general.lingxiao.level',
    asksActivationOnEveryTab: false,
  },
  leiming: {
    suitView: General.GeneralLmEquipSuitView,
    requests: ['leiMingEquipActivate', 'leiMingEquipQuench', 'leiMingUpgrade'],
    notActiveEvent: Events.GeneralLeiMingNotActive,
    notActiveTip: 'general.leiming.notactive',
    headings: [undefined, 'general.leiming.label2', 'general.leiming.label3'],
    sleepingSkill: 'general.lingxiao.noactive',
    asksActivationOnEveryTab: true,
  },
} as const satisfies Record<SetKind, object>;
