/*
 * Pins the pet arithmetic to worked numbers, partly against the config tables that `openGame`
 * loads.
 */
import { openGame } from '@test/support/game';
import { expect, test } from 'vitest';
import { growthGrade, type PetDefine } from '@/config/rows/pet';
import { ServiceCenter } from '../ServiceCenter';
import { mergedSkills, propertyAt } from './formulas';
import { PetUtil } from './PetUtil';
import { UserPet } from './UserPet';

test('a growth rate keeps its grade on the wire', () => {
  // 1.278 and 1.2781 lie on either side of a grade boundary, so single-precision rounding must not
  // move the first across it.
  const rates = [1, 1.139, 1.278, 1.2781, 1.361, 1.444, 1.446, 1.50001];
  expect(rates.map(Math.fround).map(growthGrade)).toEqual([2, 2, 3, 4, 4, 5, 6, 6]);
});

test('scores, caps, properties and merged skills', async () => {
  await openGame('new');
  const fox = new UserPet().parse({ t: 7, id: 160100101, grow: Math.fround(1.2), gengu: 5, wuxing: 3 });
  // An aptitude of 4000 gives 4000 × 1.245 × 1.2 = 5976 and 4000 × 1.125 = 4500.
  expect([PetUtil.calculatePetPingFen2(fox), fox.calculateZizhiMax()]).toEqual([5976, 4500]);
  // 1760 + 176 × 1.2 × 7 × 9 = 15065.6, rounded up.
  expect(propertyAt({ hpmax: 1760, hpGrow: 176 } as PetDefine['cfgData'], 0, 1.2, 3000, 10)).toBe(15066);

  const plain = (...types: number[]) => types.map(type => 7000001 + 100 * type);
  const great = (type: number) => 7000002 + 100 * type;
  const main = [4000101, ...plain(1, 2), great(3), ...plain(4, 5)];
  const second = [4000201, ...plain(6, 3), great(2), ...plain(7, 8, 9, 10)];
  // Each great skill beats its plain twin; plain 10 falls off the end.
  expect(mergedSkills(ServiceCenter.cfgService, main, second)).toEqual([
    4000101,
    ...plain(1),
    great(2),
    great(3),
    ...plain(4, 5, 6, 7, 8, 9),
  ]);
});
