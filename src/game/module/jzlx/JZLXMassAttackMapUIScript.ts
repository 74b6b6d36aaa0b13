/*
 * Runs a raid on the island named by the sid in the args. The scene and the number of defenders
 * left come from the raid's state in the service, which must be there before the window opens. The
 * player leaves after a lost fight or when the raid ends, and goes back to the same island.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { Tips } from '@/core/Tips';
import { showGain } from '@/game/view/showGain';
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
  protected override prepare(): boolean {
    const { sceneId } = ServiceCenter.jzlxService.getMassWar();
    // Without a scene there is no raid to show, and the window is refused.
    if (!sceneId || !this.mayOpen()) return false;
    this.openMap(sceneId);
    return true;
  }

  override onEnable(): void {
    const { jzlxService } = ServiceCenter;
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoMassWarChange, this.proceed);
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoMassWarEnd, ({ data }) =>
      this.leave(() => this.#showOutcome(data)),
    );
    super.onEnable();
  }

  protected refresh(): void {
    this.labSubMonsterNum.text = ServiceCenter.jzlxService.getMassWar().defenderNum;
  }

  protected attack(npcUid: number): void {
    // The second function gets the fight's result: a win passes as true and the player stays, a
    // loss calls leave.
    this.fight(
      () => ServiceCenter.jzlxService.juezhanlingxiaoMassBattle(npcUid),
      isWon => isWon || this.leave(),
    );
  }

  protected goBack(): Promise<unknown> {
    return this.returnTo(LocationIds.JZLX.JZLXCityMainView, { sid: this.args.sid });
  }

  async #showOutcome({ isWin, awards, code }: End): Promise<void> {
    await this.playOutcome(isWin);
    // An error code is reported only with a defeat.
    if (!isWin && code) Tips.shared.error(code);
    const args = { materials: awards, showTime: REWARD_SECONDS };
    // A win without awards opens no empty reward panel.
    if (isWin && awards.length > 0) await showGain(LocationIds.Common.RewardPanel, args, awards);
  }
}
