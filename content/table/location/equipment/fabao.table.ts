/*
 * Declares the fabao windows: two dialogs that carry a funId and three popups without options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { FABAO_FUN_ID as funId } from '@/services/fabao/fabaoRules';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General } = LocationIds;

/**
 * FABAO_FUN_ID is imported under the name funId so that the shorthand yields the right option key
 * in both dialogs.
 */
export default defineTables({
  cfgLocation: [
    dialog(General.GeneralFabaoView, 'general/GeneralFabaoView', { funId, typeParam: { m: 0 } }),
    dialog(General.FabaoChangeView, 'fabao/FabaoChangeView', { funId }),
    popup(General.FabaoEquipInfoView, 'fabao/FabaoEquipInfoView'),
    popup(General.FabaoEquipComposeSelectView, 'fabao/FabaoEquipComposeSelectView'),
    popup(General.GeneralFabaoSkillView, 'fabao/GeneralFabaoSkillView'),
  ],
});
