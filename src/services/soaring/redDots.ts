import { SOARING_TASK_TYPES, SoaringEntrance } from '@/core/const/activity/soaring';
import { declareRedDots, family } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

const activities = () => ServiceCenter.activityService;

/** The dot of an edition's rewards; after that of its task page follow those of the tabs. */
const edition = (firstId: number, entrance: SoaringEntrance) => ({
  [firstId]: () => activities().act8RewardRecieve(entrance),
  ...family(firstId + 2, SOARING_TASK_TYPES, (_, type) => activities().act8TaskRecieveType(type, entrance)),
});

declareRedDots({
  checks: {
    ...edition(300502, SoaringEntrance.One),
    ...edition(300509, SoaringEntrance.Two),
    300515() {
      const [actId] = activities().getActIdsByEnterId(SoaringEntrance.One, true);
      return activities().getActivityDataByActId(actId)?.act8.redBall ?? false;
    },
  },
});
