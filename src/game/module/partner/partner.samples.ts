/*
 * Names sample states for the partner windows, with the arguments each is opened with and, where
 * needed, the account or commands that prepare it. Arguments are functions, so partners are looked
 * up when a sample is opened and not when the module loads.
 */
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { UserHero } from '@/services/hero/UserHero';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Partner } = LocationIds;
const THREE_STARS = 1240073;

const partners = (quality: number) => ServiceCenter.heroService.getUserHerosByQua(quality);
/**
 * Returns a function for the same reason: the uid is looked up late. The account must own a
 * partner of that quality.
 */
const firstOf = (quality: number) => () => ({
  userHero: ServiceCenter.heroService.getUserHeroByUid(partners(quality)[0])!,
});
const threeStars = () => ({ userHero: ServiceCenter.heroService.getUserHeroByMaterialId(THREE_STARS)[0] });
const asItIs = () => ({});

export default {
  [Partner.PartnerMainView]: { full: asItIs, midway: { as: 'lv30' }, empty: { as: 'new' } },
  [Partner.PartnerInfoView]: {
    full: firstOf(Quality.Orange),
    lowly: firstOf(Quality.Green),
    awakened: { gm: [`give ${THREE_STARS}`], args: threeStars },
    // Built from the material id and not looked up among the player's partners.
    shown: () => ({ isChat: true, userHero: UserHero.sample(THREE_STARS) }),
  },
  [Partner.PartnerAwakeView]: { full: firstOf(Quality.Orange), refused: firstOf(Quality.Green) },
  [Partner.PartnerHetiView]: { full: asItIs },
  [Partner.PartnerHetiSelectView]: {
    // Two are chosen already and three are wanted, so one more can be picked.
    full: () => ({
      uids: partners(Quality.Blue),
      selects: partners(Quality.Blue).slice(1, 3),
      selectNum: 3,
      index: 1,
    }),
    empty: () => ({ uids: [], selects: [], selectNum: 2, index: 0 }),
  },
  [Partner.PartnerJibanView]: { full: asItIs, midway: { as: 'lv30', gm: ['vip 10'] } },
} satisfies WindowSamples;
