/*
 * Registers four dialogs about the player's own record, with names derived from the paths, such as
 * `main.UserInfoView`, and no function id.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog } from './location';

const { Main } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Main.UserInfoView, 'main/UserInfoView'),
    dialog(Main.UserReNameView, 'main/UserReNameView'),
    dialog(Main.UserChangeHeadView, 'main/UserChangeHeadView'),
    dialog(Main.UserExchangeCodeView, 'main/UserExchangeCodeView'),
  ],
});
