/*
 * Keeps the heroes a player owns, with their level, properties and power. Each hero on a seat
 * gives its own properties to the power calculation through addShare. When that has been
 * recomputed, the results are written back to all heroes, and those that differ are reported as
 * changed. Gaining a hero also notes its family in the handbook.
 */
import type { HeroDefine } from '@/config/rows/hero';
import type { Properties } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { msgHero, msgZhaohuan } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { levelOf, rebirthOf } from './level';
import { LEAD_UID, takenSeats } from './lineup';
import { type Piece, Pieces } from './Pieces';
import { addShare, propertiesOfSeat, rated, sumOf } from './power';

interface HeroState {
  /**
   * For the lead this is a copy of the role's level, refreshed in onRecomputed.
   */
  level: number;
  /** As last recomputed: with all that the seat adds while the hero is on one. */
  prop: Properties;
  power: number;
}

/** The hero families of which the player has ever owned one. */
export const handbook = roleState('handbook', (): number[] => []);

export const heroes = new Pieces<HeroState>('heroes', {
  kind: MaterialType.Hero,
  fresh(role, id) {
    noteInHandbook(role, rowOf(role, id)?.same);
    // A new hero is on no seat yet, so only its own properties count.
    return { level: 1, ...rated(ownProperties(role, { id, level: 1 })) };
  },
  push: (role, heros) => role.push(msgHero.SCHeroChange, { heros }),
});

addShare({
  seat(role, { heroUid }) {
    const hero = heroes.get(role, heroUid);
    if (!hero) return undefined;
    const own = ownProperties(role, { id: hero.id, level: levelOfHero(role, hero) });
    // What a rebirth gives is added to the lead alone.
    return heroUid === LEAD_UID ? sumOf([own, rebirthOf(role)]) : own;
  },
  onRecomputed(role) {
    for (const hero of heroes.all(role)) {
      const seat = takenSeats(role).find(({ heroUid }) => heroUid === hero.uid);
      // A seated hero shows all that its seat adds; any other shows only its own strength.
      const prop = seat ? propertiesOfSeat(role, seat) : ownProperties(role, hero);
      const current = { ...hero, level: levelOfHero(role, hero), ...rated(prop) };
      // The spread keeps the order of the hero's keys, so equal values give equal text and an
      // unchanged hero is not sent again.
      if (JSON.stringify(current) !== JSON.stringify(hero))
        heroes.changed(role, Object.assign(hero, current));
    }
  },
});

function levelOfHero(role: Role, hero: Piece<HeroState>): number {
  return hero.uid === LEAD_UID ? levelOf(role) : hero.level;
}

function ownProperties(role: Role, { id, level }: { id: number; level: number }): Properties {
  const row = rowOf(role, id);
  if (!row) return {};
  // The row holds the values of level 1, so a hero of level 5 has grown 4 times.
  const gained = level - 1;
  return sumOf([row, { hpmax: row.hpGrow * gained, att: row.attGrow * gained, def: row.defGrow * gained }]);
}

/** None for a hero that was given before its row left the table. */
function rowOf(role: Role, id: number): HeroDefine['cfgData'] | undefined {
  return role.tables.materialContainer.getHeroDefine(id)?.cfgData;
}

function noteInHandbook(role: Role, family: number | undefined): void {
  // Without a row there is no family to note, and a family is listed only once.
  if (!family || handbook(role).includes(family)) return;
  handbook(role).push(family);
  // The list is read when the push runs, so it includes families noted later in the same turn.
  role.atEnd(pushHandbook);
}

function pushHandbook(role: Role): void {
  role.push(msgZhaohuan.SCZhaohuanHandbooks, { handbooks: handbook(role) });
}
