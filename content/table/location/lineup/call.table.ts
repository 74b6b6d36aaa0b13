/*
 * Declares the call windows, with the handbook and hero info views as popups and the rest as
 * dialogs. Only the main view has a sound, and only the success view passes a typeParam.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Call } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Call.CallMainView, 'call/CallMainView', { sound: 'hit.mp3' }),
    dialog(Call.CallSuccessView, 'call/CallSuccessView', { typeParam: { m: 0.65 } }),
    popup(Call.CallHandbookView, 'call/CallHandbookView'),
    popup(Call.HandbookHeroInfoView, 'call/HandbookHeroInfoView'),
    dialog(Call.CallRuleInfoView, 'call/CallRuleInfoView'),
    dialog(Call.CallRecommendView, 'call/CallRecommendView'),
  ],
});
