/*
 * Builds the wearable pieces of pets, mounts, wings and treasures, and what each gives when
 * smelted. The everyPiece function crosses wear levels, parts and forms, and a row function for
 * each kind adds ids, values and sources. Values come from a strength level, which may differ from
 * the wear level that is shown and used in ids. Orange pieces of pets and treasures also get a
 * recipe from composing. The finished lists then feed both their own tables and the smelting
 * table.
 */
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type RideKind, ridePieceId } from '@/services/mount/RideRules';
import { coins, props, range } from '../amounts';
import { defineTables } from '../defineTables';
import { foundAt, JumpId, PropsId } from '../ids';
import type { Form } from '../lineup/heroIds';
import { MOUNT_PARTS, PIECE_FORMS, PIECE_GRADES, WING_PARTS } from '../lineup/rides';
import { Rewards } from '../shared';
import { FABAO_GRADES, fabaoPieceId, fabaoWearLevel, PLAIN_FABAO_GRADES } from './fabaoIds';
import { baseValues, mightOf, perLevel, WASH_COST, WEAR_LEVELS, type Weights } from './pieces';

/**
 * The place of a part in its list, counted from 1, becomes its `stype` and goes into ids and
 * icons, so reordering a list changes existing pieces.
 */
type Part = [name: string, weights: Weights];

/** Growth per strengthen level, which is also the share of each property in a piece. */
export const PET_PARTS: Part[] = [
  ['兽盔', { hpmax: 12.99, def: 4.69 }],
  ['兽甲', { hpmax: 15.95, def: 2.63 }],
  ['兽爪', { att: 12.19, def: 2.06 }],
  ['项圈', { hpmax: 10.43, att: 6.56 }],
];
const FABAO_PARTS: Part[] = [
  ['天印', { att: 11.117, def: 1.27 }],
  ['地符', { hpmax: 19.06, def: 2.89 }],
  ['玄珠', { hpmax: 15.3, att: 5.974 }],
  ['黄玉', { hpmax: 23.37, def: 1.62 }],
];

/** A piece starts as strong as so many strengthen levels. */
const BASE_LEVELS = 4;

const plainForms = (from: number): Form[] => range(from, Quality.Purple).map(qual => ({ qual, star: 0 }));
const starred = (qual: number, ...stars: number[]): Form[] => stars.map(star => ({ qual, star }));

/** Pieces of pets and treasures: orange ones are composed up to the one red form. */
const COMPOSED_FORMS = [
  ...plainForms(Quality.White),
  ...starred(Quality.Orange, 0, 1, 2),
  ...starred(Quality.Red, 3),
];
const RIDING_FORMS = PIECE_FORMS.map(({ form }) => form);

/**
 * The form must be the very object held in COMPOSED_FORMS, as indexOf compares by identity. A copy
 * would give -1, and the recipe would quietly lead to the first, white form.
 */
function composing(form: Form, level: number, idOf: (form: Form) => number) {
  if (form.qual < Quality.Orange) return {};
  // Red is the last form; going on would look past the end of the list and hand idOf an undefined
  // form.
  if (form.qual === Quality.Red) return { washCost: WASH_COST };
  const starless = { qual: Quality.Orange, star: 0 };
  const spare = { ...starless, level, num: 1 };
  // Star 0 asks for one starless orange piece and one spare, star 1 for two and one spare, star 2
  // for four and two spares; the result is the next form in the list, so star 2 leads to red.
  return {
    washCost: WASH_COST,
    mixId: idOf(COMPOSED_FORMS[COMPOSED_FORMS.indexOf(form) + 1]),
    mixCost: [{ id: idOf(starless), num: 2 ** form.star }, ...(form.star === 2 ? [spare, spare] : [spare])],
  };
}

interface Piece extends Form {
  /**
   * Kept beside the spread fields because composing needs the original object, not its values.
   */
  form: Form;
  name: string;
  stype: number;
  wearLv: number;
  weights: Weights;
}

/** One row for every part, wear level and form. */
function everyPiece<Row>(
  { parts, levels, forms }: { parts: Part[]; levels: number[]; forms: Form[] },
  row: (piece: Piece) => Row,
): Row[] {
  // Rows run by wear level, then part, then form. The row function gets the form both spread and
  // whole.
  return levels.flatMap(wearLv =>
    parts.flatMap(([name, weights], index) =>
      forms.map(form => row({ ...form, form, name, stype: index + 1, wearLv, weights })),
    ),
  );
}

/**
 * Strength is reckoned from `level`, while the wearLv column keeps the real wear level; callers
 * pass `level` when the two scales differ.
 */
function columnsOf({ name, stype, qual, star, wearLv, weights }: Piece, level = wearLv) {
  return {
    name,
    stype,
    qual,
    star,
    wearLv,
    ...baseValues(weights, BASE_LEVELS * mightOf(level, qual, star)),
  };
}

/** Nine digits: the kind's three, then quality, part, star and the wear level in three. */
function pieceId(kind: number, { stype, wearLv }: Piece, { qual, star }: Form): number {
  // The form is separate from the piece so that a recipe can name another form of the same piece.
  // Kind 170, quality 5, part 2, star 1 and wear level 60 give 170521060. A wear level of 1000 or
  // more would spill into the star.
  return kind * 1000000 + qual * 100000 + stype * 10000 + star * 1000 + wearLv;
}

/**
 * Qualities without an entry fall back to an empty list of sources.
 */
const PET_PIECE_SOURCES: Partial<Record<number, JumpId[]>> = {
  [Quality.Purple]: [JumpId.TeamDungeon, JumpId.Soaring],
  [Quality.Orange]: [JumpId.HonorShop, JumpId.Soaring],
  [Quality.Red]: [JumpId.HonorShop, JumpId.Soaring],
};

const petPieces = everyPiece({ parts: PET_PARTS, levels: WEAR_LEVELS, forms: COMPOSED_FORMS }, piece => ({
  id: pieceId(170, piece, piece),
  type: MaterialType.PetEquip,
  icon: 3300 + piece.stype,
  des: '为灵兽量身打造的护具，所有宠物共用。',
  jump: foundAt(...(PET_PIECE_SOURCES[piece.qual] ?? [])),
  ...columnsOf(piece),
  ...perLevel('Grow', piece.weights, 1),
  ...composing(piece.form, piece.wearLv, form => pieceId(170, piece, form)),
}));

/** Their wear level is a grade of the mount or the wings, which is worth about fifteen player levels. */
function ridingPieces(
  parts: Part[],
  { kind, type, icons, des }: { kind: RideKind; type: MaterialType; icons: number; des: string },
) {
  // A piece of grade 4 is valued as level 60, yet its wearLv stays 4.
  return everyPiece({ parts, levels: PIECE_GRADES, forms: RIDING_FORMS }, piece => ({
    id: ridePieceId(kind, { ...piece.form, part: piece.stype, grade: piece.wearLv }),
    type,
    icon: icons + piece.stype,
    des,
    jump: foundAt(JumpId.TeamDungeon, JumpId.MaterialCopy),
    ...columnsOf(piece, 15 * piece.wearLv),
    ...perLevel('Grow', piece.weights, 1),
  }));
}

/** A grade is worth so many player levels. */
const FABAO_GRADE_LEVELS = 30;

function fabaoGrade(treasure: string, ascription: number, grade: number) {
  // Filtering keeps the same form objects, which composing relies on. From grade 7 on only the
  // orange and red forms remain.
  const forms = COMPOSED_FORMS.filter(
    ({ qual }) => qual >= Quality.Orange || PLAIN_FABAO_GRADES.includes(grade),
  );
  return everyPiece({ parts: FABAO_PARTS, levels: [fabaoWearLevel(grade)], forms }, piece => {
    const idOf = (form: Form) => fabaoPieceId(ascription, piece.stype, grade, form);
    // The full name must follow columnsOf, which would otherwise put back the bare part name.
    // Grade 7 is worn at level 183 but valued as 210; up to grade 6 the two agree.
    return {
      id: idOf(piece),
      type: MaterialType.FabaoEquip,
      icon: 3400 + piece.stype,
      ascription,
      grade,
      des: '温养法宝的灵物，嵌入后法宝威能大增。',
      jump: foundAt(JumpId.CouponShop),
      ...columnsOf(piece, grade * FABAO_GRADE_LEVELS),
      name: treasure + piece.name,
      ...composing(piece.form, piece.wearLv, idOf),
    };
  });
}

/**
 * The order must match TREASURES in fabao.table.ts, since the index becomes the treasure number in
 * every id.
 */
const fabaoPieces = ['紫金', '青龙', '东皇'].flatMap((treasure, index) =>
  FABAO_GRADES.flatMap(grade => fabaoGrade(treasure, index + 1, grade)),
);

const mountPieces = ridingPieces(MOUNT_PARTS, {
  kind: 'mount',
  type: MaterialType.MountEquip,
  icons: 3100,
  des: '坐骑的行头，坐骑达到相应阶数方可穿戴。',
});

const wingPieces = ridingPieces(WING_PARTS, {
  kind: 'wing',
  type: MaterialType.WingEquip,
  icons: 3200,
  des: '翅膀的饰物，翅膀达到相应阶数方可穿戴。',
});

const rewards = new Rewards(LocationIds.Package.PackageMainView);

/** A smelted piece gives coins, and by its quality some of what makes its wearer grow. */
function smelted(pieces: readonly { id: number; type: number; qual: number }[], material: number) {
  // One reward for each quality from 1 to 6, shared by all pieces of that quality in the call:
  // quality 4 gives 4 of the material and 800 coins, quality 6 gives 30 and 6000. A seventh
  // quality would find no reward.
  const byQuality = [1, 1, 2, 4, 10, 30].map(n => rewards.add(props(material, n), coins(200 * n)));
  return pieces.map(({ id, type, qual }) => ({ id, type, reward: byQuality[qual - 1] }));
}

/**
 * Properties are evaluated in order, so cfgRecovery has to stand before cfgReward: its smelted
 * calls add the rewards that `rows` then hands out.
 */
export default defineTables({
  cfgPetEquip: petPieces,
  cfgMountEquip: mountPieces,
  cfgWingEquip: wingPieces,
  cfgFabaoEquip: fabaoPieces,
  cfgRecovery: [
    ...smelted(petPieces, ResourceId.PetExp),
    ...smelted(mountPieces, PropsId.MountFeed),
    ...smelted(wingPieces, PropsId.WingFeather),
    ...smelted(fabaoPieces, PropsId.FabaoDew),
  ],
  cfgReward: rewards.rows,
});
