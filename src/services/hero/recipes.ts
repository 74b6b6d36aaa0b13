import type { HeroDefine, MixCost } from '@/config/rows/hero';
import { type ItemRef, MaterialType } from '@/core/const/items';

/** What cost matching needs to know of an owned hero. */
export interface Candidate {
  uid: number;
  define: HeroDefine;
}

export interface MixProgress {
  min: number;
  max: number;
}

export function fitsCost({ id, qual, star = 0 }: MixCost, { cfgData: hero }: HeroDefine): boolean {
  return id ? hero.id === id : hero.qual === qual && hero.star === star;
}

/**
 * The uids that could fill each entry of a recipe. Without `awakened` it is a merge, whose first entry holds the
 * hero that changes: that one may be seated, and then comes first.
 */
export function candidatesOf(
  recipe: readonly MixCost[],
  owned: readonly Candidate[],
  seated: readonly number[],
  awakened?: number,
): number[][] {
  return recipe.map((entry, index) => {
    const uids = owned.filter(hero => fitsCost(entry, hero.define)).map(hero => hero.uid);
    if (index > 0 || awakened !== undefined)
      return uids.filter(uid => uid !== awakened && !seated.includes(uid));
    const place = uids.findIndex(uid => seated.includes(uid));
    if (place > 0) [uids[0], uids[place]] = [uids[place], uids[0]];
    return uids;
  });
}

/** Heroes that are asked for by name are served first, and no longer count for "any of this quality". */
export function progressOf(recipe: readonly MixCost[], candidates: readonly number[][]): MixProgress {
  const total = (entries: readonly MixCost[]) => entries.reduce((sum, { num }) => sum + num, 0);
  const named = recipe.flatMap(({ id }, index) => {
    if (!id || recipe.findIndex(entry => entry.id === id) < index) return [];
    return candidates[index].slice(0, total(recipe.filter(entry => entry.id === id)));
  });
  const unnamed = recipe.flatMap(({ id, num }, index) =>
    id ? [] : candidates[index].filter(uid => !named.includes(uid)).slice(0, num),
  );
  return { min: named.length + unnamed.length, max: total(recipe) };
}

/** The form that a merge has made, by what it brought. */
export function heroAmong(awards: readonly ItemRef[]): number | undefined {
  return awards.find(({ t }) => t === MaterialType.Hero)?.id;
}
