/*
 * Declares dialog rows for the invite, add-to-desktop and subscribe windows; all three pass the
 * same sound, and their paths span two folders.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Activity } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Activity.InviteMainView, 'invite/InviteMainView', { sound: 'hit.mp3' }),
    dialog(Activity.AddToDesktopView, 'promotion/AddToDesktopView', { sound: 'hit.mp3' }),
    dialog(Activity.SubscribeView, 'promotion/SubscribeView', { sound: 'hit.mp3' }),
  ],
});
