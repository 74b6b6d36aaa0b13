/*
 * Checks the equipment service against a started session: pieces are given by command, and the
 * answers are compared with the uids and levels expected.
 */
import { startSession } from '@test/support/services';
import { expect, test } from 'vitest';
import { PartCheck } from '@/core/const/equipment/equip';
import { EquipPart } from '@/core/const/items';
import { ServiceCenter } from '../ServiceCenter';

const WHITE_SWORD = 140102001;

test('smelting spares four of a part, the worn one first among equals; only spare god pieces can be broken up', async () => {
  const session = await startSession();
  const { equipService, battleListService } = ServiceCenter;
  await session.gm('give', WHITE_SWORD, 5);
  await session.gm('give', 140601000, 2);
  const uids = equipService.getEquipAllUids();
  for (const worn of [uids[4], uids[5]]) battleListService.seatPutOnEquip(0, worn);
  await session.settle();
  // The worn weapon 4 and the spares 0, 1 and 2 make up the four, so only weapon 3 is left to
  // smelt. Pieces 5 and 6 are of another part and stay below the limit.
  expect(equipService.getRetainEquips()).toEqual([5, 6, 4, 0, 1, 2].map(index => uids[index]));
  expect(equipService.getGodEquipOffLine()).toEqual([uids[6]]);
  expect(equipService.getEquipsOffLineByPart(EquipPart.Weapon)).toEqual(uids.slice(0, 4));
});

test('a god piece costs the difference only from level 30 on, and from the one without a level', async () => {
  await startSession();
  // Each row is from, to and cost. Level 50 costs 35 from level 10 but 35 - 10 = 25 from level 30,
  // whose own price is 10.
  const costs = [
    [1, 30, 10],
    [30, 50, 25],
    [10, 50, 35],
    [0, 50, 0],
    [0, 70, 55],
    [-1, 50, 35],
  ];
  const { equipService } = ServiceCenter;
  expect(costs.map(([from, to]) => [from, to, equipService.getEquipGodComposeCostNumber(from, to)])).toEqual(
    costs,
  );
});

test('a part asks for attention for a spare piece that may be worn and is better', async () => {
  const session = await startSession();
  const lineup = ServiceCenter.battleListService;
  const after = async (id: number, seat = 0) => {
    await session.gm('give', id, 1);
    // The answers stand for no mode, bare and better. Given pieces stay in the bag, so the order
    // of the expectations matters.
    return [undefined, PartCheck.Bare, PartCheck.Better].map(mode =>
      lineup.checkEquipPartRed(seat, EquipPart.Weapon, mode),
    );
  };
  expect(await after(140102050)).toEqual([false, false, false]);
  expect(await after(WHITE_SWORD)).toEqual([true, true, false]);
  expect(await after(WHITE_SWORD, 1)).toEqual([false, false, false]);
  lineup.seatPutOnEquip(0);
  expect(await after(WHITE_SWORD)).toEqual([false, false, false]);
  // The seat is no longer bare, so only the mode for better pieces and the call without a mode
  // answer yes.
  expect(await after(140202001)).toEqual([true, false, true]);
});
