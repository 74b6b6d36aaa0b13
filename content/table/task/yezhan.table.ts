/*
 * Defines the task of fighting one field battle, with a trip into its window that points at a
 * weaker opponent and leads out by the close button.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { lessons } from './lessons';
import { outAndBack } from './steps';

/**
 * Both numbers are places within FIELD_WINDOW.
 */
const [EASIEST, CLOSE] = [3, 100];

export default lessons({
  id: 31,
  des: '进行1次野战',
  kind: timesSpent(TimesId.Yezhan),
  count: 1,
  go: [{ loc: FIELD_WINDOW }],
  steps: outAndBack(
    31,
    [FIELD_WINDOW, CLOSE],
    [{ at: [FIELD_WINDOW, EASIEST], tip: '先挑个弱些的对手试试身手', side: GuidePointer.Down }],
  ),
});
