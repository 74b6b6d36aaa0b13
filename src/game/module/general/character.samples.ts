/*
 * Lists the states in which the character windows can be sampled, by account, by commands run
 * beforehand and by window arguments.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;

/**
 * A function, so the uid is looked up when the sample is used and not on import. Seat 1 must hold
 * a partner by then.
 */
const firstPartner = () => ({ uid: ServiceCenter.battleListService.getHeroUid(1)! });
const atTheCap = { gm: ['level 124', `give ${ResourceId.Exp} 4000000`] };

export default {
  [General.GeneralView]: { full: () => ({}), midway: { as: 'lv30' }, beginner: { as: 'new' } },
  [General.GeneralPartnerUpgrade]: { full: { ...atTheCap, args: firstPartner }, top: firstPartner },
  [General.GeneralZhuangsheng]: { full: atTheCap, top: { gm: ['level 259'] } },
  [General.GeneralExpRefiningView]: { full: atTheCap, lacking: () => ({}) },
  [General.GeneralTalentInfo]: {
    full: () => ({ talentId: 1 }),
    locked: () => ({ talentId: 31 }),
  },
} satisfies WindowSamples;
