/*
 * Declares the cfgLocation rows of the soaring windows: two main views as dialogs, and the card,
 * buy and stage views as popups. Only the first main view passes options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Soaring } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Soaring.SoaringMainView, 'soaring/SoaringMainView', { sound: 'hit.mp3' }),
    dialog(Soaring.SoaringMainViewTwo, 'soaring/SoaringMainViewTwo'),
    popup(Soaring.SoaringCardView, 'soaring/SoaringCardView'),
    popup(Soaring.SoaringBuyView, 'soaring/SoaringBuyView'),
    popup(Soaring.SoaringStageView, 'soaring/SoaringStageView'),
  ],
});
