/*
 * Fits the general wash panel to treasure pieces. Whenever a piece is shown, the panel gets a host
 * with its face, help text and the two service calls, then the piece itself; the service's wash
 * event later makes it take the new roll.
 */
import { FabaoEquipServiceEvents } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WashPanelScript } from '../equip/WashPanelScript';
import { WASH_FACES } from '../equip/washLines';
import { FabaoPageBase } from './FabaoPageBase';

/** Washes the chosen piece. */
export class FabaoEquipWashScript extends FabaoPageBase {
  washPanel = node(WashPanelScript);
  labelUnwashable = node(Label);

  override onEnable(): void {
    const { fabaoEquipService } = ServiceCenter;
    this.listen(fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipWashEvent, () =>
      this.washPanel.takeRoll(),
    );
  }

  show(_seat: number, piece: UserFabaoEquip | null): void {
    const { fabaoEquipService } = ServiceCenter;
    this.labelUnwashable.text = LANG('equip_wash_tips');
    // Set before the panel's show, so that the panel already has its calls when it draws the
    // piece.
    this.washPanel.host = {
      face: WASH_FACES.treasure,
      help: LANG('fabao.washrule'),
      wash: (uid, lockIdxs) => fabaoEquipService.fabaoequipWash(uid, lockIdxs),
      keep: uid => fabaoEquipService.fabaoequipWashSave(uid),
    };
    this.washPanel.show(piece);
  }
}
