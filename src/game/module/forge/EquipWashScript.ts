/*
 * Shows a ring of pieces beside a panel that washes the chosen one. Control starts in setParam,
 * which gives the panel its calls into the equip service and then shows the ring; the piece chosen
 * there goes to the panel, and its part to the forge service. Answers come back as service events
 * that make the panel take or drop a roll. Two further buttons lead to other views in place of the
 * forge.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { ForgeServiceEvents } from '@/core/events/equipment/ForgeServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WashPanelScript } from '../equip/WashPanelScript';
import { WASH_FACES } from '../equip/washLines';
import { ForgePageBase } from './ForgePageBase';
import { PieceRingScript } from './PieceRingScript';

const { Boss, Forge, General } = LocationIds;
const VIP_BOSS_TAB = 0;

/** The wash page of the forge: the seat's pieces in a ring, and the lines of the chosen one. */
export class EquipWashScript extends ForgePageBase {
  ring = node(PieceRingScript);
  washPanel = node(WashPanelScript);
  btnGodEquip = node(Node);
  btnBoss = node(Node);

  override onEnable(): void {
    this.onClick(this.btnGodEquip, this.#leaveFor, General.GeneralShenZhuangView, {});
    this.onClick(this.btnBoss, this.#leaveFor, Boss.BossMainView, { tab: VIP_BOSS_TAB });
    const { equipService } = ServiceCenter;
    this.listen(equipService, EquipServiceEvents.EquipWashBack, () => this.washPanel.takeRoll());
    this.listen(equipService, EquipServiceEvents.EquipWashSaveBack, () => this.washPanel.dropRoll());
  }

  override setParam(seat: number): void {
    const { equipService, forgeService } = ServiceCenter;
    // Both this host and the ring's callback are set before the ring is shown, so a choice made
    // while it is being shown finds them ready.
    this.washPanel.host = {
      face: WASH_FACES.seat,
      help: LANG('equip_wash_rule'),
      wash: (uid, lockIdxs) => equipService.equipWash(uid, lockIdxs),
      keep: uid => equipService.equipWashSave(uid),
      onLockToggled: () => forgeService.dispatchEvent(ForgeServiceEvents.ForgeWashLockCostChangedEvent),
    };
    this.ring.onChosen = (part, piece) => {
      this.washPanel.show(piece);
      forgeService.setForgeWashPartId(part);
    };
    this.ring.show(seat);
    // For the same seat the ring leaves all as it is.
    this.washPanel.takeRoll();
  }

  /** The way to the button leads over a piece that can be washed. */
  override getGuideNode(): Node {
    const { boxWashable, btnWash } = this.washPanel;
    // With boxWashable hidden, the guide points to the ring's washable cell first, and to the
    // button only if the ring has none.
    return boxWashable.visible ? btnWash : (this.ring.washableCell ?? btnWash);
  }

  async #leaveFor(viewId: number, args: object): Promise<void> {
    const locations = LocationUtil.shared;
    // The forge window goes only once the other view has really opened; on a falsy result it
    // stays, so the player isn't left with neither.
    if (await locations.showLocationView(viewId, args)) locations.removeLocationView(Forge.ForgeMainView);
  }
}
