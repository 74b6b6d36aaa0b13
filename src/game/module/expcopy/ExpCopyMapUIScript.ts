/*
 * Enters a layer on the server, opens its map and keeps a loop going: wait out the countdown, seek
 * a pack, fight it, seek the next. A timer started by wakeUp watches the countdown and hands over
 * to the search once it is past. A scene click event starts each fight, whose reply either
 * continues the loop or leaves for the result view. The run itself stays in the service and is
 * read anew through run(), so prepare must have succeeded before anything else here is used.
 */
import { CopyTab } from '@/core/const/adventure/copy';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ExpCopyServiceEvents } from '@/core/events/adventure/ExpCopyServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Digits, Label, Node, node, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ExpCopyUtil } from '@/services/expcopy/ExpCopyUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { REST_MS } from '../battle/FightMapBase';
import { showFight } from '../battle/showFight';
import { CopyMapBase } from '../copy/CopyMapBase';

export interface ExpCopyMapArgs {
  /** Of the layer. */
  id: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.ExpCopy.ExpCopyMapUIView]: ExpCopyMapArgs;
  }
}

const { Common, ExpCopy } = LocationIds;
const CHECK_MS = 1000;

const run = () => ServiceCenter.expCopyService.getExpCopyInfo()!;
/**
 * Just a refTime set on the run object itself counts, not one inherited from its prototype;
 * without it there is no countdown.
 */
const isWaiting = () => Object.hasOwn(run(), 'refTime') && !ServerTimeUtil.before(run().refTime);

/** A run through a layer: after a countdown the role walks from pack to pack by itself. */
export class ExpCopyMapUIScript extends CopyMapBase<ExpCopyMapArgs> {
  boxTop = node(Node);
  labelTitle = node(Label);
  boxMiddle = node(Node);
  labelBest = node(Label);
  labelStart = node(Label);
  boxCountdown = node(Node);
  fontCountdown = node(Digits);
  imageMask = node(Node);
  fontStage = node(Digits);
  fontBest = node(Digits);
  labelExp = node(Label);
  labelLingyuan = node(Label);
  labelSpirit = node(Label);

  protected tab = CopyTab.Exp;

  protected override async prepare({ id }: ExpCopyMapArgs): Promise<boolean> {
    const { cfgService, expCopyService } = ServiceCenter;
    // The screen may be destroyed while the server answers, so this is checked again before a map
    // is opened.
    if (!(await expCopyService.expdungeonEnter(id)) || this.destroyed) return false;
    // The map loads in the background, and the timers start when it is ready. The callback checks
    // for destruction once more, since loading takes time too.
    void this.openMap(
      cfgService.copyContainer.getExpDungeonDefine(run().id)!.cfgData.map,
      () => this.destroyed || this.wakeUp(),
    );
    return true;
  }

  override onEnable(): void {
    super.onEnable();
    this.listen(ServiceCenter.expCopyService, ExpCopyServiceEvents.ExpCopySceneClickEvent, ({ data }) =>
      this.#fight(Number(data.uid)),
    );
    // The bonus is a fraction, so 0.15 reads as 15%.
    this.labelSpirit.text = `${Math.round(100 * spiritBonus())}%`;
    // The record layout needs both a topStageIdx on the run and a start above the first stage;
    // stageIdx 0 gets the plain layout.
    this.#layOut(Object.hasOwn(run(), 'topStageIdx') && run().stageIdx > 0);
    this.#showCountdown();
  }

  override sleep(): void {
    // Stops the countdown check and also a search that is due after a refused fight, so neither
    // acts while the screen sleeps.
    super.sleep();
    timers.clear(this, this.#check);
    timers.clear(this, this.#seek);
  }

  override wakeUp(): void {
    super.wakeUp();
    timers.every(this, CHECK_MS, this.#check);
    // Checks at once instead of after the first second. When the countdown is already past, this
    // resumes the search straight away.
    this.#check();
  }

  protected refresh(): void {
    const { stageIdx, topStageIdx, awards } = run();
    // Both indexes count from zero: stageIdx 4 is shown as stage 5.
    const [stage, best] = [stageIdx + 1, topStageIdx + 1];
    this.fontStage.value = stage;
    this.fontBest.value = best;
    this.labelBest.text = LANG('expcopy.leveldes', best);
    this.labelStart.text = LANG('expcopy.leveldes', stage);
    this.labelTitle.text = LANG('expcopy.titledes', stage);
    this.labelLingyuan.text = ExpCopyUtil.getRewardNum(awards, ResourceId.HeroExp);
    this.labelExp.text = ExpCopyUtil.getRewardNum(awards, ResourceId.Exp);
  }

  /** A run that begins above the first stage says so during its countdown. */
  #layOut(showsRecord: boolean): void {
    this.boxTop.visible = !showsRecord;
    this.boxMiddle.visible = showsRecord;
  }

  #showCountdown(): void {
    this.boxCountdown.visible = isWaiting();
    this.imageMask.visible = isWaiting();
    if (isWaiting()) this.fontCountdown.value = ServerTimeUtil.formatServerTime(run().refTime, 's');
  }

  #check(): void {
    // Drawn before the test, so the last tick also hides the countdown and its mask.
    this.#showCountdown();
    if (isWaiting()) return;
    // The check has done its work once the wait is over; left running, it would call for a new
    // search every second.
    timers.clear(this, this.#check);
    this.#layOut(false);
    this.#seek();
  }

  #seek(): void {
    // Does nothing during a fight, or when there is no main screen or map scene.
    if (!this.isEngaged) mainScreen()?.mapScene?.startAutoFindNpc();
  }

  async #fight(npcUid: number): Promise<void> {
    // Stops the role first, so that it does not walk on to another pack while this fight is asked
    // for and shown.
    mainScreen()?.mapScene?.stopAutoFindNpc();
    const goesOn = await this.engage(async () => {
      const reply = await this.whileEnabled(ServiceCenter.expCopyService.expdungeonBattle(npcUid));
      if (!reply) {
        // Without a reply the search is tried again after a rest. Returning false keeps the end of
        // this method from seeking at once.
        timers.once(this, REST_MS.refused, this.#seek);
        return false;
      }
      const isWon = await showFight(this, { battle: reply.battle });
      // A lost fight ends the run here even if the reply does not say isEnd.
      if (reply.isEnd || !isWon) {
        this.leave(() => this.#showResult());
        return false;
      }
      Tips.shared.showLoot(reply.awards);
      return true;
    });
    // The next search waits until engage has resolved, because #seek does nothing while isEngaged
    // holds.
    if (goesOn) this.#seek();
  }

  #showResult(): Promise<unknown> {
    // A run that got past the first stage counts as a success, even when its last fight was lost;
    // one still at stageIdx 0 gets the fail view.
    if (run().stageIdx > 0) return LocationUtil.shared.visit(ExpCopy.ExpCopyBattleSucView);
    this.tab = CopyTab.Material;
    return LocationUtil.shared.visit(Common.CommonBattleFailView);
  }
}

function spiritBonus(): number {
  const { cfgService, spiritService } = ServiceCenter;
  const spirit = spiritService.getSpiritInfoById(spiritService.getPutOnSpirit());
  // With no spirit put on, the key becomes "undefined-undefined"; where no grade is found for a
  // key, the bonus is 0.
  return cfgService.spiritContainer.getSpiritGradeDefine(`${spirit?.id}-${spirit?.grade}`)?.cfgData.exp ?? 0;
}
