/*
 * Declares the cfgLocation rows for the tanbao, act31, act33, act35 and act36 windows. The tanbao
 * explain view is built with popup, the others with dialog.
 */
import { HUNT_FUNCTION } from '@/core/const/activity/draws';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Activity } = LocationIds;

/**
 * The tanbao main row takes its funId from HUNT_FUNCTION, so it follows that constant if the value
 * changes.
 */
export default defineTables({
  cfgLocation: [
    dialog(Activity.ActTanBaoMainView, 'activity/tanbao/ActTanBaoMainView', { funId: HUNT_FUNCTION }),
    popup(Activity.ActTanBaoExplainView, 'activity/tanbao/ActTanBaoExplainView'),
    dialog(Activity.Activity31MainView, 'activity/act31/Activity31MianView'),
    dialog(Activity.Activity33MainView, 'activity/act33/Activity33MianView'),
    dialog(Activity.Act35MainView, 'activity/act35/Act35MainView'),
    dialog(Activity.Act35TaskMainView, 'activity/act35/Act35TaskMainView'),
    dialog(Activity.Act36MainView, 'activity/act36/Act36MainView'),
  ],
});
