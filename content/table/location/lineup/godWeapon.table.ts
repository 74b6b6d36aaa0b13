/*
 * Declares the god weapon main and skill popups under General ids; only the main one carries a
 * funId.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { popup } from '../location';

export default defineTables({
  cfgLocation: [
    popup(LocationIds.General.GodWeaponView, 'godweapon/GodWeaponMainView', { funId: 2000018 }),
    popup(LocationIds.General.GodWeaponSkillView, 'godweapon/GodWeaponSkillView'),
  ],
});
