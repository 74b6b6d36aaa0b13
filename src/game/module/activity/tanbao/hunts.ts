/*
 * Finds one hunt inside its activity's data and works out the claim state of a milestone from that
 * hunt's score and collected ids.
 */
import type { Act15LuckyDefine } from '@/config/rows/activityTypes';
import type { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState } from '../../kit/claims';

export function huntOf(actId: number, huntId: number): msgActivity.Tanbao | undefined {
  return ServiceCenter.activityService.getActivityDataByActId(actId)?.act15?.tanbaoDict[huntId];
}

/** The place on the turntable of a slot's key such as "2-1", from 0. */
export const slotOf = (key: string) => Number(key.split('-')[1]) - 1;

/**
 * Without a hunt the score counts as 0 and no id as collected.
 */
export const milestoneState = ({ cfgData: { id, lucky } }: Act15LuckyDefine, hunt?: msgActivity.Tanbao) =>
  claimState((hunt?.score ?? 0) >= lucky, !!hunt?.gotIds.includes(id));
