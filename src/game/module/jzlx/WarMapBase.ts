import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, timers, tweens } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase } from '../battle/EventMapBase';
import { showFight } from '../battle/showFight';
import { CountdownScript } from '../kit/CountdownScript';
import { playOnce } from '../kit/playOnce';

/** The picture of a defeat grows, and stays long enough to be read. */
const DEFEAT_MS = { grow: 100, stay: 1200 };

/** Base of the war's screens with many foes, which last until the day's end and close with a film or a picture. */
export abstract class WarMapBase<Args extends object = object> extends EventMapBase<Args> {
  labSubTime = node(CountdownScript);
  labSubMonsterNum = node(Label);
  boxEffect = node(Node);
  imageFail = node(Node);

  /** Asks for the fight against the NPC that the role has reached. */
  protected abstract attack(npcUid: number): void;

  override onEnable(): void {
    this.listen(ServiceCenter.jzlxService, JZLXServiceEvents.JueZhanLingXiaoNpcClick, ({ data }) =>
      this.attack(Number(data.uid)),
    );
    this.labSubTime.until(ServerTimeUtil.getTargetServerDate(JzlxUtil.getEndTimes()).getTime());
    this.leaveWithSect();
    super.onEnable();
  }

  /** Of equally near foes the later one is taken. */
  protected override hunt(): void {
    this.huntNearest(this.freeNpcs.reverse());
  }

  protected fight(
    ask: () => Promise<{ battle: msgBattle.Battle } | undefined>,
    onOver?: (isWon: boolean) => unknown,
  ): void {
    void this.challenge(ask, async ({ battle }) => {
      const isWon = await showFight(this, { battle, showsDefeat: true });
      onOver?.(isWon);
    });
  }

  protected playOutcome(isWin: boolean): Promise<void> {
    this.maskBox.visible = false;
    if (isWin) return new Promise(next => playOnce(this.boxEffect, next));
    this.imageFail.visible = true;
    tweens.from(this.imageFail, { scaleX: 0, scaleY: 0 }, DEFEAT_MS.grow);
    return new Promise(next => timers.once(this, DEFEAT_MS.grow + DEFEAT_MS.stay, next));
  }
}
