import type { Pack } from '../battle/fighters';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { roleState } from '../kit/state';

interface Journey {
  chapterId: number;
  /** Of the stage in its chapter, from 0. */
  idx: number;
  killNum: number;
  chapterPass: boolean;
  claimIds: number[];
  /** The fight that was begun and won, until its end is reported. */
  won?: 'idle' | 'boss';
}

/** Where a role stands in the story. */
export const journey = roleState(
  'story',
  (): Journey => ({ chapterId: 1, idx: 0, killNum: 0, chapterPass: false, claimIds: [] }),
);

export function chapterOf(role: Role) {
  return role.tables.copyContainer.getStoryChapterDefine(journey(role).chapterId)!.cfgData;
}

export function stageOf(role: Role) {
  return role.tables.copyContainer.getStroyStateDefine(chapterOf(role).stage[journey(role).idx])!.cfgData;
}

/** The ids of the stages whose bosses have fallen, in their order. */
export function passedStages(role: Role): number[] {
  const { chapterId, idx, chapterPass } = journey(role);
  const chapters = role.tables.copyContainer.getAllStoryChapters().map(row => row.cfgData);
  const before = chapters.filter(({ id }) => id < chapterId).flatMap(({ stage }) => stage);
  return [...before, ...chapterOf(role).stage.slice(0, chapterPass ? undefined : idx)];
}

/** Two of the chapter's monsters roam each stretch of it, and its lord holds every fifth stage. */
export function packOf(role: Role, isBoss: boolean, random: () => number): Pack {
  const { id: chapter, monsters, lord, stage } = chapterOf(role);
  const { idx } = journey(role);
  const { power, bossPower } = stageOf(role);
  const stretch = Math.floor((idx / stage.length) * (monsters.length - 1));
  const roaming = (count: number) =>
    Array.from({ length: count }, () => pick(monsters.slice(stretch, stretch + 2), random));
  if (!isBoss) return { power, monsters: roaming(2 + Math.floor(random() * Math.min(chapter, 2))) };

  const isLords = idx === stage.length - 1 || idx % 5 === 4;
  const boss = isLords ? lord : monsters[idx % Math.min(stretch + 3, monsters.length)];
  return { power: bossPower, hasBoss: true, monsters: [boss, ...roaming(Math.min(1 + chapter, 5))] };
}
