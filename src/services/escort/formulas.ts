/** What the windows foretell and the world does. */
import type { EscortDefine } from '@/config/rows/sect';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';

export const ESCORT_TOKEN = { t: MaterialType.Props, id: ResourceId.Escort };

/** Tokens where they suffice, else ingots. */
export function priceOfRaise({ cfgData }: EscortDefine, isTop: boolean, tokens: number): ItemRef {
  const needed = isTop ? cfgData.costItem : 1;
  if (tokens >= needed) return { ...ESCORT_TOKEN, n: needed };
  const single = GameConst.escort_lucky_cost;
  return { ...single, n: isTop ? cfgData.cost : single.n };
}

/** What a robbery takes of a car's load, rounded up. */
export function shareOf(load: readonly ItemRef[], { cfgData: { rob } }: EscortDefine): ItemRef[] {
  // In whole percents, since 10 × 0.3 may come out a hair above 3.
  return load.map(item => ({ ...item, n: Math.ceil((item.n * Math.round(100 * rob)) / 100) }));
}
