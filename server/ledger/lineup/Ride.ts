/*
 * Keeps the grade, feeding progress and equipped parts of a mount or of wings for each role, and
 * turns them into properties, power and skills. One class serves both, and the two instances at
 * the end are built when the module loads. Building one registers it with smelting and with the
 * power calculation, which from then on call back into it; nothing here starts a recomputation.
 * Figures are derived from the state on each call, with the formulas left to RideRules.
 */
import { BASE_KEYS, type Properties } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgMount, msgWing } from '@/generated/messages';
import { gradeProperties } from '@/services/hero/formulas';
import {
  RIDE_PARTS,
  type RideGrowth,
  type RideKind,
  type RidePart,
  RideRules,
} from '@/services/mount/RideRules';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { type PieceOptions, Pieces } from '../equipment/Pieces';
import { addSmeltable } from '../equipment/smelting';
import { addShare, sumOf } from '../power';
import { has } from '../progress';
import { LEAD_UID } from './lineup';
import { wardrobe } from './looks';

interface RideState {
  level: number;
  exp: number;
  /** By part. */
  parts: Record<number, { level: number; uid?: number }>;
}

/** The mount or the wings of every role, and what they add to it. */
export class Ride {
  readonly state: (role: Role) => RideState;
  readonly pieces: Pieces;

  /**
   * Construction has lasting effects through addSmeltable and addShare, so there should be one
   * instance per kind. The kind also serves as the state key, which keeps mount and wings apart.
   */
  constructor(
    readonly kind: RideKind,
    readonly tasks: Record<'grade' | 'power' | 'feed', TaskType>,
    pieces: Omit<PieceOptions<object>, 'fresh'>,
  ) {
    this.state = roleState(kind, () => ({
      level: 1,
      exp: 0,
      parts: Object.fromEntries(RIDE_PARTS.map(part => [part, { level: 0 }])),
    }));
    this.pieces = new Pieces(`${kind}Equips`, { ...pieces, fresh: () => ({}) });
    // Tells whether a piece sits on one of the role's parts, since the piece itself holds no mark
    // of being worn.
    addSmeltable(this.pieces, (role, uid) =>
      Object.values(this.state(role).parts).some(part => part.uid === uid),
    );
    // The properties go to whichever seat is asked about, but the power is given once for the
    // role. A figure in seatPower as well would count it again for the seats.
    addShare({
      seat: role => this.#properties(role),
      seatPower: () => 0,
      skills: (role, { heroUid }) => (heroUid === LEAD_UID ? this.#skills(role) : undefined),
      power: role => this.power(role),
      onRecomputed: role => {
        // A ride starts at level 1, so without this check an untouched one would already report
        // its first grade.
        has(role, tasks.grade, this.#isInUse(role) ? this.state(role).level : 0);
        has(role, tasks.power, this.power(role));
      },
    });
  }

  rules(role: Role): RideRules {
    return new RideRules(this.kind, role.tables);
  }

  /** The skins of the grades that have been reached are owned without more ado. */
  growth(role: Role): RideGrowth & { skinIds: number[] } {
    const { level, exp } = this.state(role);
    // Relies on the rows standing in order of grade: at level 3 the first three rows are the
    // grades reached.
    const reached = this.rules(role).facts.grades.values().slice(0, level);
    // The set matters because a skin may be both reached by grade and owned in the wardrobe, and
    // its properties are to be added once.
    const skinIds = new Set([...reached.map(row => row.cfgData.skin), ...wardrobe(role, this.kind).owned]);
    return { level, exp, skinIds: [...skinIds] };
  }

  parts(role: Role): RidePart[] {
    const { facts } = this.rules(role);
    return RIDE_PARTS.map(part => {
      const { level, uid } = this.state(role).parts[part];
      return { part, level, piece: facts.piece(this.pieces.get(role, uid)?.id)?.cfgData };
    });
  }

  /** The figure of its tab and that of its equipment window together. */
  power(role: Role): number {
    if (!this.#isInUse(role)) return 0;
    const rules = this.rules(role);
    return rules.power(this.growth(role)) + rules.equipPower(this.parts(role));
  }

  /** A ride counts from the time it is first shown or fed; the client shows it as soon as its function opens. */
  #isInUse(role: Role): boolean {
    const { level, exp } = this.state(role);
    // Looks at the wardrobe and not at the skins from growth, which include those of the grades
    // reached and so would not show whether the player has touched the ride.
    return level > 1 || exp > 0 || wardrobe(role, this.kind).owned.length > 0;
  }

  #properties(role: Role): Properties | undefined {
    if (!this.#isInUse(role)) return undefined;
    const [rules, parts] = [this.rules(role), this.parts(role)];
    const { level, exp, skinIds } = this.growth(role);
    const worn = sumOf(parts.map(part => rules.partProperties(part)));
    const factor = rules.tierFactor(parts);
    // The tier factor applies to the base properties of the equipment alone; grade and skins are
    // added unscaled. Worn attack of 200 with a factor of 1.1 gives 220. Other keys found on the
    // parts are not carried over.
    return sumOf([
      gradeProperties(rules.facts.grade, level, exp),
      ...skinIds.map(id => rules.facts.skin(id)?.cfgData),
      Object.fromEntries(BASE_KEYS.map(key => [key, (worn[key] ?? 0) * factor])),
    ]);
  }

  #skills(role: Role): number[] {
    const { level } = this.state(role);
    // Skills add up over the grades: at level 3 those of each listed grade up to 3 count together,
    // not just the latest.
    return this.rules(role).skillGrades.flatMap(({ grade, skill }) => (grade <= level ? skill : []));
  }
}

export const mount = new Ride(
  'mount',
  { grade: TaskType.MountGrade, power: TaskType.MountPower, feed: TaskType.MountFeed },
  {
    kind: MaterialType.MountEquip,
    push: (role, mountequips) => role.push(msgMount.SCMountequipChange, { mountequips }),
  },
);

export const wing = new Ride(
  'wing',
  { grade: TaskType.WingGrade, power: TaskType.WingPower, feed: TaskType.WingFeed },
  {
    kind: MaterialType.WingEquip,
    push: (role, wingequips) => role.push(msgWing.SCWingequipChange, { wingequips }),
  },
);
