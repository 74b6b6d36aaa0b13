import type { Containers } from '@/config/Containers';
import { AutoMoveMode, MainCityMapID, PLAYER_POINT } from '@/core/const/adventure/map';
import { type Cell, MapPathUtil } from '@/core/map/MapPathUtil';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import type { Turn } from '../kit/Turn';
import { figureOf } from './figureOf';
import type { Scene } from './Scene';
import { Townsman } from './Townsman';
import { type Company, type Guest, Visitor } from './Visitor';

const MOST_VISITORS = 11;
/** On a map whose players the client lets wander. */
const WANDERERS = 4;
const TOWNSFOLK = [9101, 9102, 9103];

/** Those who make a scene lively: robots, and in the main city its townsfolk. */
export class Crowd implements Company {
  readonly visitors: Visitor[] = [];
  /** The world's time at the last tick. */
  now = 0;
  readonly #townsfolk: Townsman[] = [];
  /** The robots that are elsewhere, the next to come first. */
  readonly #away: Guest[];
  /** Where players like to stand. */
  readonly #places: Cell[];

  constructor(
    private readonly scene: Scene,
    turn: Turn,
  ) {
    const { id, grabHero = [], ai, aiMove = [scene.spawn] } = scene.map.cfgData;
    this.#places = grabHero.filter(({ t }) => t === PLAYER_POINT).map(({ x, y }) => ({ x, y }));
    this.#away = shuffled(turn.robots(scene.sid)).map(guestOf);

    if (ai === AutoMoveMode.AllPlayerAutoMove) {
      // The client puts them where it likes, but their pets start from here.
      for (const [index, { figure }] of this.#away.splice(0, WANDERERS).entries()) {
        scene.addPlayer(figure, aiMove[index % aiMove.length]);
      }
      return;
    }
    if (id === MainCityMapID) for (const npcId of TOWNSFOLK) this.#addTownsman(npcId, turn.world.tables);
    for (const place of shuffled(this.#places).slice(0, MOST_VISITORS)) this.#letIn(scene.roomNear(place));
  }

  /** The southernmost place. */
  get gate(): Cell {
    return this.#places.reduce((south, place) => (place.y > south.y ? place : south));
  }

  /** A second passes. */
  tick(now: number): void {
    this.now = now;
    for (const stroller of [...this.visitors, ...this.#townsfolk]) stroller.tick();
  }

  /** Sends somebody past the spawn, so that a newcomer isn't alone there. */
  welcome(): void {
    const { spawn } = this.scene;
    const distanceOf = ({ unit }: Visitor) => MapPathUtil.logicDistanc(unit.pos, spawn);
    const [nearest] = this.visitors
      .filter(visitor => visitor.isIdle)
      .sort((a, b) => distanceOf(a) - distanceOf(b));
    nearest?.begin(nearest.passBy(spawn));
  }

  nextPlace(): Cell {
    return this.scene.roomNear(pick(this.#places));
  }

  replace(visitor: Visitor): void {
    this.visitors.splice(this.visitors.indexOf(visitor), 1);
    this.scene.removePlayer(visitor.unit.uid);
    this.#away.push(visitor.guest);
    this.#letIn(this.scene.roomNear(this.gate));
  }

  #letIn(pos: Cell): void {
    const guest = this.#away.shift();
    if (guest) this.visitors.push(new Visitor(this.scene, guest, this, pos));
  }

  #addTownsman(npcId: number, { battleContainer }: Containers): void {
    const dialogueIds = battleContainer.getDialogueIds(npcId);
    const npc = this.scene.addNpc(npcId, this.nextPlace());
    this.#townsfolk.push(new Townsman(this.scene, npc, { dialogueIds, nextPlace: () => this.nextPlace() }));
  }
}

function guestOf(robot: Role): Guest {
  const { userClothesMap, mountSkinMap } = robot.tables.userContainer;
  return {
    figure: figureOf(robot),
    clothes: userClothesMap.where({ lead: robot.leadid, isshow: 1 }).map(row => row.cfgData.id),
    mounts: mountSkinMap.values().map(row => row.cfgData.id),
  };
}

function shuffled<T>(items: readonly T[]): T[] {
  const drawn = items.map(item => ({ item, lot: Math.random() }));
  return drawn.sort((a, b) => a.lot - b.lot).map(({ item }) => item);
}
