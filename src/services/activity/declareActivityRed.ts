import type { ActType } from '@/core/const/activity';
import { ActivityRegInfo } from './ActivityRegInfo';

export const declaredActivityReds: ActivityRegInfo[] = [];

/** A kind tells in its own file when an open activity of it is red; the service takes these up at every login. */
export function declareActivityRed(type: ActType, isRed: (actId: number) => boolean): void {
  declaredActivityReds.push(new ActivityRegInfo(type, isRed));
}
