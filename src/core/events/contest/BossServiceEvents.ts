/*
 * Names the notifications about bosses and ties some of them to the type of the data they carry;
 * the plain strings declare none. Some texts differ from their keys, such as `SCWorldbossChange`
 * under `BossChange`, so go by the constant and not by a typed-out string.
 */
import type { BossType } from '../../const/contest/boss';
import { eventName } from '../../GameEvent';
import type { DrawerSize } from '../CustomListEvents';

/**
 * Payload of the change, player change, death and tips events.
 */
export interface WhichBoss {
  bossType: BossType;
  bossId: number;
}

/** Sent on `BossService`. Those that say "world" serve the mingyu and shenyu bosses too. */
export const BossServiceEvents = {
  RefeshVipBossInfo: 'BossServiceEvents.RefeshVipBossInfo',
  ChangWorldBossItemSize: eventName<DrawerSize>('BossServiceEvents.ChangWorldBossItemSize'),
  ChangMingYuBossItemSize: eventName<DrawerSize>('BossServiceEvents.ChangMingYuBossItemSize'),
  BossChange: eventName<WhichBoss>('BossServiceEvents.SCWorldbossChange'),
  BossPlayerChange: eventName<WhichBoss>('BossServiceEvents.WorldbossPlayerChange'),
  BossDead: eventName<WhichBoss>('BossServiceEvents.SCWorldbossDead'),
  BossSceneClickEvent: 'BossServiceEvents.BossSceneClickEvent',
  BossTipsRefreshEvent: eventName<WhichBoss>('BossServiceEvents.BossTipsRefreshEvent'),
  BossActivationChangeEvent: 'BossServiceEvents.BossActivationChangeEvent',
} as const;
