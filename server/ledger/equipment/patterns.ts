/*
 * Keeps the patterns a player owns and which of them each seat and the pets wear. Wearers store
 * only uids; `grown` turns these into table rows with their growth, from which both the properties
 * and the suit skills are worked out. Seats feed their results into power through addShare, while
 * those of the pets are exported for other code to use.
 */
import { type Properties, powerOf } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { msgPattern } from '@/generated/messages';
import {
  type GrownPattern,
  patternTotals,
  type SecondPro,
  suitsOf,
  tierOf,
} from '@/services/pattern/patternRules';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { roleState } from '../../kit/state';
import { lineup, seatState } from '../lineup/lineup';
import { addShare } from '../power';
import { Pieces } from './Pieces';

/** The uids of what one wearer has on, by slot. */
export type WornPatterns = Record<number, number>;

/** A store kept before patterns could grow has neither field. */
interface Growth {
  stre?: number;
  secondPros?: SecondPro[];
}

export const patterns = new Pieces<Growth>('patterns', {
  kind: MaterialType.Pattern,
  // A new pattern starts with as many second properties as the first number of the row's
  // `secondPro`. That number must not exceed the second one, because beyond it growSecondPros adds
  // no entry and the loop would not end.
  fresh(role, id) {
    const secondPros: SecondPro[] = [];
    const [born] = patternRow(role, id)!.cfgData.secondPro!;
    while (secondPros.length < born) growSecondPros(role, id, secondPros);
    return { stre: 0, secondPros };
  },
  push: (role, records) => role.push(msgPattern.SCPatternChange, { patterns: records }),
});

export const seatPatterns = seatState('seatPatterns', (): WornPatterns => ({}));
export const petPatterns = roleState('petPatterns', (): WornPatterns => ({}));

export const patternRow = (role: Role, id: number) => role.tables.materialContainer.getPatternDefine(id);

/** Adds a property that the pattern lacks while there is room, and else raises one. */
export function growSecondPros(role: Role, id: number, owned: SecondPro[]): void {
  const { secondPro: [, most] = [], secondProPool = [] } = patternRow(role, id)!.cfgData;
  const missing = secondProPool.filter(proId => !owned.some(second => second.proId === proId));
  if (owned.length < most) owned.push({ proId: pick(missing), level: 0 });
  else pick(owned).level++;
}

/** Also the seats whose hero has left. */
export function allWearers(role: Role): WornPatterns[] {
  return [...lineup(role).map(seat => seatPatterns(role, seat)), petPatterns(role)];
}

function patternProperties(role: Role, worn: WornPatterns): Properties {
  return patternTotals(role.tables.materialContainer, grown(role, worn));
}

function patternSkills(role: Role, worn: WornPatterns): number[] {
  // A suit's skills are looked up by its id and the tier of its stars. A combination without a row
  // adds none.
  return suitsOf(grown(role, worn)).flatMap(
    ({ suitId, star }) =>
      role.tables.materialContainer.getPatternSUitDefine(`${suitId}-${tierOf(star)}`)?.skill ?? [],
  );
}

/** As they travel with a seat or the pets. */
export function patternFields(role: Role, worn: WornPatterns) {
  return { patternUids: Object.values(worn), patternPower: powerOf(patternProperties(role, worn)) };
}

export const petPatternProperties = (role: Role) => patternProperties(role, petPatterns(role));
export const petPatternSkills = (role: Role) => patternSkills(role, petPatterns(role));

function grown(role: Role, worn: WornPatterns): GrownPattern[] {
  return Object.values(worn).flatMap(uid => {
    // Every worn uid must still be in the store, so a pattern has to come off its wearer before it
    // is removed.
    const { id, stre = 0, secondPros = [] } = patterns.get(role, uid)!;
    const define = patternRow(role, id);
    // A pattern whose row has left the table stays worn but counts for neither properties nor
    // suits.
    return define ? { define, stre, secondPros } : [];
  });
}

addShare({
  seat: (role, seat) => patternProperties(role, seatPatterns(role, seat)),
  skills: (role, seat) => patternSkills(role, seatPatterns(role, seat)),
});
