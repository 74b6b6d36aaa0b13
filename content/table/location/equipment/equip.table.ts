/*
 * Declares the windows for forging and for viewing or changing equipment, with ids drawn from five
 * LocationIds groups.
 */
import { ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup, prompt } from '../location';

const { Common, Equip, Forge, General, Pet } = LocationIds;

/**
 * The forge dialog takes args.tab from ForgeType.EquipStre, so it follows that constant.
 * EquipQuickPutOnView is the one row built with prompt.
 */
export default defineTables({
  cfgLocation: [
    dialog(Forge.ForgeMainView, 'forge/ForgeMainView', {
      funId: 3,
      sound: 'hit.mp3',
      args: { tab: ForgeType.EquipStre },
    }),
    popup(Forge.ForgeInfoView, 'forge/ForgeInfoView'),
    prompt(Equip.EquipQuickPutOnView, 'equip/EquipQuickPutOnView'),
    popup(Common.CommonEquipInfoView, 'common/CommonEquipInfoView'),
    popup(Pet.PetEquipChangeView, 'pet/PetEquipChangeView'),
    popup(General.GeneralEquipChange, 'general/GeneralEquipChange', { typeParam: { m: 0 } }),
  ],
});
