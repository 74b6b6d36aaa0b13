/*
 * Registers the dialogs and map screens of one sect event, plus a daily ranking. Rows without
 * extras come from lists of names, because a name serves both as the key in `JZLX` and as the end
 * of the path.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, WITHOUT_MAIN_UI } from '../location';

const { Activity, JZLX } = LocationIds;
/**
 * Limits the lists to keys of `JZLX`, so a misspelt name fails to compile.
 */
type Name = keyof typeof JZLX;

const DIALOGS: Name[] = [
  'JZLXCityMainView',
  'JZLXServiceRewardView',
  'JZLXRankRewardView',
  'JZLXAttackCityRewardView',
  'JZLXAttackCitySectRewardView',
  'JZLXDefMemeberListView',
  'JZLXSignupSimpleView',
  'JZLXSignupInfoView',
  'JZLXMassLXCityInfoView',
  'JZLXMassRewardView',
  'JZLXLogInfoView',
  'JZLXRankInfoView',
];

/**
 * Shared by the four map screens: the boss screen takes it as it is, the other three add
 * `mainTitle: false`.
 */
const FIELD = { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true };
const UNTITLED_FIELDS: Name[] = [
  'JZLXCityBallteMapUIView',
  'JZLXMassAttackMapUIView',
  'LXCityOccupyWarMapUIView',
];

export default defineTables({
  cfgLocation: [
    dialog(JZLX.JZLXServiceMainView, 'jzlx/JZLXServiceMainView', { sound: 'hit.mp3' }),
    ...DIALOGS.map(name => dialog(JZLX[name], `jzlx/${name}`)),
    ...UNTITLED_FIELDS.map(name =>
      mapScreen(JZLX[name], `jzlx/${name}`, { typeParam: { ...FIELD, mainTitle: false } }),
    ),
    mapScreen(JZLX.JZLXBossMapUIView, 'jzlx/JZLXBossMapUIView', { typeParam: FIELD }),
    dialog(Activity.DailyActRankView, 'activity/dailyact/DailyActRankView'),
  ],
});
