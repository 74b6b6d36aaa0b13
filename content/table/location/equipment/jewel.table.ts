/*
 * Declares the jewel windows in the forge folder: change and upgrade as dialogs, info as a popup,
 * none with options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Forge } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Forge.ForgeJewelChangeView, 'forge/ForgeJewelChangeView'),
    popup(Forge.ForgeJewelInfoView, 'forge/ForgeJewelInfoView'),
    dialog(Forge.ForgeJewelUpgradeView, 'forge/ForgeJewelUpgradeView'),
  ],
});
