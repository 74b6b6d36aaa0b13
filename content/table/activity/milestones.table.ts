/*
 * Rewards the three races of a server's first weeks: partner summons, tower floors and first boss
 * kills. Each list of goals is turned into rows whose prizes grow with the step, and the prizes go
 * into one shared collector that returns the ids the rows store. The lists are complete before the
 * export reads the collector's rows. A mail accompanies the prize for the tower's champion.
 */
import { Act18Prize, TOWER_CHAMPION_MAIL } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coupons, gift, ingots, props, range, resource } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { fragmentId, PARTNERS } from '../lineup/heroIds';
import { PetGift } from '../lineup/petIds';
import { Rewards } from '../shared';
import { param } from '../social/mail.table';
import { charms, coinsAt, growthGoods, partner } from './prizes';

const rewards = new Rewards(LocationIds.Activity.ActivityCommonListView);

const SUMMONS = [10, 25, 50, 80, 120, 180, 240, 300];
const FLOORS = [10, 20, 30, 40, 50, 60, 70, 80, 88, 96, 104, 112, 120];
/**
 * Found by name, so renaming this partner in PARTNERS would make the build throw as soon as
 * FEATURED is used.
 */
const FEATURED = PARTNERS.find(({ name }) => name === '凤九歌')!;

/**
 * The first seven steps pay 2 to 14 fragments of the featured partner, 56 in all, and the last
 * pays the partner whole. HeroExp follows the count of summons and not the step: 10,000 for ten,
 * 300,000 for three hundred.
 */
const summons = SUMMONS.map((times, step) => ({
  id: 1001 + step,
  actid: 20701,
  times,
  reward: rewards.add(
    step === SUMMONS.length - 1 ? partner(FEATURED.name) : props(fragmentId(FEATURED.family), 2 + 2 * step),
    charms(1 + step),
    resource(ResourceId.HeroExp, 1000 * times),
  ),
}));

/**
 * Has no id yet, because the export numbers these rows together with the champion's. Ingots rise
 * from 50 to 350 over the thirteen steps, and the growth goods come in the amount of the floor
 * itself.
 */
const floors = FLOORS.map((floor, step) => ({
  type: Act18Prize.Floor,
  floor,
  reward: rewards.add(
    ingots(50 + 25 * step),
    resource(ResourceId.Talent, 10 + 5 * step),
    growthGoods(step, floor),
  ),
}));
/**
 * Tied to the last entry of FLOORS, so extending the tower list moves the champion's goal too. It
 * is put first in cfgAct18 and gets id 1000, which leaves 1001 to 1013 for the floors.
 */
const champion = {
  type: Act18Prize.Champion,
  floor: FLOORS.at(-1)!,
  reward: rewards.add(gift(PetGift.DivineEgg)),
};

/**
 * Each boss has two rewards, one in the server column and one in the personal column. Boss ids go
 * up by a hundred, from 10000 to 10700; at the last one the personal reward is 40 fragments and
 * 450 ingots, the server's 225 ingots and 225 coupons.
 */
const firstKills = range(0, 7).map(step => ({
  id: 1001 + step,
  actid: 21101,
  boss: 10000 + 100 * step,
  server: rewards.add(ingots(50 + 25 * step), coupons(50 + 25 * step), coinsAt(60 + 10 * step, 0.5)),
  personal: rewards.add(
    props(PropsId.GodFragment, 5 + 5 * step),
    ingots(100 + 50 * step),
    growthGoods(step, 40),
  ),
  guide: [{ loc: LocationIds.Boss.BossMainView, param: { tab: 2 } }],
}));

/** The activities of a server's first weeks that reward summons, floors and first kills. */
export default defineTables({
  cfgAct16: summons,
  cfgAct18: [champion, ...floors].map((row, index) => ({ ...row, id: 1000 + index, actid: 20901 })),
  cfgAct20: firstKills,
  cfgReward: rewards.rows,
  cfgMail: [
    {
      id: TOWER_CHAMPION_MAIL,
      title: '手可摘星辰',
      body: `道友连破摘星楼${param(0)}层，楼中星官无不叹服。这份登顶之礼，还请笑纳。`,
    },
  ],
});
