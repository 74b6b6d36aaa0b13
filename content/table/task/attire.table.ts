/*
 * Defines two lessons in the attire window, one for a title and one for a weapon's look. Each
 * hands out the item that its activation uses up front, then leads through the role window to the
 * button.
 */
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { weaponFragment } from '../lineup/attire.table';
import { titleItem } from '../lineup/title.table';
import { lessons } from './lessons';
import { LEAVE_ROLE, throughGrowthRow, tour } from './steps';

const ATTIRE = LocationIds.Attire.AttireMainView;
const TO_ATTIRE = 22;
/**
 * Nodes of the attire window; they differ by lesson only in the button to activate.
 */
const [ACTIVATE_TITLE, ACTIVATE_WEAPON, CLOSE] = [0, 1, 100];

/**
 * The windows are left in the reverse of the order in which they were entered: attire first, then
 * the role window beneath it.
 */
const activate = (task: number, node: number, tip: string) =>
  tour(
    task,
    [...throughGrowthRow(TO_ATTIRE, ATTIRE, tip), { at: [ATTIRE, node], isFree: true }],
    [[ATTIRE, CLOSE], LEAVE_ROLE],
  );

export default lessons(
  {
    id: 29,
    des: '激活1个称号',
    kind: TaskType.Titles,
    count: 1,
    go: [{ loc: ATTIRE }],
    needs: [titleItem(0)],
    steps: activate(29, ACTIVATE_TITLE, '道友也该有个名号了'),
  },
  {
    id: 81,
    des: '激活1件武器外观',
    kind: TaskType.Fashions,
    count: 1,
    go: [{ loc: ATTIRE, param: { tab: AttireTab.Weapon } }],
    needs: [{ t: MaterialType.Fashion, id: weaponFragment(1), n: 1 }],
    steps: activate(81, ACTIVATE_WEAPON, '换一件趁手的兵器'),
  },
);
