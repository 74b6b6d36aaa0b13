import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { BattleListServiceEvents } from '@/core/events/BattleListServiceEvents';
import { EquipServiceEvents } from '@/core/events/EquipServiceEvents';
import { ForgeServiceEvents } from '@/core/events/ForgeServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes, tweens } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { UserEquip } from '@/services/equip/UserEquip';
import { CYCLE } from '@/services/forge/forgeRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript, partSymbol } from '../equip/EquipSimpleIconScript';
import { WashPanelScript } from '../equip/WashPanelScript';
import { WASH_FACES } from '../equip/washLines';
import { ForgePageBase } from './ForgePageBase';

const { Boss, Forge, General } = LocationIds;
const VIP_BOSS_TAB = 0;
const GLIDE_MS = 200;

/** The wash page of the forge: the seat's pieces in a ring, the chosen one in its middle. */
export class EquipWashScript extends ForgePageBase {
  cells = nodes(EquipSimpleIconScript, CYCLE.length);
  imageMarker = node(Node);
  imageGliding = node(Image);
  chosenIcon = node(EquipSimpleIconScript);
  boxName = node(Node);
  labelChosen = node(Label);
  washPanel = node(WashPanelScript);
  btnGodEquip = node(Node);
  btnBoss = node(Node);

  #seat: number | undefined;
  #position = CYCLE.length - 1;
  /** What the ring shows, by position. */
  #pieces: (UserEquip | null)[] = [];

  override onEnable(): void {
    const { equipService, battleListService } = ServiceCenter;
    const panel = this.washPanel;
    for (const [position, cell] of this.cells.entries()) this.onClick(cell.node, this.#pick, position);
    this.onClick(this.btnGodEquip, this.#leaveFor, General.GeneralShenZhuangView, {});
    this.onClick(this.btnBoss, this.#leaveFor, Boss.BossMainView, { tab: VIP_BOSS_TAB });
    this.listen(equipService, EquipServiceEvents.EquipWashBack, ({ data }) => panel.showRoll(data));
    this.listen(equipService, EquipServiceEvents.EquipWashSaveBack, () => panel.dropRoll());
    // A new piece may put itself on while this window is open.
    this.listen(battleListService, BattleListServiceEvents.EventBattleEquipPutOn, this.#followSeat);
  }

  override setParam(seat: number): void {
    if (seat === this.#seat) return;
    const { equipService, forgeService } = ServiceCenter;
    this.#seat = seat;
    this.washPanel.host = {
      face: WASH_FACES.seat,
      help: LANG('equip_wash_rule'),
      wash: (uid, lockIdxs) => equipService.equipWash(uid, lockIdxs),
      keep: uid => equipService.equipWashSave(uid),
      onLockToggled: () => forgeService.dispatchEvent(ForgeServiceEvents.ForgeWashLockCostChangedEvent),
    };
    this.#drawRing(seat);
    this.#showChosen();
  }

  #followSeat(): void {
    if (this.#seat === undefined) return;
    const chosen = this.#pieces[this.#position];
    this.#drawRing(this.#seat);
    if (this.#pieces[this.#position] !== chosen) this.#showChosen();
  }

  #drawRing(seat: number): void {
    const record = ServiceCenter.battleListService.getFighterInfoByIndex(seat);
    this.#pieces = CYCLE.map(part => ServiceCenter.equipService.getUserEquipByUid(record?.getEquip(part)));
    for (const [position, cell] of this.cells.entries()) this.#drawIcon(cell, position);
  }

  /** Only what can be washed glows. */
  #drawIcon(icon: EquipSimpleIconScript, position: number): void {
    const piece = this.#pieces[position];
    icon.isShowQualMc = (piece?.define.cfgData.qual ?? 0) >= Quality.Orange;
    if (piece) icon.updateView(piece);
    else icon.showBare(partSymbol(CYCLE[position]));
  }

  #showChosen(): void {
    const piece = this.#pieces[this.#position];
    const { x, y } = this.cells[this.#position].node;
    const gliding = this.imageGliding;
    this.imageMarker.position.set(x, y);
    tweens.clear(gliding);
    Object.assign(gliding, {
      x,
      y,
      visible: true,
      skin: piece?.iconPath ?? partSymbol(CYCLE[this.#position]),
    });
    const middle = this.chosenIcon.node;
    tweens.to(gliding, { x: middle.x, y: middle.y }, GLIDE_MS, { done: () => this.#arrive() });
    this.washPanel.show(piece);
  }

  #arrive(): void {
    const row = this.#pieces[this.#position]?.define.cfgData;
    this.imageGliding.visible = false;
    this.#drawIcon(this.chosenIcon, this.#position);
    this.boxName.visible = row !== undefined;
    this.labelChosen.text = row?.name ?? '';
    this.labelChosen.color = onLacquer.quality[row?.qual ?? 0];
  }

  #pick(position: number): void {
    if (position === this.#position) return;
    this.#position = position;
    this.#showChosen();
    ServiceCenter.forgeService.setForgeWashPartId(CYCLE[position]);
  }

  #leaveFor(viewId: number, args: object): void {
    LocationUtil.shared.removeLocationView(Forge.ForgeMainView);
    LocationUtil.shared.showLocationView(viewId, args);
  }
}
