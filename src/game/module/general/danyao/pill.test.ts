/*
 * Plays the pill windows through the test support and checks labels, tips, sent requests and
 * power. One test spends pills on a single seat up to the limit; the other shows that two seats
 * and the pets are counted apart. The steps build on each other, since the pills given at the
 * start are used up as a test goes on.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { msgPet, msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { PILL_CELLS, pillLimit } from '@/services/pill/pills';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, General, Pet } = LocationIds;
const [PLAIN, FINEST] = [120300001, 120300006];

const column = (game: Play, name: string) => [0, 1, 2, 3, 4].flatMap(line => game.read(`${name}#${line}`));

async function lit(game: Play): Promise<number[]> {
  await game.pass(1000, 100);
  return PILL_CELLS.filter(index => game.find(`cells#${index}/imageRed`));
}

test('pills add their preview to the seat, up to a limit that the level lifts', async () => {
  const game = await play('new');
  await game.gm('give', PLAIN, 2);
  await game.gm('give', FINEST, 6);
  const before = power();
  await game.open(General.DanYaoMainView);
  expect(await lit(game)).toEqual([0, 5]);
  await game.doubleTap('btnUser');
  await game.tap('btnUser');
  // Two plain pills are used by now. The first line grows by 85 a pill, so it reads +170, and +255
  // with the previewed third.
  expect([column(game, 'labelNow'), column(game, 'labelNext'), power() - before]).toEqual([
    ['+170', '+40', '+20', '+0%', '+0%'],
    ['+255', '+60', '+30', '+0%', '+0%'],
    356,
  ]);

  await game.tap('cells#5');
  for (let taps = 0; taps < 6; taps++) await game.tap('btnUser');
  expect([game.read('labelLimit'), game.read('btnUser'), await lit(game)]).toEqual([['5/5'], ['MAX'], []]);
  expect(game.tips()).toContain('使用上限已满!');
  await game.tap('cells#0');
  await game.tap('btnUser');
  // The seven requests are two plain and five finest pills. The sixth tap at the limit and the tap
  // without a plain pill sent nothing.
  expect([game.sent(msgSeat.CSSeatMedicine).length, game.isOpen(Common.PropLackView)]).toEqual([7, true]);

  // Sent directly, without the window's own checks, to get the refusal codes: pill 6 has reached
  // its limit, and 7 is not found.
  const refusals = [6, 7].map(medicineId =>
    NetManager.asyncRequest(msgSeat.CSSeatMedicine, { seatId: 0, medicineId }).catch(error => error.rs),
  );
  expect(await Promise.all(refusals)).toEqual([ResultCode.AtTheLimit, ResultCode.NotFound]);
  // Six finest pills less five leave one, so its cell lights up again once the level raises the
  // limit.
  await game.gm('level', 125);
  expect(await lit(game)).toEqual([5]);
  const limitsAt = (level: number) => [3, 5, 6].map(id => pillLimit(ServiceCenter.cfgService, level, id));
  expect([89, 90, 330].map(limitsAt)).toEqual([
    [30, 10, 5],
    [35, 10, 5],
    [200, 100, 50],
  ]);
});

test('every seat, and the pets, have pills of their own', async () => {
  const game = await play('lv30');
  // One pill each for seat 0, seat 1 and the pets, which is why no cell is lit at the end.
  await game.gm('give', FINEST, 3);
  await game.open(General.DanYaoMainView);
  await game.tap('cells#5');
  await game.tap('btnUser');
  await game.tap('headList/heads#1');
  expect(game.read('chosen/labelPillName')).toEqual(['培元丹']);
  await game.tap('cells#5');
  expect(game.read('labelLimit')).toEqual(['0/5']);
  await game.tap('btnUser');
  await game.tap('btnClose');

  const before = power();
  await game.open(Pet.PetDanYaoMainView);
  await game.tap('cells#5');
  await game.tap('btnUser');
  expect([game.read('labelLimit'), power() - before, await lit(game)]).toEqual([['1/5'], 5137, []]);
  expect([game.sent(msgSeat.CSSeatMedicine), game.sent(msgPet.CSPetMedicine)]).toEqual([
    [0, 1].map(seatId => ({ seatId, medicineId: 6 })),
    [{ medicineId: 6 }],
  ]);
  expect((await NetManager.asyncRequest(msgPet.CSPetQuery)).data.medicineDict).toEqual({ 6: 1 });
});
