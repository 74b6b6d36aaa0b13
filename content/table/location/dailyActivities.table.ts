/*
 * Declares one dialog row, linking Activity.GrabGhostInfoView to its view path without options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog } from './location';

const { Activity } = LocationIds;

export default defineTables({
  cfgLocation: [dialog(Activity.GrabGhostInfoView, 'activity/dailyact/GrabGhostInfoView')],
});
