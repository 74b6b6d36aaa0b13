/*
 * Declares the lessons that raise the mount and the wings to grades 2 and 3. `FACES` holds what
 * differs between the two, and `raise` turns one entry and a grade into a whole lesson with its
 * cost and tour.
 */
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { FIRST_EQUIP_GRADE, ridePieceId } from '@/services/mount/RideRules';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { GRADES } from '../lineup/rides';
import { type Lesson, lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const ROLE = LocationIds.General.GeneralView;
const CLOSE_ROLE = 4;

/**
 * `tab` is both the node to press and the parameter of the tab-change cue, so it must suit both.
 * `button` is the node pressed on that tab.
 */
const FACES = {
  mount: {
    name: '坐骑',
    kind: TaskType.MountGrade,
    feed: PropsId.MountFeed,
    t: MaterialType.MountEquip,
    tab: 2,
    button: 103,
  },
  wing: {
    name: '翅膀',
    kind: TaskType.WingGrade,
    feed: PropsId.WingFeather,
    t: MaterialType.WingEquip,
    tab: 3,
    button: 104,
  },
};

/** The task before pays for the whole grade, and with the grade that opens the equipment for a first piece. */
function raise(id: number, ride: keyof typeof FACES, grade: number, tip: string): Lesson {
  const { name, kind, feed, t, tab, button } = FACES[ride];
  // At grade 2 the first two stops block the rest of the screen; from grade 3 on they leave it
  // free. The last stop is free at either grade.
  const isFree = grade > 2;
  // Compared with the constant of the ride rules, so the gift moves along if the equipment opens
  // at another grade.
  const piece = grade === FIRST_EQUIP_GRADE ? [{ t, id: ridePieceId(ride, { part: 1 }), n: 1 }] : [];
  // `GRADES` counts from 0 and its entry holds the cost of leaving a grade: the way to grade 2
  // reads entry 0, the way to grade 3 entry 1. A call with grade 1 would read entry -1 and throw
  // while the tables are built.
  return {
    id,
    des: `${name}升至${grade}阶`,
    kind,
    count: grade,
    go: [{ loc: ROLE }],
    needs: [props(feed, GRADES[grade - 2].max), ...piece],
    steps: tour(
      id,
      [
        { at: onBar('role'), until: opened(ROLE), tip, isFree },
        { at: [ROLE, tab], until: [GuideTrigger.TriggerJueseTabChange, tab], isFree },
        { at: [ROLE, button], isFree: true },
      ],
      [[ROLE, CLOSE_ROLE]],
    ),
  };
}

export default lessons(
  raise(24, 'mount', 2, '坐骑已至，喂些灵芝草'),
  raise(37, 'wing', 2, '仙羽可令翅膀升阶'),
  raise(69, 'mount', 3, '三阶坐骑可穿戴装备'),
  raise(71, 'wing', 3, '三阶翅膀可穿戴装备'),
);
