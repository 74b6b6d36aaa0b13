import type { ForgeContainer } from '@/config/containers/ForgeContainer';
import type { EquipDefine, EquipForgePropDefine, EquipRefinePropDefine } from '@/config/rows/equip';
import { BASE_KEYS, type BaseKey, roundedUp } from '@/config/rows/properties';
import { ForgeDataKey } from '@/core/const/equipment/forge';
import { GameConst } from '@/core/const/GameConst';
import type { EquipPart, ItemRef } from '@/core/const/items';
import { cursorOf, type Step } from '../equip/press';

/** The levels of one kind on a seat's parts, in the order of the cycle. */
export type CycleLevels = readonly number[];
export type BaseValues = Partial<Record<BaseKey, number>>;
export type StageRow = EquipRefinePropDefine | EquipForgePropDefine;

/** The order in which the parts are raised; a position is an index into it. */
export const CYCLE: readonly EquipPart[] = GameConst.equip_streng_order;

/** What sets strengthening, refining and forging apart. A press goes `rounds` times round the parts at most. */
export const FORGE_KINDS = {
  [ForgeDataKey.EquipStreng]: {
    funId: 3002011,
    rounds: 5,
    capFactor: GameConst.equip_streng_maxlevel,
    costs: 'equipStrengCostMap',
    stages: undefined,
    perLevel: 'baseGrowValues',
  },
  [ForgeDataKey.EquipRefine]: {
    funId: 3002012,
    rounds: 1,
    capFactor: GameConst.equip_refine_maxlevel,
    costs: 'equipRefineCostMap',
    stages: 'equipRefinePropMap',
    perLevel: 'baseRefineValues',
  },
  [ForgeDataKey.EquipForge]: {
    funId: 3002013,
    rounds: 1,
    capFactor: GameConst.equip_forge_maxlevel,
    costs: 'equipForgeCostMap',
    stages: 'equipForgePropMap',
    perLevel: 'baseForgeValues',
  },
} as const;

export const WASH_FUN_ID = 3002014;

export function capOf(kind: ForgeDataKey, playerLevel: number): number {
  return Math.floor(playerLevel * FORGE_KINDS[kind].capFactor);
}

/** The price of the step from a level; none at the top. */
export function stepCost(forge: ForgeContainer, kind: ForgeDataKey, level: number): ItemRef | undefined {
  return forge[FORGE_KINDS[kind].costs].get(level)?.cost;
}

/** The steps of one press, by positions: part after part from the cursor, as far as the rounds and the cap allow. */
export function* stepsOf(
  forge: ForgeContainer,
  kind: ForgeDataKey,
  levels: CycleLevels,
  playerLevel: number,
): Generator<Step> {
  const raised = [...levels];
  for (let left = FORGE_KINDS[kind].rounds * CYCLE.length; left > 0; left--) {
    const part = cursorOf(raised);
    const cost = raised[part] < capOf(kind, playerLevel) ? stepCost(forge, kind, raised[part]) : undefined;
    if (!cost) return;
    yield { part, cost };
    raised[part]++;
  }
}

/** What a level adds to a part: by the row of its piece, or by the part's own while it is bare. */
export function valuesAtLevel(
  forge: ForgeContainer,
  kind: ForgeDataKey,
  { part, piece, level }: { part: EquipPart; piece: EquipDefine | undefined; level: number },
): BaseValues {
  const perLevel = (piece ?? forge.getEquipStrengDefineById(part))?.[FORGE_KINDS[kind].perLevel] ?? [];
  return Object.fromEntries(
    perLevel.flatMap((value, index) => (value ? [[BASE_KEYS[index], roundedUp(value * level)]] : [])),
  );
}

/** The stage that the lowest part has reached, and the one after it. Strengthening has none. */
export function stagesOf(
  forge: ForgeContainer,
  kind: ForgeDataKey,
  levels: CycleLevels,
): { reached?: StageRow; next?: StageRow } {
  const { stages } = FORGE_KINDS[kind];
  const rows: StageRow[] = stages ? forge[stages].values() : [];
  const index = rows.findLastIndex(row => row.threshold <= Math.min(...levels));
  return { reached: rows[index], next: rows[index + 1] };
}
