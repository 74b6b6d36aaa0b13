/*
 * Registers the spirit's main window, tied to function 2000016 through `funId`, and a popup for
 * skill details.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

export default defineTables({
  cfgLocation: [
    dialog(LocationIds.Spirit.SpiritMainView, 'spirit/SpiritMainView', { funId: 2000016 }),
    popup(LocationIds.Spirit.SpiritSkillInfoView, 'spirit/SpiritSkillInfoView'),
  ],
});
