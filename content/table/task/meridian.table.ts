import { LocationIds } from '@/core/const/LocationIds';
import { VEIN_POINTS } from '@/services/meridian/meridianRules';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const { GeneralView: ROLE, GeneralMeridiansView: MERIDIANS } = LocationIds.General;
const [CLOSE_ROLE, TO_MERIDIANS] = [4, 18];
const [CLOSE, OPEN_POINT] = [2, 3];

export default lessons({
  id: 66,
  des: '打通3处穴位',
  kind: VEIN_POINTS,
  count: 3,
  go: [{ loc: MERIDIANS }],
  needs: [props(PropsId.MeridianPill, 10)],
  steps: tour(
    66,
    [
      { at: onBar('role'), until: opened(ROLE), tip: '打通经脉，脱胎换骨' },
      { at: [ROLE, TO_MERIDIANS], until: opened(MERIDIANS) },
      { at: [MERIDIANS, OPEN_POINT], isFree: true },
    ],
    [
      [MERIDIANS, CLOSE],
      [ROLE, CLOSE_ROLE],
    ],
  ),
});
