/** Nothing is named that isn't there, and nothing is there that nobody uses. */
import { readFileSync } from 'node:fs';
import { run } from '@content/table/dots/dots';
import { Features, gatherFeatures } from '@server/kit/Features';
import { readContentIndex } from '@tools/content/contentIndex';
import { allFilesBelow } from '@tools/gather';
import { inProject, shortName } from '@tools/project';
import { describe, expect, test } from 'vitest';
import { type RawRows, tableNames } from '@/config/tables';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { requestTypes } from '@/generated/messages';
import '@/services/allServices';
import { declaredRedDots } from '@/services/redball/declareRedDots';

const { tables, descriptions } = readContentIndex();

const sources = new Map(
  ['src', 'server', 'content', 'tools', 'test']
    .flatMap(room => allFilesBelow(inProject(room)).filter(file => /\.tsx?$/.test(file)))
    .map(file => [shortName(file), readFileSync(file, 'utf8')] as const)
    .filter(([file]) => !file.startsWith('src/generated/')),
);
const client = [...sources].filter(([file]) => /^src\/(?!dev\/)(?!.*\.(test|samples|d)\.ts$)/.test(file));
const world = [...sources].filter(([file]) => /^server\/(?!.*\.test\.ts$)/.test(file));
const modules = import.meta.glob<object>(
  ['/src/core/const/**/*.ts', '/src/services/**/*.ts', '!**/*.test.ts'],
  {
    eager: true,
  },
);
const allCode = [...sources.values()].join('\n');
const imported = new Set(
  [...allCode.matchAll(/(?:from|import)\s*\(?'[^']*?([^'/]+)'/g)].map(match => match[1]),
);
const nameOf = (file: string) =>
  file
    .replace(/(\/index)?\.tsx?$/, '')
    .split('/')
    .at(-1)!;

/** Names that the vocabulary keeps for windows that the game doesn't have. */
const RESERVED = [
  'PartnerAwakeSelectView',
  'SectListView',
  'SectMemberInfoView',
  'RedpackTipsView',
  'RedpackInfoView',
];
/** Washing, the fabao's composing and the story's rewards show no dot, although their rows wait for events. */
const NEVER_LIT = [100003, 100105, ...run(100112, 8), 100121, ...run(100319, 3), 100325, 200117];
/** The tournament's, whose tab refuses players, and one above a dot that is shown itself. */
const NEVER_SHOWN = [100134, 900000];
/** The connection itself answers these, before there is a role. */
const AT_THE_DOOR = ['CSConnectAuth', 'CSLogin', 'CSCreateRole'];

test('every window that the code names has its row', () => {
  const rows = new Set(tables.cfgLocation.map(({ row }) => (row as RawRows['cfgLocation']).id));
  const named = Object.values(LocationIds).flatMap(group => Object.entries(group));
  expect(named.filter(([, id]) => !rows.has(id)).map(([name]) => name)).toEqual(RESERVED);
});

test('the world answers every request that the client sends', async () => {
  const words = new Set(client.flatMap(([, code]) => code.match(/\bCS\w+/g) ?? []));
  const { answers } = new Features(await gatherFeatures());
  const sent = [...requestTypes.values()].filter(
    ({ name }) => words.has(name) && !AT_THE_DOOR.includes(name),
  );
  expect(sent.map(type => type.command).filter(command => !answers.has(command))).toEqual([]);
});

test('every table has rows', () => {
  expect(tableNames.filter(name => !tables[name]?.length)).toEqual([]);
});

describe('every red dot', () => {
  type Dot = RawRows['cfgRedBall'];
  const dots = tables.cfgRedBall.map(({ row }) => row as Dot);
  const checked = new Set(declaredRedDots.flatMap(({ checks = {} }) => Object.keys(checks).map(Number)));

  test('can light, by its check or by its children, but for those that never do', () => {
    const waiting = dots.filter(
      ({ id, children, events }) => events?.length && !checked.has(id) && !children?.length,
    );
    expect(waiting.map(dot => dot.id).toSorted()).toEqual(NEVER_LIT);
  });

  test('that can light is shown, or lights one that is', () => {
    const showers = JSON.stringify([
      tables.cfgMainEnter,
      tables.cfgNpc,
      descriptions.map(({ view }) => view),
    ]);
    const shown = new Set(
      [...showers.matchAll(/"(?:redBall|rid|redId)":(\d+)/g)].map(([, id]) => Number(id)),
    );
    const canLight = ({ id, children = [] }: Dot): boolean =>
      checked.has(id) || dots.some(dot => children.includes(dot.id) && canLight(dot));
    const isTold = ({ id }: Dot): boolean =>
      shown.has(id) || dots.some(dot => dot.children?.includes(id) && isTold(dot));
    const untold = dots.filter(dot => canLight(dot) && !isTold(dot));
    expect(untold.map(dot => dot.id).toSorted()).toEqual(NEVER_SHOWN);
  });
});

test('every script and service is imported, is named by a description, or enters itself', () => {
  const described = JSON.stringify(descriptions.map(({ view }) => view));
  const unused = client.filter(([file, code]) => {
    if (!/^src\/(game\/module|services)\//.test(file)) return false;
    const entersItself = /^(register\w+|declareRedDots|on\w+|add\w+)\(/m.test(code);
    const path = file.replace(/^src\/|\.ts$/g, '');
    return !imported.has(nameOf(file)) && !described.includes(`"${path}"`) && !entersItself;
  });
  expect(unused.map(([file]) => file)).toEqual([]);
});

test('every description is named by a row, by code, by a test or by another description', () => {
  const named = allCode + JSON.stringify([tables, descriptions.map(({ view }) => view)]);
  const unused = descriptions.filter(
    ({ file }) => !imported.has(nameOf(file)) && !named.includes(nameOf(file)),
  );
  expect(unused.map(({ file }) => file)).toEqual([]);
});

test('no two kinds of task share a number', () => {
  const vocabulary = Object.assign({}, ...Object.values(modules));
  const ownKinds = world.flatMap(([, code]) => code.match(/(?<=\b(did|has)\(\s*\w+,\s*)[\w.]+/g) ?? []);
  const numbers = new Map<number, string[]>();
  for (const name of new Set([...Object.keys(TaskType).map(key => `TaskType.${key}`), ...ownKinds])) {
    const kind = name.split('.').reduce((value, key) => value?.[key], vocabulary);
    for (const number of typeof kind === 'function' ? [1, 2, 3].map(kind) : [kind])
      if (typeof number === 'number') numbers.set(number, [...(numbers.get(number) ?? []), name]);
  }
  expect([...numbers.values()].filter(names => names.length > 1)).toEqual([]);
});

test('the world counts every kind of task that a table asks for', () => {
  const counted = new Set(world.flatMap(([, code]) => code.match(/(?<=\bTaskType\.)\w+/g) ?? []));
  const asked = Object.values(tables).flatMap(rows =>
    rows.map(({ row }) => TaskType[Reflect.get(row, 'taskType')]),
  );
  expect([...new Set(asked)].filter(kind => kind && !counted.has(kind))).toEqual([]);
});
