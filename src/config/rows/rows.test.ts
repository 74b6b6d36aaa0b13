// biome-ignore-all lint/suspicious/noTemplateCurlyInString: mail bodies hold such placeholders
import { containersOf } from '@test/support/tables';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';

const resource = (id: number, n: number) => ({ t: 2, id, n });

// Counter 2 sets `max` to 0, and that 0 must win over the VIP column, so a set maximum is told
// from a missing one. No VIP row exists for level 2, so counter 1 falls to 0 there.
test("a counter's own maximum wins, else it follows the VIP level; what is missing gives 0", () => {
  const { coreContainer, live } = containersOf({
    cfgFrequency: [{ id: 1, vipMax: 'arena' }, { id: 2, max: 0, vipMax: 'arena' }, { id: 3 }],
    cfgVip: [
      { id: 0, arena: 10 },
      { id: 1, arena: 12 },
    ],
  });
  // Swaps the level on the same containers, so `max` has to be worked out at each read, not kept.
  const maximaAt = (vip: number) => {
    live.vip = () => vip;
    return coreContainer.timesMap.values().map(row => row.max);
  };
  expect([0, 1, 2].map(maximaAt)).toEqual([
    [10, 0, 0],
    [12, 0, 0],
    [0, 0, 0],
  ]);
});

test.each([
  [[1, 2, 3], [1, 2, 4], 2],
  [[1, 2, 3], [1], 1],
  [[1, 2], [9, 2], undefined],
  [[1, 2], undefined, undefined],
])('from skills %j to %j the changed slot is %s', (skills, next, slot) => {
  // The last case leaves out hero 2, so `mixId` leads to no row.
  const cfgHero = [{ id: 1, mixId: 2, skills }, ...(next ? [{ id: 2, skills: next }] : [])];
  expect(containersOf({ cfgHero }).materialContainer.getHeroDefine(1)?.nextSkillIdx).toBe(slot);
});

test('a mail body takes its parameters as plain text and keeps the placeholders without one', () => {
  const mail = containersOf({
    cfgMail: [{ id: 1, body: '${0}|${1}|${0}|${10}' }],
  }).mailContainer.getMailInfoById(1);
  // `$&` has a meaning in a replacement string and must come out as written; a placeholder inside
  // a parameter isn't filled in again. The number 0 is a parameter like any other, and `${10}`
  // isn't `${1}` with a 0 behind it.
  expect(mail?.getBody(['$&${1}', 0])).toBe('$&${1}|0|$&${1}|${10}');
});

test('power is the weighted sum, rounded up, and upgrade lists skip what is 0', () => {
  const { materialContainer, userContainer } = containersOf({
    cfgJiBan: [{ id: 1, hpmax: 100, att: 11, speed: 50 }],
    cfgUserClothesUpgrade: [{ id: '101-1', att: 5, def: 0, speed: 2 }],
  });
  expect(materialContainer.getHeroJibanDefine(1)?.power).toBe(135);
  // `speed` stands before `att`, as in PROPERTY_KEYS, not as the row has them.
  expect(userContainer.getUserClothesUpgradeDefine('101-1')).toMatchObject({
    baseKey: ['speed', 'att'],
    baseValue: [2, 5],
  });
});

test('a market lot shows the picture of its goods, or none', () => {
  const { materialContainer } = containersOf({
    cfgItem3: [{ id: 7, icon: 70 }],
    cfgItem5: [
      { id: 1, stype: 3, item: 7 },
      { id: 2, stype: 4, item: 7 },
    ],
  });
  expect(materialContainer.getAllMarketDefines().map(lot => lot.iconPath)).toEqual([
    'texture/icon/item/Icon_70.png',
    '',
  ]);
});

test.each([
  [1.139, 2],
  [1.14, 3],
  [1.5, 6],
  [1.6, 6],
])('a pet of growth %f has grade %i, whatever its rank', (growth, grade) => {
  // The `qual` of 4 stays the same in all cases, so the expected grade can only come from the
  // growth.
  const pet = containersOf({
    cfgPet: [{ id: 1, qual: 4, grow: [growth, 2] }],
  }).materialContainer.getPetInfoById(1);
  expect(pet?.qualityIconPath).toBe(`atlas/common/pic_pz${grade}a.png`);
});

test('the last price of a material copy holds for all further purchases', () => {
  const copy = containersOf({
    cfgDailyDungeon: [{ id: 1, cost: [200, 220] }],
  }).copyContainer.getDailyDungeonDefine(1);
  expect([0, 1, 2, 30].map(bought => copy?.getCost(bought))).toEqual([200, 220, 220, 220]);
});

test("a ghost shows only the rewards that grow with the player's level", () => {
  const { activityContainer, live } = containersOf({
    cfgGrabGhost: [{ id: 1, reward: 5 }],
    cfgReward: [
      {
        id: 5,
        show: [resource(ResourceId.Coin, 3), resource(ResourceId.Gold, 9), resource(ResourceId.Exp, 10)],
      },
    ],
    cfgUserlv: [{ id: 1, coinLevel: 1.5, expLevel: 2 }],
  });
  live.level = () => 1;
  // Coin gives 3 × 1.5 = 4.5, cut to 4, and Exp 10 × 2 = 20; Gold has no factor in cfgUserlv and
  // is left out.
  expect(activityContainer.getGrabGhostDefine(1)?.rewards).toEqual([
    resource(ResourceId.Coin, 4),
    resource(ResourceId.Exp, 20),
  ]);
});

test('a power that is a whole number is not rounded up for the error of its tenths', () => {
  const { materialContainer } = containersOf({ cfgJiBan: [{ id: 1, att: 1, def: 9 }] });
  // One attack and nine defence weigh 31 together. A ceiling taken on the raw binary sum could
  // give 32; roundedUp first cuts it to six decimals.
  expect(materialContainer.getHeroJibanDefine(1)?.power).toBe(31);
});
