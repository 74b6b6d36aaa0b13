/*
 * Declares the guide windows and the CG map screen, whose id comes from LocationIds.Battle
 * although its path lies in guide.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog, mapScreen, popup, WITHOUT_MAIN_UI } from './location';

const { FirstGuideView, GuideDialogueView, GuideHetiView, GuideCGEndView, GuideTalkView } = LocationIds.Guide;

/**
 * The map row copies WITHOUT_MAIN_UI before adding disabledMainCityBtn; setting the key on the
 * constant itself would reach its other users.
 */
export default defineTables({
  cfgLocation: [
    mapScreen(LocationIds.Battle.CGMapUIView, 'guide/CGMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(GuideTalkView, 'guide/GuideTalkView', { typeParam: { m: 0.3 } }),
    dialog(GuideCGEndView, 'guide/CGEndView'),
    dialog(FirstGuideView, 'guide/FirstGuideView'),
    dialog(GuideHetiView, 'guide/GuideHetiView'),
    popup(GuideDialogueView, 'guide/GuideDialogueView', { name: 'guide.GuideHetiView' }),
  ],
});
