/*
 * Registers the windows for the looks and equipment of mounts and wings, with a `name` of its own
 * wherever the path would give a different one.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General } = LocationIds;

/** These cover the character window, whose mask is there already. */
const UNMASKED = { typeParam: { m: 0 } };

/**
 * `typeParam` is merged key by key, so `UNMASKED` turns a popup's 0.6 into 0 and leaves
 * `clickBlankClose` on. The skill popup doesn't use it and keeps 0.6.
 */
export default defineTables({
  cfgLocation: [
    popup(General.GeneralMountHuanHua, 'general/GeneralMountHuanHua', UNMASKED),
    popup(General.GeneralWingHuanHua, 'general/GeneralWingHuanhua', {
      ...UNMASKED,
      name: 'general.GeneralWingHuanHua',
    }),
    dialog(General.GeneralMountEquipView, 'general/GeneralMountEquip', {
      ...UNMASKED,
      name: 'general.GeneralMountEquipView',
    }),
    popup(General.GeneralWingEquip, 'general/GeneralWingEquip', UNMASKED),
    popup(General.GeneralWingEquipSkillInfo, 'general/GeneralWingEquipSkillInfo', {
      name: 'general.GeneralWingEquipWingSkillInfo',
    }),
  ],
});
