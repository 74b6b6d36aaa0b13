/*
 * Shows the current stage of the ladder with its prize and rewards, and fights it by button or in
 * an automatic loop. #fight asks the service for a challenge, plays the battle and then leaves or
 * walks on. #goOn follows each fight and starts another while isAutoFight is set. The service
 * holds that flag and the stage numbers, refresh draws from them, and isEngaged keeps the loop and
 * the button from overlapping.
 */
import { CopyMap, CopyTab } from '@/core/const/adventure/copy';
import { BattleType } from '@/core/const/battle/battle';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { unitsOf } from '@/core/util/unitsOf';
import { Digits, Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { untilBattlesEnd } from '@/game/view/playBattle';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../battle/showFight';
import { CopyMapBase } from '../copy/CopyMapBase';
import { followSize, isWide } from '../main/screenWidth';
import { MaterialListScript } from '../material/MaterialListScript';
import { WestPrizeScript } from './WestPrizeScript';

const BUTTONS_BOTTOM = { wide: 100, narrow: 200 };

/** The ladder of the west copy, climbed by hand or by itself. */
export class WestMapUIViewScript extends CopyMapBase {
  prize = node(WestPrizeScript);
  fontStage = node(Digits);
  labelPower = node(Label);
  labelCount = node(Label);
  rewards = node(MaterialListScript);
  boxButtons = node(Node);
  btnStart = node(Node);
  btnAuto = node(Node);
  imageTick = node(Node);

  protected readonly tab = CopyTab.West;

  protected override prepare(): void {
    this.openMap(CopyMap.West);
  }

  override onAwake(): void {
    this.onClick(this.btnStart, () => this.#fight());
    this.onFirstClick(this.btnAuto, this.#toggleAutoFight);
    followSize(this, () => {
      this.boxButtons.bottom = isWide(this.node) ? BUTTONS_BOTTOM.wide : BUTTONS_BOTTOM.narrow;
    });
  }

  override onEnable(): void {
    const { westService } = ServiceCenter;
    // The flag lives in the service and would outlast the window, so each opening starts with
    // climbing by hand.
    westService.isAutoFight = false;
    this.listen(westService, ServiceEvents.RecordsRenewed, this.refresh);
    super.onEnable();
  }

  override onDestroy(): void {
    super.onDestroy();
    // WestPrizeScript loads its figures under this group, so they are released together with the
    // window.
    DragonBonesRes.shared.clearGroup(LoadGroup.WestMapUI);
  }

  protected override guideNodes() {
    return { 0: this.btnStart };
  }

  protected refresh(): void {
    const { copyContainer, recoveryContainer } = ServiceCenter.cfgService;
    const { isAutoFight, westInfo } = ServiceCenter.westService;
    const { id, topId, power } = westInfo;
    this.btnStart.visible = !this.isEngaged;
    this.imageTick.visible = isAutoFight;
    this.fontStage.value = id;
    this.labelPower.text = NumberUtil.num2Str(power);
    this.labelCount.text = `${id}/${copyContainer.getAllRewardDefines().length}`;

    const stage = copyContainer.getWestRewardDefine(id)?.cfgData;
    // With topId 20, stage 20 counts as cleared: it shows notice2 and its first-clear items carry
    // f = 1. Stage 21 shows notice1 and f = 0.
    const wasCleared = id <= topId;
    const firstClear = recoveryContainer.getShownItems(stage?.firstReward);
    this.prize.show(wasCleared ? stage?.notice2 : stage?.notice1);
    this.rewards.updataMaterials([
      ...firstClear.map(item => ({ ...item, f: Number(wasCleared) })),
      ...recoveryContainer.getShownItems(stage?.reward),
    ]);
  }

  #toggleAutoFight(): void {
    const { westService } = ServiceCenter;
    westService.isAutoFight = !westService.isAutoFight;
    this.#goOn();
  }

  #goOn(): void {
    // Reached from the toggle and from the end of a fight. Switching on during a fight starts no
    // second one, since that fight comes here itself when it ends. The call is not awaited, so a
    // fight's promise does not wait for all the fights after it.
    if (ServiceCenter.westService.isAutoFight && !this.isEngaged) void this.#fight();
    this.refresh();
  }

  async #fight(): Promise<void> {
    const { westService } = ServiceCenter;
    await this.engage(async () => {
      const reply = await this.settled(westService.challenge());
      if (!reply) {
        // The flag has to drop here, or #goOn would send the failed challenge again at once, over
        // and over.
        westService.isAutoFight = false;
        return;
      }
      const { battle, awards, isPass, endTime } = reply;
      const isWon = await showFight(this, { battle, awards, battleFrom: BattleType.West });
      // A loss leaves, a win with isPass leaves and hands over the celebration, and any other win
      // stays and walks on.
      if (!isWon) this.leave();
      else if (isPass) this.leave(() => celebrate(endTime));
      else await walkIn();
    });
    this.#goOn();
  }
}

/**
 * Turns the end callback of the walk into a promise, so that #fight stays pending until the walk
 * is over. Without a main screen there is no walk, and only the wait for running battles remains.
 */
async function walkIn(): Promise<void> {
  const map = mainScreen()?.mapScene;
  if (map) await new Promise<unknown>(end => map.westRoleEnterMove(end));
  console.log('入场动作完毕!');
  // A battle that the player has begun from a window cuts the walk short.
  await untilBattlesEnd();
}

function celebrate(resetTime: number): Promise<unknown> {
  return LocationUtil.shared.visit(LocationIds.Common.CommonPassSucResultView, {
    until: resetTime,
    // The text is built from the seconds it is handed, split into units.
    tips: seconds => LANG('west.resetTips', ...unitsOf(seconds)),
  });
}
