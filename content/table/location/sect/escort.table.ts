import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Sect } = LocationIds;
const undimmed = { typeParam: { m: 0 } };

export default defineTables({
  cfgLocation: [
    dialog(Sect.EscortMainView, 'escort/EscortMainView', undimmed),
    dialog(Sect.EscortUpgradeView, 'escort/EscortUpgradeView', undimmed),
    dialog(Sect.EscortCarInfoView, 'escort/EscortCarInfoView'),
    dialog(Sect.EscortCarListView, 'escort/EscortCarListView'),
    dialog(Sect.EscortLogView, 'escort/EscortLogView'),
    dialog(Sect.EscortHelpView, 'escort/EscortHelpView'),
    dialog(Sect.EscortBattleFailView, 'escort/EscortBattleFailView'),
  ],
});
