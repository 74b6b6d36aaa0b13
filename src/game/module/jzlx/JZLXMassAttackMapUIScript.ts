import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { Tips } from '@/core/Tips';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { followUp } from '@/game/view/followUp';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { IslandArgs } from './JZLXCityMainScript';
import { WarMapBase } from './WarMapBase';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXMassAttackMapUIView]: IslandArgs;
  }
}

type End = msgJuezhanlingxiao.SCJuezhanlingxiaoMassWarEnd;

const REWARD_SECONDS = 5;

/** A raid on another server's island, which its opener has entered. A lost fight ends the player's part in it. */
export class JZLXMassAttackMapUIScript extends WarMapBase<IslandArgs> {
  #end: End | undefined;
  #isBeaten = false;

  protected override prepare(): boolean {
    const { sceneId } = ServiceCenter.jzlxService.getMassWar();
    if (!sceneId || !this.mayOpen()) return false;
    this.openMap(sceneId);
    return true;
  }

  override onEnable(): void {
    const { jzlxService } = ServiceCenter;
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoMassWarChange, this.proceed);
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoMassWarEnd, ({ data }) => {
      this.#end = data;
      this.proceed();
    });
    super.onEnable();
  }

  protected refresh(): void {
    this.labSubMonsterNum.text = ServiceCenter.jzlxService.getMassWar().defenderNum;
  }

  protected attack(npcUid: number): void {
    this.fight(
      () => ServiceCenter.jzlxService.juezhanlingxiaoMassBattle(npcUid),
      isWon => {
        this.#isBeaten = !isWon;
      },
    );
  }

  protected override ending(): (() => void) | undefined {
    if (this.#isBeaten) return () => this.goBack();
    const end = this.#end;
    return end && (() => this.playOutcome(end.isWin, () => this.#showSpoils(end)));
  }

  protected goBack(): void {
    this.returnTo(LocationIds.JZLX.JZLXCityMainView, { sid: this.args.sid });
  }

  #showSpoils({ isWin, awards, code }: End): void {
    if (!isWin && code) Tips.shared.error(code);
    if (!isWin || awards.length === 0) {
      this.goBack();
      return;
    }
    const cb = followUp(this, LocationIds.Common.RewardPanel, () => this.goBack());
    CommonViewUtil.showRewardPanel({ materials: awards, showTime: REWARD_SECONDS, cb });
  }
}
