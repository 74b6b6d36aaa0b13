/** The rules of pills, for the client's previews and for the world. */
import type { Containers } from '@/config/Containers';
import type { Properties } from '@/config/rows/properties';
import { type ItemRef, MaterialType } from '@/core/const/items';

type Tables = Pick<Containers, 'growUpContainer'>;

/** Pill id to the number taken. */
export type TakenPills = Readonly<Record<number, number>>;

/** Cells and red dots count the pills from 0, their ids from 1. */
export const PILL_CELLS = [0, 1, 2, 3, 4, 5];

export const PILL_KEYS = ['hpmax', 'att', 'def', 'crit', 'acrit'] as const;

export function pillItem({ growUpContainer }: Tables, pillId: number, n = 1): ItemRef {
  return { t: MaterialType.Props, id: growUpContainer.getDanYaoDefine(pillId)!.cfgData.itemid, n };
}

/** How many of a pill a seat, or the pets, may have taken at a level of the player. */
export function pillLimit({ growUpContainer }: Tables, level: number, pillId: number): number {
  return growUpContainer.getDanYaoNumDefine(level)?.cfgData.medicine[pillId] ?? 0;
}

export function pillProperties({ growUpContainer }: Tables, taken: TakenPills): Properties {
  const pills = growUpContainer.getAllDanYaoDefines().map(row => row.cfgData);
  return Object.fromEntries(
    PILL_KEYS.map(key => [
      key,
      pills.reduce((sum, pill) => sum + (taken[pill.id] ?? 0) * (pill[key] ?? 0), 0),
    ]),
  );
}
