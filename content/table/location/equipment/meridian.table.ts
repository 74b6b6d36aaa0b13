/*
 * Declares the meridians dialog and the xinfa skill popup. Each has its own funId constant from
 * the meridian rules, so the two must not be swapped.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { VEIN_FUN_ID, XINFA_FUN_ID } from '@/services/meridian/meridianRules';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(General.GeneralMeridiansView, 'general/GeneralMeridiansView', { funId: VEIN_FUN_ID }),
    popup(General.GeneralXinfaSkillView, 'general/GeneralXinfaSkillView', { funId: XINFA_FUN_ID }),
  ],
});
