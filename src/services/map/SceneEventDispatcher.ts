/*
 * Holds a table from scene event key to route, and `handlerEvent` looks the key up and runs what
 * it finds. The routes mostly dispatch an event on a feature's service, with or without the data
 * that came along; the sect and the champion NPC call a method of their service instead. A new
 * kind of map event needs a key and an entry in the table, while the dispatcher stays as it is.
 */
import type { EventDispatcher } from '@/core/EventDispatcher';
import { ExpCopyServiceEvents } from '@/core/events/adventure/ExpCopyServiceEvents';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { DNTGServiceEvents } from '@/core/events/contest/DNTGServiceEvents';
import { MonsterAttackEventNames } from '@/core/events/contest/MonsterAttackEventNames';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { SectBossServiceEvents } from '@/core/events/sect/SectBossServiceEvents';
import { SectGuardServiceEvents } from '@/core/events/sect/SectGuardServiceEvents';
import { ServiceCenter } from '../ServiceCenter';

/**
 * The payload differs from key to key, so it is `unknown` here, and a route that reads it has to
 * narrow it itself.
 */
type Route = (data: unknown) => void;

/**
 * Takes a function rather than the service, because the table is built as the module loads; the
 * service is then looked up only when an event arrives.
 */
const withData =
  (service: () => EventDispatcher, event: string): Route =>
  data =>
    service().dispatchEvent(event, data);

/**
 * Drops the data on purpose of the route: listeners to these events get no payload, even if the
 * caller of `handlerEvent` gave one.
 */
const withoutData =
  (service: () => EventDispatcher, event: string): Route =>
  () =>
    service().dispatchEvent(event);

const map = () => ServiceCenter.mapService;

const ROUTES = new Map<string, Route>([
  [SceneEventKey.ClickPlayer, withData(map, MapEventNames.SceneClickPlayer)],
  [SceneEventKey.RoleMoveComplete, withoutData(map, MapEventNames.RoleMoveComplete)],
  [SceneEventKey.CreateBoss, withoutData(map, MapEventNames.SceneCreateBoss)],
  [SceneEventKey.TryFindNpc, withData(map, MapEventNames.TryFindNpc)],
  [SceneEventKey.Boss, withoutData(() => ServiceCenter.bossService, BossServiceEvents.BossSceneClickEvent)],
  [
    SceneEventKey.ExpCopy,
    withData(() => ServiceCenter.expCopyService, ExpCopyServiceEvents.ExpCopySceneClickEvent),
  ],
  [SceneEventKey.Sect, () => ServiceCenter.sectService.enterSect()],
  [
    SceneEventKey.SectGuard,
    withData(() => ServiceCenter.sectGuardService, SectGuardServiceEvents.SectGuardSceneClickEvent),
  ],
  [
    SceneEventKey.SectBoss,
    withData(() => ServiceCenter.sectBossService, SectBossServiceEvents.SectNpcClickEvent),
  ],
  [
    SceneEventKey.GongCheng,
    withData(() => ServiceCenter.monsterAttackService, MonsterAttackEventNames.GongChangeNpcClick),
  ],
  [
    SceneEventKey.DaNaoTianGong,
    withData(() => ServiceCenter.dntgService, DNTGServiceEvents.DaNaoTianGongNpcClick),
  ],
  [
    SceneEventKey.JueZhanLingXiao,
    withData(() => ServiceCenter.jzlxService, JZLXServiceEvents.JueZhanLingXiaoNpcClick),
  ],
  [
    SceneEventKey.WudaohueiNpc,
    data =>
      ServiceCenter.wudaohuiService.enterChampionView(
        (data as { isWudaohuiRobot?: boolean } | undefined)?.isWudaohuiRobot,
      ),
  ],
]);

/** Hands what happens on a map to the service of the feature that it belongs to. */
export class SceneEventDispatcher {
  static readonly shared = new SceneEventDispatcher();

  /** A key without a route does nothing. */
  handlerEvent(key: string, data?: unknown): void {
    // Data left out reaches the route as `undefined`.
    ROUTES.get(key)?.(data);
  }
}
