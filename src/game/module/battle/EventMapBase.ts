import { SceneElementStatus } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Node, node, optional, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { verifyMaterialEnough } from '@/game/view/shortage';
import type { ReviveOffer } from '../boss/BossReviveScript';
import type { SceneElementRuntime } from '../map/runtime/SceneElementRuntime';
import { type Ask, FightMapBase, type MapFight } from './FightMapBase';
import type { Fight } from './showFight';

const { Boss, Copy, Core } = LocationIds;
const LOOK_MS = 250;
/** The player's moment to tap something before the next fight. After a refusal it keeps the tips from raining. */
const REST_MS = { usual: 500, refused: 2000 };
/** To see a boss's field, and to inspire, before the role sets out. */
export const FIRST_LOOK_MS = 3000;

/** The player's death; one whose `reviveTime` has passed is over. */
export interface Death extends ReviveOffer {
  /** Sends the request for an immediate revival. */
  revive(onDone: () => void, onFailed: () => void): void;
}

/**
 * Base of the screens of bosses and events, where the role hunts by itself, dies and revives. A screen only tells how
 * things stand (`ending`, `death`, `mayHunt`) and calls `proceed` when they change; during a fight all of it waits.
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
  #isReviving = false;

  /** Once the event is over, what ends the visit: it runs once, and takes the player away at last. */
  protected ending(): (() => void) | undefined {
    return undefined;
  }

  protected death(): Death | undefined {
    return undefined;
  }

  /** What else holds the hunt back, like a shield. */
  protected mayHunt(): boolean {
    return true;
  }

  /** Sets out for the next foe. It is asked again and again while the role stands idle. */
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
    if (this.checkAutoRevive && this.areTicksTied)
      this.listen(this.checkAutoRevive.node, CustomListEvents.CustomSelectChange, this.#onAutoRevive);
    // The map's waking, the end of a wait and the closing of a popup send no event that all screens share.
    timers.every(this, LOOK_MS, this.#steer);
  }

  override onDisable(): void {
    super.onDisable();
    LocationUtil.shared.removeLocationView(this.reviveViewId);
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

  /** Asks for a fight and plays it, unless the player is dead or in another. */
  protected engage<Reply>(ask: Ask<Reply>, fightOf: (reply: Reply) => Fight & Partial<MapFight>): void {
    if (this.isEngaged || this.isDead) return;
    this.#halt();
    const andGoOn = (reply: Reply): MapFight => {
      const fight = fightOf(reply);
      const onOver = (isWon: boolean) => {
        this.rest();
        fight.onOver?.(isWon);
        this.#steer();
      };
      return { ...fight, onOver };
    };
    this.challenge(ask, andGoOn, () => this.rest(REST_MS.refused));
  }

  /** Holds the hunt back for a while. */
  protected rest(ms = REST_MS.usual): void {
    this.#isResting = true;
    timers.once(this, ms, this.#endRest);
  }

  /** The back button, and the revive popup's. */
  protected quit(): void {
    if (!this.isEngaged) this.#end(() => this.goBack());
  }

  /** For `goBack`: to the city or the story, whichever the player came from, and there into a window. */
  protected returnTo(viewId: number, args?: object): void {
    const locations = LocationUtil.shared;
    const { fromLocId } = this.args as { fromLocId?: number };
    locations.switchPreMapUI(fromLocId || Copy.MainCopyMapUI, () => locations.showLocationView(viewId, args));
  }

  /** A revival that is refused brings the popup back. */
  protected revive(onFailed?: () => void): void {
    const death = this.death();
    if (!death || this.#isReviving) return;
    const settle = (next?: () => void) =>
      this.whileEnabled(() => {
        this.#isReviving = false;
        next?.();
        this.rest();
        this.proceed();
      });
    this.#isReviving = true;
    death.revive(settle(), settle(onFailed));
  }

  protected showDeath({ revive: _, ...offer }: Death): void {
    CommonViewUtil.showReviveView({
      ...offer,
      outCb: this.whileEnabled(this.quit),
      reviveCb: this.whileEnabled(() => this.revive()),
      hideCb: this.whileEnabled(this.proceed),
    });
  }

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

  #steer(): void {
    const locations = LocationUtil.shared;
    const map = mainScreen()?.mapScene;
    if (this.isEngaged || this.destroyed) return;
    const isAsking = locations.busy || locations.isLoctionOpen(Core.AlertView);
    // Outside a battle the map tells of a kick itself, and its alert takes the player away.
    const end = this.ending() ?? (map?.isTicked() && !isAsking ? () => this.goBack() : undefined);
    if (end) {
      this.#end(end);
      return;
    }
    const isHeld = this.isDead || map?.isTicked() || this.checkAutoFight?.selected === false;
    this.maskBox.visible = this.isDead;
    if (!this.isDead) this.#closeRevive();
    else if (!isAsking && !map?.isTicked()) this.#offerRevival(this.death()!);
    if (isHeld || !this.mayHunt()) {
      this.#halt();
    } else if (!this.#isResting && map?.isWakeUp() && !map.getMainPlayer()?.isElementMove()) {
      this.#isHunting = true;
      this.hunt();
    }
  }

  #offerRevival(death: Death): void {
    if (this.#isReviving) return;
    const auto = this.checkAutoRevive;
    if (auto?.selected) {
      const giveUp = () => {
        auto.selected = false;
      };
      const handler = (answer: number) => answer > 0 && this.whileEnabled(() => this.revive())();
      if (verifyMaterialEnough(death.costMaterial ?? [], true, { handler })) this.revive(giveUp);
      else giveUp();
    } else if (!LocationUtil.shared.isLoctionOpen(this.reviveViewId)) {
      this.showDeath(death);
    }
  }

  #onAutoRevive(): void {
    if (this.checkAutoRevive?.selected && this.checkAutoFight) this.checkAutoFight.selected = true;
  }

  #end(go: () => void): void {
    this.#halt();
    this.#closeRevive();
    this.leave(go);
  }

  /** Only the walk of the hunt is stopped: the player may stroll while it is held. */
  #halt(): void {
    if (this.#isHunting) mainScreen()?.mapScene?.stopAutoFindNpc();
    this.#isHunting = false;
  }

  #endRest(): void {
    this.#isResting = false;
  }

  #closeRevive(): void {
    LocationUtil.shared.removeLocationView(this.reviveViewId);
  }
}
