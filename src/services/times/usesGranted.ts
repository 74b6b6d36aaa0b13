import type { TimesDefine } from '@/config/rows/core';
import type { ZhizunDefine } from '@/config/rows/vip';
import { TimesId } from '@/core/const/TimesId';

interface Holder {
  vip: number;
  /** The supreme card's row, where it is held. */
  zhizun: ZhizunDefine | undefined;
  isBlessed: boolean;
}

/** The most that a counter grants a player, with what his two cards add. The local world counts by it too. */
export function usesGranted(row: TimesDefine, { vip, zhizun, isBlessed }: Holder): number {
  const { id, zhizun: column } = row.cfgData;
  const max = row.maxAt(vip);
  const extra = (column && zhizun?.cfgData[column]) ?? 0;
  return (isBlessed ? blessedMax(id, max) : max) + extra;
}

function blessedMax(id: number, max: number): number {
  if (id === TimesId.XuanwudaoGrab || id === TimesId.GrabFree) return max * 2;
  return id === TimesId.Exdungeon ? max + 1 : max;
}
