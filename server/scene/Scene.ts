import type { MapDefine } from '@/config/rows/map';
import { MapCellType, SceneElementStatus } from '@/core/const/adventure/map';
import { type Cell, centreOf, isLineFree, isSameCell, MapPathUtil } from '@/core/map/MapPathUtil';
import type { Terrain } from '@/core/map/Terrain';
import { msgScene } from '@/generated/messages';
import type { Fields, MessageType } from '@/net/codec/MessageType';
import { pick } from '../kit/random';
import type { Turn } from '../kit/Turn';
import type { Figure } from './figureOf';
import { terrainOf } from './terrainOf';

interface Placed {
  unitUid: number;
  /** Where it stands, or is heading. */
  pos: Cell;
}

export type PlayerUnit = Figure & Placed & { uid: string };
export type NpcUnit = Fields<msgScene.Npc> & Placed & { npcUid: number; npcCid: number };
export type Unit = PlayerUnit | NpcUnit;

/** In cells: what a figure covers with its mount, and with its title or what it says. */
const FIGURE = { width: 3, height: 5 };
const FARTHEST_SEARCH = 5;

const isNpc = (unit: Unit): unit is NpcUnit => 'npcUid' in unit;

/** One instance of a map: who stands where. Every change is told to the people in it with the next `flush`. */
export class Scene {
  readonly terrain: Terrain;
  /** People and robots, by uid. */
  readonly players = new Map<string, PlayerUnit>();
  readonly npcs: NpcUnit[] = [];
  /** The uids of the players who are people. */
  readonly people = new Set<string>();
  #lastUnitUid = 0;
  readonly #news: ((turn: Turn) => void)[] = [];

  constructor(
    readonly uid: number,
    readonly map: MapDefine,
    /** Of the game server whose players meet here. */
    readonly sid: string,
  ) {
    this.terrain = terrainOf(map);
  }

  get spawn(): Cell {
    const [first] = this.map.cfgData.bron ?? [];
    if (!first) throw new Error(`map ${this.map.cfgData.id} has no point to appear on`);
    return first;
  }

  // ---- coming and going

  addPlayer(figure: Figure & { uid: string }, pos: Cell): PlayerUnit {
    const player = { ...figure, ...this.#place(pos) };
    this.players.set(player.uid, player);
    this.tell(msgScene.SCSceneEnterNotice, { secneUid: this.uid, player }, player.uid);
    return player;
  }

  addNpc(npcCid: number, pos: Cell, fields?: Fields<msgScene.Npc>): NpcUnit {
    const placed = this.#place(pos);
    const npc = { ...fields, ...placed, npcCid, npcUid: placed.unitUid };
    this.npcs.push(npc);
    this.tell(msgScene.SCSceneEnterNotice, { secneUid: this.uid, npcs: [npc] });
    return npc;
  }

  /** The NPC is shown anew, under the uid by which a window may know it. */
  changeNpc(npc: NpcUnit, fields: Pick<Fields<msgScene.Npc>, 'heroCid' | 'huntsId'>): void {
    this.tell(msgScene.SCSceneLeaveNotice, { secneUid: this.uid, npcUids: [npc.npcUid] });
    this.tell(msgScene.SCSceneEnterNotice, { secneUid: this.uid, npcs: [Object.assign(npc, fields)] });
  }

  removeNpc(npc: NpcUnit): void {
    this.npcs.splice(this.npcs.indexOf(npc), 1);
    this.tell(msgScene.SCSceneLeaveNotice, { secneUid: this.uid, npcUids: [npc.npcUid] });
  }

  removeNpcs(): void {
    for (const npc of [...this.npcs]) this.removeNpc(npc);
  }

  removePlayer(uid: string): void {
    this.people.delete(uid);
    if (this.players.delete(uid)) this.tell(msgScene.SCSceneLeaveNotice, { secneUid: this.uid, uid });
  }

  // ---- what units do

  move(unit: Unit, pos: Cell): void {
    unit.pos = pos;
    const notice = { secneUid: this.uid, pos };
    if (isNpc(unit)) this.tell(msgScene.SCSceneMoveNotice, { ...notice, npcUid: unit.npcUid });
    else this.tell(msgScene.SCSceneMoveNotice, { ...notice, uid: unit.uid }, unit.uid);
  }

  jump(unit: Unit, pos: Cell): void {
    unit.pos = pos;
    this.tell(msgScene.SCSceneJumpNotice, { secneUid: this.uid, unitUid: unit.unitUid, pos });
  }

  redress(player: PlayerUnit, looks: Figure): void {
    Object.assign(player, looks);
    this.tell(msgScene.SCSceneShowNotice, { secneUid: this.uid, player });
  }

  setPower(player: PlayerUnit, power: number): void {
    if (power === player.power) return;
    player.power = power;
    this.tell(msgScene.SCSceneAttrNotice, { secneUid: this.uid, player: { uid: player.uid, power } });
  }

  fight(attacker: Unit, defender: Unit): void {
    this.tell(msgScene.SCSceneBattleNotice, {
      secneUid: this.uid,
      attUnitUid: attacker.unitUid,
      defUnitUid: defender.unitUid,
    });
  }

  /** An NPC speaks as it is shown anew. */
  say(npc: NpcUnit, dialogueId: number): void {
    this.tell(msgScene.SCSceneShowNotice, { secneUid: this.uid, npc: { ...npc, dialogueIds: [dialogueId] } });
  }

  // ---- the ground

  canReach(from: Cell, to: Cell): boolean {
    return isSameCell(from, to) || this.terrain.route(centreOf(from), to).length > 0;
  }

  /** The nearest cell in plain sight of this one that has room for a figure; in a throng, the roomiest. */
  roomNear(centre: Cell): Cell {
    const everybody = [...this.map.npcs, ...[...this.players.values(), ...this.npcs].map(unit => unit.pos)];
    // Not even a throng covers a person, or the spawn, which is kept free for whoever comes.
    const reserved = [...this.people].map(uid => this.players.get(uid)!.pos);
    if (!isSameCell(centre, this.spawn)) reserved.push(this.spawn);
    const inSight = squareAround(centre).filter(cell =>
      isLineFree(centreOf(centre), centreOf(cell), this.terrain.mask),
    );
    const wishes = [
      (cell: Cell) => Number(this.#isInTheOpen(cell)),
      (cell: Cell) => roomAmong(reserved, cell),
      (cell: Cell) => roomAmong(everybody, cell),
      (cell: Cell) => -MapPathUtil.logicDistanc(cell, centre),
    ];
    return pick(wishes.reduce(best, inSight));
  }

  /** Behind a tree a figure fades, and right behind anything else it seems to stand on top of it. */
  #isInTheOpen({ x, y }: Cell): boolean {
    return [y, y + 1].every(row => this.terrain.mask[x][row] === MapCellType.Nomal);
  }

  // ---- telling

  /** For all people who are in the scene now, but one. */
  tell<Notice extends object>(type: MessageType<Notice>, fields: Fields<Notice>, exceptUid?: string): void {
    const hearers = [...this.people].filter(uid => uid !== exceptUid);
    if (hearers.length === 0) return;
    const notice = structuredClone(fields);
    this.#news.push(turn => {
      for (const uid of hearers) turn.role(uid)?.push(type, notice);
    });
  }

  flush(turn: Turn): void {
    for (const send of this.#news.splice(0)) send(turn);
  }

  #place(pos: Cell) {
    return { pos, unitUid: ++this.#lastUnitUid, status: SceneElementStatus.Common };
  }
}

/** 1 where a figure on the cell is clear of all those on the others, and less the more it covers one. */
function roomAmong(others: Cell[], { x, y }: Cell): number {
  const gapTo = (other: Cell) =>
    Math.max(Math.abs(other.x - x) / FIGURE.width, Math.abs(other.y - y) / FIGURE.height);
  return Math.min(1, ...others.map(gapTo));
}

function squareAround({ x, y }: Cell): Cell[] {
  const offsets = Array.from({ length: 2 * FARTHEST_SEARCH + 1 }, (_, index) => index - FARTHEST_SEARCH);
  return offsets.flatMap(dx => offsets.map(dy => ({ x: x + dx, y: y + dy })));
}

/** All that share the highest score. */
function best(cells: Cell[], scoreOf: (cell: Cell) => number): Cell[] {
  const scores = cells.map(scoreOf);
  const highest = Math.max(...scores);
  return cells.filter((_, index) => scores[index] === highest);
}
