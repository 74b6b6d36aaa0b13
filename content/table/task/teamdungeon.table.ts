/*
 * Defines the single task of playing one team dungeon, with a guided trip into the team window, a
 * press on quick join and the way out through the close button.
 */
import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { lessons } from './lessons';
import { outAndBack } from './steps';

const [QUICK_JOIN, CLOSE] = [0, 100];

/**
 * The id 85 is repeated in `outAndBack`; change both together.
 */
export default lessons({
  id: 85,
  des: '挑战1次组队副本',
  kind: timesSpent(TimesId.Teamdungeon),
  count: 1,
  go: [{ loc: TEAM_WINDOW }],
  steps: outAndBack(
    85,
    [TEAM_WINDOW, CLOSE],
    [
      {
        at: [TEAM_WINDOW, QUICK_JOIN],
        until: GuideTrigger.TriggerTeamQuickJoinClick,
        tip: '与道友结伴，满员即可出发',
      },
    ],
  ),
});
