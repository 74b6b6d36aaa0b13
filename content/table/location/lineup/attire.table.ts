/*
 * Declares the attire main dialog, with a funId and tab 0 in args, and the upgrade and suit info
 * popups, which pass no options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { AttireMainView, AttireUpgradeView, AttireSuitInfoView } = LocationIds.Attire;

export default defineTables({
  cfgLocation: [
    dialog(AttireMainView, 'attire/AttireMainView', { funId: 2000023, args: { tab: 0 } }),
    popup(AttireUpgradeView, 'attire/AttireUpgradeView'),
    popup(AttireSuitInfoView, 'attire/AttireSuitInfoView'),
  ],
});
