/*
 * Supplies sample arguments for four equipment windows, keyed by location and then by sample name.
 * Most samples are functions, so uids are looked up in the services when a sample is called and
 * not while the module loads.
 */
import { EquipPart, MaterialType, PetEquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, Equip, General, Pet } = LocationIds;

const onLead = (part: EquipPart) => ({ type: MaterialType.Equip, part, seatId: 0 });
const onPets = { type: MaterialType.PetEquip, part: PetEquipPart.Helmet };

function wornByLead() {
  // The lead must already be seated, and the uid is that of the weapon worn at that moment.
  const uid = ServiceCenter.battleListService.getFighterInfoByIndex(0)!.getEquip(EquipPart.Weapon);
  return { ...onLead(EquipPart.Weapon), uid };
}

function offer() {
  // Takes the first spare weapon; `equipUid` is undefined if the list is empty.
  const [equipUid] = ServiceCenter.equipService.getEquipsOffLineByPart(EquipPart.Weapon);
  return { type: MaterialType.Equip, seat: 1, part: EquipPart.Weapon, equipUid };
}

export default {
  [Common.CommonEquipInfoView]: {
    full: wornByLead,
    plain: { as: 'lv30', args: wornByLead },
    pet: () => ({ ...onPets, uid: ServiceCenter.petEquipService.getEquipPart(onPets.part)!.petequipUid }),
    refusedGone: () => ({ ...onLead(EquipPart.Weapon), uid: -1 }),
  },
  [Pet.PetEquipChangeView]: {
    seat: () => onLead(EquipPart.Wrister),
    pet: () => onPets,
    empty: { as: 'new', args: () => onLead(EquipPart.Ring) },
  },
  [General.GeneralEquipChange]: { full: () => ({ listindex: 0, part: EquipPart.Armour }) },
  [Equip.EquipQuickPutOnView]: { full: offer },
} satisfies WindowSamples;
