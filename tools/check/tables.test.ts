import type { SomeRows } from '@test/support/tables';
import { expect, test } from 'vitest';
import { checkTables } from './tables';

function check(tables: SomeRows): string[] {
  const sources = Object.entries(tables).map(([name, rows]) => [
    name,
    rows.map(row => ({ file: 'a.ts', row })),
  ]);
  const known = { has: (path: string) => !path.includes('404'), text: (key: string) => key === 'att' };
  return checkTables(Object.fromEntries(sources), known).map(({ field, message }) => `${field}: ${message}`);
}

const nothing = { t: 3, id: 9, n: 1 };

test.each<[SomeRows, string]>([
  [{ cfgJump: [{ id: 1, guide: [{ act: 3 }, { npc: 7 }] }] }, 'cfgJump[1].guide[1].npc: cfgNpc has no row 7'],
  [{ cfgJump: [{ id: 1, guide: [{ loc: 5 }] }] }, 'cfgJump[1].guide[0].loc: cfgLocation has no row 5'],
  [{ cfgItem3: [{ id: 1, jump: { 4: 11 } }] }, 'cfgItem3[1].jump.4: cfgJump has no row 4'],
  [{ cfgItem4: [{ id: 1, reward: { 1: 8 } }] }, 'cfgItem4[1].reward.1: cfgReward has no row 8'],
  [
    { cfgItem2: [{ id: 9 }], cfgGoods: [{ id: 1, goods: nothing }] },
    'cfgGoods[1].goods: there is no item 9 of kind 3',
  ],
  [{ cfgItem5: [{ id: 1, stype: 3, item: 9 }] }, 'cfgItem5[1].item: there is no item 9 of kind 3'],
  [
    {
      cfgEquipWash: [
        { id: 1, prop: 'att' },
        { id: 2, prop: 'atk' },
      ],
    },
    'cfgEquipWash[2].prop: there is no text atk',
  ],
  [
    { cfgHero: [{ id: 1, avatarId: 404 }] },
    'cfgHero[1].avatarId: there is no file dragonbone/show/show_404.sk',
  ],
  [
    {
      cfgItem3: [
        { id: 1, icon: 404 },
        { id: 2, icon: 404 },
      ],
    },
    'cfgItem3[1].iconPath: there is no file texture/icon/item/Icon_404.png',
  ],
  [
    { cfgErrorCode: [{ code: 0 }, { code: 1 }, { code: 0 }] },
    'cfgErrorCode[0].key: cfgErrorCode already has a row 0, in a.ts',
  ],
])('finds the one fault in %j', (tables, finding) => {
  expect(check(tables)).toEqual([finding]);
});

test('0 names nothing', () => {
  expect(
    check({
      cfgTask: [
        { id: 1, next: 2 },
        { id: 2, next: 0 },
      ],
    }),
  ).toEqual([]);
});
