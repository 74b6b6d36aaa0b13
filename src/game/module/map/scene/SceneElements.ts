/*
 * Keeps the tables of players, pets and NPCs on a map, and makes, replaces and removes their
 * elements. Server records become a `SceneElementVo`, which `#put` gives to a pooled node before
 * joining it to the map's containers; `#drop` is the way back, ending the walk and returning the
 * node to the pool. Both announce the change. New looks mean a new element: `#carryOver` notes the
 * old one's walk, track and place before it goes, and hands them to its successor under the same
 * uid.
 */
import type { MapDefine } from '@/config/rows/map';
import { PoolSign } from '@/core/const/PoolSign';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { GamePool } from '@/core/GamePool';
import { type Cell, cellUnder } from '@/core/map/MapPathUtil';
import type { Terrain } from '@/core/map/Terrain';
import type { Template } from '@/engine';
import type { msgScene } from '@/generated/messages';
import { SceneEventDispatcher } from '@/services/map/SceneEventDispatcher';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SceneElementVo } from '../element/SceneElementVo';
import type { ElementContainers, SceneElementRuntime } from '../runtime/SceneElementRuntime';
import { RandomCells } from './RandomCells';
import { Walks } from './Walks';

/** An object, for the order of its keys: whole numbers rising, then the rest as they came. Hit tests go by it. */
type Table = Record<string, SceneElementRuntime | undefined>;

export interface SceneSetting {
  cfgMap: MapDefine;
  terrain: Terrain;
  prefab: Template;
  containers: ElementContainers;
  /** Runs whenever the own player's element has been made or has gone. */
  onRoleChange(role: SceneElementRuntime | undefined): void;
}

/**
 * No prototype, so that a uid such as "constructor" finds nothing instead of an inherited member.
 */
const emptyTable = (): Table => Object.create(null);
/**
 * A fresh array each time: callers may sort it, or remove elements while they go through it.
 */
const listOf = (table: Table) => Object.values(table).filter(element => element !== undefined);

export const isOwnUid = (uid: string | undefined) => uid === ServiceCenter.playerService.userInfo.uid;

/** The players, pets and NPCs that stand on a map. One that comes under a uid in use takes the other's place. */
export class SceneElements {
  readonly walks: Walks;
  readonly #players = emptyTable();
  readonly #npcs = emptyTable();
  /** By the uid of the owner. */
  readonly #pets = emptyTable();
  readonly #randomCells: RandomCells;

  constructor(private readonly setting: SceneSetting) {
    this.walks = new Walks(setting.terrain);
    this.#randomCells = new RandomCells(setting.cfgMap, setting.terrain.mask);
  }

  // ---- finding

  /** The own player's element. */
  get role(): SceneElementRuntime | undefined {
    return this.#players[ServiceCenter.playerService.userInfo.uid];
  }

  get players(): SceneElementRuntime[] {
    return listOf(this.#players);
  }

  get npcs(): SceneElementRuntime[] {
    return listOf(this.#npcs);
  }

  get pets(): SceneElementRuntime[] {
    return listOf(this.#pets);
  }

  player(uid: string): SceneElementRuntime | undefined {
    return this.#players[uid];
  }

  npc(uid: string | number): SceneElementRuntime | undefined {
    return this.#npcs[uid];
  }

  petOf(ownerUid: string): SceneElementRuntime | undefined {
    return this.#pets[ownerUid];
  }

  getElementByUnitId(unitUid: number): SceneElementRuntime | undefined {
    // Players come first, should a player and an NPC have the same id.
    return [...this.players, ...this.npcs].find(element => element.getElementVo().id === unitUid);
  }

  // ---- coming and going

  createPlayer(record: msgScene.Player): void {
    const vo = new SceneElementVo();
    vo.parsePlayer(record);
    vo.direction = this.#direction;
    const serverCell = vo.logicPos;
    // When no cell can be dealt, the one from the server stands.
    if (this.#placesAtRandom(record.uid)) vo.logicPos = this.#randomCells.next() ?? serverCell;

    // `#put` replaces only the player. Without this, the old pet would stay when the new record
    // has none.
    this.#drop(this.#pets, record.uid);
    const player = this.#put(this.#players, vo);
    // The track starts with a copy of the cell, not with the record's own object.
    player.getTrackArray().push({ ...vo.logicPos });
    if (record.petId > 0) this.#createPet(record, this.petCellBeside(serverCell, vo));
    if (!isOwnUid(record.uid)) return;
    console.log('初始化主角完毕!', vo.logicPos);
    // Called last, when `role` already finds the new element and its pet stands.
    this.setting.onRoleChange(player);
  }

  createNpc(cid: number, cell: Cell, record?: msgScene.Npc): void {
    const row = ServiceCenter.cfgService.battleContainer.getNpcDefine(cid);
    // An unknown NPC is logged and left out; the rest of the map isn't held up.
    if (!row) {
      console.error('cfgNpc has no row', cid);
      return;
    }
    const vo = new SceneElementVo();
    vo.logicPos = { x: cell.x, y: cell.y };
    vo.parseNpc(row, record);
    // Only a warning: `#put` then takes the earlier one off the map.
    if (this.npc(vo.uid)) console.warn('有重复NPC创建', vo.uid);
    this.#put(this.#npcs, vo);
    if (record?.isBoss) SceneEventDispatcher.shared.handlerEvent(SceneEventKey.CreateBoss, vo);
  }

  /** An NPC of the server's; one that belongs to another player isn't shown. */
  createSpecialNpc(record: msgScene.Npc): void {
    // A record without a uid belongs to nobody in particular and is shown to everyone.
    if (record.uid && !isOwnUid(record.uid)) return;
    this.createNpc(record.npcCid, record.pos ?? { x: 0, y: 0 }, record);
  }

  removePlayer(uid: string): void {
    this.#drop(this.#players, uid);
    // The pet is filed under its owner's uid, so it leaves with him.
    this.#drop(this.#pets, uid);
    if (isOwnUid(uid)) this.setting.onRoleChange(undefined);
  }

  removeNpc(uid: string | number): void {
    if (this.#drop(this.#npcs, uid)) console.log('removeNpc id', uid);
  }

  clear(): void {
    for (const table of [this.#players, this.#pets, this.#npcs]) {
      // `Object.keys` gives a list made beforehand, so dropping entries on the way skips none.
      for (const uid of Object.keys(table)) this.#drop(table, uid);
    }
  }

  // ---- new looks

  /** Builds a player and its pet anew, where they stand and on the way they were going. */
  redressPlayer(record: msgScene.Player): void {
    const { uid } = record;
    const player = this.player(uid);
    // The record may name an older cell; the element's present one takes its place.
    if (player) record.pos = cellUnder(player);
    // Noted before `createPlayer`, which recovers the old elements and so ends their walks and
    // empties their tracks. A player placed at random is dealt another cell, where the old walk
    // wouldn't fit, so nothing is carried over.
    const carried = this.#placesAtRandom(uid)
      ? []
      : [this.#carryOver(this.#players, uid), this.#carryOver(this.#pets, uid)];
    this.createPlayer(record);
    for (const carryOn of carried) carryOn?.();
  }

  redressNpc(record: msgScene.Npc): void {
    const npc = this.npc(record.npcUid);
    if (npc) record.pos = cellUnder(npc);
    const carryOn = this.#carryOver(this.#npcs, record.npcUid);
    // Removed first, because `createSpecialNpc` may decline the new record; then `carryOn` finds
    // no successor and does nothing.
    this.removeNpc(record.npcUid);
    this.createSpecialNpc(record);
    carryOn?.();
  }

  /** Notes what an element is doing; the function it returns lets its successor go on with that. */
  #carryOver(table: Table, uid: string | number): (() => void) | undefined {
    const before = table[uid];
    if (!before) return undefined;
    // Copied out now, as is the track below: the node goes back to the pool and may soon show
    // somebody else.
    const { x, y } = before;
    const walk = this.walks.take(before);
    const track = [...before.getTrackArray()];
    const isSteered = before.getJoyStickCtr();
    return () => {
      const after = table[uid];
      if (!after) return;
      after.position.set(x, y);
      // Replaces the contents in place, including the cell that `createPlayer` has put there.
      after.getTrackArray().splice(0, Number.POSITIVE_INFINITY, ...track);
      after.setJoyStickCtr(isSteered);
      // The walk resumes last, when the element is back at the pixel where its predecessor stood.
      if (walk) this.walks.follow(after, walk);
    };
  }

  // ---- the making

  get #direction(): number {
    return this.setting.cfgMap.cfgData.direction ?? 1;
  }

  #placesAtRandom(uid: string): boolean {
    // The own player always stands where the server says.
    return this.setting.cfgMap.cfgData.randomPlayerPos === 1 && !isOwnUid(uid);
  }

  #createPet({ uid, petId, petGrow, petNick }: msgScene.Player, logicPos: Cell): void {
    const row = ServiceCenter.cfgService.materialContainer.getPetInfoById(petId)?.cfgData;
    if (!row) return;
    const vo = new SceneElementVo();
    vo.parsePet({
      ownerUid: uid,
      petId,
      grow: petGrow,
      name: petNick || row.name,
      avatarId: row.avatarId,
      logicPos,
    });
    vo.direction = this.#direction;
    this.#put(this.#pets, vo);
  }

  /** To the right of the owner and clear of a mount, as far as no wall stands there. */
  petCellBeside({ x, y }: Cell, owner: SceneElementVo): Cell {
    const gaps = owner.hasMount() ? [1, 2] : [1];
    // The nearest wall counts. With a mounted owner at x 10, a wall at 11 leaves the pet at 10, a
    // wall at 12 leaves it at 11, and a free way puts it at 12. Without a mount it stands at 11,
    // or at 10 before a wall.
    const blocked = gaps.find(gap => !this.setting.terrain.isWalkable({ x: x + gap, y }));
    return { x: x + (blocked ? blocked - 1 : gaps.length), y };
  }

  #put(table: Table, vo: SceneElementVo): SceneElementRuntime {
    const { prefab, containers } = this.setting;
    // Frees the uid first, so the earlier element is recovered rather than left on the map without
    // an entry.
    this.#drop(table, vo.uid);
    const element = GamePool.shared.getItemByCreateFun(
      PoolSign.SceneElement,
      () => prefab.create() as SceneElementRuntime,
    );
    // The record has to be there before `initContainer`, which builds the figure from it.
    element.setElementVo(vo);
    element.initContainer(containers);
    table[vo.uid] = element;
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
    return element;
  }

  #drop(table: Table, uid: string | number): boolean {
    const element = table[uid];
    if (!element) return false;
    // The entry goes before the node does, so the table never holds an element that is back in the
    // pool.
    delete table[uid];
    this.walks.forget(element);
    element.recover();
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
    return true;
  }
}
