/** What a worn piece gives its seat: the world adds it up, and the client foretells it. */
import type { ForgeContainer } from '@/config/containers/ForgeContainer';
import type { EquipDefine } from '@/config/rows/equip';
import { type Properties, type PropertyKey, powerOf } from '@/config/rows/properties';
import type { WashLine } from './WashedPiece';

const MADE_WITH = ['hpmax', 'att', 'def', 'hpmax', 'att'];

/** Its base values and its wash lines, which are rated apart. */
export function pieceGains(
  forge: ForgeContainer,
  piece: EquipDefine | undefined,
  wash: readonly WashLine[] = [],
): Properties[] {
  const lines: Properties = {};
  for (const { id, val } of wash) {
    const prop = forge.getEquipWashById(id)?.cfgData.prop as PropertyKey | undefined;
    if (prop) lines[prop] = (lines[prop] ?? 0) + val;
  }
  return [piece?.cfgData ?? {}, lines];
}

export function piecePower(...piece: Parameters<typeof pieceGains>): number {
  return pieceGains(...piece).reduce((sum, gain) => sum + powerOf(gain), 0);
}

/** A god piece is made with plain lines. Rolled ones would be a free wash, as breaking it up returns all it cost. */
export function linesOfMade(forge: ForgeContainer, { cfgData: { qual, wearLv } }: EquipDefine): WashLine[] {
  return MADE_WITH.map(prop => {
    const { id, min } = forge.equipWashMap.first({ qual, wearLv, prop })!.cfgData;
    return { id, val: min };
  });
}
