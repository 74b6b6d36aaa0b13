/*
 * Declares dialog rows for five offer windows whose paths are spread over several activity
 * subfolders.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Activity } = LocationIds;
/**
 * The name matters: the { sound } shorthand turns it into the option key, so renaming it means
 * editing the three rows that use it.
 */
const sound = 'hit.mp3';

export default defineTables({
  cfgLocation: [
    dialog(Activity.FirstChargeView, 'activity/firstcharge/FirstChargeView', { sound }),
    dialog(Activity.KaifuXGMainView, 'activity/packs/KaiFuXianGouMainView', { sound }),
    dialog(Activity.ChaoZhiPackageView, 'activity/packs/ChaoZhiPackageView', { sound }),
    dialog(Activity.OneDiamondView, 'activity/rebates/OneDiamondView'),
    dialog(Activity.LangHuanSelectView, 'activity/act34/Act34AwardSelectView'),
  ],
});
