/** The map of a player's chapter, on which features stand their NPCs for him alone. */
import type { Role } from '../kit/Role';
import type { Scene } from '../scene/Scene';
import { scenes } from '../scene/Scenes';
import { chapterOf } from './journey';

export function isStoryScene(role: Role, scene: Scene): boolean {
  return scene.map.cfgData.id === chapterOf(role).map;
}

/** None while he is elsewhere. */
export function storySceneOf(role: Role): Scene | undefined {
  const scene = scenes(role.turn).of(role);
  return scene && isStoryScene(role, scene) ? scene : undefined;
}

/** A free cell at one of the stops of the round that he walks. */
export function roadsideOf(scene: Scene, stop: number) {
  const { aiMove = [scene.spawn] } = scene.map.cfgData;
  return scene.roomNear(aiMove[stop % aiMove.length]);
}
