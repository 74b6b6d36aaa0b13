/*
 * Declares the two lessons on pet equipment, wearing a piece (75) and strengthening it (76). Both
 * begin with the stops of `toTab`, which lead to the equipment tab of the pet window, and then go
 * on to their own press.
 */
import { PetEquipPart, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PetEquipTask } from '@/core/const/lineup/pet';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { coins } from '../amounts';
import { petPiece } from '../lineup/petIds';
import { lessons } from './lessons';
import { onBar, opened, type Stop, tour } from './steps';

const { PetMainView: PETS, PetEquipChangeView: CHANGE } = LocationIds.Pet;
const [CLOSE, EQUIP_TAB, HELMET, STRENGTHEN] = [0, 4, 20, 28];
const FIRST_ROW = 0;

/**
 * In this window the tab's node and its number in the cue differ by one: node 4 reports tab 3.
 */
const toTab = (tip: string): Stop[] => [
  { at: onBar('pet'), until: opened(PETS), tip },
  { at: [PETS, EQUIP_TAB], until: [GuideTrigger.TriggerPetTabChange, EQUIP_TAB - 1] },
];

/**
 * The 30,000 coins for task 76 replace the usual purse of task 75 instead of adding to it, because
 * `rewardRow` drops a usual item that is already among the needs. That purse would be about
 * 27,000: 500 + 12 × 47².
 */
export default lessons(
  {
    id: 75,
    des: '为宠物穿上装备',
    kind: PetEquipTask.Wear,
    count: 1,
    go: [{ loc: PETS }],
    needs: [petPiece(Quality.Blue, PetEquipPart.Helmet, 30)],
    steps: tour(
      75,
      [
        ...toTab('宠物也能披挂上阵'),
        { at: [PETS, HELMET], until: opened(CHANGE) },
        { at: [CHANGE, FIRST_ROW] },
      ],
      [[PETS, CLOSE]],
    ),
  },
  {
    id: 76,
    des: '强化宠物装备',
    kind: PetEquipTask.Strengthen,
    count: 1,
    go: [{ loc: PETS }],
    needs: [coins(30_000)],
    steps: tour(76, [...toTab('强化对所有宠物都有效'), { at: [PETS, STRENGTHEN] }], [[PETS, CLOSE]]),
  },
);
