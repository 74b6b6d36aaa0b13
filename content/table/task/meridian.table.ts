/*
 * Declares the two lessons of the meridian window, opening points (66) and learning an art (197).
 * Both go through `press`, which supplies the shared way in through the character window and the
 * way out, so each lesson adds only its own last stops.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { ART_LEARNED, VEIN_POINTS } from '@/services/meridian/meridianRules';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, type Stop, tour } from './steps';

const { GeneralView: ROLE, GeneralMeridiansView: MERIDIANS } = LocationIds.General;
const [CLOSE_ROLE, TO_MERIDIANS] = [4, 18];
/**
 * `TO_ARTS` serves both as the guide node and as the tab number in the cue that ends its stop, so
 * the two have to stay equal.
 */
const [TO_ARTS, CLOSE, OPEN_POINT, LEARN_ART] = [1, 2, 3, 4];

/**
 * The exits run from the inner window to the outer one: closing the meridians is the cue for the
 * character window's close button. If the player leaves the meridians early, the stop on
 * `TO_MERIDIANS` starts again, because `tour` adds that closing to its cues.
 */
const press = (task: number, tip: string, ...stops: Stop[]) =>
  tour(
    task,
    [
      { at: onBar('role'), until: opened(ROLE), tip },
      { at: [ROLE, TO_MERIDIANS], until: opened(MERIDIANS) },
      ...stops,
    ],
    [
      [MERIDIANS, CLOSE],
      [ROLE, CLOSE_ROLE],
    ],
  );

export default lessons(
  {
    id: 66,
    des: '打通3处穴位',
    kind: VEIN_POINTS,
    count: 3,
    go: [{ loc: MERIDIANS }],
    needs: [props(PropsId.MeridianPill, 10)],
    steps: press(66, '打通经脉，脱胎换骨', { at: [MERIDIANS, OPEN_POINT], isFree: true }),
  },
  {
    id: 197,
    des: '激活1门心法',
    kind: ART_LEARNED,
    count: 1,
    go: [{ loc: MERIDIANS }],
    needs: [props(PropsId.MindScroll, 5)],
    steps: press(
      197,
      '参悟心法，根基更深',
      { at: [MERIDIANS, TO_ARTS], until: [GuideTrigger.TriggerJinmaiTabChange, TO_ARTS], isFree: true },
      { at: [MERIDIANS, LEARN_ART], isFree: true },
    ),
  },
);
