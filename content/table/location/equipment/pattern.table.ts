/*
 * Declares the pattern windows for the General and Pet id groups. The main view is a popup and
 * alone carries a funId, while the decompose and pet pattern views are dialogs without options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PATTERN_FUN_ID } from '@/services/pattern/patternRules';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General, Pet } = LocationIds;

export default defineTables({
  cfgLocation: [
    popup(General.PatternMainView, 'pattern/GeneralPatternView', { funId: PATTERN_FUN_ID }),
    popup(General.PatternInfoView, 'pattern/PatternInfoView'),
    popup(General.PatternStrengthView, 'pattern/PatternStrengthView'),
    popup(General.PatternSkillInfoView, 'pattern/PatternSkillInfoView'),
    dialog(General.PatternDecomposeView, 'pattern/PatternDecomposeView'),
    dialog(Pet.PetPatternView, 'pet/PetPatternView'),
  ],
});
