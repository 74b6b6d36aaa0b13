/*
 * Registers the sect's main window, the popups and dialogs around it, and the map screen and
 * rewards of the sect guard.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SectFunction } from '@/core/const/sect/sect';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, popup, WITHOUT_MAIN_UI } from '../location';

const { Sect } = LocationIds;
/** It lies over the main window, which has dimmed the screen already. */
const overHall = { typeParam: { m: 0 } };

/**
 * `overHall` replaces a dialog's usual 0.6 with 0, so the screen isn't darkened twice. It holds
 * nothing but `typeParam`, so the beast row can spread it and add a `funId` without a clash. A
 * window that may open without the main one behind it should leave `overHall` out, or it has no
 * mask.
 */
export default defineTables({
  cfgLocation: [
    dialog(Sect.SectMainView, 'sect/SectMainView', { funId: SectFunction.Sect }),
    popup(Sect.SectCreateView, 'sect/SectCreateView'),
    popup(Sect.SectApplySetView, 'sect/SectApplySetView'),
    popup(Sect.SectNoticeView, 'sect/SectNoticeView'),
    dialog(Sect.SectPartyView, 'sect/SectPartyView', overHall),
    dialog(Sect.SectBeastView, 'sect/SectBeastView', { ...overHall, funId: SectFunction.Beasts }),
    dialog(Sect.SectTreasuryView, 'sect/SectTreasuryView', overHall),
    dialog(Sect.SectTaskView, 'sect/SectTaskView', overHall),
    dialog(Sect.SectShopView, 'sect/SectShopView', overHall),
    mapScreen(Sect.SectGuardMapUIView, 'sect/SectGuardMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(Sect.SectGuardRewardView, 'sect/SectGuardRewardView', { typeParam: { m: 0 } }),
  ],
});
