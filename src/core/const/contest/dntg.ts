import { GameConst } from '../GameConst';

export const DNTG_RULE = 1016;
export const DNTG_MAIL = 840001000;
export const DNTGNpc = { Guard: 17001, Boss: 17002 } as const;
/** Players leave each other alone here. */
export const PEACEFUL_FLOOR = 1;

export enum DNTGRefusal {
  OtherFloor = 8401,
  PeacefulFloor = 8402,
}

/** The stacks of fighting spirit of one whom players have killed so often. */
export function spiritStacks(beKilledNum: number): number {
  return Math.max(0, beKilledNum - GameConst.tiangong_pk_buff_activation);
}
