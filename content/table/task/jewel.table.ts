/*
 * Declares task 90, which asks for one inlaid jewel. Jewels of several kinds are paid beforehand,
 * and the guide steps come from the forge tour that the equipment lessons share.
 */
import { ForgeType } from '@/core/const/equipment/forge';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { range } from '../amounts';
import { jewelId } from '../ids';
import { atForge } from './equip.table';
import { lessons } from './lessons';

/**
 * The jewels go into the reward row of task 89, so the player holds them before the tour begins.
 */
export default lessons({
  id: 90,
  des: '镶嵌1颗宝石',
  kind: TaskType.JewelInlay,
  count: 1,
  go: [{ loc: LocationIds.Forge.ForgeMainView }],
  needs: range(1, 3).map(kind => ({ t: MaterialType.Jewel, id: jewelId(kind, 1), n: 3 })),
  steps: atForge(90, ForgeType.EquipJewel, '装备可以镶嵌宝石了'),
});
