/*
 * Declares the main copy views: chapter and award box as dialogs, the map UI as a map screen, the
 * offline reward as a popup.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, popup } from '../location';

const { Copy } = LocationIds;

/**
 * The two explicit names end in the id key, not in the last part of the path: MainCopyAwardBox has
 * the path maincopy/MainCopyClaimAwardsView.
 */
export default defineTables({
  cfgLocation: [
    dialog(Copy.MainCopyChapterView, 'maincopy/MainCopyChapterView', { funId: 4000011 }),
    mapScreen(Copy.MainCopyMapUI, 'maincopy/MainCopyMapUIView', { name: 'maincopy.MainCopyMapUI' }),
    dialog(Copy.MainCopyAwardBox, 'maincopy/MainCopyClaimAwardsView', { name: 'maincopy.MainCopyAwardBox' }),
    popup(Copy.OffLineRewardView, 'maincopy/OffLineRewardView'),
  ],
});
