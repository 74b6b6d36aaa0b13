import type { JumpDefine } from '@/config/rows/core';
import { StoryAction } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ObjectUtil } from '@/core/util/ObjectUtil';
import { timers } from '@/engine';
import { BattleState } from '@/services/battle/BattleState';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { afterFight, wish } from './afterFight';
import { callOnNpc } from './callOnNpc';
import { errand } from './errand';
import { LocationUtil } from './LocationUtil';
import { mainScreen } from './mainScreen';

export type JumpStep = NonNullable<JumpDefine['cfgData']['guide']>[number];

/** For the player to see where he has come. */
const MAP_PAUSE_MS = 1000;

/** Where a jump has led. The player has stayed where there was nothing to do, or where he has asked for another since. */
export type Arrival = 'arrived' | 'stayed' | 'refused';

/** Runs the steps that take the player to a feature: windows, a map, an NPC on it, an action of the story. */
export class JumpUtil {
  /** Answers once the first place is there. Unless the player has arrived, the window that led there stays. */
  static async runAction(steps: readonly JumpStep[] | undefined, index = 0): Promise<Arrival> {
    const step = steps?.[index];
    if (!step) return index > 0 ? 'arrived' : 'stayed';
    const { loc, map, npc, act } = step;
    if (map && LocationUtil.shared.isLoctionOpen(LocationIds.ExpCopy.ExpCopyMapUIView)) {
      Tips.shared.showTips(LANG('common.fubenFightTips'));
      return 'refused';
    }
    const needsMap = (map && !isPassed(step)) || npc || act;
    const fights = BattleState.id;
    if (!needsMap) wish.drop();
    else if (!(await afterFight(loc))) return 'stayed';
    const arrival = loc ? goTo(loc, step, () => JumpUtil.runAction(steps, index + 1)) : 'arrived';
    if (npc) callOnNpc(npc);
    // He may have asked for the boss during its very fight, and won that.
    const { canFightBoss } = ServiceCenter.mainCopyService.mainCopyInfo;
    const hasMetBoss = BattleState.id > fights && BattleState.getInstance().isBoss && !canFightBoss;
    if (act && !(act === StoryAction.FightBoss && hasMetBoss)) actInStory(act);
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
const isPassed = ({ loc, ignoreLoc }: JumpStep) => isThere(loc) || isThere(ignoreLoc);

async function goTo(id: number, step: JumpStep, next: () => Promise<Arrival>): Promise<Arrival> {
  const { map, param } = step;
  if (isPassed(step)) {
    // His role is here, and sent to somebody else.
    if (map) errand.end();
    return next();
  }
  const locations = LocationUtil.shared;
  // The game scene owns the pause, so that a restart ends it.
  const complete = () => {
    const isWanted = errand.begin();
    timers.once(GameLayerScript.shared ?? JumpUtil, MAP_PAUSE_MS, () => isWanted() && next());
  };
  const view = map
    ? await locations.showLocationView(id, { ...ObjectUtil.simpleCopy(param), complete })
    : await locations.showLocationView(id, param, next);
  return view ? 'arrived' : 'refused';
}

function actInStory(action: StoryAction): void {
  const story = ServiceCenter.mainCopyService;
  if (action === StoryAction.FightBoss) story.dispatchEvent(MainCopyEvents.BattleBoss);
  if (action === StoryAction.CatchMonsters) story.dispatchEvent(MainCopyEvents.GrabClick);
  if (action === StoryAction.CatchGhosts) story.dispatchEvent(MainCopyEvents.GhostClick);
  if (action === StoryAction.FirstFight) JumpUtil.startFirstFight();
}
