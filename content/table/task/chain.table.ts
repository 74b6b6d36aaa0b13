import { range } from '../amounts';
import { defineTables, standIn } from '../defineTables';
import { LAST_LED, type Lesson, lessons } from './lessons';
import { LAST_TASK, levelAt, rewardRow, stagesAt } from './plan';
import { clearStages, reachLevel, winFights } from './storyTasks';

function filler(id: number): Lesson {
  if (id === LAST_TASK) return winFights(id, 100);
  if (id % 2 === 0 && stagesAt(id) > stagesAt(id - 2)) return clearStages(id, stagesAt(id));
  if (levelAt(id) > levelAt(id - 1) && id > LAST_LED) return reachLevel(id, levelAt(id));
  return winFights(id, 1 + Math.floor(levelAt(id) / 15));
}

const ids = range(1, LAST_TASK);
const { cfgTask, cfgGuide } = lessons(...ids.map(filler));

/** Every place of the chain has a task that the story alone fulfils, until a feature brings a lesson for it. */
export default defineTables({
  cfgTask: cfgTask.map(standIn),
  cfgGuide: cfgGuide.map(standIn),
  cfgReward: ids.map(id => standIn(rewardRow(id))),
});
