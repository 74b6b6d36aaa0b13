/*
 * Declares one map screen and four dialogs for views in the dntg folder, with ids from
 * LocationIds.DaNaoTianGong under a local alias.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, WITHOUT_MAIN_UI } from '../location';

const { DaNaoTianGong: Havoc } = LocationIds;

/**
 * The map row spreads WITHOUT_MAIN_UI into a new object, so its added key does not reach other
 * users.
 */
export default defineTables({
  cfgLocation: [
    mapScreen(Havoc.DNTGMapUIView, 'dntg/DNTGMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(Havoc.DNTGReviveView, 'dntg/DNTGReviveView', { typeParam: { m: undefined } }),
    dialog(Havoc.DNTGRiseRewardView, 'dntg/DNTGRiseRewardView'),
    dialog(Havoc.DNTGResultView, 'dntg/DNTGResultView'),
    dialog(Havoc.DNTGRewardView, 'dntg/DNTGRewardView'),
  ],
});
