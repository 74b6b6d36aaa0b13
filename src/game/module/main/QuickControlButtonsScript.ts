/*
 * Keeps a row of errand buttons in step with the services and turns a press into a walk or a
 * window. Service events run one update per kind, which picks a candidate and offers its button or
 * withdraws it. Pressing a monster or ghost opens the story map and stores the wanted figure; that
 * request is tried at once and again after scene changes, until the map is awake or the player has
 * turned to something else. An escort press goes to the escort service instead.
 */
import { PreyNpc } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { ScreenAdapterConst } from '@/core/const/views';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { GrabGhostServiceEvents } from '@/core/events/activity/GrabGhostServiceEvents';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node, prefab, Script, timers } from '@/engine';
import { errand } from '@/game/view/errand';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { findPrey } from './findPrey';
import { QuickButtonPrefabScript } from './QuickButtonPrefabScript';
import { followSize, isWide } from './screenWidth';

/** The buttons, by their place in the row. */
enum QuickButton {
  /**
   * The numbers also fix the order in the row, since #createButton compares them.
   */
  Hero = 0,
  Ghost = 1,
  Escort = 2,
}

const STORY_MAP = LocationIds.Copy.MainCopyMapUI;

/** The row above the bottom bar that offers the player's open errands. */
export class QuickControlButtonsScript extends Script {
  hBoxContainer = node(Node);
  buttonPrefab = prefab();

  /** One that has nothing to offer is kept, inactive. */
  readonly #buttons = new Map<QuickButton, QuickButtonPrefabScript>();
  /** What the player has asked for, until the story's map is awake. */
  #prey: { kind: PreyNpc; key: number; isWanted(): boolean } | undefined;

  override onAwake(): void {
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    const { activityService, escortService, grabGhostService, mainCopyService } = ServiceCenter;
    const { mapService, sectService, timesService } = ServiceCenter;
    this.listen(mainCopyService, MainCopyEvents.GrabChange, this.#updateHero);
    this.listen(mainCopyService, MainCopyEvents.GrabClick, () => this.#press(QuickButton.Hero));
    this.listen(mainCopyService, MainCopyEvents.GhostClick, () => this.#press(QuickButton.Ghost));
    this.listen(grabGhostService, GrabGhostServiceEvents.GrabGhostChangeEvent, this.#updateGhost);
    // The event names the counter that changed, and only the one for hunts matters to the ghost
    // button.
    this.listen(timesService, TimesServiceEvents.RefreshTimes, ({ data }) => {
      if (data === TimesId.Hunts) this.#updateGhost();
    });
    this.listen(escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#updateEscort);
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, this.#updateEscort);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, this.#updateEscort);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#updateEscort);
    // Put off as a timer of this script, so a disabled row no longer acts on it.
    this.listen(mapService, MapEventNames.SceneChange, () => timers.later(this, this.#walkToPrey));
    // Catches up with whatever changed before the listeners were in place.
    this.updateView();
  }

  override onDisable(): void {
    timers.clearAll(this);
  }

  updateView(): void {
    this.#updateHero();
    this.#updateGhost();
    this.#updateEscort();
  }

  /**
   * The index counts from 1 and is not the enum value. The node is returned even while its button
   * is inactive, and undefined comes back until that button has first been offered.
   */
  getGuideNode(index: number): Node | undefined {
    if (index === 1) return this.#buttons.get(QuickButton.Hero)?.node;
    return index === 2 ? this.#buttons.get(QuickButton.Ghost)?.node : undefined;
  }

  #updateHero(): void {
    const monsters = Object.entries(ServiceCenter.mainCopyService.getGrabDict());
    // Object.entries yields the keys as strings, while the button and findPrey work with numbers.
    const best = finestOf(monsters.map(([key, heroCid]) => ({ heroCid, key: Number(key) })));
    if (!best) {
      this.#withdraw(QuickButton.Hero);
      return;
    }
    this.#offer(QuickButton.Hero).updateHero(best.heroCid, best.key);
    // Sent on every update that finds a monster, not only when the button first appears.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhuYaoIconOpen);
  }

  #updateGhost(): void {
    const { getGrabGhostDefine } = ServiceCenter.cfgService.activityContainer;
    const hunts = Object.values(ServiceCenter.grabGhostService.getGrabGhostDict());
    // A hunt without a row in the tables yields an empty array, which flatMap drops.
    const rows = hunts.flatMap(huntId => getGrabGhostDefine(huntId)?.cfgData ?? []);
    const best = finestOf(rows.map(({ id, role }) => ({ heroCid: role, key: id })));
    if (!best) {
      this.#withdraw(QuickButton.Ghost);
      return;
    }
    this.#offer(QuickButton.Ghost).updateGrabGhost(best.heroCid, best.key);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhuGuiIconOpen);
  }

  #updateEscort(): void {
    const { escortService, sectService } = ServiceCenter;
    const { car } = escortService.getEscortInfo();
    // A car with an end time keeps its button even when no runs are left, so its reward stays
    // within reach. Without an end time at least one run must remain.
    const hasRun = car && (car.endTime || escortService.runsLeft > 0);
    const isOffered = hasRun && sectService.getUserSectInfo().sect && escortService.activityIsOpen();
    if (isOffered) this.#offer(QuickButton.Escort).updateEscort(car.id);
    else this.#withdraw(QuickButton.Escort);
  }

  #offer(which: QuickButton): QuickButtonPrefabScript {
    const button = this.#buttons.get(which) ?? this.#createButton(which);
    button.node.active = true;
    return button;
  }

  #withdraw(which: QuickButton): void {
    const button = this.#buttons.get(which);
    if (button) button.node.active = false;
  }

  #createButton(which: QuickButton): QuickButtonPrefabScript {
    // Counts the existing buttons that rank lower, inactive ones included, because those are still
    // children of the box. With Hero and Escort present, Ghost gets place 1, between them.
    const place = [...this.#buttons.keys()].filter(other => other < which).length;
    const view = this.hBoxContainer.addChildAt(this.buttonPrefab.create(), place);
    const button = view.getComponent(QuickButtonPrefabScript)!;
    // Bound once for each button. The ids are read at the time of the press, so later updates need
    // no new handler. The old errand ends before #press, because #seek begins a new one that would
    // otherwise be ended too.
    this.onClick(view, () => {
      // That is a window, and takes the role nowhere.
      if (which !== QuickButton.Escort) errand.end();
      this.#press(which);
    });
    this.#buttons.set(which, button);
    return button;
  }

  /**
   * Also reached from service events without a tap, so the button may be inactive or not yet made.
   * Then a tip is all that happens, and the guide is not told of a click.
   */
  #press(which: QuickButton): void {
    const button = this.#buttons.get(which);
    if (!button?.node.active) {
      Tips.shared.showTips(LANG(which === QuickButton.Ghost ? 'main.noGhosts' : 'main.noMonsters'));
      return;
    }
    // Each button is fed by one kind of update, so just one of these three ids can be above 0.
    if (button.getHeroCid() > 0) this.#seek(PreyNpc.Hero, button.getExtData());
    if (button.getGrabGhostCid() > 0) this.#seek(PreyNpc.Ghost, button.getExtData());
    // Its window awaits an answer, and another tap may have followed by then.
    if (button.getEscortCid() > 0) errand.lookAt(ServiceCenter.escortService.enter());
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhuyaoClick);
  }

  /**
   * The map is asked for first, because #walkToPrey drops the request if that map is not coming. A
   * newer request replaces the older one.
   */
  #seek(kind: PreyNpc, key: number): void {
    LocationUtil.shared.showOnce(STORY_MAP);
    this.#prey = { kind, key, isWanted: errand.begin() };
    // Tried at once for a map that is already open and awake, where no scene change need follow.
    this.#walkToPrey();
  }

  #walkToPrey(): void {
    const locations = LocationUtil.shared;
    const map = mainScreen()?.mapScene;
    // He has gone elsewhere meanwhile, or turned to something else.
    if (!locations.isComing(STORY_MAP) || !this.#prey?.isWanted()) this.#prey = undefined;
    // Returning here keeps a wanted request, so the next scene change tries again.
    if (!this.#prey || !locations.isLoctionOpen(STORY_MAP) || !map?.isWakeUp()) return;
    const prey = findPrey(map, this.#prey.kind, this.#prey.key);
    // Spent whether or not a figure is found, so a later scene change does not repeat the click.
    this.#prey = undefined;
    if (prey) map.simulateClickElement(prey);
  }

  #fit(): void {
    this.hBoxContainer.bottom = isWide(this.node) ? 220 : 235 + ScreenAdapterConst.BottomMoveDownHeight;
  }
}

/** The first of the highest quality. */
function finestOf<Entry extends { heroCid: number }>(entries: Entry[]): Entry | undefined {
  const { getHeroDefine } = ServiceCenter.cfgService.materialContainer;
  // A hero missing from the tables counts as quality 0 and gives way to those with a higher one.
  const qualityOf = (entry: Entry) => getHeroDefine(entry.heroCid)?.cfgData.qual ?? 0;
  // The sort is stable and works on a copy: of the qualities 3, 5, 5 the second entry is taken. An
  // empty list gives undefined, on which the callers withdraw their button.
  return entries.toSorted((a, b) => qualityOf(b) - qualityOf(a))[0];
}
