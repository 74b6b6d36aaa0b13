/*
 * Names the events of the monster attack and types the payloads of two of them, the NPC click and
 * the final result.
 */
import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';
import type { NpcClick } from '../adventure/MapEventNames';

/**
 * Carried by `NotifyGongChengStat`; the list is readonly, so listeners cannot alter it through
 * this type.
 */
export interface MonsterAttackResult {
  rank: number;
  awards: readonly ItemRef[];
}

/** Sent on `MonsterAttackService`. */
export const MonsterAttackEventNames = {
  GongChangeNpcClick: eventName<NpcClick>('MonsterAttackEventNames.GongChangeNpcClick'),
  NotifyGongChengEnd: 'MonsterAttackEventNames.NotifyGongChengEnd',
  NotifyGongChengNest: 'MonsterAttackEventNames.NotifyGongChengNest',
  NotifyGongChengStat: eventName<MonsterAttackResult>('MonsterAttackEventNames.NotifyGongChengStat'),
} as const;
