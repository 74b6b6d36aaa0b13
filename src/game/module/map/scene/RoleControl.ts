/*
 * Turns taps, joystick directions, wandering and the NPC search into walks of the own role, and
 * decides what follows when a walk ends. The role's paths go through `#movePath` to the shared
 * walks and come back in `#onArrive`. `clickTarget` links the two: it is set once a walk to an NPC
 * has begun and read on arrival, so a walk with another purpose has to clear it. The search is a
 * flag of its own that outlives single walks. Other players wander here too, but straight through
 * the walks, without signs or reports.
 */
import type { MapDefine } from '@/config/rows/map';
import { AutoMoveMode, MainCityMapID } from '@/core/const/adventure/map';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { type Cell, cellUnder, centreOf, isSameCell, MapPathUtil } from '@/core/map/MapPathUtil';
import type { Terrain } from '@/core/map/Terrain';
import type { Point } from '@/core/util/MathUtil';
import { timers } from '@/engine';
import { errand } from '@/game/view/errand';
import { GuideManager } from '@/services/guide/GuideManager';
import { SceneEventDispatcher } from '@/services/map/SceneEventDispatcher';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';
import { actOnNpc, announcePlayerClick, challengePlayer } from './elementActions';
import type { MapSigns } from './MapSigns';
import type { SceneElements } from './SceneElements';

/** In cells: from how far an NPC is acted on at once, how far before it the role stops, and how near that must be. */
const APPROACH = {
  exit: { atOnce: 1, stopShort: 0, afterWalk: 1 },
  other: { atOnce: 2, stopShort: 2, afterWalk: 4 },
};
const LEAST_WANDER_CELLS = 5;
const SEARCH_DELAY_MS = 1000;

const approachOf = (npc: SceneElementRuntime) =>
  npc.getElementVo().isExit() ? APPROACH.exit : APPROACH.other;

/**
 * Takes points in pixels of the map, but answers in cells.
 */
export const cellsBetween = (a: Point, b: Point) => MapPathUtil.logicDistanc(cellUnder(a), cellUnder(b));

export interface RoleSetting {
  cfgMap: MapDefine;
  terrain: Terrain;
  signs: MapSigns;
  isAwake(): boolean;
}

/** Walks the own role: to a cell, along the joystick, up to an NPC, or about by itself. */
export class RoleControl {
  /** The uid of the NPC that the role is walking to. */
  clickTarget: string | undefined;
  /**
   * Stays set through halts, fights and sleep; only `stopAutoFindNpc` ends the search.
   */
  #isFindNpc = false;

  constructor(
    private readonly elements: SceneElements,
    private readonly setting: RoleSetting,
  ) {}

  // ---- walking

  /** Answers whether the role has set out. */
  roleMoveTo(target: Cell, stopShort = 0): boolean {
    const { role } = this.elements;
    const { terrain, signs } = this.setting;
    if (!role) return false;
    const isFree = terrain.isWalkable(target);
    // On a free cell the marker loops until it is hidden; on a blocked one it plays once and hides
    // itself.
    signs.showClickEffect(centreOf(target), isFree);
    if (!isFree) console.log('点击到了不可行走区域');
    const path = terrain.route(role, target, stopShort);
    // Without a path the walk under way isn't replaced; a caller that wants the role to stop must
    // do so itself.
    if (path.length > 0) this.#movePath(role, path);
    return path.length > 0;
  }

  /** Runs as far as the way is free in a unit direction. */
  steer(direction: Point): void {
    const { role } = this.elements;
    const { terrain } = this.setting;
    if (!role) return;
    // Also drops `clickTarget`, by which the release of the joystick knows that it may halt the
    // role.
    this.abandonWalk();
    const end = MapPathUtil.getStraightPassEndPos(cellUnder(role), direction, terrain.mask);
    this.#movePath(role, terrain.setOut(role, [end]));
  }

  stopRoleMove(): void {
    this.#stand();
    this.setting.signs.hideClickEffect();
    this.setting.signs.hideFindPath();
  }

  #stand(): void {
    const { role, walks } = this.elements;
    if (!role) return;
    // Has to come before the stop, since a role that already stands reports nothing.
    if (role.isElementMove()) this.#report(cellUnder(role));
    walks.stop(role);
  }

  /** Forgets what the walk under way was for. */
  abandonWalk(): void {
    this.clickTarget = undefined;
    this.setting.signs.hideClickEffect();
    this.setting.signs.hideFindPath();
  }

  /** Stops the role where the player wants it to. A hunt goes on from there. */
  halt(): void {
    // The signs are left alone, so the marker of a tap on a blocked cell can play to its end.
    this.#stand();
    this.continueFindNpc();
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
  }

  sleep(): void {
    // Cancels a search put off by `continueFindNpcSoon`; the flag stays, so the search can be
    // resumed later.
    timers.clearAll(this);
    this.stopRoleMove();
  }

  #movePath(role: SceneElementRuntime, path: Cell[]): void {
    this.elements.walks.follow(role, {
      path,
      onLeg: cell => this.#report(cell),
      onArrive: arrived => this.#onArrive(arrived),
    });
  }

  #report(cell: Cell): void {
    if (this.setting.cfgMap.cfgData.synchro === 1) ServiceCenter.mapService.move(cell);
  }

  #onArrive(role: SceneElementRuntime): void {
    this.setting.signs.hideClickEffect();
    this.setting.signs.hideFindPath();
    const npc = this.#target;
    // The walk aims to end 2 cells before an ordinary NPC, but up to 4 will do: at 3 he is acted
    // on, at 5 the arrival counts as a plain one. An exit must be within 1.
    if (npc && cellsBetween(role, npc) <= approachOf(npc).afterWalk) {
      this.#actOn(npc);
      return;
    }
    // Wandering goes first: once it has set the role moving, the search below leaves him alone.
    if (this.#roleWanders) this.wander(role);
    this.continueFindNpc();
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
    SceneEventDispatcher.shared.handlerEvent(SceneEventKey.RoleMoveComplete, role);
  }

  // ---- clicked elements

  get #target(): SceneElementRuntime | undefined {
    // Looked up by uid each time, so an NPC rebuilt during the walk is found as its new element,
    // and one that has gone gives undefined.
    return this.clickTarget === undefined ? undefined : this.elements.npc(this.clickTarget);
  }

  handleClick(element: SceneElementRuntime): void {
    if (element.getElementVo().isNpc()) this.#onNpcClick(element);
    else if (element.getElementVo().isPlayer() && element !== this.elements.role)
      this.#onPlayerClick(element);
  }

  #onNpcClick(npc: SceneElementRuntime): void {
    console.log('Npc 被点击');
    const { role } = this.elements;
    const vo = npc.getElementVo();
    if (!role || vo.isEffect()) return;
    if (vo.isBaseNpc())
      SceneEventDispatcher.shared.handlerEvent(SceneEventKey.TryFindNpc, vo.cfgNpc?.cfgData.id);
    const { atOnce, stopShort } = approachOf(npc);
    // An ordinary NPC 2 cells away is acted on without a step, while an exit at that distance is
    // walked to, right up to its cell.
    if (cellsBetween(role, npc) <= atOnce) {
      this.#actOn(npc);
    } else if (this.roleMoveTo(cellUnder(npc), stopShort)) {
      // Set only when the role has set out, so that a failed route leaves no new target behind.
      this.clickTarget = vo.uid;
      this.setting.signs.showFindPath();
    }
  }

  #actOn(npc: SceneElementRuntime): void {
    // The role stands and the target is forgotten before the errand is asked. If the errand
    // doesn't let him act, `halt` takes the search up again.
    this.stopRoleMove();
    this.clickTarget = undefined;
    if (errand.arrive()) actOnNpc(npc.getElementVo());
    else this.halt();
  }

  #onPlayerClick(player: SceneElementRuntime): void {
    if (this.setting.cfgMap.cfgData.pk !== 1) {
      announcePlayerClick(player.getElementVo());
      return;
    }
    // With the NPC forgotten, `#goOn` has none to lead him back to after the fight.
    this.clickTarget = undefined;
    challengePlayer(player.getElementVo().uid);
  }

  // ---- wandering

  /** Sets everybody off, on a map where players wander. */
  allPlayerAutoMove(): void {
    if (this.setting.cfgMap.ai !== AutoMoveMode.AllPlayerAutoMove) return;
    for (const player of this.elements.players) {
      if (player !== this.elements.role) this.wander(player);
      else if (GuideManager.getInstance().getLockAutoMove()) console.log('锁定移动');
      else if (this.#roleWanders) this.#goOn(player);
    }
  }

  /** A fight may have cut short the walk to an NPC. */
  #goOn(role: SceneElementRuntime): void {
    // Read before `clickTarget` is cleared, because the getter depends on it. `handleClick` sets
    // it again if a walk begins.
    const npc = this.#target;
    // There may be no way to him any more.
    this.clickTarget = undefined;
    if (npc) this.handleClick(npc);
    else this.wander(role);
  }

  wander(player: SceneElementRuntime): void {
    // Whoever is moving already keeps his way. A target on his own cell ends the wandering, as no
    // walk starts that could arrive and call this again.
    const target = player.isElementMove() ? undefined : this.#wanderTarget(player);
    if (!target || isSameCell(target, cellUnder(player))) return;
    if (player === this.elements.role) {
      this.roleMoveTo(target);
      // Must follow `roleMoveTo`, which has just shown the marker: wandering shows no signs and
      // has no NPC as its purpose.
      this.abandonWalk();
    } else {
      // Each arrival picks the next target, so one call keeps a player going.
      this.elements.walks.goTo(player, target, { onArrive: arrived => this.wander(arrived) });
    }
  }

  get #roleWanders(): boolean {
    const { cfgMap } = this.setting;
    return cfgMap.ai === AutoMoveMode.AllPlayerAutoMove && cfgMap.cfgData.id !== MainCityMapID;
  }

  #wanderTarget(player: SceneElementRuntime): Cell | undefined {
    const cell = cellUnder(player);
    const round = this.setting.cfgMap.cfgData.aiMove;
    if (!round?.length)
      return MapPathUtil.getRandomMovePos(cell, LEAST_WANDER_CELLS, this.setting.terrain.mask);
    // Others come towards the role: going the same way at the same pace, one would cover him for the whole round.
    const patrol = player === this.elements.role ? round : round.toReversed();
    // A target not yet reached is kept, so a walk cut short goes on to the same cell. Only when it
    // is reached, or there was none, does the round give the next.
    const kept = player.getAutoMovePos();
    const target = kept && !isSameCell(kept, cell) ? kept : MapPathUtil.getAIPathPos(cell, patrol);
    player.setAutoMovePos(target);
    return target;
  }

  // ---- the search for the nearest NPC

  startAutoFindNpc(): void {
    this.#isFindNpc = true;
    this.#findNpc();
  }

  stopAutoFindNpc(): void {
    this.#isFindNpc = false;
    this.stopRoleMove();
  }

  continueFindNpc(): void {
    if (this.#isFindNpc && this.setting.isAwake()) this.#findNpc();
  }

  continueFindNpcSoon(): void {
    // The flag and the waking state are checked again when the time is up, so a search stopped
    // meanwhile doesn't come back.
    if (this.#isFindNpc) timers.once(this, SEARCH_DELAY_MS, this.continueFindNpc);
  }

  #findNpc(): void {
    const { role, npcs } = this.elements;
    if (!role || role.isElementMove()) return;
    // Measured in pixels, as the crow flies; the way there may be longer than to another NPC.
    const distanceTo = (npc: Point) => Math.hypot(npc.x - role.x, npc.y - role.y);
    const [nearest] = npcs
      .filter(npc => !npc.getElementVo().isExit())
      .sort((a, b) => distanceTo(a) - distanceTo(b));
    if (nearest) this.handleClick(nearest);
  }
}
