import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { popup } from './location';

export default defineTables({
  cfgLocation: [
    popup(LocationIds.Guide.GuideDialogueView, 'guide/GuideDialogueView', { name: 'guide.GuideHetiView' }),
  ],
});
