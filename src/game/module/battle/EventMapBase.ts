import { SceneElementStatus } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Node, node, optional, timers, untilGone } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { checkAndPay } from '@/game/view/shortage';
import type { Opening } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { ReviveOffer } from '../boss/BossReviveScript';
import type { SceneElementRuntime } from '../map/runtime/SceneElementRuntime';
import { FightMapBase, REST_MS } from './FightMapBase';

const { Boss, Copy, Core } = LocationIds;
/** To see a boss's field, and to inspire, before the role sets out. */
export const FIRST_LOOK_MS = 3000;

/** The player's death; one whose `reviveTime` has passed is over. */
export interface Death extends ReviveOffer {
  /** Asks for an immediate revival. */
  revive(): Promise<unknown>;
}

/**
 * Base of the screens of bosses and events, where the role hunts by itself, dies and revives. A screen only tells how
 * things stand (`death`, `mayHunt`), calls `proceed` when they change, and `leave` when it is over; during a fight all
 * of it waits.
 */
export abstract class EventMapBase<Args extends object = object> extends FightMapBase<Args> {
  maskBox = node(Node);
  backImage = node(Node);
  /** Without it the role always hunts. */
  checkAutoFight = optional(CustomRadio);
  checkAutoRevive = optional(CustomRadio);

  /** The popup that is up while the player is dead; a screen with one of its own overrides `showDeath` too. */
  protected readonly reviveViewId: number = Boss.BossReviveView;
  /** Whether ticking the automatic revival ticks the automatic fight too. */
  protected readonly areTicksTied: boolean = true;

  #isHunting = false;
  #isResting = false;
  /** A revival is offered, or its price asked for or paid. */
  #isReviving = false;
  readonly #ownWindows = new Set<number>();
  readonly #wakeAt = alarm(this, () => this.#steer());

  protected death(): Death | undefined {
    return undefined;
  }

  /** What else holds the hunt back, like a shield. */
  protected mayHunt(): boolean {
    return true;
  }

  /** Sets out for the next foe. It is asked whenever the role stands idle and something has changed. */
  protected hunt(): void {
    mainScreen()?.mapScene?.startAutoFindNpc();
  }

  /** For `prepare`: no screen replaces the map under a battle. */
  protected mayOpen(): boolean {
    if (!this.canBeOpen()) Tips.shared.showTips(LANG('common.enterbattledes'));
    return this.canBeOpen();
  }

  override onEnable(): void {
    super.onEnable();
    this.onClick(this.backImage, this.quit);
    if (this.checkAutoFight)
      this.listen(this.checkAutoFight.node, CustomListEvents.CustomSelectChange, this.#steerSoon);
    if (this.checkAutoRevive)
      this.listen(this.checkAutoRevive.node, CustomListEvents.CustomSelectChange, this.#onAutoRevive);
    this.listen(ServiceCenter.mapService, MapEventNames.SceneChange, this.#steerSoon);
    this.#steerSoon();
  }

  override onDisable(): void {
    super.onDisable();
    this.#closeRevive();
    for (const id of this.#ownWindows) LocationUtil.shared.removeLocationView(id);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.#steerSoon();
  }

  /** Draws the records and acts on them. */
  protected proceed(): void {
    this.refresh();
    this.#steer();
  }

  protected get isDead(): boolean {
    const death = this.death();
    return death !== undefined && (death.reviveTime === undefined || ServerTimeUtil.after(death.reviveTime));
  }

  /** Asks for a fight and has `play` show it, unless the player is dead or in another. */
  protected async challenge<Reply extends { battle?: unknown }>(
    ask: () => Promise<Reply | undefined>,
    play: (reply: Reply) => Promise<unknown>,
  ): Promise<void> {
    if (this.isEngaged || this.isDead) return;
    this.#halt();
    await this.engage(async () => {
      const reply = await this.settled(ask());
      if (reply !== undefined) await play(reply);
      this.rest(reply === undefined ? REST_MS.refused : REST_MS.usual);
    });
    const isSentAway = mainScreen()?.mapScene?.isTicked() && !LocationUtil.shared.isComing(Core.AlertView);
    this.#steer();
    // Outside a battle the map tells of a kick itself, and its alert takes the player away.
    if (isSentAway) this.leave();
  }

  protected override leave(last?: () => unknown): void {
    this.#halt();
    this.#closeRevive();
    super.leave(last);
  }

  /** Whoever is expelled from his sect gets no fight any more on the screens of its events. */
  protected leaveWithSect(): void {
    const { sectService } = ServiceCenter;
    const look = () => sectService.getUserSectInfo().sect || this.leave();
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, look);
    look();
  }

  /** Opens a window about what goes on here, which would say nothing after it. */
  protected showHere<Id extends number>(id: Id, ...opening: Opening<Id>): void {
    this.#ownWindows.add(id);
    void LocationUtil.shared.showLocationView(id, ...opening);
  }

  /** Holds the hunt back for a while. */
  protected rest(ms = REST_MS.usual): void {
    this.#isResting = true;
    timers.once(this, ms, this.#endRest);
  }

  /** The back button, and the revive popup's. */
  protected quit(): unknown {
    if (!this.isEngaged) this.leave();
    return undefined;
  }

  /** For `goBack`: to the city or the story, whichever the player came from, and there into a window. */
  protected returnTo(viewId: number, args?: object): Promise<unknown> {
    const { fromLocId } = this.args as { fromLocId?: number };
    return LocationUtil.shared.switchPreMapUI(fromLocId || Copy.MainCopyMapUI, () =>
      this.comeBackTo(viewId, args),
    );
  }

  /** Answers whether the player lives again. */
  protected async revive(): Promise<boolean> {
    const isRevived = Boolean(await this.whileEnabled(Promise.resolve(this.death()?.revive())));
    // Whoever asked is heard first.
    timers.later(this, this.proceed);
    return isRevived;
  }

  /** Answers once the popup and what the player chose there are through; a screen that needs none answers nothing. */
  protected showDeath({ revive: _, ...offer }: Death): Promise<unknown> | undefined {
    return this.#offerRevival(offer);
  }

  /** The player can't or won't pay for an automatic revival. */
  protected onUnpaid(): void {}

  /** The NPCs that can be fought, exits and those in another's fight left out. */
  protected get freeNpcs(): SceneElementRuntime[] {
    const isFree = (npc: SceneElementRuntime) => {
      const vo = npc.getElementVo();
      return !vo.isExit() && [vo.status, vo.customData?.status].every(is => is === SceneElementStatus.Common);
    };
    return mainScreen()?.mapScene?.getAllNpcs().filter(isFree) ?? [];
  }

  /** For `hunt`: taps the nearest of these, the first of equals. */
  protected huntNearest(foes: readonly SceneElementRuntime[]): void {
    const map = mainScreen()?.mapScene;
    const role = map?.getMainPlayer();
    if (!map || !role) return;
    const distanceTo = ({ x, y }: SceneElementRuntime) => Math.hypot(x - role.x, y - role.y);
    const [nearest] = foes.toSorted((a, b) => distanceTo(a) - distanceTo(b));
    if (nearest) map.simulateClickElement(nearest);
  }

  /** At the end of the frame, when the map is through with what it tells of. */
  #steerSoon(): void {
    timers.later(this, this.#steer);
  }

  #steer(): void {
    const map = mainScreen()?.mapScene;
    if (this.isEngaged || this.destroyed) return;
    this.maskBox.visible = this.isDead;
    if (!this.isDead) this.#closeRevive();
    else if (!map?.isTicked()) void this.#lieDead(this.death()!);
    if (this.isDead || map?.isTicked() || this.checkAutoFight?.selected === false || !this.mayHunt()) {
      this.#halt();
    } else if (!this.#isResting && map?.isWakeUp() && !map.getMainPlayer()?.isElementMove()) {
      this.#isHunting = true;
      this.hunt();
    }
  }

  async #lieDead(death: Death): Promise<void> {
    this.#wakeAt(death.reviveTime ?? 0);
    if (this.#isReviving) return;
    const question = LocationUtil.shared.getLocationView(Core.AlertView);
    if (question) {
      await this.whileEnabled(untilGone(question));
      this.#steerSoon();
      return;
    }
    this.#isReviving = true;
    const offer = this.checkAutoRevive?.selected ? this.#reviveUnasked(death) : this.showDeath(death);
    const choice = offer && (await this.whileEnabled(offer));
    this.#isReviving = false;
    if (offer) this.rest(this.isDead && !choice ? REST_MS.refused : REST_MS.usual);
  }

  /** Answers with the player's choice, or nothing where the popup has gone without one or never came. */
  async #offerRevival(offer: ReviveOffer): Promise<string | undefined> {
    const choice = await this.whileEnabled(
      answerOf<'leave' | 'revive'>(choose =>
        LocationUtil.shared.showLocationView(this.reviveViewId, {
          ...offer,
          outCb: () => choose('leave'),
          reviveCb: () => choose('revive'),
        }),
      ),
    );
    if (choice === 'leave') await this.quit();
    if (choice === 'revive') await this.revive();
    return choice;
  }

  /** What can't be paid for, or is refused, unticks itself. */
  async #reviveUnasked({ costMaterial }: Death): Promise<true> {
    let isRevived: boolean | undefined;
    const revive = async () => {
      // He may have risen by himself while he was asked.
      isRevived = !this.isDead || (await this.revive());
    };
    if (costMaterial) await this.whileEnabled(checkAndPay(costMaterial, revive));
    else await revive();
    if (isRevived || !this.isDead) return true;
    this.checkAutoRevive!.selected = false;
    if (isRevived === undefined) this.onUnpaid();
    return true;
  }

  /** It takes the place of an open popup. */
  #onAutoRevive(): void {
    if (!this.checkAutoRevive?.selected) return;
    if (this.areTicksTied && this.checkAutoFight) this.checkAutoFight.selected = true;
    this.#closeRevive();
  }

  /** Only the walk of the hunt is stopped: the player may stroll while it is held. */
  #halt(): void {
    if (this.#isHunting) mainScreen()?.mapScene?.stopAutoFindNpc();
    this.#isHunting = false;
  }

  #endRest(): void {
    this.#isResting = false;
    this.#steer();
  }

  #closeRevive(): void {
    LocationUtil.shared.removeLocationView(this.reviveViewId);
  }
}
