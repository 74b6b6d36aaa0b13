/*
 * Activates bonds and adds their properties and power to the seat of the player's own character.
 * Only the ids are stored, and the table rows are looked up again whenever the share is computed.
 * Activation therefore comes down to the checks, one pushed id and a recompute.
 */
import { msgHero } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { handbook } from '../../ledger/lineup/heroes';
import { LEAD_UID, type Seat } from '../../ledger/lineup/lineup';
import { addShare, recompute, sumOf } from '../../ledger/power';

const BONDS = 2020011;
const PREPARED_BONDS = 3;

/** The ids of the active ones. */
export const bonds = roleState('bonds', (): number[] => []);

addShare({
  seat: (role, seat) => sumOf(bondsOn(role, seat).map(bond => bond.cfgData)),
  seatPower: (role, seat) => bondsOn(role, seat).reduce((sum, bond) => sum + bond.power, 0),
});

/** Sets of heroes that, once collected, strengthen the player's own character for good. */
export default feature({
  requests: [
    answer(msgHero.CSHeroJibanActive, (role, { jibanId }) => {
      requireFunction(role, BONDS);
      const bond = role.tables.materialContainer.getHeroJibanDefine(jibanId) ?? refuse(ResultCode.NotFound);
      // Keeps the ids unique, since a second entry would count the bond twice in the sums.
      if (bonds(role).includes(jibanId)) refuse(HeroCode.HERO_JIBAN_ACTIVE);
      // Goes by the handbook, not by the heroes in the line-up.
      if (!bond.isCollected(handbook(role))) refuse(HeroCode.HERO_JIBAN_LIMIT);
      bonds(role).push(jibanId);
      recompute(role);
      return { jibanIds: bonds(role) };
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Takes the first three bonds in table order, without asking whether their heroes were
    // collected.
    const first = role.tables.materialContainer.getAllHeroJibanDefines().slice(0, PREPARED_BONDS);
    bonds(role).push(...first.map(bond => bond.cfgData.id));
    recompute(role);
  },
});

function bondsOn(role: Role, { heroUid }: Seat) {
  if (heroUid !== LEAD_UID) return [];
  // An id that has no row in the table is left out and adds nothing.
  return bonds(role).flatMap(id => role.tables.materialContainer.getHeroJibanDefine(id) ?? []);
}
