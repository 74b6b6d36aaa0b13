import { LocationIds } from '@/core/const/LocationIds';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, clock, Node, node, nodes, pointer, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { errand } from '@/game/view/errand';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import type { ShownHandler } from '@/game/view/ViewArgs';
import { BattleState } from '@/services/battle/BattleState';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../GameLayerScript';
import { MapUIBase } from '../map/MapUIBase';
import { isPlayerBusy, TOUCH_MS } from './isPlayerBusy';
import { MainCopyChapterInfoScript } from './MainCopyChapterInfoScript';
import { StoryFight } from './StoryFight';

const { Battle, Copy, Vip } = LocationIds;
const PAUSE_MS = 5000;
const FIRST_FIGHT_MS = 2000;
/** Who taps on and on may be waiting for the very thing that a fight brings. */
const MOST_WAITS = 5;
/** So long a finger is on its way to what the player has seen. */
const REACH_MS = 800;
const AUTO_FIGHT_FUNCTION = 4000021;
/** Another one that has begun before the answer isn't pushed away. */
const BATTLES = [Battle.CoreBattleUI, Battle.CoreCatchUI];
/** No fight begins behind these. */
const EXCLUDED_VIEWS = [
  Vip.VipTalkView,
  Vip.VipActivateView,
  LocationIds.Function.FunctionOpenView,
  Battle.CoreCatchUI,
];

const isComing = (id: number) => LocationUtil.shared.isComing(id);
const showChapters = () => LocationUtil.shared.showOnce(Copy.MainCopyChapterView);

export interface MainCopyMapArgs {
  /** The present chapter when not given. */
  chapterId?: number;
  /** Runs once the chapter's map is shown. */
  complete?: ShownHandler;
}

/** The map screen of the story: a fight after every pause, and the boss when it is asked for. */
export class MainCopyMapUIScript extends MapUIBase<MainCopyMapArgs> {
  chapterInfo = node(MainCopyChapterInfoScript);
  boxBoss = node(Node);
  imageBoss = node(Node);
  btnAuto = node(Button);
  killBars = nodes(CustomProgressBar);
  readyEffects = nodes(Node);
  boxPass = node(Node);
  btnNextMap = node(Node);

  #fight: StoryFight | undefined;
  /** How often his hands have put off the next fight. */
  #waits = 0;
  /** When the fight that was last asked for is due. */
  #soonAt = 0;
  #coveredAt = 0;

  protected override async prepare({ chapterId, complete }: MainCopyMapArgs): Promise<boolean> {
    const story = ServiceCenter.mainCopyService;
    if (!(await story.enter(chapterId || story.mainCopyInfo.chapterId)) || this.destroyed) return false;
    void this.openMap(story.mainCopyInfo.getCurrentChapterDefine()!.cfgData.map, complete);
    return true;
  }

  override onAwake(): void {
    const onPress = (button: Node, act: () => void) =>
      this.onFirstClick(button, () => {
        act();
        GuideManager.getInstance().onTrigger(GuideTrigger.TriggerAutoBattleClick);
      });
    onPress(this.btnAuto, () => this.#toggleAutoFight());
    onPress(this.imageBoss, () => this.#askForBoss());
    onPress(this.btnNextMap, showChapters);
  }

  override onEnable(): void {
    const story = ServiceCenter.mainCopyService;
    this.listen(story, MainCopyEvents.FirstBatte, this.#beginSoon);
    this.listen(story, MainCopyEvents.BattleBoss, this.#askForBoss);
    this.listen(pointer, 'press', this.#makeWay);
    mainScreen()?.controlBar?.switch2MainCity();
    this.wakeUp();
  }

  override onDisable(): void {
    this.#fight?.close();
    this.sleep();
    ServiceCenter.mainCopyService.quit();
  }

  protected override guideNodes() {
    return { 0: this.chapterInfo.node, 1: this.imageBoss, 2: this.btnAuto, 3: this.btnNextMap };
  }

  override sleep(): void {
    super.sleep();
    this.#coveredAt = clock.now;
    timers.clear(this, this.#onPauseOver);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.#updateView();
    // The guide asks for the first fight; one that came to nothing is begun anew.
    if (this.#fight || !GuideManager.getInstance().getLockAutoFight()) this.#beginPause();
  }

  // ---- the loop

  /** There is one such timer: arming it again replaces it. */
  #beginPause(ms = PAUSE_MS): void {
    timers.once(this, ms, this.#onPauseOver);
  }

  /** The task box asks for a fight, too: however often it is tapped, the fight comes as soon as after the first tap. */
  #beginSoon(): void {
    if (clock.now >= this.#soonAt) this.#soonAt = clock.now + FIRST_FIGHT_MS;
    this.#waits = MOST_WAITS;
    this.#beginPause(this.#soonAt - clock.now);
  }

  #onPauseOver(): void {
    const { autoFight, mainCopyInfo } = ServiceCenter.mainCopyService;
    if (this.#isOccupied()) this.#beginPause();
    else if (isPlayerBusy() && this.#putsOff()) this.#awaitRest();
    else void this.#enterFight(autoFight && mainCopyInfo.canFightBoss && mayBossCome(), true);
  }

  #putsOff(): boolean {
    this.#waits++;
    return this.#waits <= MOST_WAITS;
  }

  /** Tries again as soon as his hands can have rested. */
  #awaitRest(): void {
    const left = TOUCH_MS - pointer.restedFor;
    this.#beginPause(left > 0 ? left : TOUCH_MS);
  }

  /**
   * A finger that was on its way as a fight came by itself reaches what it was meant for. Some buttons have gone before
   * the fight's scene is there.
   */
  #makeWay(): void {
    const isLoading = !this.isSleep() && isComing(Battle.CoreBattleUI);
    const isNew = isLoading || (this.isSleep() && clock.now - this.#coveredAt < REACH_MS);
    if (!isNew || !this.#fight?.isUnasked || GuideManager.getInstance().getLockAutoFight()) return;
    const { x, y } = pointer.position;
    const scene = LocationUtil.shared.getLocationView(Battle.BattleMain);
    const isInHisWay = scene ? scene.contains(pointer.nodeAt(x, y)) : !GameLayerScript.isInWindow;
    if (!isInHisWay || !this.#putsOff()) return;
    this.#fight.close();
    this.#awaitRest();
  }

  #askForBoss(): void {
    const { canFightBoss, killsToGo, leadsOn } = ServiceCenter.mainCopyService.mainCopyInfo;
    // The player would rather meet him than whom he has sent his role to.
    if (canFightBoss) errand.end();
    if (leadsOn) showChapters();
    else if (this.#isOccupied()) this.#beginPause();
    else if (canFightBoss) void this.#enterFight(true);
    else if (killsToGo > 0) Tips.shared.showTips(LANG('copy.bossTips', killsToGo));
  }

  #isOccupied(): boolean {
    return Boolean(mainScreen()?.mapScene?.getClickTarget()) || EXCLUDED_VIEWS.some(isComing);
  }

  async #enterFight(isBoss: boolean, isUnasked = false): Promise<void> {
    const state = BattleState.getInstance();
    if (state.isBattle()) {
      console.log('正在战斗中', state.state);
      // The request of an earlier story screen may be what holds the state, and its end wakes nobody.
      if (!this.isSleep()) this.#beginPause();
      return;
    }
    this.#fight?.close();
    state.request();
    const reply = await ServiceCenter.mainCopyService.startBattle(isBoss);
    // Before the answer he may have tapped something.
    const isInHisWay = () => (isBoss && !mayBossCome()) || (isPlayerBusy() && this.#putsOff());
    const isPutOff = isUnasked && (this.#isOccupied() || isInHisWay());
    if (reply && !isPutOff && !this.isSleep() && !BATTLES.some(isComing)) {
      this.#fight = new StoryFight(isUnasked, () => {
        this.#waits = 0;
        if (this.canBeOpen()) this.wakeUp();
      });
      void this.#fight.show(reply.battle, isBoss);
      return;
    }
    state.exit();
    if (this.isSleep()) return;
    if (reply && isPutOff) this.#awaitRest();
    else this.#beginPause();
  }

  // ---- the view

  #toggleAutoFight(): void {
    if (!LocationUtil.shared.isFunOpened(AUTO_FIGHT_FUNCTION)) return;
    ServiceCenter.mainCopyService.autoFight = !ServiceCenter.mainCopyService.autoFight;
    this.#updateView();
  }

  #updateView(): void {
    const { autoFight, mainCopyInfo: info } = ServiceCenter.mainCopyService;
    const { kill } = info.getCurrentStateDefine().cfgData;
    const kills = Math.min(info.killNum, kill);
    this.boxPass.visible = info.leadsOn;
    this.boxBoss.visible = !this.boxPass.visible;
    this.chapterInfo.updateView();
    for (const bar of this.killBars) bar.show(kills, kill);
    for (const effect of this.readyEffects) effect.visible = kills === kill;
    this.btnAuto.grey = !autoFight;
    this.btnAuto.caption = autoFight ? '取消自动' : '自动战斗';
  }
}

/** What he asks for in a window pushes an ordinary fight aside, but would be refused during one with a boss. */
const mayBossCome = () => !GameLayerScript.isInWindow;

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Copy.MainCopyMapUI]: MainCopyMapArgs;
  }
}
