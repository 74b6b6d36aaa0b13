import type { Notices } from '@/generated/messages';
import { eventName } from '../../GameEvent';
import type { Point } from '../../util/MathUtil';

/** Sent on `MapService`. */
export const MapEventNames = {
  SceneElementMove: eventName<Notices['SCSceneMoveNotice']>('MapEventNames.SceneElementMove'),
  SceneElementEnter: eventName<Notices['SCSceneEnterNotice']>('MapEventNames.SceneElementEnter'),
  SceneElementLeave: eventName<Notices['SCSceneLeaveNotice']>('MapEventNames.SceneElemntLevel'),
  SceneElementLookUpdate: eventName<Notices['SCSceneShowNotice']>('MapEventNames.SceneElementLookUpdate'),
  SceneElementAttrUpdate: eventName<Notices['SCSceneAttrNotice']>('MapEventNames.SceneElementAttrUpdate'),
  SceneTickNotice: eventName<Notices['SCSceneKickNotice']>('MapEventNames.SceneTickNotice'),
  SceneBattleStatusChange: eventName<Notices['SCSceneBattleNotice']>('MapEventNames.SceneBattleStatusChange'),
  SceneElemetJump: eventName<Notices['SCSceneJumpNotice']>('MapEventNames.SceneElemetJump'),
  /** With the joystick's unit direction. */
  SceneJoysticksChange: eventName<Point>('MapEventNames.SceneJoysticksChange'),
  SceneClickPlayer: eventName<{ uid: string; sectName: string }>('MapEventNames.SceneClickPlayer'),
  RoleMoveComplete: eventName('MapEventNames.RoleMoveComplete'),
  /** Somebody has come, gone or ended a fight, the own role has stopped, or the map has woken. */
  SceneChange: eventName('MapEventNames.SceneChange'),
  SceneCreateBoss: eventName('MapEventNames.SceneCreateBoss'),
  /** With the id of the function NPC that was clicked. */
  TryFindNpc: eventName<number>('MapEventNames.TryFindNpc'),
} as const;

/** The NPC that the role has reached: its hero row, and its key on the map. */
export interface NpcClick {
  heroId: number;
  uid: string;
}
