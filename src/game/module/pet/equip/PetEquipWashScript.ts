/*
 * Connects the shared wash panel to pet equipment. The panel calls out through its host to wash or
 * keep a roll, and the answers come back as service events that make it take or drop the roll.
 */
import type { PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents as Events } from '@/core/events/lineup/PetsEquipServiceEvents';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WashPanelScript } from '../../equip/WashPanelScript';
import { WASH_FACES } from '../../equip/washLines';
import { PetBaseScript } from '../PetBaseScript';

/** Washes the piece on the chosen part. */
export class PetEquipWashScript extends PetBaseScript {
  washPanel = node(WashPanelScript);

  override onEnable(): void {
    const { petEquipService } = ServiceCenter;
    // The panel gets its requests from here, so another host can reuse it without knowing the pet
    // service.
    this.washPanel.host = {
      face: WASH_FACES.pet,
      help: LANG('pet.washDes'),
      wash: (uid, lockIdxs) => petEquipService.petEquipWash(uid, lockIdxs),
      keep: uid => petEquipService.petEquipWashSave(uid),
    };
    this.listen(petEquipService, Events.PetEquiWashRespEvent, () => this.washPanel.takeRoll());
    this.listen(petEquipService, Events.PetEquiWashSaveRespEvent, () => this.washPanel.dropRoll());
  }

  override updateView(part: PetEquipPart): void {
    // A bare part has no worn piece, and that absence is handed on to the panel.
    this.washPanel.show(ServiceCenter.petEquipService.getWornPiece(part));
  }
}
