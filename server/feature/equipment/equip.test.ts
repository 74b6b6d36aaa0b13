/*
 * Plays the equipment requests through a test client against a world opened anew in each test.
 * Most setup goes through gm commands or directly into the role's state by act, and the checks
 * compare replies, pushes, stack counts and power. Several expected numbers are sums of costs, so
 * they depend on the exact purse set up just before.
 */
import { expect, test } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { EquipPart, MaterialType, ResourceId } from '@/core/const/items';
import { msgEquip, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { pieceGains } from '@/services/equip/pieceGains';
import type { WashLine } from '@/services/equip/WashedPiece';
import { equips, grantOrSmelt, spareEquips, washing } from '../../ledger/equipment/equips';
import { powerOfRole, sumOf } from '../../ledger/power';
import { stackCount } from '../../ledger/stacks';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const WHITE_SWORD = 140102001;
const BLUE_SWORD = 140302001;
const LEVEL_50_SWORD = 140102050;
const GOD_SWORD = 140602000;
const REFINE_STONE = 120000013;

/**
 * Opens a fresh world and enters one account, with helpers bound to that player. A new account
 * starts bare, which lets tests count from nothing.
 */
async function enter(account = 'new') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  const { act } = client;
  return {
    world,
    client,
    act,
    gm: client.gm,
    make: (id: number) => act(role => equips.create(role, id).uid),
    held: (id: number) => act(role => stackCount(role, id)),
    score: (id: number) => world.tables.materialContainer.getEquipInfoById(id)!.cfgData.wear,
  };
}

test('one key puts on the best that may be worn, and a piece is worth its score whatever the levels', async () => {
  const { client, act, gm, make, score } = await enter();
  await gm('forge', 7, 3, 2);
  // Read after the forge command, so whatever the levels are worth is already in it. If levels
  // scaled a piece's own worth, the sum below would no longer fit.
  const bare = act(powerOfRole);
  // All three swords lie in the bag, but only the blue one's uid is kept: it must beat the white
  // one, while the third needs a level this account lacks.
  const [, blue] = [WHITE_SWORD, BLUE_SWORD, LEVEL_50_SWORD].map(make);
  const { seat } = await client.ask(msgSeat.CSSeatPutOnEquip, { seatId: 0 });
  expect(seat.partsDict[EquipPart.Weapon]).toMatchObject({ equipUid: blue, equipStre: 7 });
  expect(act(powerOfRole)).toBe(bare + score(BLUE_SWORD));
  await client.ask(msgSeat.CSSeatTakeOffEquip, { seatId: 0, partsId: EquipPart.Weapon });
  expect(act(powerOfRole)).toBe(bare);
});

test('no request takes a piece that is worn, too high, gone or somebody else’s', async () => {
  const { world, client, act, make } = await enter('lv30');
  const { seats } = await client.ask(msgSeat.CSSeatQuery);
  const worn = seats[1].partsDict[EquipPart.Weapon].equipUid;
  const spare = make(WHITE_SWORD);
  const rich = await TestClient.enter(world, 'rich');
  const foreign = (await rich.ask(msgEquip.CSEquipQuery)).equips.at(-1)!.uid;
  // The seat defaults to 0, so the piece worn on seat 1 counts as worn elsewhere.
  const putOn = (equipUid: number, seatId = 0) =>
    client.codeOf(msgSeat.CSSeatPutOnEquip, { seatId, equipUid });
  const smelt = (...equipUids: number[]) => client.codeOf(msgEquip.CSEquipDecompose, { equipUids });
  const { NotFound, ConditionNotMet, LevelTooLow } = ResultCode;
  // In order: worn on another seat, level too high, owned by another player, and a uid that names
  // no piece.
  expect([
    await putOn(worn),
    await putOn(make(LEVEL_50_SWORD)),
    await putOn(foreign),
    await putOn(0),
  ]).toEqual([ConditionNotMet, LevelTooLow, NotFound, NotFound]);
  expect(await putOn(spare, 3)).toBe(NotFound);
  // In the first call the spare is fine and the worn piece spoils the request; in the second the
  // same uid is named twice.
  expect([await smelt(spare, worn), await smelt(spare, spare), await smelt(foreign)]).toEqual([
    ConditionNotMet,
    NotFound,
    NotFound,
  ]);
  expect(await client.codeOf(msgEquip.CSEquipWash, { equipUid: foreign })).toBe(NotFound);
  // The spare was named in two refused requests and is still there, so a refusal takes nothing.
  expect(act(role => equips.get(role, spare))).toBeDefined();
});

test('smelting pays what it tells, and the pieces have left before the reply', async () => {
  const { client, make, held } = await enter();
  const equipUids = [WHITE_SWORD, BLUE_SWORD, GOD_SWORD].map(make);
  // Called only to clear the pushes that making the pieces caused, so that the first one heard
  // below comes from the smelting.
  client.heard('SCEquipChange');
  const { awards } = await client.ask(msgEquip.CSEquipDecompose, { equipUids });
  // A count of 0 in a pushed record tells the client that the piece is gone.
  expect(client.heard('SCEquipChange')[0].equips.map(({ uid, n }) => [uid, n])).toEqual(
    equipUids.map(uid => [uid, 0]),
  );
  // The account held none of these stones before, so the amount awarded must equal the amount
  // held.
  expect(awards.find(({ id }) => id === REFINE_STONE)?.n).toBe(held(REFINE_STONE));
  expect(held(120000004)).toBe(35);
});

test('a wash keeps locked lines, costs more for them, and counts only once it is kept', async () => {
  const { world, client, act, gm, make, held } = await enter();
  const [equipUid, plain] = [GOD_SWORD, BLUE_SWORD].map(make);
  await client.ask(msgSeat.CSSeatPutOnEquip, { seatId: 0, equipUid });
  // Raises the lines of the worn piece to their maximum, so the values read next are known to be
  // the best.
  await gm('perfect', 0);
  await gm('give', ResourceId.Wash, 4);
  const born = act(role => equips.get(role, equipUid)!.wash!);
  const perfect = act(powerOfRole);
  const wash = (...lockIdxs: number[]) => client.codeOf(msgEquip.CSEquipWash, { equipUid, lockIdxs });
  const save = (uid = equipUid) => client.codeOf(msgEquip.CSEquipWashSave, { equipUid: uid });
  // In order: nothing rolled yet to save, five locks, a lock on a line that does not exist, and
  // four locks that cost more than the 4 stones given.
  expect([await save(), await wash(0, 1, 2, 3, 4), await wash(5), await wash(0, 1, 2, 3)]).toEqual([
    ResultCode.ConditionNotMet,
    ResultCode.BadRequest,
    ResultCode.BadRequest,
    ResultCode.NotEnoughItems,
  ]);
  expect(await client.codeOf(msgEquip.CSEquipWash, { equipUid: plain })).toBe(ResultCode.ConditionNotMet);

  const { wash: rolled } = await client.ask(msgEquip.CSEquipWash, { equipUid, lockIdxs: [3, 0] });
  expect([rolled[0], rolled[3]]).toMatchObject([born[0], born[3]]);
  // The roll with two locks took 3 of the 4 stones, so the refused ones before it took none. Power
  // is unchanged because the roll is not kept yet.
  expect([held(ResourceId.Wash), act(powerOfRole), await save(plain)]).toEqual([
    1,
    perfect,
    ResultCode.ConditionNotMet,
  ]);
  const { equip } = await client.ask(msgEquip.CSEquipWashSave, { equipUid });
  const { equips: records } = await client.ask(msgEquip.CSEquipQuery);
  expect(equip).toMatchObject({ wash: rolled, washLockIdxs: [] });
  // The reply to the save leaves the locks empty, but the stored piece still has them, in the
  // order they were asked.
  expect(records).toContainEqual({ ...equip, washLockIdxs: [3, 0] });
  // Turns each line into a property with its value, adds them up and weighs the sum as power.
  const worth = (lines: readonly WashLine[]) =>
    powerOf(
      sumOf(
        lines.map(({ id, val }) => ({
          [world.tables.forgetContainer.getEquipWashById(id)!.cfgData.prop]: val,
        })),
      ),
    );
  // Only the washed lines differ, so taking off the worth of the old and adding that of the new
  // must give the exact power.
  expect(act(powerOfRole)).toBe(perfect - worth(born) + worth(rolled));
  // The kept roll is used up, so it cannot be saved a second time.
  expect(await save()).toBe(ResultCode.ConditionNotMet);
});

test('most of the power that washing gives is life, attack and defence, which tell in a fight', async () => {
  const { world, act } = await enter();
  for (const id of [140502030, 140602030, 140602185]) {
    // Lines are random, so 500 births per piece are pooled to keep the share steady from run to
    // run.
    const lines = act(role => Array.from({ length: 500 }, () => washing.born(role, id).wash!).flat());
    const [, all] = pieceGains(world.tables.forgetContainer, undefined, lines);
    const { hpmax, att, def } = all;
    expect(powerOf({ hpmax, att, def }) / powerOf(all)).toBeGreaterThan(0.75);
  }
});

test('a press walks on from the cursor until the purse is short, the cap reached or five rounds are done', async () => {
  const { client, gm, held } = await enter();
  const levels = async () => {
    const { seat } = await client.ask(msgSeat.CSSeatEquipStre, { seatId: 0 });
    // One digit per part in strengthening order, so the string shows how far the press walked.
    return GameConst.equip_streng_order.map(part => seat.partsDict[part].equipStre).join('');
  };
  await gm('level', 2);
  // Gives just the difference, so the purse holds exactly 130 whatever the account began with.
  await gm('give', ResourceId.Coin, 130 - held(ResourceId.Coin));
  // Six first levels at 20 each take 120 of the 130; the remaining 10 do not buy a seventh.
  expect([await levels(), held(ResourceId.Coin)]).toEqual(['11111100', 10]);
  expect(await client.codeOf(msgSeat.CSSeatEquipStre, { seatId: 0 })).toBe(ResultCode.NotEnoughItems);
  await gm('give', ResourceId.Coin, 1000);
  // The press goes on with the two parts left out: 2 at 20, then all eight again at 30, together
  // 280 of 1010, leaving 730. Player level 2 is the cap here.
  expect([await levels(), held(ResourceId.Coin)]).toEqual(['22222222', 1010 - 2 * 20 - 8 * 30]);
  expect(await client.codeOf(msgSeat.CSSeatEquipStre, { seatId: 0 })).toBe(ResultCode.AtTheLimit);
  await gm('level', 9);
  await gm('give', ResourceId.Coin, 100_000);
  // Coins and cap would allow more, but five rounds from level 2 end at 7.
  expect(await levels()).toBe('77777777');
});

test('what drops into a full bag is smelted, the weakest first', async () => {
  const { act, gm } = await enter();
  // Leaves room for just one more piece, so one of the two drops has to go.
  await gm('give', WHITE_SWORD, GameConst.equip_pack_max - 1);
  const drops = [WHITE_SWORD, BLUE_SWORD].map(id => ({ t: MaterialType.Equip, id, n: 1 }));
  const { awards, smelted } = act(role => grantOrSmelt(role, drops));
  // The white sword comes first in the list, yet the blue one is kept: strength decides and not
  // order.
  expect(awards).toEqual([drops[1]]);
  expect(smelted).toContainEqual({ t: MaterialType.Props, id: REFINE_STONE, n: 2 });
  expect(act(spareEquips)).toHaveLength(GameConst.equip_pack_max);
});

test('the fullest bag of washed and locked pieces fits its query, and can be smelted at once', async () => {
  const { client, act, gm } = await enter();
  // Gives batches of 50 until the command refuses; the caught error becomes false and ends the
  // loop.
  while (await gm('give', 140602185, 50).catch(() => false));
  act(role => {
    // Locks are written straight into the state, four per piece, so that the records grow long
    // without paying for washes.
    for (const piece of equips.all(role)) piece.washLockIdxs = [0, 1, 2, 3];
  });
  const { equips: all } = await client.ask(msgEquip.CSEquipQuery);
  // Makes sure the bag really went past its normal limit, as the query and the smelting below are
  // meant to be tried at that size.
  expect(all.length).toBeGreaterThan(GameConst.equip_pack_max + 32);
  await client.ask(msgEquip.CSEquipDecompose, { equipUids: all.map(piece => piece.uid) });
  expect(act(role => equips.all(role))).toEqual([]);
});
