/*
 * Answers for the heroes that a role owns, creates the lead with a new role and gives prepared
 * accounts their partners. The public `card` lists only seated heroes, and the hero board takes
 * the strongest seated one from such a card. In `onPrepare` heroes are created first, then seated
 * and levelled, and power is recomputed last.
 */
import { HeroKind } from '@/config/rows/hero';
import { Quality } from '@/core/const/items';
import { RankType } from '@/core/const/social/social';
import { msgHero } from '@/generated/messages';
import { PARTNER_SEATS, vipOfSeat } from '@/services/seat/seats';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { levelOf, vipOf } from '../../ledger/level';
import { formOf, heroes } from '../../ledger/lineup/heroes';
import { LEAD_UID, lineup, takenSeats } from '../../ledger/lineup/lineup';
import { recompute } from '../../ledger/power';
import { cardBoard } from '../../ledger/social/boards';
import { bonds } from './bond';
import { talents } from './talent';

const { Green, Blue, Purple, Orange } = Quality;
/**
 * As the end of a `slice` it takes the whole list.
 */
const ALL = Number.POSITIVE_INFINITY;

/** So many families of a quality, with so many copies of each. The first ones are seated. */
const PREPARED: Record<string, [qual: Quality, families: number, copies: number][]> = {
  lv30: [
    [Blue, 3, 1],
    [Green, 3, 2],
  ],
  rich: [
    [Orange, ALL, 1],
    [Orange, 1, 1],
    [Purple, ALL, 2],
    [Blue, ALL, 3],
    [Green, ALL, 3],
  ],
};

/** The heroes that a player owns, beginning with the player's own character. */
export default feature({
  // What other features give a prepared account goes by who is seated.
  order: -1,

  requests: [
    answer(msgHero.CSHeroQuery, role => ({
      heros: heroes.records(role),
      talentDict: talents(role),
      jibanIds: bonds(role),
    })),
  ],

  boards: {
    [RankType.HeroPower]: cardBoard(({ heros }) =>
      Math.max(0, ...(heros?.heros ?? []).map(({ seatId, power = 0 }) => (seatId ? power : 0))),
    ),
  },

  card: role => ({
    heros: {
      heros: takenSeats(role).map(seat => {
        const { id, level, power } = heroes.get(role, seat.heroUid)!;
        return { id, level, power, seatId: seat.id };
      }),
    },
  }),

  onCreate(role) {
    // `leadid` serves as a position among the lead rows, so their order in the table matters.
    const leadsBySex = role.tables.materialContainer.heroMap.where({ stype: HeroKind.Lead });
    // The lead gets a fixed uid, by which other code can tell it from partners.
    heroes.create(role, leadsBySex[role.leadid].cfgData.id, LEAD_UID);
  },

  onPrepare(role, account) {
    // `PREPARED` has no entry for this account, so the lookup below would fail.
    if (account === 'new') return;
    const firstForms = firstFormsOf(role);
    const owned = PREPARED[account].flatMap(([qual, families, copies]) =>
      firstForms
        .filter(form => form.qual === qual)
        .slice(0, families)
        .flatMap(({ id }) => Array.from({ length: copies }, () => heroes.create(role, id))),
    );
    // Keeps the first copy of each hero in the order of `PREPARED`, so that no two seats get the
    // same one. The extra orange copy of the rich account drops out here but stays owned.
    const oneOfEach = owned.filter((hero, index) => owned.findIndex(({ id }) => id === hero.id) === index);
    // Partner seats count from 1 and the list from 0. With enough families, lv30 has three blue
    // heroes for seats 1 to 3 and green ones after them. Seats beyond the role's VIP level stay
    // empty.
    for (const seat of PARTNER_SEATS.filter(seat => vipOfSeat(seat) <= vipOf(role))) {
      const hero = oneOfEach[seat - 1];
      // The highest level that the hero's form allows at the player's present level.
      hero.level = formOf(role, hero).levelCap(levelOf(role));
      lineup(role)[seat].heroUid = hero.uid;
    }
    recompute(role);
  },
});

/** Each family of partners as it is first met. */
function firstFormsOf(role: Role) {
  const rows = role.tables.materialContainer.heroMap
    .where({ stype: HeroKind.Partner })
    .map(row => row.cfgData);
  // A row whose id equals its `same` is the first form of its family; other rows with that `same`
  // are left out.
  return rows.filter(row => row.id === row.same);
}
