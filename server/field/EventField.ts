import type { Containers } from '@/config/Containers';
import { BossRefusal } from '@/core/const/contest/boss';
import type { Cell } from '@/core/map/MapPathUtil';
import type { msgScene } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { fight, type Outcome } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { figureOf } from '../scene/figureOf';
import type { NpcUnit, Scene } from '../scene/Scene';
import { onSceneEntered, onSceneTick, scenes } from '../scene/Scenes';
import { Raider } from './Raider';

/** One map of one server. */
export interface Place extends Server {
  mapId: number;
}

/** An NPC that is to stand there, as long as its key is listed. */
export interface Foe {
  key: number;
  npcCid: number;
  pos: Cell;
  fields?: Fields<msgScene.Npc>;
}

export interface FieldRules {
  /** Its row says `synchro`, and no `pk`. */
  isMap(mapId: number, tables: Containers): boolean;
  foes(place: Place): Foe[];
  /** The uids of the robots that are to be there. */
  robots(place: Place): string[];
  /** A robot has come up to a foe and attacks it; each does so about every ten seconds, while a person is there. */
  onBlow?(place: Place, robot: Role, foeKey: number): void;
}

interface Cast {
  foes: Map<number, NpcUnit>;
  raiders: Map<string, Raider>;
}

/** The maps of an event. Its feature keeps the state; this keeps the scenes in step with it, and moves the robots. */
export class EventField {
  readonly #casts = new WeakMap<Scene, Cast>();

  constructor(private readonly rules: FieldRules) {
    onSceneEntered(({ turn }, scene) => this.#owns(turn, scene) && this.#sync(turn, scene));
    onSceneTick((turn, scene) => this.#owns(turn, scene) && this.#tick(turn, scene));
  }

  /** Shows a change now, and not only with the next second. */
  sync(turn: Turn): void {
    for (const scene of scenes(turn).all.filter(scene => this.#owns(turn, scene))) {
      this.#sync(turn, scene);
      scene.flush(turn);
    }
  }

  /** Where the person stands; refuses one who is elsewhere. */
  placeOf(role: Role): Place {
    return placeOf(role.turn, this.#sceneOf(role));
  }

  people({ turn, sid, mapId }: Place): Role[] {
    const here = scenes(turn).all.filter(scene => scene.sid === sid && scene.map.cfgData.id === mapId);
    return here.flatMap(scene => [...scene.people].map(uid => turn.role(uid)!));
  }

  /** The key of the foe that a client names; refuses one that has gone. */
  foeKey(role: Role, npcUid: number): number {
    const foes = [...this.#castOf(this.#sceneOf(role)).foes];
    return (foes.find(([, npc]) => npc.npcUid === npcUid) ?? refuse(BossRefusal.RivalIsGone))[0];
  }

  /** Another player or a robot on the person's map, or a refusal. */
  opponent(role: Role, uid: string): Role {
    const isThere = uid !== role.uid && this.#sceneOf(role).players.has(uid);
    return isThere ? role.turn.role(uid)! : refuse(BossRefusal.RivalIsGone);
  }

  /** Shows the others that a person fights a foe. */
  showBlow(role: Role, foeKey: number): void {
    scenes(role.turn).withPerson(role, (scene, player) => {
      const npc = this.#castOf(scene).foes.get(foeKey);
      if (npc) scene.fight(player, npc);
    });
  }

  /** A fight of two players, at least one a person, for all to see. */
  duel(attacker: Role, defender: Role, lineUpOf = fightersOf): Outcome {
    scenes(attacker.turn).withPerson(attacker.robot ? defender : attacker, scene => {
      const [one, other] = [attacker, defender].map(({ uid }) => scene.players.get(uid));
      if (one && other) scene.fight(one, other);
    });
    return fight(attacker.tables, lineUpOf(attacker), lineUpOf(defender));
  }

  #owns(turn: Turn, scene: Scene): boolean {
    return this.rules.isMap(scene.map.cfgData.id, turn.world.tables);
  }

  #sceneOf(role: Role): Scene {
    const scene = scenes(role.turn).of(role);
    return scene && this.#owns(role.turn, scene) ? scene : refuse(BossRefusal.NotOnTheField);
  }

  #castOf(scene: Scene): Cast {
    if (!this.#casts.has(scene)) this.#casts.set(scene, { foes: new Map(), raiders: new Map() });
    return this.#casts.get(scene)!;
  }

  #tick(turn: Turn, scene: Scene): void {
    this.#sync(turn, scene);
    for (const [uid, raider] of this.#castOf(scene).raiders) {
      const foeKey = raider.act();
      if (foeKey !== undefined) this.rules.onBlow?.(placeOf(turn, scene), turn.role(uid)!, foeKey);
    }
  }

  #sync(turn: Turn, scene: Scene): void {
    const place = placeOf(turn, scene);
    const { foes, raiders } = this.#castOf(scene);
    const dueFoes = this.rules.foes(place);
    for (const [key, npc] of foes) {
      if (!dueFoes.some(foe => foe.key === key) && foes.delete(key)) scene.removeNpc(npc);
    }
    for (const { key, npcCid, pos, fields } of dueFoes) {
      if (!foes.has(key)) foes.set(key, scene.addNpc(npcCid, pos, fields));
    }

    const dueRobots = scenes(turn).isDeserted ? [] : this.rules.robots(place);
    for (const uid of raiders.keys()) {
      if (!dueRobots.includes(uid) && raiders.delete(uid)) scene.removePlayer(uid);
    }
    for (const uid of dueRobots.filter(uid => !raiders.has(uid))) {
      const pos = scene.roomNear(dueFoes[raiders.size % dueFoes.length]?.pos ?? scene.spawn);
      const robot = turn.role(uid)!;
      // Who comes from another server is of the other camp.
      const figure = { ...figureOf(robot), camp: Number(robot.sid !== scene.sid) };
      raiders.set(uid, new Raider(scene, scene.addPlayer(figure, pos), foes));
    }
  }
}

const placeOf = (turn: Turn, { sid, map }: Scene): Place => ({ turn, sid, mapId: map.cfgData.id });
