/** What a treasure and its pieces are worth, for the window and the world alike. */
import type { MaterialContainer } from '@/config/containers/MaterialContainer';
import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { BASE_KEYS, type BaseKey, type Properties } from '@/config/rows/properties';
import { Quality } from '@/core/const/items';
import type { WashLine } from '../equip/WashedPiece';

export const FABAO_FUN_ID = 2000017;
export const FABAO_SLOTS: readonly number[] = [1, 2, 3, 4];

/** The task kind of the highest level of a treasure. */
export const FABAO_LEVEL = 20122;

export interface SetPiece {
  define: FabaoEquipDefine;
  wash: readonly WashLine[];
}

type BaseValues = Record<BaseKey, number>;

/** Percent lines count in tenths of a per cent. */
const WHOLE = 1000;

const eachBase = (value: (key: BaseKey) => number) =>
  Object.fromEntries(BASE_KEYS.map(key => [key, value(key)])) as BaseValues;

/** Completed levels count in full, and of the present one its gradual part. */
export function levelProperties(rows: MaterialContainer, level: number, exp: number): BaseValues {
  const reached = rows.getFabaoUpgradeDefines().filter(row => row.cfgData.id <= level);
  return eachBase(key =>
    reached.reduce((sum, { cfgData: { id, max, prop, extraProp, baseprop } }) => {
      const earned = id === level && max > 0 ? (exp / max) * extraProp[key] : extraProp[key] + prop[key];
      return sum + earned + (baseprop?.[key] ?? 0);
    }, 0),
  );
}

function washSums(rows: MaterialContainer, lines: readonly WashLine[]): Record<string, number> {
  const sums: Record<string, number> = {
    hpmax: 0,
    att: 0,
    def: 0,
    speed: 0,
    fbhpmaxR: 0,
    fbattR: 0,
    fbdefR: 0,
  };
  for (const { id, val } of lines) {
    const row = rows.getFabaoWashDefine(id);
    if (row) sums[row.cfgData.prop] += val;
  }
  return sums;
}

/** Unrounded; the level of a treasure that is not activated is 0. */
export function treasureProperties(
  rows: MaterialContainer,
  pieces: readonly SetPiece[],
  level = 0,
  exp = 0,
): Properties {
  const washed = washSums(
    rows,
    pieces.flatMap(piece => piece.wash),
  );
  const ofLevel = levelProperties(rows, level, exp);
  const ofPieces = (key: BaseKey) => pieces.reduce((sum, { define }) => sum + (define.cfgData[key] ?? 0), 0);
  return {
    ...eachBase(key => (ofLevel[key] + ofPieces(key) + washed[key]) * (1 + washed[`fb${key}R`] / WHOLE)),
    speed: washed.speed,
  };
}

const isFine = ({ define }: SetPiece) => define.cfgData.qual >= Quality.Orange;

/** The step that the weakest piece allows; plain pieces before the first fine one don't count. */
export function skillStep(
  rows: MaterialContainer,
  fabaoId: number | undefined,
  pieces: readonly SetPiece[],
): number | undefined {
  const first = pieces.findIndex(isFine);
  if (first < 0) return undefined;
  const weakest = Math.min(...pieces.slice(first).map(({ define }) => define.score));
  return rows
    .getFabaoSkillDefines()
    .findLast(step => step.cfgData.ascription === fabaoId && step.score <= weakest)?.cfgData.id;
}

export function isSkillInForce(pieces: readonly SetPiece[]): boolean {
  return pieces.length > 0 && pieces.every(isFine);
}

/** The treasure that the pieces make up; none unless all four belong to one. */
export function treasureOf(pieces: readonly SetPiece[]): number | undefined {
  const [first, ...others] = pieces.map(({ define }) => define.cfgData.ascription);
  return pieces.length === FABAO_SLOTS.length && others.every(other => other === first) ? first : undefined;
}
