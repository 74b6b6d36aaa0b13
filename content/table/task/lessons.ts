import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { Tables } from '../defineTables';
import { rewardRow, type TaskRow, taskRow } from './plan';
import { activated, closed, type Step, toTaskBox } from './steps';

/** A feature's own task at one place of the chain. */
export interface Lesson {
  id: number;
  des: string;
  /** A `TaskType`. What the player did or got before the task counts too. */
  kind: number;
  count: number;
  /** Where a press on the task box leads. */
  go: NonNullable<TaskRow['guide']>;
  /** Paid by the task before. */
  needs?: ItemRef[];
  /** As a rule a `tour`. */
  steps?: Step[];
}

const STEPS_A_TASK = 100;
/** So far the finger stays with the task box; after that it comes only with something new. */
export const LAST_LED = 22;

/** A fight may have made ready what the box leads to, such as the boss. */
const toTheBox = (id: number) => [toTaskBox([activated(id), closed(LocationIds.Battle.CoreBattleUI)])];

/** The default export of a feature's file in this folder. Its tasks take the places of the stand-ins with their ids. */
export function lessons(...all: Lesson[]) {
  const guideRows = ({ id, des, steps = id <= LAST_LED ? toTheBox(id) : [] }: Lesson) =>
    steps.map((step, index) => ({ id: id * STEPS_A_TASK + index + 1, des, ...step }));
  return {
    cfgTask: all.map(lesson =>
      taskRow(lesson.id, {
        taskDes: lesson.des,
        taskType: lesson.kind,
        taskMax: lesson.count,
        guide: lesson.go,
        gIds: guideRows(lesson).map(({ id }) => id),
      }),
    ),
    cfgGuide: all.flatMap(guideRows),
    cfgReward: all.flatMap(({ id, needs }) => (needs ? rewardRow(id - 1, needs) : [])),
  } satisfies Tables;
}
