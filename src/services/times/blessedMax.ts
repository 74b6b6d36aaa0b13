import { TimesId } from '@/core/const/TimesId';

/** A counter's maximum for the holder of the blessing card. The local world counts by it too. */
export function blessedMax(id: number, max: number): number {
  if (id === TimesId.XuanwudaoGrab || id === TimesId.GrabFree) return max * 2;
  return id === TimesId.Exdungeon ? max + 1 : max;
}
