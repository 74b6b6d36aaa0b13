import type { MapDefine } from '@/config/rows/map';
import type { Role } from '../kit/Role';
import { passingState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { Crowd } from './Crowd';
import { figureOf } from './figureOf';
import { type PlayerUnit, Scene } from './Scene';

const MOST_PEOPLE = 40;

const furnishers: ((role: Role, scene: Scene) => void)[] = [];

/** For a feature that puts NPCs on a map: what it adds here is in the reply to the person who enters. */
export function onSceneEntered(furnish: (role: Role, scene: Scene) => void): void {
  furnishers.push(furnish);
}

const movers: ((turn: Turn, scene: Scene) => void)[] = [];

/** For a feature that moves figures of its own: runs every second for every scene. */
export function onSceneTick(move: (turn: Turn, scene: Scene) => void): void {
  movers.push(move);
}

/** The instances of all maps. One lives from the first person's coming to the last one's going. */
class Scenes {
  /** Scenes that open from now on get no crowd, which is drawn by lot: for tests that must know who is there. */
  isDeserted = false;
  readonly #crowds = new Map<Scene, Crowd | undefined>();
  readonly #byPerson = new Map<string, Scene>();
  #lastUid = 0;

  get count(): number {
    return this.#crowds.size;
  }

  get all(): Scene[] {
    return [...this.#crowds.keys()];
  }

  of(role: Role): Scene | undefined {
    return this.#byPerson.get(role.uid);
  }

  /** Lets `work` change the scene that a person is in, if any, and tells those who are there. */
  withPerson(role: Role, work: (scene: Scene, player: PlayerUnit) => void): boolean {
    const scene = this.#byPerson.get(role.uid);
    if (!scene) return false;
    work(scene, scene.players.get(role.uid)!);
    scene.flush(role.turn);
    return true;
  }

  /** The person leaves the scene they were in without hearing of it. */
  enter(role: Role, map: MapDefine): Scene {
    this.leave(role);
    const scene = this.#withRoom(role, map) ?? this.#open(role, map);
    scene.addPlayer(figureOf(role), scene.roomNear(scene.spawn));
    for (const furnish of furnishers) furnish(role, scene);
    scene.people.add(role.uid);
    this.#byPerson.set(role.uid, scene);
    this.#crowds.get(scene)?.welcome();
    scene.flush(role.turn);
    return scene;
  }

  leave(role: Role): void {
    this.withPerson(role, scene => {
      this.#byPerson.delete(role.uid);
      scene.removePlayer(role.uid);
      if (scene.people.size === 0) this.#crowds.delete(scene);
    });
  }

  /** A second passes. */
  tick(turn: Turn): void {
    for (const [scene, crowd] of this.#crowds) {
      crowd?.tick(turn.now);
      for (const move of movers) move(turn, scene);
      scene.flush(turn);
    }
  }

  /** A map on which moves aren't reported is everybody's own. */
  #withRoom({ sid }: Role, map: MapDefine): Scene | undefined {
    if (map.cfgData.synchro !== 1) return undefined;
    const suits = (scene: Scene) => scene.sid === sid && scene.map.cfgData.id === map.cfgData.id;
    return [...this.#crowds.keys()].find(scene => suits(scene) && scene.people.size < MOST_PEOPLE);
  }

  #open({ turn, sid }: Role, map: MapDefine): Scene {
    const scene = new Scene(++this.#lastUid, map, sid);
    this.#crowds.set(scene, this.isDeserted ? undefined : new Crowd(scene, turn));
    return scene;
  }
}

export const scenes = passingState(() => new Scenes());
