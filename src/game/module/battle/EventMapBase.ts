import { SceneElementStatus } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Node, node, optional, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import type { Opening } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SceneElementRuntime } from '../map/runtime/SceneElementRuntime';
import { FightMapBase, REST_MS } from './FightMapBase';
import { Hunt } from './Hunt';
import { type Death, type DeathScreen, Revival } from './Revival';

const { Boss, Copy, Core } = LocationIds;
/** To see a boss's field, and to inspire, before the role sets out. */
export const FIRST_LOOK_MS = 3000;

/**
 * Base of the screens of bosses and events, where the role hunts by itself, dies and revives. A screen only tells how
 * things stand (`death`, `mayHunt`), calls `proceed` when they change, and `leave` when it is over. From that `#steer`
 * alone decides what the role does; `Hunt` knows how far it is with its hunt, and `Revival` with its death.
 */
export abstract class EventMapBase<Args extends object = object>
  extends FightMapBase<Args>
  implements DeathScreen
{
  maskBox = node(Node);
  backImage = node(Node);
  /** Without it the role always hunts. */
  checkAutoFight = optional(CustomRadio);
  checkAutoRevive = optional(CustomRadio);

  readonly reviveViewId: number | undefined = Boss.BossReviveView;
  /** Whether ticking the automatic revival ticks the automatic fight too. */
  protected readonly areTicksTied: boolean = true;

  readonly #hunt = new Hunt(
    this,
    () => this.hunt(),
    () => this.#steer(),
  );
  readonly #revival = new Revival(this);
  readonly #risesAt = alarm(this, () => this.#steer());
  readonly #ownWindows = new Set<number>();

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
    this.#revival.close();
    for (const id of this.#ownWindows) LocationUtil.shared.removeLocationView(id);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.#steerSoon();
  }

  /** Draws the records and acts on them. */
  proceed(): void {
    this.refresh();
    this.#steer();
  }

  /** Whoever is gone from here, or about to go, needs no revival any more, whatever he answers then. */
  get isDead(): boolean {
    if (this.isLeaving || this.destroyed) return false;
    const death = this.death();
    return death !== undefined && (death.reviveTime === undefined || ServerTimeUtil.after(death.reviveTime));
  }

  /** Asks for a fight and has `play` show it, unless the player is dead or in another. */
  protected async challenge<Reply extends { battle?: unknown }>(
    ask: () => Promise<Reply | undefined>,
    play: (reply: Reply) => Promise<unknown>,
  ): Promise<void> {
    if (this.isEngaged || this.isDead) return;
    this.#hunt.halt();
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
    this.#hunt.halt();
    this.#revival.close();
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
  protected rest(ms?: number): void {
    this.#hunt.rest(ms);
  }

  /** The back button, and the revive popup's. */
  quit(): unknown {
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

  async revive(): Promise<boolean> {
    const isRevived = Boolean(await this.whileEnabled(Promise.resolve(this.death()?.revive())));
    // Whoever asked is heard first.
    timers.later(this, this.proceed);
    return isRevived;
  }

  onUnpaid(): void {}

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

  /** What the role does now, whatever has changed: a fight goes before all else, and a death before the hunt. */
  #steer(): void {
    if (this.isEngaged || this.destroyed) return;
    const isKicked = mainScreen()?.mapScene?.isTicked();
    const death = this.isDead ? this.death() : undefined;
    this.maskBox.visible = death !== undefined;
    this.#risesAt(death?.reviveTime ?? 0);
    if (death) {
      this.#hunt.die();
      if (!isKicked) void this.#revival.seek(death);
      return;
    }
    this.#revival.close();
    this.#hunt.rise();
    if (isKicked || this.checkAutoFight?.selected === false || !this.mayHunt()) this.#hunt.halt();
    else this.#hunt.goOn();
  }

  /** It takes the place of an open popup. */
  #onAutoRevive(): void {
    if (!this.checkAutoRevive?.selected) return;
    if (this.areTicksTied && this.checkAutoFight) this.checkAutoFight.selected = true;
    this.#revival.close();
    this.#steerSoon();
  }
}
