/*
 * Defines two lessons on treasures: activating the first and raising it to the second grade. Both
 * enter by the role window and leave by the same exits, and both count FABAO_LEVEL, once to 1 and
 * once to 2.
 */
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { FABAO_LEVEL } from '@/services/fabao/fabaoRules';
import { props } from '../amounts';
import { fabaoSet } from '../equipment/fabaoIds';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { closed, onBar, opened, type Stop, tour } from './steps';

const {
  GeneralView: ROLE,
  GeneralFabaoView: FABAO,
  FabaoChangeView: PIECES,
  FabaoEquipInfoView: WORN,
} = LocationIds.General;
const [CLOSE_ROLE, TO_FABAO] = [4, 19];
const [UPGRADE, NEXT_TO_ACTIVATE, CLOSE] = [5, 6, 100];

const inward = (tip: string): Stop[] => [
  { at: onBar('role'), until: opened(ROLE), tip },
  { at: [ROLE, TO_FABAO], until: opened(FABAO) },
];
/**
 * Innermost window first. As const makes the list read-only, so each lesson spreads it into an
 * array of its own.
 */
const exits = [
  [FABAO, CLOSE],
  [ROLE, CLOSE_ROLE],
] as const;

/**
 * In task 122 an opened WORN window leads to a detour: its node 0 is tapped, and after it closes
 * the finger returns to the activation button, which opens the pieces again.
 */
export default lessons(
  {
    id: 122,
    des: '激活1件法宝',
    kind: FABAO_LEVEL,
    count: 1,
    go: [{ loc: FABAO }],
    needs: fabaoSet(1, 1, Quality.Purple),
    steps: tour(
      122,
      [
        ...inward('集齐部件，激活法宝'),
        { at: [FABAO, NEXT_TO_ACTIVATE], until: opened(PIECES), isFree: true },
        { at: [PIECES, 0] },
        // Where a piece of another treasure is in the way.
        { from: opened(WORN), at: [WORN, 0] },
        { from: closed(WORN), at: [FABAO, NEXT_TO_ACTIVATE], until: opened(PIECES), isFree: true },
      ],
      [...exits],
    ),
  },
  {
    id: 123,
    des: '法宝升到2阶',
    kind: FABAO_LEVEL,
    count: 2,
    go: [{ loc: FABAO }],
    needs: [props(PropsId.FabaoDew, 30)],
    steps: tour(123, [...inward('用灵露温养法宝'), { at: [FABAO, UPGRADE], isFree: true }], [...exits]),
  },
);
