/*
 * Holds the 36 chapters as plain tuples, together with the landscapes they are set in and a
 * formula for their places on the scroll. The story numbers its chapters by position in the list,
 * while the towers and the western journey borrow lords and folk by index and wrap round at the
 * end. Reordering the list therefore changes chapter numbers and the foes of those other modes as
 * well.
 */
import type { Point } from '@/core/util/MathUtil';
import type { MonsterName } from '../battle/monster.table';

/** The maps of the story, one for each landscape. */
export const STORY_MAPS = {
  bamboo: { id: 11005, name: '翠竹幽径' },
  maple: { id: 11006, name: '丹枫古岭' },
  snow: { id: 11007, name: '昆仑雪岭' },
  desert: { id: 11008, name: '流沙古道' },
  marsh: { id: 11009, name: '幽冥沼泽' },
  peach: { id: 11010, name: '十里桃林' },
  seaPalace: { id: 11011, name: '碧海深宫' },
  heaven: { id: 11012, name: '九霄云台' },
};

/**
 * Readers take this tuple apart by position, with the lord third and the folk as the rest. `land`
 * has to be a key of `STORY_MAPS`, and a misspelt monster fails to compile.
 */
type Chapter = [name: string, land: keyof typeof STORY_MAPS, lord: MonsterName, ...folk: MonsterName[]];

/** Each with the monster that holds its last stage, and those that roam it, in the order in which they are met. */
export const CHAPTERS: Chapter[] = [
  ['五指山', 'bamboo', '赤炎鬼王', '山魈', '野狐精', '石灵', '山贼'],
  ['方寸山', 'peach', '白额虎王', '泼猴', '野狐精', '青鳞蛇妖', '熊罴怪'],
  ['黑风岭', 'maple', '熊罴怪', '苍狼', '山贼', '山魈', '提灯鬼'],
  ['流沙河', 'desert', '熔岩巨灵', '石灵', '青鳞蛇妖', '老鼋', '山贼'],
  ['白骨泽', 'marsh', '业火判官', '提灯鬼', '碧毒蛛', '山魈', '青鳞蛇妖'],
  ['寒鸦岭', 'snow', '白额虎王', '苍狼', '石灵', '熊罴怪', '野狐精'],
  ['碧波潭', 'seaPalace', '孽龙', '老鼋', '青鳞蛇妖', '提灯鬼', '石灵'],
  ['南天门', 'heaven', '九天玄女', '天兵', '泼猴', '石灵', '毕方'],
  ['盘丝洞', 'marsh', '盘丝蛛后', '碧毒蛛', '青鳞蛇妖', '提灯鬼', '野狐精'],
  ['火焰山', 'desert', '赤炎鬼王', '山魈', '毕方', '石灵', '熔岩巨灵'],
  ['青丘', 'peach', '九尾妖后', '野狐精', '苍狼', '提灯鬼', '泼猴'],
  ['紫竹林', 'bamboo', '幽冥蛇皇', '青鳞蛇妖', '熊罴怪', '碧毒蛛', '老鼋'],
  ['狮驼岭', 'maple', '白额虎王', '苍狼', '山魈', '熊罴怪', '毕方'],
  ['通天河', 'seaPalace', '墨麒麟', '老鼋', '青鳞蛇妖', '山贼', '孽龙'],
  ['大雪山', 'snow', '幽冥蛇皇', '石灵', '苍狼', '提灯鬼', '白额虎王'],
  ['蟠桃园', 'peach', '九天玄女', '泼猴', '天兵', '野狐精', '毕方'],
  ['酆都城', 'marsh', '业火判官', '提灯鬼', '山魈', '碧毒蛛', '赤炎鬼王'],
  ['兜率宫', 'heaven', '熔岩巨灵', '天兵', '石灵', '毕方', '墨麒麟'],
  ['鸣沙海', 'desert', '盘丝蛛后', '山贼', '碧毒蛛', '苍狼', '幽冥蛇皇'],
  ['潇湘谷', 'bamboo', '九尾妖后', '野狐精', '熊罴怪', '青鳞蛇妖', '白额虎王'],
  ['归墟', 'seaPalace', '孽龙', '老鼋', '提灯鬼', '幽冥蛇皇', '墨麒麟'],
  ['丹穴山', 'maple', '毕方', '泼猴', '山魈', '赤炎鬼王', '熔岩巨灵'],
  ['昆仑墟', 'snow', '墨麒麟', '天兵', '石灵', '白额虎王', '九尾妖后'],
  ['瑶池', 'heaven', '九天玄女', '天兵', '老鼋', '毕方', '墨麒麟'],
  ['云梦泽', 'marsh', '幽冥蛇皇', '青鳞蛇妖', '碧毒蛛', '老鼋', '盘丝蛛后'],
  ['桃都山', 'peach', '赤炎鬼王', '提灯鬼', '山魈', '业火判官', '九尾妖后'],
  ['汤谷', 'desert', '毕方', '石灵', '熔岩巨灵', '赤炎鬼王', '孽龙'],
  ['蓬莱岛', 'bamboo', '墨麒麟', '泼猴', '老鼋', '白额虎王', '九天玄女'],
  ['北冥', 'seaPalace', '孽龙', '老鼋', '幽冥蛇皇', '提灯鬼', '墨麒麟'],
  ['不周山', 'snow', '熔岩巨灵', '石灵', '苍狼', '熊罴怪', '孽龙'],
  ['涿鹿原', 'maple', '赤炎鬼王', '山贼', '天兵', '白额虎王', '熔岩巨灵'],
  ['九幽渊', 'marsh', '业火判官', '提灯鬼', '盘丝蛛后', '幽冥蛇皇', '赤炎鬼王'],
  ['灵山', 'peach', '九尾妖后', '泼猴', '熊罴怪', '毕方', '墨麒麟'],
  ['混沌墟', 'desert', '孽龙', '熔岩巨灵', '业火判官', '盘丝蛛后', '幽冥蛇皇'],
  ['广寒宫', 'snow', '九天玄女', '天兵', '九尾妖后', '白额虎王', '墨麒麟'],
  ['封神台', 'heaven', '九天玄女', '天兵', '毕方', '墨麒麟', '孽龙'],
];

/** Where a chapter lies on the scroll: the road winds up and down it, three chapters a stretch. */
export function placeOfChapter(index: number): Point {
  // `index` counts from 0. Index 4 gives stretch 1 and step 1, which lies at x 130 + 232 + 26 =
  // 388 and y 190 + 290 + 22 = 502.
  const [stretch, step] = [Math.floor(index / 3), index % 3];
  // Even stretches climb from the lowest row and odd ones go back down, so neighbours across a
  // turn share a row: index 2 lies at y 190 and index 3 at y 212.
  const row = stretch % 2 === 0 ? 2 - step : step;
  return { x: 130 + 232 * stretch + 26 * step, y: 190 + 290 * row + (stretch % 3) * 22 };
}
