/*
 * Gives four activity dialogs their cfgLocation rows, each tying a LocationIds.Activity id to a
 * view path.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Activity } = LocationIds;

/**
 * Two ids share the path activity/ActivityCommonListView; the Fuli one differs by carrying funId
 * 8020021 and no sound.
 */
export default defineTables({
  cfgLocation: [
    dialog(Activity.ActivityCommonListView, 'activity/ActivityCommonListView', { sound: 'hit.mp3' }),
    dialog(Activity.ActivityFuliCommonListView, 'activity/ActivityCommonListView', { funId: 8020021 }),
    dialog(Activity.SevenDayMainView, 'activity/sevenday/SevenDaySingInView', { sound: 'hit.mp3' }),
    dialog(Activity.JiuTianXuanNvView, 'activity/jiutianxuannv/JTXNView', { sound: 'hit.mp3' }),
  ],
});
