/*
 * Declares two gm dialogs; GMView names its script module explicitly, while AvatarTestView passes
 * no options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog } from './location';

export default defineTables({
  cfgLocation: [
    dialog(LocationIds.Gm.GMView, 'gm/GMView', { scriptName: 'game/module/gm/GMMainScript' }),
    dialog(LocationIds.Gm.AvatarTestView, 'gm/AvatarTestView'),
  ],
});
