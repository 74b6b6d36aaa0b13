/*
 * Declares two dialog rows for daily activity windows; the first passes funId 10, the second no
 * options at all.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Activity } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Activity.DailyActivityView, 'activity/dailyact/DailyActivityView', { funId: 10 }),
    dialog(Activity.GrabGhostInfoView, 'activity/dailyact/GrabGhostInfoView'),
  ],
});
