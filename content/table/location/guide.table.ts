import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog, popup } from './location';

const { FirstGuideView, GuideDialogueView, GuideHetiView } = LocationIds.Guide;

export default defineTables({
  cfgLocation: [
    dialog(FirstGuideView, 'guide/FirstGuideView'),
    dialog(GuideHetiView, 'guide/GuideHetiView'),
    popup(GuideDialogueView, 'guide/GuideDialogueView', { name: 'guide.GuideHetiView' }),
  ],
});
