import { onTestFinished, vi } from 'vitest';
import { FuncContainer } from '@/config/containers/FuncContainer';
import { LocationIds } from '@/core/const/LocationIds';

const WINDOWS = new Set<unknown>(Object.values(LocationIds).flatMap(group => Object.values(group)));
const rowOf = FuncContainer.prototype.getLocationDefine;

/** For this test the game has a row for every window but these, whichever features it is built with. */
export function haveAllWindowsBut(...missing: number[]): void {
  const spy = vi.spyOn(FuncContainer.prototype, 'getLocationDefine');
  spy.mockImplementation(function (this: FuncContainer, id) {
    if (missing.includes(id as number)) return undefined;
    return (
      rowOf.call(this, id) ?? (WINDOWS.has(id) ? rowOf.call(this, LocationIds.Main.UserInfoView) : undefined)
    );
  });
  onTestFinished(() => spy.mockRestore());
}
