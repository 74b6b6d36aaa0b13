/*
 * Registers the escort windows, all of them dialogs with the usual mask of 0.6. Their ids belong
 * to the `Sect` group, while their paths, and so their names, begin with `escort`.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Sect } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Sect.EscortMainView, 'escort/EscortMainView'),
    dialog(Sect.EscortUpgradeView, 'escort/EscortUpgradeView'),
    dialog(Sect.EscortCarInfoView, 'escort/EscortCarInfoView'),
    dialog(Sect.EscortCarListView, 'escort/EscortCarListView'),
    dialog(Sect.EscortLogView, 'escort/EscortLogView'),
    dialog(Sect.EscortHelpView, 'escort/EscortHelpView'),
    dialog(Sect.EscortBattleFailView, 'escort/EscortBattleFailView'),
  ],
});
