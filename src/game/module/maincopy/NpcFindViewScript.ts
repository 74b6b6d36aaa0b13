/*
 * Fills a drop-down list with the main city's NPCs of type Base and sends the role to the one that
 * is picked. A pick does not write the title itself: title and stored id follow the map service's
 * TryFindNpc event, whoever sends it. On enable the title is restored from the stored id. Every
 * change of the list goes through one fold method, which also tells the guide.
 */
import { MainCityMapID, NpcType } from '@/core/const/adventure/map';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Image, Label, Node, node, prefab, Script, tweens } from '@/engine';
import { callOnNpc } from '@/game/view/callOnNpc';
import { errand } from '@/game/view/errand';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { followSize, isVeryWide } from '../main/screenWidth';
import { NpcFindPrefabScript, showNpcOn } from './NpcFindPrefabScript';

const FOLD_MS = 100;
/** The entries follow it. */
const TITLE_GUIDE_INDEX = 10;

/** What keeps an office's dot dark keeps its door shut; a tip says what it takes. */
function isOfficeOpen(npcId: number): boolean {
  const { battleContainer, coreContainer } = ServiceCenter.cfgService;
  const dot = battleContainer.getNpcDefine(npcId)?.cfgData.findPathInfo?.rid;
  const gate = dot && coreContainer.getRedBallDefine(dot)?.funId;
  // An NPC without a dot, or a dot that no function gates, counts as open.
  return !gate || LocationUtil.shared.isFunOpened(gate);
}

/** The drop-down list of the city's people of office: picking one sends the role there. */
export class NpcFindViewScript extends Script {
  boxMain = node(Node);
  boxTitle = node(Node);
  imageJt0 = node(Node);
  imageJt1 = node(Node);
  labelName = node(Label);
  imageIcon = node(Image);
  boxContaner = node(Node);
  boxEntries = node(Node);
  entryPrefab = prefab();

  #expanded = false;

  override onAwake(): void {
    const { getMapDefine, getNpcDefine } = ServiceCenter.cfgService.battleContainer;
    // A map without a definition leaves the list empty.
    for (const { id } of getMapDefine(MainCityMapID)?.npcs ?? []) {
      const npc = getNpcDefine(id);
      if (npc?.cfgData.type !== NpcType.Base) continue;
      const entry = this.boxEntries.addChild(this.entryPrefab.create());
      entry.getComponent(NpcFindPrefabScript)?.updateView(npc);
      this.onClick(entry, this.#pick, id);
    }
    this.onFirstClick(this.boxTitle, () => this.#fold(!this.#expanded));
    this.listen(ServiceCenter.mapService, MapEventNames.TryFindNpc, ({ data }) => this.#remember(data));
    followSize(this, this.#fit);
    this.resetView();
  }

  override onEnable(): void {
    // With nothing stored, Number gives NaN or 0; both are falsy, so the title keeps its text.
    this.#showInTitle(Number(ServiceCenter.playerService.getClientData(ClientDataKey.LastNpc)));
  }

  resetView(): void {
    this.#fold(false);
  }

  getGuideNode(index: number): Node | undefined {
    // Index 10 is the title, 11 the first entry; an index outside the list gives undefined.
    return [this.boxTitle, ...this.boxEntries.nodes][index - TITLE_GUIDE_INDEX];
  }

  #pick(npcId: number): void {
    // Checked before anything else, so a closed office leaves the present errand running and the
    // list open.
    if (!isOfficeOpen(npcId)) return;
    errand.end();
    callOnNpc(npcId);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerNpcFindItemClicked, npcId);
    this.#fold(false);
  }

  #remember(npcId: number): void {
    if (!this.node.visible) return;
    this.#showInTitle(npcId);
    ServiceCenter.playerService.updateClientData(ClientDataKey.LastNpc, String(npcId));
  }

  #showInTitle(npcId: number): void {
    const npc = npcId ? ServiceCenter.cfgService.battleContainer.getNpcDefine(npcId) : undefined;
    if (npc) showNpcOn(this, npc);
  }

  #fold(expanded: boolean): void {
    this.#expanded = expanded;
    this.imageJt0.visible = !expanded;
    this.imageJt1.visible = expanded;
    // Opening must show the box before the tween starts; closing keeps it visible until the tween
    // is done, or the folding would not be seen.
    this.boxContaner.visible ||= expanded;
    const done = () => {
      this.boxContaner.visible = expanded;
      GuideManager.getInstance().onTrigger(
        expanded ? GuideTrigger.TriggerNpcFindOpen : GuideTrigger.TriggerNpcFindClose,
      );
    };
    // Drops an unfinished fold together with its callback, so quick toggles report only the last
    // state.
    tweens.clear(this.boxContaner);
    tweens.to(this.boxContaner, { scaleY: expanded ? 1 : 0 }, FOLD_MS, { done });
  }

  #fit(): void {
    this.boxMain.top = isVeryWide(this.node) ? 0 : 55;
  }
}
