/*
 * Unfolds a short list of beasts into their base rows, a row for each level and a passive skill
 * apiece. A beast's position in the list ties the three tables together.
 */
import { range } from '../amounts';
import { boostIcon, type SignedBoost } from '../battle/boostSigns';
import { passive } from '../battle/skills';
import { defineTables } from '../defineTables';

/**
 * Sets the number of level rows and also the divisor for the stats, so raising it spreads the same
 * top values over more levels.
 */
const TOP_LEVEL = 20;
/** The share of the first level's experience that each further one takes more. */
const EXP_GROWTH = 0.2;

interface Beast {
  name: string;
  unlock: number;
  /** What leaving level 1 takes. */
  exp: number;
  /** At the top level; every level gives an equal part. */
  top: [hpmax: number, att: number, def: number];
  skill: [name: string, boost: SignedBoost, percent: number];
}

/**
 * Ids, icons, models and skills are numbered by position, so a new beast belongs at the end.
 */
const BEASTS: Beast[] = [
  { name: '狰', unlock: 10_000, exp: 105_730, top: [80_801, 16_834, 8417], skill: ['五尾击石', 'crit', 3] },
  {
    name: '狻猊',
    unlock: 550_000,
    exp: 161_110,
    top: [123_120, 25_650, 12_825],
    skill: ['香火金身', 'ahurt', 4],
  },
  {
    name: '青龙',
    unlock: 940_000,
    exp: 236_630,
    top: [180_841, 37_675, 18_838],
    skill: ['苍龙之威', 'hurt', 6],
  },
];

/**
 * Used by both the beast row and the skill row, so that the reference and its target cannot drift
 * apart.
 */
const skillId = (index: number) => 9008001 + index;

export default defineTables({
  cfgCropsBeast: BEASTS.map(({ name, unlock }, index) => ({
    id: index + 1,
    name,
    unlock,
    icon: `pic_sshead${index + 1}`,
    res: `shensou_${index + 1}`,
    skill: skillId(index),
  })),
  cfgCropsBeastUpgrade: BEASTS.flatMap(({ top, exp }, index) =>
    range(1, TOP_LEVEL).map(level => {
      // Scaled from the top value each time, so rounding errors do not add up and the last level
      // hits `top` exactly. For the first beast, level 1 gives 4040, 842 and 421.
      const [hpmax, att, def] = top.map(value => Math.round((value * level) / TOP_LEVEL));
      // Linear growth, rounded to tens: from 105,730 at level 1, level 2 needs 126,876, which
      // becomes 126,880.
      const needed = 10 * Math.round((exp * (1 + EXP_GROWTH * (level - 1))) / 10);
      // The top level has no next one, so it needs 0.
      return { id: `${index + 1}-${level}`, hpmax, att, def, exp: level < TOP_LEVEL ? needed : 0 };
    }),
  ),
  cfgSkills: BEASTS.flatMap(({ skill: [name, boost, percent] }, index) =>
    passive({ id: skillId(index), name, icon: boostIcon(boost) }, { [boost]: percent }),
  ),
});
