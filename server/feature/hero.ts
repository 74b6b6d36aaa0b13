/*
 * Answers the queries for heroes and the handbook, and fills the line-up of new and prepared
 * accounts. A new role gets its lead under a fixed uid, and preparing then creates partners and
 * seats them behind it. Levels and seats are written directly there, so the power is recomputed
 * once at the end.
 */
import { HeroKind } from '@/config/rows/hero';
import { GameConst } from '@/core/const/GameConst';
import { msgHero, msgZhaohuan } from '@/generated/messages';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { formOf, handbook, heroes } from '../ledger/heroes';
import { levelOf, vipOf } from '../ledger/level';
import { LEAD_UID, lineup, takenSeats } from '../ledger/lineup';
import { recompute } from '../ledger/power';
import { bonds } from './bond';
import { talents } from './talent';

export default feature({
  // What other features give a prepared account goes by who is seated.
  order: -1,

  requests: [
    answer(msgHero.CSHeroQuery, role => ({
      heros: heroes.records(role),
      talentDict: talents(role),
      jibanIds: bonds(role),
    })),
    answer(msgZhaohuan.CSZhaohuanQuery, role => ({ handbooks: handbook(role) })),
  ],

  card: role => ({
    heros: {
      heros: takenSeats(role).map(seat => {
        // Relies on every taken seat naming a hero that the role owns.
        const { id, level, power } = heroes.get(role, seat.heroUid)!;
        return { id, level, power, seatId: seat.id };
      }),
    },
  }),

  onCreate(role) {
    const leadsBySex = role.tables.materialContainer.heroMap.where({ stype: HeroKind.Lead });
    // The lead id is used as an index into the lead rows, so their order in the table matters.
    heroes.create(role, leadsBySex[role.leadid].cfgData.id, LEAD_UID);
  },

  onPrepare(role, account) {
    if (account === 'new') return;
    const partners = firstForms(role);
    // The list runs from best to worst, so an account other than the rich one gets the three
    // partners at its end.
    const given = account === 'rich' ? partners : partners.slice(-3);
    const owned = given.map(({ id }) => heroes.create(role, id));
    for (const [index, vip] of GameConst.hero_limitOpen.entries()) {
      const hero = owned[index];
      // A seat whose VIP level isn't reached, or for which no partner is left, stays empty, and
      // the loop goes on.
      if (!hero || vipOf(role) < vip) continue;
      hero.level = formOf(role, hero).levelCap(levelOf(role));
      // Partners start at the second seat: the first one owned goes to index 1.
      lineup(role)[index + 1].heroUid = hero.uid;
    }
    recompute(role);
  },
});

/** One partner of each family, the best first. */
function firstForms(role: Role) {
  const rows = role.tables.materialContainer.heroMap
    .where({ stype: HeroKind.Partner, star: 0 })
    .map(row => row.cfgData);
  // Keeps a row only if it is the first of its family. The sort is stable, so equal qualities stay
  // in table order.
  return rows
    .filter((row, index) => rows.findIndex(({ same }) => same === row.same) === index)
    .sort((a, b) => b.qual - a.qual);
}
