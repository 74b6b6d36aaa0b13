import { readFileSync } from 'node:fs';
import type { Finding } from '@tools/check/findings';
import type { Tables } from '@tools/content/steps/tables';
import { filesBelow } from '@tools/gather';
import { inProject } from '@tools/project';
import type { RawRows, TableName } from '@/config/tables';
import { MainLocId } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';

type Fault = string | false | undefined;

/** The members of an enum that the sources in these folders name. */
function namedIn(enumName: string, ...folders: [folder: string, ending: string][]): Set<string> {
  const files = folders.flatMap(([folder, ending]) => filesBelow(inProject(folder), ending));
  const code = files.map(file => readFileSync(file, 'utf8')).join('\n');
  return new Set([...code.matchAll(new RegExp(`\\b${enumName}\\.(\\w+)`, 'g'))].map(match => match[1]));
}

/** Finds the tasks that nobody could finish, the gates that stand beside the chain, and the steps that would wait for ever. */
export function checkChain(tables: Tables): Finding[] {
  const rowsOf = <Name extends TableName>(name: Name) => tables[name].map(({ row }) => row as RawRows[Name]);
  const follow = <Name extends TableName>(name: Name, faults: (row: RawRows[Name]) => Fault[]): Finding[] =>
    tables[name].flatMap(({ file, row }) =>
      faults(row as RawRows[Name]).flatMap(message =>
        message ? { file, field: `${name}[${Reflect.get(row, 'id')}]`, message } : [],
      ),
    );

  const tasks = new Map(rowsOf('cfgTask').map(row => [row.id, row]));
  const rewards = new Map(rowsOf('cfgReward').map(row => [row.id, row]));
  const partOf = new Map(rowsOf('cfgEquip').map(row => [row.id, row.stype]));
  const chain: number[] = [];
  let link = [...tasks.values()].find(row => !row.previous);
  for (; link && !chain.includes(link.id); link = tasks.get(link.next ?? 0)) chain.push(link.id);
  const beside = (id?: number) => id !== undefined && !chain.includes(id) && `task ${id} is not on the chain`;

  /** Only the bosses that a task has asked for have surely fallen. */
  function hasTooFewPieces({ id, taskType, taskMax }: RawRows['cfgTask']): Fault {
    if (taskType !== TaskType.WornEquips) return false;
    const before = chain.slice(0, chain.indexOf(id)).flatMap(earlier => tasks.get(earlier) ?? []);
    const stages = before.filter(task => task.taskType === TaskType.StoryStage).map(task => task.taskMax);
    const beaten = rowsOf('cfgStoryStage').slice(0, Math.max(0, ...stages));
    const paid = [...before.map(task => task.reward), ...beaten.map(stage => stage.bossReward)];
    const pieces = paid.flatMap(reward => rewards.get(reward)?.reward ?? []).map(item => partOf.get(item.id));
    const parts = new Set(pieces.filter(part => part !== undefined));
    return parts.size < taskMax && `only ${parts.size} pieces are sure to be there`;
  }

  const windows = new Map(rowsOf('cfgLocation').map(row => [row.id, row]));
  const gates = new Map(rowsOf('cfgFunOpen').map(row => [row.id, row.condition?.taskId]));
  const noWindow = (id?: number) =>
    id !== undefined && !windows.has(id) && !(id in MainLocId) && `there is no window ${id}`;
  function stillClosed(id: number | undefined, taskId: number): Fault {
    const gate = gates.get(windows.get(id ?? 0)?.funId ?? 0) ?? taskId;
    return chain.indexOf(gate) > chain.indexOf(taskId) && `window ${id} opens only with task ${gate}`;
  }

  const counted = namedIn('TaskType', ['server', '.ts']);
  const firedNames = namedIn('GuideTrigger', ['src/game', '.ts'], ['content/view', '.tsx']);
  const fired = new Set<string | undefined>([
    ...Object.entries(GuideTrigger).flatMap(([name, trigger]) => (firedNames.has(name) ? trigger : [])),
    ...rowsOf('cfgGuide').map(row => row.complete),
  ]);
  function neverFired(trigger: string): Fault {
    const [, subject, id] = /^trigger_(?:loc_(?:open|close)|\w+_(task))_(\d+)$/.exec(trigger) ?? [];
    if (id) return subject ? beside(Number(id)) : noWindow(Number(id));
    return !fired.has(trigger.replace(/\d+$/, '')) && !fired.has(trigger) && `nobody fires ${trigger}`;
  }

  return [
    ...follow('cfgFunOpen', row => [beside(row.condition?.taskId)]),
    ...follow('cfgMainEnter', row => [beside(row.condition?.task)]),
    ...follow('cfgTask', task => [hasTooFewPieces(task)]),
    ...follow('cfgTask', ({ id, taskType, guide = [] }) => [
      beside(id),
      taskType in TaskType &&
        !counted.has(TaskType[taskType]) &&
        `the world never counts ${TaskType[taskType]}`,
      ...guide.flatMap(({ loc }) => [noWindow(loc), stillClosed(loc, id)]),
    ]),
    ...follow('cfgGuide', ({ locId, param, trigger = [], finish = [] }) => [
      noWindow(locId),
      noWindow(param?.loc),
      ...[trigger, finish].flat().map(neverFired),
    ]),
  ];
}
