/*
 * Declares the rows for the DNTG map screen and its revive, rise reward, result and reward
 * dialogs.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, WITHOUT_MAIN_UI } from '../location';

/**
 * DNTG is a local alias; the ids live under LocationIds.DaNaoTianGong, so search for that name
 * when tracing their uses.
 */
const { DaNaoTianGong: DNTG } = LocationIds;

export default defineTables({
  cfgLocation: [
    mapScreen(DNTG.DNTGMapUIView, 'dntg/DNTGMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(DNTG.DNTGReviveView, 'dntg/DNTGReviveView', { typeParam: { m: undefined } }),
    dialog(DNTG.DNTGRiseRewardView, 'dntg/DNTGRiseRewardView'),
    dialog(DNTG.DNTGResultView, 'dntg/DNTGResultView'),
    dialog(DNTG.DNTGRewardView, 'dntg/DNTGRewardView'),
  ],
});
