import { ForgeType } from '@/core/const/equipment/forge';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { range } from '../amounts';
import { jewelId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const FORGE = LocationIds.Forge.ForgeMainView;
const [CLOSE, SET_ALL] = [5, 7];

export default lessons({
  id: 90,
  des: '镶嵌1颗宝石',
  kind: TaskType.JewelInlay,
  count: 1,
  go: [{ loc: FORGE }],
  needs: range(1, 3).map(kind => ({ t: MaterialType.Jewel, id: jewelId(kind, 1), n: 3 })),
  steps: tour(
    90,
    [
      { at: onBar('forge'), until: opened(FORGE), tip: '装备可以镶嵌宝石了' },
      {
        at: [FORGE, ForgeType.EquipJewel],
        until: [GuideTrigger.TriggerDuanzaoTabChange, ForgeType.EquipJewel],
      },
      { at: [FORGE, SET_ALL] },
    ],
    [[FORGE, CLOSE]],
  ),
});
