/**
 * The pace of the game: what an ordinary player has and earns, by his level. Foes are measured and prices are set
 * against these, so that changing a figure here moves all of them.
 *
 * `test/career.test.ts` plays him and holds these figures to the truth. He is level 20 after five minutes, 40 after half
 * an hour, 60 on his first evening, near 75 after a day, 90 after three and 120 in the third week.
 */
import { rounded } from './amounts';

const POWER_BY_LEVEL: [level: number, power: number][] = [
  [1, 1500],
  [10, 4500],
  [20, 14_000],
  [30, 70_000],
  [40, 150_000],
  [50, 330_000],
  [60, 540_000],
  [90, 1_350_000],
  [120, 2_900_000],
  [200, 12_000_000],
  [260, 30_000_000],
];

/** While the player is away, an idle fight counts for a quarter of a minute. On the open screen it takes under ten. */
export const FIGHTS_AN_HOUR = 240;

/** The power of the whole line-up. A boss with its train of this power falls after a long fight; at twice as much it holds. */
export function powerAt(level: number): number {
  const next = POWER_BY_LEVEL.findIndex(([top]) => top > level);
  const [[from, low], [to, high]] = next < 0 ? POWER_BY_LEVEL.slice(-2) : POWER_BY_LEVEL.slice(next - 1);
  return rounded(low * (high / low) ** ((level - from) / (to - from)));
}

/** What so many idle fights pay: one, or `FIGHTS_AN_HOUR` for an hour. */
export function incomeAt(level: number, fights = 1) {
  return {
    exp: rounded(fights * (85 + 15 * level)),
    coins: rounded(fights * (40 + 10 * level)),
    heroExp: rounded(fights * (10 + 2 * level)),
  };
}

/** The first evening's levels come from playing, the later ones from waiting: a day away must not bring ten of them. */
const slowness = (level: number) => Math.min(10, Math.max(1, level / 58) ** 3.2);

export const expToComplete = (level: number) => rounded((60 + 40 * level ** 2.2) * slowness(level));
export const heroExpToComplete = (level: number) => rounded(20 + 12 * level ** 1.8);

/** The level from which a chapter can be entered. */
export function levelOfChapter(chapter: number): number {
  if (chapter <= 4) return Math.max(1, 20 * (chapter - 1));
  return chapter <= 10 ? 20 + 10 * chapter : 70 + 5 * chapter;
}

export function stagesOfChapter(chapter: number): number {
  if (chapter === 1) return 8;
  return chapter <= 4 ? 20 : 30;
}

/** The level, with its fraction, at which a stage is met; stages count from 1. */
export function levelOfStage(chapter: number, stage: number): number {
  const [from, to] = [levelOfChapter(chapter), levelOfChapter(chapter + 1)];
  return from + ((to - from) * (stage - 1)) / stagesOfChapter(chapter);
}
