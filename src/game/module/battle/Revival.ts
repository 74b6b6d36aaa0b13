import { type Script, taps, timers } from '@/engine';
import type { CustomRadio } from '@/framework/ui/CustomRadio';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay, isPaidUnasked } from '@/game/view/shortage';
import type { ReviveOffer } from '../boss/BossReviveScript';

/** Before he is asked again. A popup that can't be loaded would have the tips rain. */
const PAUSE_MS = 1000;

/** The player's death; one whose `reviveTime` has passed is over. */
export interface Death extends ReviveOffer {
  /** Asks for an immediate revival. */
  revive(): Promise<unknown>;
}

/** A screen on which the player can die. */
export interface DeathScreen extends Script {
  readonly isDead: boolean;
  /** The popup that is up meanwhile; a screen with a box of its own has none. */
  readonly reviveViewId: number | undefined;
  /** Ticked, it has the player revived at once, whatever it costs. */
  readonly checkAutoRevive?: CustomRadio;
  /** Answers whether the player lives again. */
  revive(): Promise<boolean>;
  quit(): unknown;
  /** The player can't or won't pay for an automatic revival. */
  onUnpaid(): void;
  /** Acts on how things stand now. */
  proceed(): void;
}

/** Of an order. */
type Outcome = 'revived' | 'refused' | 'unpaid';

/** How a dead player gets up before his time: he decides in a popup, or has ordered it beforehand. */
export class Revival {
  /** He is being asked, or what he has decided is carried out. */
  #isUnderWay = false;

  constructor(private readonly screen: DeathScreen) {}

  async seek(death: Death): Promise<void> {
    const { screen } = this;
    const isOrdered = screen.checkAutoRevive?.selected;
    if (this.#isUnderWay || !(isOrdered || screen.reviveViewId)) return;
    this.#isUnderWay = true;
    const { costMaterial } = death;
    // Whatever needs a question of its own waits until he has answered an open one.
    const asksNothing = isOrdered && (!costMaterial || isPaidUnasked(costMaterial));
    const question = asksNothing ? undefined : LocationUtil.shared.questionId;
    if (question) await screen.whileEnabled(LocationUtil.shared.untilClosed(question));
    else if (isOrdered) await screen.whileEnabled(taps.unasked(() => this.#followOrder(death)));
    else await screen.whileEnabled(this.#offer(death));
    this.#isUnderWay = false;
    timers.once(screen, question ? 0 : PAUSE_MS, screen.proceed);
  }

  /** The popup goes without an answer. */
  close(): void {
    const { reviveViewId } = this.screen;
    if (reviveViewId) LocationUtil.shared.removeLocationView(reviveViewId);
  }

  async #offer({ revive: _, ...offer }: Death): Promise<void> {
    const { screen } = this;
    const choice = await answerOf<'leave' | 'revive'>(choose =>
      LocationUtil.shared.showLocationView(screen.reviveViewId!, {
        ...offer,
        outCb: () => choose('leave'),
        reviveCb: () => choose('revive'),
      }),
    );
    if (choice === 'leave') await screen.quit();
    if (choice === 'revive') await screen.revive();
  }

  /** An order that can't be paid for, or is refused, is taken back. */
  async #followOrder(death: Death): Promise<void> {
    const { screen } = this;
    const outcome = await this.#reviveAsOrdered(death);
    if (outcome === 'revived' || !screen.isDead) return;
    screen.checkAutoRevive!.selected = false;
    if (outcome === 'unpaid') screen.onUnpaid();
  }

  async #reviveAsOrdered({ costMaterial }: Death): Promise<Outcome> {
    const { screen } = this;
    let outcome: Outcome = 'unpaid';
    const revive = async () => {
      // He may have risen by himself, or left, while he was asked.
      outcome = !screen.isDead || (await screen.revive()) ? 'revived' : 'refused';
    };
    if (costMaterial) await checkAndPay(costMaterial, revive);
    else await revive();
    return outcome;
  }
}
