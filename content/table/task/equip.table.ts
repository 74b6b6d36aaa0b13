/*
 * Defines the lessons about equipment: wearing, strengthening, smelting, refining, washing and
 * forging it. Small builders make the repeated ones, and a lesson spreads a builder's result to
 * add its own needs or steps. The needs hand out the gear or material that the deed takes, so that
 * no lesson hangs on what the player happens to own.
 */
import { ForgeType } from '@/core/const/equipment/forge';
import { EquipPart, type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { coins, props } from '../amounts';
import { equipId } from '../equipment/equipParts';
import { PropsId } from '../ids';
import { type Lesson, lessons } from './lessons';
import { onBar, onMainUI, opened, tour } from './steps';

const ROLE = LocationIds.General.GeneralView;
const FORGE = LocationIds.Forge.ForgeMainView;
const BAG = LocationIds.Package.PackageMainView;
/**
 * Nodes of the bag: open smelting, confirm it, close.
 */
const [SMELT, CONFIRM, CLOSE_BAG] = [2, 3, 4];
const [WEAR_ALL, CLOSE_ROLE] = [9, 4];
/**
 * The forge numbers its action buttons from 100 on, so a tab's button is FIRST_DEED plus the tab.
 */
const [CLOSE_FORGE, FIRST_DEED] = [5, 100];

/**
 * One first-tier piece, blue unless another quality is given.
 */
const piece = (part: EquipPart, qual = Quality.Blue): ItemRef => ({
  t: MaterialType.Equip,
  id: equipId(qual, part, 1),
  n: 1,
});

/** The first two bosses leave a weapon and a helmet; the tasks pay for all else, as later bosses may not have fallen. */
const wear = (id: number, count: number, tip: string): Lesson => ({
  id,
  des: `穿戴${count}件装备`,
  kind: TaskType.WornEquips,
  count,
  go: [{ loc: ROLE }],
  steps: tour(
    id,
    [{ at: onBar('role'), until: opened(ROLE), tip }, { at: [ROLE, WEAR_ALL] }],
    [[ROLE, CLOSE_ROLE]],
  ),
});

/**
 * The count is a total over all equipment, not a number of further levels. Used by itself, as for
 * tasks 88, 130 and 175, it gives a lesson with a goal and coins but no guide.
 */
const strengthen = (id: number, count: number, price: number): Lesson => ({
  id,
  des: `装备强化总等级达到${count}`,
  kind: TaskType.StrengthenLevels,
  count,
  go: [{ loc: FORGE }],
  needs: [coins(price)],
});

/** The finger leads to the button, and on to a partner where this cultivator has all that he can have. */
const strengthenMore = (id: number, count: number, price: number): Lesson => ({
  ...strengthen(id, count, price),
  steps: tour(
    id,
    [
      { at: onMainUI(0), until: opened(FORGE), isFree: true },
      { at: [FORGE, FIRST_DEED + ForgeType.EquipStre], isFree: true },
    ],
    [[FORGE, CLOSE_FORGE]],
  ),
});

/**
 * Unlike strengthenMore, this enters by the bar and shows a tip. The same tab decides which button
 * is tapped, so one route serves strengthening, refining, washing and forging.
 */
export const atForge = (id: number, tab: ForgeType, tip: string) =>
  tour(
    id,
    [{ at: onBar('forge'), until: opened(FORGE), tip }, { at: [FORGE, FIRST_DEED + tab] }],
    [[FORGE, CLOSE_FORGE]],
  );

/**
 * The needs of the wearing lessons add up. The bosses' weapon and helmet with the armour and boots
 * of task 8 make four pieces; the belt, necklace, wrister and ring of task 17 make eight, and its
 * weapon comes on top. There, part => piece(part) matters: given to map directly, piece would take
 * the index as its quality.
 */
export default lessons(
  wear(3, 1, '首领掉落了武器，去穿上吧'),
  { ...wear(8, 4, '得了更好的装备，去换上吧'), needs: [piece(EquipPart.Armour), piece(EquipPart.Boots)] },
  {
    ...wear(17, 8, '强敌将至，穿齐一身装备'),
    needs: [
      ...[EquipPart.Weapon, EquipPart.Belt].map(part => piece(part)),
      ...[EquipPart.Necklace, EquipPart.Wrister, EquipPart.Ring].map(part => piece(part, Quality.Green)),
    ],
  },
  {
    ...strengthen(21, 8, 5000),
    steps: atForge(21, ForgeType.EquipStre, '强化装备，可大幅提升战力'),
  },
  // A tap brings forty levels at most, so each of these takes two or three.
  strengthenMore(27, 88, 20_000),
  strengthenMore(33, 168, 30_000),
  strengthenMore(38, 248, 40_000),
  strengthenMore(42, 328, 50_000),
  strengthenMore(50, 408, 100_000),
  strengthen(88, 1000, 400_000),
  strengthen(130, 1500, 1_200_000),
  strengthen(175, 2100, 2_000_000),
  {
    id: 48,
    des: '熔炼多余的装备',
    kind: TaskType.EquipSmelt,
    count: 1,
    go: [{ loc: BAG }],
    // More than the seats could wear, or none of them would be offered for smelting.
    needs: [{ t: MaterialType.Equip, id: equipId(Quality.White, EquipPart.Ring, 1), n: 5 }],
    steps: tour(
      48,
      [
        { at: onBar('bag'), until: opened(BAG), tip: '用不上的装备可以熔炼' },
        { at: [BAG, SMELT], until: GuideTrigger.TriggerPackageRongLianClick },
        { at: [BAG, CONFIRM] },
      ],
      [[BAG, CLOSE_BAG]],
    ),
  },
  {
    id: 49,
    des: '精炼1次装备',
    kind: TaskType.RefineLevels,
    count: 1,
    go: [{ loc: FORGE }],
    needs: [props(PropsId.RefineStone, 16)],
    steps: atForge(49, ForgeType.EquipRefin, '装备可以精炼了'),
  },
  {
    id: 79,
    des: '洗炼1次装备',
    kind: TaskType.EquipWash,
    count: 1,
    go: [{ loc: FORGE, param: { tab: ForgeType.EquipWash } }],
    needs: [props(ResourceId.Wash, 20)],
    steps: atForge(79, ForgeType.EquipWash, '洗炼能改变附加属性'),
  },
  {
    id: 91,
    des: '锻造1次装备',
    kind: TaskType.ForgeLevels,
    count: 1,
    go: [{ loc: FORGE }],
    needs: [props(PropsId.ForgeStone, 16)],
    steps: atForge(91, ForgeType.EquipForge, '装备可以锻造了'),
  },
);
