/*
 * Declares task 100, which has the player wear a first pattern. The tour goes from the character
 * window to the list of patterns and on to the card of one, where it is put on.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { props } from '../amounts';
import { pattern } from '../equipment/patternIds';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const { GeneralView: ROLE, PatternMainView: PATTERNS, PatternInfoView: CARD } = LocationIds.General;
const [CLOSE_ROLE, SCROLL_RIGHT, TO_PATTERNS] = [4, 11, 23];
/**
 * The first two are both node 0 but belong to different windows, the list and the card, so they
 * may change independently.
 */
const [NEXT_TO_WEAR, PUT_ON, CLOSE] = [0, 0, 100];

/**
 * The row of buttons is scrolled first, and the stop on `TO_PATTERNS` starts only with that press.
 * Closing the card early brings the finger back to the list. The pattern and the essence are paid
 * by task 99.
 */
export default lessons({
  id: 100,
  des: '佩戴1枚战纹',
  kind: TaskType.PatternPower,
  count: 1,
  go: [{ loc: PATTERNS }],
  needs: [pattern(101, 1, 3), props(PropsId.PatternEssence, 300)],
  steps: tour(
    100,
    [
      { at: onBar('role'), until: opened(ROLE), tip: '佩戴战纹，集齐套装' },
      { at: [ROLE, SCROLL_RIGHT], until: GuideTrigger.TriggerHeroArrawRightClick },
      { at: [ROLE, TO_PATTERNS], until: opened(PATTERNS) },
      { at: [PATTERNS, NEXT_TO_WEAR], until: opened(CARD), isFree: true },
      { at: [CARD, PUT_ON] },
    ],
    [
      [PATTERNS, CLOSE],
      [ROLE, CLOSE_ROLE],
    ],
  ),
});
