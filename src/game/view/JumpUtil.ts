import type { JumpDefine } from '@/config/rows/core';
import { StoryAction } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { ObjectUtil } from '@/core/util/ObjectUtil';
import { sameId } from '@/core/util/sameId';
import { timers } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { LocationUtil } from './LocationUtil';
import { mainScreen } from './mainScreen';

export type JumpStep = NonNullable<JumpDefine['cfgData']['guide']>[number];

/** The map's figures need a moment to appear after the map itself has. */
const MAP_PAUSE_MS = 1000;
/** While one of these is open, the map screen must not be switched. */
const MAP_KEEPERS = [LocationIds.Battle.BattleMain, LocationIds.ExpCopy.ExpCopyMapUIView];

/** Runs the steps that take the player to a feature: windows, a map, an NPC on it, an action of the story. */
export class JumpUtil {
  /** Answers false where the first place isn't coming: the window that led there then stays. */
  static async runAction(steps: readonly JumpStep[] | undefined, index = 0): Promise<boolean> {
    const step = steps?.[index];
    if (!step) return true;
    if (step.map && MAP_KEEPERS.some(id => LocationUtil.shared.isLoctionOpen(id))) return true;
    const arrival = !step.loc || goTo(step.loc, step, () => JumpUtil.runAction(steps, index + 1));
    if (step.npc) clickNpc(step.npc);
    if (step.act) actInStory(step.act);
    return arrival;
  }

  /** Lets the role walk off, and the story map fight soon. */
  static startFirstFight(): void {
    const map = mainScreen()?.mapScene;
    if (!map) return;
    GuideManager.getInstance().clearMoveLock();
    map.mainPlayerAutoMove();
    ServiceCenter.mainCopyService.dispatchEvent(MainCopyEvents.FirstBatte);
  }
}

const isThere = (id?: number) => id !== undefined && LocationUtil.shared.isComing(id);

async function goTo(id: number, { ignoreLoc, map, param }: JumpStep, next: () => void): Promise<boolean> {
  const locations = LocationUtil.shared;
  if (isThere(id) || isThere(ignoreLoc)) {
    next();
    return true;
  }
  // The game scene owns the pause, so that a restart ends it.
  const complete = () => timers.once(GameLayerScript.shared ?? JumpUtil, MAP_PAUSE_MS, next);
  const view = map
    ? await locations.showLocationView(id, { ...ObjectUtil.simpleCopy(param), complete })
    : await locations.showLocationView(id, param, next);
  return view !== undefined;
}

function clickNpc(cid: number): void {
  const map = mainScreen()?.mapScene;
  const npc = map?.getAllNpcs().find(other => sameId(other.getElementVo().cid, cid));
  const loc = npc?.getElementVo().cfgNpc?.cfgData.openParam?.loc;
  // A second press on the way may have got there first.
  if (npc && !isThere(loc)) map?.simulateClickElement(npc);
}

function actInStory(action: StoryAction): void {
  const story = ServiceCenter.mainCopyService;
  if (action === StoryAction.FightBoss) story.dispatchEvent(MainCopyEvents.BattleBoss);
  if (action === StoryAction.CatchMonsters) story.dispatchEvent(MainCopyEvents.GrabClick);
  if (action === StoryAction.CatchGhosts) story.dispatchEvent(MainCopyEvents.GhostClick);
  if (action === StoryAction.FirstFight) JumpUtil.startFirstFight();
}
