/*
 * Names the player's events and ties some of them, through the type argument of `eventName`, to
 * the shape of their data.
 */
import type { ItemRef } from '../const/items';
import { eventName } from '../GameEvent';

export type PlayerProperty = 'level' | 'power' | 'zhizun' | 'zhufu' | 'vip' | 'label';

/**
 * One event name serves all the properties, so a listener has to check `key` first. Both values
 * are `unknown` and need narrowing before use.
 */
export interface PropertyChange {
  key: PlayerProperty;
  preData: unknown;
  curData: unknown;
}

/** Sent on `PlayerService`. */
export const PlayerServiceEvent = {
  PropertyChange: eventName<PropertyChange>('PropertyChange'),
  PlayerReBorn: 'PlayerServiceEvent.PlayerReBorn',
  PlayerExpRefineResp: 'PlayerServiceEvent.PlayerExpRefineResp',
  ClaimedZhiZun: 'PlayerServiceEvent.ClaimedZhiZun',
  PlayerReName: 'PlayerServiceEvent.PlayerReName',
  PlayerChangeHead: 'PlayerServiceEvent.PlayerChangeHead',
  ClaimedZhufu: 'PlayerServiceEvent.ClaimedZhufu',
  PlayerActiviteRes: eventName<{ awards: readonly ItemRef[] }>('PlayerServiceEvent.PlayerActiviteRes'),
  SystemOpenRecived: eventName<{ awards: readonly ItemRef[] }>('PlayerServiceEvent.SystemOpenRecived'),
} as const;
