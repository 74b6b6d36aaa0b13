import type { LocationDefine } from '@/config/rows/func';
import { byName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import type { Node } from '@/engine';
import { mainScreen } from './mainScreen';
import { ViewUtil } from './ViewUtil';

const SHOW_AREAS = 10;
const { Battle, Copy, MainCity } = LocationIds;
export const STORY_MAP = Copy.MainCopyMapUI;
export const MAIN_CITY = MainCity.MainCityMapView;

export type Location = number | LocationDefine;

export const idOf = (location: Location) => (typeof location === 'number' ? location : location.cfgData.id);

/** The part of the location system that knows which windows are open, and what they ask of the main screen. */
export class OpenLocations {
  protected readonly loc2node = new Map<number, { row: LocationDefine; view: Node }>();
  protected curMainPanelLoctionId = 0;

  isLoctionOpen(location: Location): boolean {
    return this.loc2node.has(idOf(location));
  }

  /** The ids of the open windows, in opening order. */
  get openIds(): number[] {
    return [...this.loc2node.keys()];
  }

  getLocationView(location: Location): Node | undefined {
    return this.loc2node.get(idOf(location))?.view;
  }

  getLocationViewByGroup(group: string): Node | undefined {
    return ViewUtil.shared.getViewByGroup(group);
  }

  getLocationCfgByView(view: Node): LocationDefine | undefined {
    const row = [...this.loc2node.values()].find(open => open.view === view)?.row;
    if (!row) console.warn('getLocationCfgByView 找不到定义', view.name);
    return row;
  }

  /** The id of the map screen shown last, even if it has closed since; 0 before the first. */
  getMainPanelLocId(): number {
    return this.curMainPanelLoctionId;
  }

  /** Prompts wait while this holds. */
  get isBattleShown(): boolean {
    return [Battle.BattleMain, Battle.CatchMain].some(id => this.isLoctionOpen(id));
  }

  /** Whether the player is on the map screen of a copy, a boss or an event. */
  get isInCopy(): boolean {
    const panel = this.getMainPanelLocId();
    return panel !== 0 && !GameConst.common_jump_license.some(id => id === panel);
  }

  protected idOfView(view: Node): number | undefined {
    return [...this.loc2node].find(([, open]) => open.view === view)?.[0];
  }

  // ---- what the open windows ask of the main screen

  updateMainUIShowArea(): void {
    const params = this.#openParams;
    const isHidden = (area: number) => params.some(param => param.mainUIShowArea?.[area] === 0);
    mainScreen()?.mainUI?.updateButtons(
      Array.from({ length: SHOW_AREAS }, (_, area) => (isHidden(area) ? 0 : 1)),
    );
  }

  updateBossTipsView(): void {
    byName('BossUtil')?.refreshBossTipsView(
      this.curMainPanelLoctionId === STORY_MAP || this.curMainPanelLoctionId === MAIN_CITY,
    );
  }

  updateMainCityButtonState(): void {
    mainScreen()?.controlBar?.setDisabledMainCityBtnState(
      this.#openParams.some(param => param.disabledMainCityBtn),
    );
  }

  updateMainTitle(): void {
    mainScreen()?.mainTitle?.changeBoxUserInfoState(
      this.#openParams.every(param => param.mainTitle !== false),
    );
  }

  get #openParams() {
    return [...this.loc2node.values()].map(open => open.row.getTypeParam());
  }
}
