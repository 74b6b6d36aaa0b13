import { GuidePointer } from '@/core/const/adventure/task';
import { CurrencyId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { props, resource } from '../amounts';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const { CallMainView: CALL, CallSuccessView: RESULT } = LocationIds.Call;
const FAIRY = 104;
const [TASK_BOX, CONFIRM] = [0, 0];
const [SENIOR_ONCE, CLOSE, SENIOR_TEN, FRIENDLY_TEN] = [0, 1, 5, 6];

/** Below its button a tip leaves the summon's name, promise and price to be read. The lowest has room for a finger only. */
const summoning = (task: number, way: string, button: number, tip?: string) =>
  tour(
    task,
    [
      { at: onMainUI(TASK_BOX), until: opened(CALL), tip: way, isFree: true },
      { at: [CALL, button], until: opened(RESULT), tip, side: GuidePointer.Down, isFree: true },
    ],
    [
      [RESULT, CONFIRM],
      [CALL, CLOSE],
    ],
  );

/** The city, where the fairy stands, opens only with the last of these; until then the task box is the way in. */
export default lessons(
  {
    id: 12,
    des: '进行1次高级召唤',
    kind: TaskType.GreatSummon,
    count: 1,
    go: [{ loc: CALL }],
    steps: summoning(12, '接引仙子路过，送来仙缘', SENIOR_ONCE, '首次免费，必得SR伙伴！'),
  },
  {
    id: 13,
    des: '累计高级召唤10次',
    kind: TaskType.GreatSummon,
    count: 10,
    go: [{ loc: CALL }],
    needs: [props(PropsId.SummonCharm, 10)],
    steps: summoning(13, '得了十张召唤符', SENIOR_TEN, '这次十连必得SSR！'),
  },
  {
    id: 36,
    des: '累计高级召唤12次',
    kind: TaskType.GreatSummon,
    count: 12,
    go: [{ loc: CALL }],
    needs: [props(PropsId.SummonCharm, 1)],
    steps: summoning(36, '接引仙子又来了', SENIOR_ONCE, '攒下的召唤符都能用'),
  },
  {
    id: 41,
    des: '累计召唤20次',
    kind: TaskType.Summon,
    count: 20,
    go: [{ loc: LocationIds.MainCity.MainCityMapView, map: 1 }, { npc: FAIRY }],
    needs: [resource(CurrencyId.Friendship, 200)],
    steps: summoning(41, '今后可随时去主城召唤', FRIENDLY_TEN),
  },
);
