/*
 * Declares the ShenZhuang, Lx and Lm equipment windows, where each main view is a dialog with a
 * funId and the other views are popups without one.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { GOD_FUN_ID } from '@/services/equip/godEquipCost';
import { SET_FUN_IDS } from '@/services/partset/PartSet';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General } = LocationIds;

/**
 * Lx pairs with SET_FUN_IDS.lingxiao and Lm with SET_FUN_IDS.leiming. The path for
 * GeneralLxSkillInfo is general/GeneralSkillInfo, without the Lx.
 */
export default defineTables({
  cfgLocation: [
    dialog(General.GeneralShenZhuangView, 'general/GeneralShenZhuangView', { funId: GOD_FUN_ID }),
    popup(General.GeneralSZDecompose, 'general/GeneralSZDecompose'),
    dialog(General.GeneralLxEquipMainView, 'general/GeneralLxEquipMainView', { funId: SET_FUN_IDS.lingxiao }),
    popup(General.GeneralLxEquipSuitView, 'general/GeneralLxEquipSuitView'),
    popup(General.GeneralLxSkillInfo, 'general/GeneralSkillInfo'),
    dialog(General.GeneralLmEquipMainView, 'general/GeneralLmEquipMainView', { funId: SET_FUN_IDS.leiming }),
    popup(General.GeneralLmEquipSuitView, 'general/GeneralLmEquipSuitView'),
  ],
});
