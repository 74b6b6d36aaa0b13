import type { islandRes } from '../../map/places';
import type { MonsterName } from '../battle/monster.table';

interface Island {
  name: string;
  land: keyof typeof islandRes;
  unlock: { level: number } | { reborn: number };
  /** What its monsters are measured against. */
  level: number;
  /** The qualities of its pets. */
  ranks: number[];
  folk: MonsterName[];
  /** On the chart of the entry window. */
  at: readonly [x: number, y: number];
}

// biome-ignore format: a table
export const ISLANDS: Island[] = [
  { name: '金沙滩', land: 'goldenShore', unlock: { level: 30 }, level: 30, ranks: [2, 3], folk: ['老鼋', '泼猴', '野狐精'], at: [170, 790] },
  { name: '翠微屿', land: 'greenIslet', unlock: { level: 55 }, level: 55, ranks: [2, 3, 4], folk: ['青鳞蛇妖', '熊罴怪', '碧毒蛛'], at: [478, 650] },
  { name: '落霞礁', land: 'sunsetReef', unlock: { level: 75 }, level: 75, ranks: [3, 4], folk: ['毕方', '石灵', '山魈'], at: [176, 490] },
  { name: '玄冰崖', land: 'iceCliff', unlock: { reborn: 1 }, level: 90, ranks: [3, 4, 5], folk: ['苍狼', '白额虎王', '石灵', '苍狼'], at: [484, 340] },
  { name: '北冥渊', land: 'northernDeep', unlock: { reborn: 4 }, level: 130, ranks: [4, 5], folk: ['孽龙', '老鼋', '幽冥蛇皇', '提灯鬼'], at: [220, 190] },
];
