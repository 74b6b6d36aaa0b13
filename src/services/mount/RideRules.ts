import type { Containers } from '@/config/Containers';
import type { MountEquipDefine, MountEquipSkillDefine } from '@/config/rows/mount';
import { BASE_KEYS, GROW_KEYS, LINEUP_FACTOR, type Properties, powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, Quality } from '@/core/const/items';
import { cursorOf, type Step } from '../equip/press';
import { gradeProperties } from '../hero/formulas';

/** A ride is the mount or the wings: the two grow and dress alike. */
export type RideKind = 'mount' | 'wing';

export const RIDE_PARTS = [1, 2, 3, 4];
export const FIRST_EQUIP_GRADE = 3;

export type RidePiece = MountEquipDefine['cfgData'];

/** One of the four parts; its level stays when the piece is changed. */
export interface RidePart {
  part: number;
  level: number;
  piece?: RidePiece;
}

export interface RideGrowth {
  level: number;
  exp: number;
  skinIds: readonly number[];
}

type Tables = Pick<Containers, 'userContainer' | 'materialContainer' | 'shopContainer'>;

function factsOf(kind: RideKind, { userContainer: user, materialContainer: material }: Tables) {
  if (kind === 'mount') {
    return {
      funId: 2000012,
      pieceKind: MaterialType.MountEquip,
      order: GameConst.mount_equip_streng_order,
      capFactor: GameConst.mount_equip_streng_maxlevel,
      addsPartGrowth: true,
      grade: user.getMountDefine,
      grades: user.mountMap,
      skin: user.getMountSkinDefine,
      skins: user.mountSkinMap,
      piece: material.getMountEquipDefine,
      part: material.getMoutEquipStreng,
      cost: material.getMountEquipStrengCost,
      tier: material.getMountEquipSkill,
      tiers: material.mountEquipSkillMap,
    };
  }
  return {
    funId: 2000013,
    pieceKind: MaterialType.WingEquip,
    order: GameConst.wing_equip_streng_order,
    capFactor: GameConst.wing_equip_streng_maxlevel,
    addsPartGrowth: false,
    grade: user.getWingDefine,
    grades: user.wingMap,
    skin: user.getWingSkinDefine,
    skins: user.wingSkinMap,
    piece: material.getWingEquipDefine,
    part: material.getWingEquipStrengDefine,
    cost: material.getWingEquipStrengCostDefine,
    tier: material.getWingEquipSkillDefine,
    tiers: material.wingEquipSkillMap,
  };
}

/** The tables of one ride and what follows from them, for the client's previews and for the world. */
export class RideRules {
  readonly facts: ReturnType<typeof factsOf>;

  constructor(kind: RideKind, tables: Tables) {
    this.facts = factsOf(kind, tables);
  }

  get skillGrades(): { grade: number; skill: number }[] {
    return this.facts.grades
      .values()
      .flatMap(({ cfgData: { id, skill } }) => (skill ? { grade: id, skill } : []));
  }

  /** Those that come with the grades, then the bought ones. */
  get skins() {
    return [...this.facts.skins.values()].sort((a, b) => a.cfgData.type - b.cfgData.type);
  }

  /** Without the factor. */
  skinsPower(skinIds: readonly number[]): number {
    return skinIds.reduce((sum, id) => sum + powerOf(this.facts.skin(id)?.cfgData ?? {}), 0);
  }

  /** Of the grade and the owned skins. */
  power({ level, exp, skinIds }: RideGrowth): number {
    return (
      LINEUP_FACTOR * (powerOf(gradeProperties(this.facts.grade, level, exp)) + this.skinsPower(skinIds))
    );
  }

  /** None at the top. */
  strengthenCost(level: number): ItemRef | undefined {
    return this.facts.cost(level)?.cost?.[0];
  }

  /** The steps of one press: the parts that are left of this round. None at the cap. */
  stepsOf(parts: readonly RidePart[], playerLevel: number): Step[] {
    const next = nextPartOf(parts);
    const cost = this.strengthenCost(next.level);
    if (!cost || next.level >= playerLevel * this.facts.capFactor) return [];
    return RIDE_PARTS.filter(part => part >= next.part).map(part => ({ part, cost }));
  }

  /** What a part gives; not rounded. Under a piece, only the mount's parts go on growing by themselves. */
  partProperties({ part, level, piece }: RidePart): Properties {
    const own = !piece || this.facts.addsPartGrowth ? this.facts.part(part)?.cfgData : undefined;
    return grown(level, piece, own);
  }

  /** The equipment skill. The weakest piece names the tier, which is active only if every piece meets its condition. */
  tierOf(parts: readonly RidePart[]): { id: number; isactive: boolean } {
    const pieces = parts.flatMap(({ piece }) => (piece && piece.qual >= Quality.Orange ? piece : []));
    if (pieces.length < RIDE_PARTS.length) return { id: 1, isactive: false };
    const score = (grade: number, { qual, star }: { qual: number; star: number }) =>
      100 * grade + 10 * qual + star;
    const lowest = Math.min(...pieces.map(piece => score(piece.wearLv, piece)));
    const tiers: MountEquipSkillDefine[] = this.facts.tiers.values();
    const tier = tiers.filter(row => score(row.level, row) <= lowest).at(-1) ?? tiers[0];
    const meets = ({ qual, star, wearLv }: RidePiece) =>
      (qual > tier.qual || (qual === tier.qual && star >= tier.star)) && wearLv >= tier.level;
    return { id: tier.id, isactive: pieces.every(meets) };
  }

  /** What the equipment skill multiplies by. */
  tierFactor(parts: readonly RidePart[]): number {
    const { id, isactive } = this.tierOf(parts);
    return isactive ? 1 + this.facts.tier(id)!.pro : 1;
  }

  /** Only the pieces are rated, not what the parts add of their own. */
  equipPower(parts: readonly RidePart[]): number {
    const factor = this.tierFactor(parts);
    const values = parts.map(({ level, piece }) => grown(level, piece));
    const sums = BASE_KEYS.map(key => [
      key,
      factor * values.reduce((sum, each) => sum + (each[key] ?? 0), 0),
    ]);
    return LINEUP_FACTOR * powerOf(Object.fromEntries(sums));
  }
}

/** The part whose turn it is to be strengthened. */
export function nextPartOf(parts: readonly RidePart[]): RidePart {
  return parts[cursorOf(parts.map(({ level }) => level))];
}

/** The best of some pieces that a grade may wear on a part, if it beats the worn one. */
export function betterPiece<Piece>(
  { part, piece: worn }: RidePart,
  grade: number,
  pieces: readonly Piece[],
  rowOf: (piece: Piece) => RidePiece,
): Piece | undefined {
  const fits = ({ stype, wearLv, wear }: RidePiece) =>
    stype === part && wearLv <= grade && wear > (worn?.wear ?? -1);
  return pieces.filter(piece => fits(rowOf(piece))).sort((a, b) => rowOf(b).wear - rowOf(a).wear)[0];
}

type Growth = Partial<Record<(typeof GROW_KEYS)[number], number>>;

function grown(level: number, piece: RidePiece | undefined, own?: Growth): Properties {
  const values = BASE_KEYS.flatMap((key, index) => {
    const growth = (piece?.[GROW_KEYS[index]] ?? 0) + (own?.[GROW_KEYS[index]] ?? 0);
    return growth > 0 ? [[key, level * growth + (piece?.[key] ?? 0)]] : [];
  });
  return Object.fromEntries(values);
}

/** The item id of a piece. Only orange and red ones have stars, one to three. */
export function ridePieceId(
  kind: RideKind,
  {
    part,
    qual = Quality.Green,
    star = 0,
    grade = FIRST_EQUIP_GRADE,
  }: { part: number; qual?: number; star?: number; grade?: number },
): number {
  return (kind === 'mount' ? 200 : 190) * 1000000 + qual * 100000 + part * 10000 + star * 1000 + grade;
}
