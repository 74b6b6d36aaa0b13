/*
 * Builds the tables of two sets of equipment, lingxiao and leiming, by running the same functions
 * over two specifications. A specification holds what differs: strength, first ids, stones and
 * suit values. Every other id is counted from those first ids by part, grade or suit level, so the
 * skills written out at the end must keep the same distances. Suit definitions are shared by both
 * sets, and their effects refer to them by the number before the dash.
 */
import { setPieceId, TOP_GRADE } from '@/services/partset/PartSet';
import { props, range } from '../amounts';
import { passive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { risingCounts } from '../risingCounts';
import { SET_NOUNS, SUIT_PARTS } from './equipParts';

const GRADES = range(1, TOP_GRADE);
/**
 * The highest quench level of each grade, in order; there must be an entry for every grade up to
 * TOP_GRADE, as there must be in stonesOfGrade and suitLife.
 */
const CAPS = [90, 150, 210, 260, 300];
const SUB_PART_CAP = 100;

/** A piece of the first grade has so many shares of life, attack and defence, by `EquipPart`. */
const SHARES = [
  [7, 1, 4],
  [5, 3, 2],
  [6, 2.5, 2],
  [5, 2, 4.5],
  [4, 3.5, 2],
  [7, 1.5, 3],
  [9, 1, 2],
  [8, 1, 3],
];
/**
 * The keys must stay in the column order of SHARES, because values pairs the two by position.
 */
const SHARE = { hpmax: 1154.304, att: 721.44, def: 300.6 };

interface SetSpec {
  name(grade: number): string;
  /** Of the shares: what each grade gives, and what each quench level does. */
  perGrade: number;
  perLevel: number;
  /**
   * The item of the first part; the other parts follow it one by one.
   */
  firstItem: number;
  firstIcon: number;
  /** The weapon's; the armour's is 10 on, and the suits' are 100 and 110 on. */
  firstSkill: number;
  stone: number;
  /** The stones of some levels, and of each grade's levels together. */
  stones: Record<number, number>;
  stonesOfGrade: number[];
  /** At each suit level: life of two pieces. And at the first: defence of four, which is half their attack. */
  suitLife: number[];
  suitDefence: number;
}

const LINGXIAO: SetSpec = {
  // One character a grade, so a further grade needs a further character.
  name: grade => `${'星月日天圣'[grade - 1]}·凌霄`,
  perGrade: 1,
  perLevel: 0.11,
  firstItem: 120600001,
  firstIcon: 301,
  firstSkill: 9006001,
  stone: PropsId.LingxiaoStone,
  stones: { 0: 4, 5: 5, 50: 11, 89: 25, 100: 31, 149: 84, 200: 140, 259: 252, 299: 377 },
  stonesOfGrade: [1042, 2937, 6913, 9971, 12497],
  suitLife: [33860, 67719, 101579, 135438, 169298],
  suitDefence: 3527,
};

const LEIMING: SetSpec = {
  name: () => '雷鸣',
  perGrade: 11 / 12,
  perLevel: 7 / 72,
  firstItem: 120700001,
  firstIcon: 309,
  firstSkill: 9007001,
  stone: PropsId.LeimingStone,
  stones: { 0: 3, 5: 4, 50: 9, 89: 19, 90: 20, 100: 24, 149: 65, 200: 108, 259: 196, 260: 198, 299: 293 },
  stonesOfGrade: [808, 2277, 5361, 7730, 9688],
  suitLife: [38477, 76954, 115430, 153907, 192384],
  suitDefence: 4008,
};

/**
 * Gives a part its three properties: shares times the worth of a share times the factor. Part 1 of
 * lingxiao at grade 1 gets 8080 life, 721 attack and 1202 defence.
 */
function values(part: number, factor: number, decimals: number) {
  const [hpmax, att, def] = Object.values(SHARE).map((share, index) =>
    Number((share * SHARES[part - 1][index] * factor).toFixed(decimals)),
  );
  return { hpmax, att, def };
}

const pieceItem = (set: SetSpec, part: number, n: number) => [props(set.firstItem + part - 1, n)];

/**
 * Ids come from grade and part alone, so both sets have the same piece ids and are told apart only
 * by their tables.
 */
const pieces = (set: SetSpec) =>
  GRADES.flatMap(grade =>
    range(1, 8).map(part => {
      // Weapon gives 0 and armour 1, other parts -1 and thus no skill. At grade 3 the lingxiao
      // weapon has skill 9006003 and the armour 9006013.
      const skillPlace = SUIT_PARTS.pair.indexOf(part);
      // Rising a grade costs one more of the part's item than the present grade: 2 from grade 1, 5
      // from grade 4, and nothing is set at the top.
      return {
        id: setPieceId(grade, part),
        name: `${set.name(grade)}之${SET_NOUNS[part - 1]}`,
        qual: 6,
        stype: part,
        grade,
        ...values(part, set.perGrade * grade, 0),
        refinemax: CAPS[grade - 1],
        upgradecost: grade < TOP_GRADE ? pieceItem(set, part, grade + 1) : undefined,
        skill: skillPlace < 0 ? undefined : set.firstSkill + 10 * skillPlace + grade - 1,
      };
    }),
  );

/**
 * What one quench level adds is small, so two decimals are kept: part 1 of lingxiao gains 888.81
 * life a level.
 */
const units = (set: SetSpec) =>
  range(1, 8).map(part => ({
    id: part,
    icon: set.firstIcon + part - 1,
    activate: pieceItem(set, part, 1),
    ...values(part, set.perLevel, 2),
  }));

/** The last row is the top level's, which has no step. */
const steps = (item: number, counts: number[]) => [
  ...counts.map((n, id) => ({ id, cost: [props(item, n)] })),
  { id: counts.length },
];

const quenchSteps = (set: SetSpec) => steps(set.stone, risingCounts(set.stones, CAPS, set.stonesOfGrade));

/**
 * Suit 1 needs both pieces of the pair; suits 2 to 4 need two, four and six of the other parts.
 */
const suits = [
  { id: 1, combin: SUIT_PARTS.pair, num: 2 },
  ...[2, 4, 6].map((num, index) => ({ id: 2 + index, combin: SUIT_PARTS.six, num })),
];

/**
 * The number before the dash is the suit's id above, the one after it the suit level. Levels count
 * from 1, hence 99 and 109: level 1 lands on 100 and 110 past the first skill. Four pieces of
 * lingxiao at level 2 give 7054 defence and 14108 attack.
 */
const suitEffects = (set: SetSpec) =>
  GRADES.flatMap(level => [
    { id: `1-${level}`, skill: set.firstSkill + 99 + level },
    { id: `2-${level}`, hpmax: set.suitLife[level - 1] },
    { id: `3-${level}`, att: 2 * set.suitDefence * level, def: set.suitDefence * level },
    { id: `4-${level}`, skill: set.firstSkill + 109 + level },
  ]);

/**
 * One skill level for each grade, which is why the ids of a set's skills may lie only 10 apart.
 */
const skill = (id: number, name: string, icon: number) => ({
  id,
  name,
  icon,
  levels: TOP_GRADE,
  growth: 0.5,
});

/**
 * In cfgSkills each set needs its firstSkill and the ids 10, 100 and 110 past it, since pieces and
 * suit effects point there. Changing firstSkill in a specification means changing these four as
 * well.
 */
export default defineTables({
  cfgLingxiao: pieces(LINGXIAO),
  cfgLingxiaoUnit: units(LINGXIAO),
  cfgLingxiaoRefine: quenchSteps(LINGXIAO),
  cfgLingxiaoSuit: suits,
  cfgLingxiaoSuitPro: suitEffects(LINGXIAO),

  cfgLeiMing: pieces(LEIMING),
  cfgLeiMingUnit: units(LEIMING),
  cfgLeiMingRefine: quenchSteps(LEIMING),
  cfgLeiMingSuit: suits,
  cfgLeiMingSuitPro: suitEffects(LEIMING),
  cfgLeiMingPart: [
    { id: 1, name: '雷元', activate: 90, hpmax: 386.87, def: 23.2 },
    { id: 2, name: '雷灵', activate: 150, hpmax: 164.13, att: 97.7 },
    { id: 3, name: '雷神', activate: 210, att: 97.7, def: 51.29 },
    { id: 4, name: '雷魄', activate: 260, hpmax: 386.87, def: 23.2 },
  ],
  cfgLeiMingPartCost: steps(
    PropsId.ThunderSand,
    risingCounts({ 0: 4, 1: 5, 5: 6, 10: 7, 50: 43, 89: 82, 90: 83, 99: 91 }, [SUB_PART_CAP], [4294]),
  ),

  cfgSkills: [
    passive(skill(9006001, '凌霄剑意', 202), { att: 4 }),
    passive(skill(9006011, '云罡护体', 201), { hpmax: 4 }),
    passive(skill(9006101, '剑破云关', 414), { pierce: 6 }),
    passive(skill(9006111, '九霄云动', 413), { hurt: 4, ahurt: 4 }),
    passive(skill(9007001, '惊雷一击', 404), { crit: 4 }),
    passive(skill(9007011, '雷铠反震', 403), { counter: 6 }),
    passive(skill(9007101, '雷动连环', 310), { combo: 6 }),
    passive(skill(9007111, '万雷归元', 308), { crithurt: 10, leech: 4 }),
  ].flat(),
});
