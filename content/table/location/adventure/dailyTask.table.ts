/*
 * Declares the three daily task windows. Each row sets a name that begins with activity, although
 * its path lies in dailytask, so name and path have to be kept up separately.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { DailyTaskMainView, RetrieveView, DailyTaskTipsView } = LocationIds.DailyTask;

export default defineTables({
  cfgLocation: [
    dialog(DailyTaskMainView, 'dailytask/DailyMainView', {
      name: 'activity.DailyTaskMainView',
      sound: 'hit.mp3',
    }),
    dialog(RetrieveView, 'dailytask/RetrieveView', { name: 'activity.DailyTaskRetrieveTipsView' }),
    popup(DailyTaskTipsView, 'dailytask/DailyTaskTipsView', { name: 'activity.DailyTaskTipsView' }),
  ],
});
