/*
 * Plays the jewel windows and services against a simulated world, from setting a jewel and merging
 * it to the one key that fills all holes. Most sums rest on two rules that the expected numbers
 * show: three jewels make one of the next level, and a missing jewel of level 1 costs 30 ingots.
 * Several tests act before an earlier answer is in, to prove that nothing is paid twice or
 * overwritten. The last one skips the windows and sends the world requests that it must refuse.
 */
import { type Play, play, power } from '@test/support/play';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ForgeType } from '@/core/const/equipment/forge';
import { JewelComposeFrom, JewelOpenFrom } from '@/core/const/equipment/jewel';
import { EquipPart, MaterialType, PetEquipPart, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { msgPet, msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { ForgeMainView, ForgeJewelChangeView, ForgeJewelInfoView, ForgeJewelUpgradeView } = LocationIds.Forge;
const { ForgeCompose, PackCompose, PetCompose } = JewelComposeFrom;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };

const life = (level: number) => 150001000 + level;
const attack = (level: number) => 150002000 + level;
/**
 * The attack jewels in the bag as counts of levels 1, 2 and 3, so [0, 1, 0] is a single one of
 * level 2.
 */
const attackBag = (game: Play) =>
  [1, 2, 3].map(level => game.owned({ t: MaterialType.Jewel, id: attack(level) }));
const openForge = (game: Play) => game.open(ForgeMainView, { tab: ForgeType.EquipJewel });

/**
 * Fixes the roll that decides whether a merge yields a second jewel: 0.5 gives none, while 0 does
 * so for low levels.
 */
const luck = (roll: number) => vi.spyOn(Math, 'random').mockReturnValue(roll);
// Vitest runs a function returned from `beforeEach` as a cleanup, and a spy is a function, so
// `void` keeps it from being returned.
beforeEach(() => void luck(0.5));
afterEach(() => void vi.mocked(Math.random).mockRestore());

test('a jewel is bought for, set, upgraded and taken out, and power follows what was shown', async () => {
  const game = await play('new');
  const bare = power();
  await openForge(game);
  await game.tap('一键镶嵌');
  await game.tap('holes#1');
  expect([game.tips(), game.read('holes#1')]).toEqual([['背包里没有宝石'], ['达到VIP10开启', '生命宝石']]);
  await game.tap('holes#0');
  expect(game.isOpen(LocationIds.Common.PropLackView)).toBe(true);
  await game.tap('btnClose');

  await game.gm('give', attack(1), 2);
  await game.pass(1000);
  // Two jewels are in the bag, but only hole 0 is open, so only it gets a dot.
  expect([0, 1].map(hole => Boolean(game.find(`holes#${hole}/imageRed`)))).toEqual([true, false]);
  await game.tap('holes#0');
  await game.tap('button');
  expect([game.read('holes#0'), power() - bare]).toEqual([['1级', '1级攻击宝石', '攻击+50'], 155]);

  await game.tap('holes#0');
  await game.tap('btnUpgrade');
  // The hole holds one jewel and the bag another, so one of the three is missing and costs 30.
  expect([game.read('values'), game.read('cost')]).toEqual([['攻击', '50', '100', '50'], ['30']]);
  await game.tap('checkAutoBuy');
  // The second tap comes at once and must not pay again: 100 ingots become 70, and the jewel rises
  // by one level only.
  await game.doubleTap('btnUpgrade');
  expect([game.owned(INGOTS), attackBag(game), power() - bare]).toEqual([70, [0, 0, 0], 310]);
  expect([game.read('values')[1], game.read('holes#0')[1]]).toEqual(['100', '2级攻击宝石']);

  await game.tap('ForgeJewelUpgradeView/btnClose');
  await game.tap('holes#0');
  await game.tap('卸下');
  // The upgraded jewel returns to the bag as level 2, and power falls back to exactly what it was
  // before.
  expect([game.read('holes#0'), attackBag(game), power()]).toEqual([['可镶嵌', '攻击宝石'], [0, 1, 0], bare]);
});

// In the first row one of three jewels is there, so two are bought for 60. In the second the hole
// needs two more of level 2, worth six of level 1; two are there and four cost 120. In the fourth,
// three merges need nine jewels, of which the hole gives one and the bag eight. In the last, three
// of level 1 complete the level 2 jewels, which make the one of level 3 that was missing.
test.each([
  // The bag by level, before and after.
  { level: 1, origin: PackCompose, count: 1, bag: [1, 0, 0], price: 60, left: [0, 1, 0] },
  { level: 2, origin: ForgeCompose, count: 1, bag: [2, 0, 0], price: 120, left: [0, 0, 0] },
  { level: 2, origin: ForgeCompose, count: 1, bag: [4, 0, 0], price: 90, left: [1, 0, 0] },
  { level: 1, origin: ForgeCompose, count: 3, bag: [9, 0, 0], price: 0, left: [1, 2, 0] },
  { level: 3, origin: ForgeCompose, count: 1, bag: [7, 2, 1], price: 0, left: [4, 0, 0] },
])(
  'merging charges what it shows and uses up no more: %j',
  async ({ level, origin, count, bag, price, left }) => {
    const game = await play('new');
    // A new game starts with 100 ingots, so this makes the 1000 from which the spending is
    // reckoned below.
    await game.gm('give', INGOTS.id, 900);
    if (origin === ForgeCompose) {
      await game.gm('give', attack(level), 1);
      ServiceCenter.jewelService.seatJewelPutOn(0, EquipPart.Necklace, 0, attack(level));
    }
    for (const [index, n] of bag.entries()) if (n) await game.gm('give', attack(index + 1), n);
    // The dot promises an upgrade that the bag can pay for alone, so it must be dark wherever
    // ingots are needed.
    expect(ServiceCenter.jewelService.checkJewelUpgradeRed(attack(level), origin)).toBe(price === 0);
    await game.open(ForgeJewelUpgradeView, { jewelId: attack(level), composeType: origin });
    await game.tap('subOneImage');
    for (let step = 1; step < count; step++) await game.tap('addOneImage');
    expect(game.read('cost')).toEqual([String(price)]);
    await game.tap('btnUpgrade');
    // A merge without a price goes through at once; only one that costs ingots asks for consent.
    if (price) await game.tap('确定');
    expect([1000 - game.owned(INGOTS), attackBag(game), game.read('buyNumLabel')]).toEqual([
      price,
      left,
      ['1'],
    ]);
  },
);

test('no price is asked or paid for a jewel that is still being raised', async () => {
  const game = await play('new');
  await game.gm('give', INGOTS.id, 900);
  await game.gm('give', attack(1), 1);
  await ServiceCenter.jewelService.seatJewelPutOn(0, EquipPart.Necklace, 0, attack(1));
  await game.open(ForgeJewelUpgradeView, { jewelId: attack(1) });
  await game.tap('btnUpgrade');
  // The upgrade button is tapped again right after consent, while the first merge is still under
  // way.
  await game.doubleTap('确定', 'btnUpgrade');
  // Only the first merge is paid, and no second question is open. The new price is for level 2
  // with an empty bag: two jewels worth three each, so 6 * 30 = 180.
  expect([1000 - game.owned(INGOTS), game.read('cost'), game.find('确定')]).toEqual([60, ['180'], undefined]);
});

// A level 5 jewel is worth 81 of level 1, so the two that the ring lacks cost 2 * 81 * 30 = 4860.
// In the second row the weapon has meanwhile risen and its price has gone from 60 to 180. The
// player had agreed to the old one, so the second consent buys nothing and 60 remains all that is
// paid.
test.each([
  { next: 'another', part: EquipPart.Ring, level: 5, price: 4860, paid: 60 + 4860 },
  { next: 'the same', part: EquipPart.Weapon, level: 1, price: 180, paid: 60 },
])(
  'the late answer about a raised jewel lets $next cost what was agreed',
  async ({ part, level, price, paid }) => {
    const game = await play('new');
    const { jewelService } = ServiceCenter;
    await game.gm('give', INGOTS.id, 9900);
    for (const [part, level] of [
      [EquipPart.Weapon, 1],
      [EquipPart.Ring, 5],
    ]) {
      await game.gm('give', attack(level), 1);
      await jewelService.seatJewelPutOn(0, part, 0, attack(level));
    }
    const openUpgrade = async (part: EquipPart, level: number) => {
      jewelService.setPartId(part);
      await game.open(ForgeJewelUpgradeView, { jewelId: attack(level) });
      await game.tap('btnUpgrade');
    };
    await openUpgrade(EquipPart.Weapon, 1);
    // The window is closed and opened again before the first merge is answered, so that answer
    // arrives while another question is on screen.
    await game.beforeAnswers(async () => {
      await game.tap('确定');
      await game.tap('btnClose');
      await openUpgrade(part, level);
    });
    expect(game.read('cost')).toEqual([String(price)]);
    await game.tap('确定');
    expect(10_000 - game.owned(INGOTS)).toBe(paid);
  },
);

test('on a slow line a second hole is filled as well as the first', async () => {
  const game = await play('new');
  const [jewels, parts] = [ServiceCenter.jewelService, [EquipPart.Weapon, EquipPart.Ring]];
  await game.gm('give', attack(1), 2);
  // Neither request waits for the other, so each answer has to add its own jewel without undoing
  // the other's.
  await Promise.all(parts.map(part => jewels.seatJewelPutOn(0, part, 0, attack(1))));
  const seat = ServiceCenter.battleListService.getFighterInfoByIndex(0)!;
  expect(parts.map(part => seat.getEquipPartInfo(part).jewelDict[0])).toEqual([attack(1), attack(1)]);
});

test('one bag pays for seats and pets: no merge is sent while another may be using up its jewels', async () => {
  const game = await play('new');
  const { jewelService, petService } = ServiceCenter;
  await game.gm('give', attack(1), 4);
  await jewelService.seatJewelPutOn(0, EquipPart.Weapon, 0, attack(1));
  await petService.petEquipJewelPuton(0, PetEquipPart.Weapon, attack(1));
  // After both holes are filled two jewels are left, enough for one merge. If the second were sent
  // as well, it would have to buy its jewels, and the ingots would no longer be 100.
  void jewelService.seatJewelCompose(true, 1, 0, EquipPart.Weapon, 0);
  void petService.petEquipJewelCompose(true, 1, PetEquipPart.Weapon, 0);
  await game.settle();
  expect([game.owned(INGOTS), attackBag(game)]).toEqual([100, [0, 0, 0]]);
});

test('only low jewels crit, and making the top one closes the window', async () => {
  const game = await play('rich');
  luck(0);
  // With the luckiest roll level 7 yields two jewels, but level 9 just one. That one is of the top
  // level, so the upgrade window has nothing more to offer and closes.
  for (const [level, made] of [
    [7, 2],
    [9, 1],
  ]) {
    const next = { t: MaterialType.Jewel, id: life(level + 1) };
    const before = game.owned(next);
    await game.open(ForgeJewelInfoView, { jewelId: life(level), composeType: PackCompose });
    expect(game.read('boxButtons')).toEqual(['升级']);
    await game.tap('btnUpgrade');
    await game.tap('btnUpgrade');
    expect([game.owned(next) - before, game.isOpen(ForgeJewelUpgradeView)]).toEqual([made, level < 9]);
    if (level < 9) await game.tap('btnClose');
  }
  expect(game.tips()).toContain('已满级');
});

test('one key gives every open hole the best of its kind and hands the replaced ones on', async () => {
  const game = await play('new');
  const jewels = ServiceCenter.jewelService;
  const set = (part: EquipPart) =>
    ServiceCenter.battleListService.getFighterInfoByIndex(0)!.getEquipPartInfo(part).jewelDict;
  await game.gm('give', attack(1), 1);
  await openForge(game);
  await game.tap('一键镶嵌');
  await game.gm('give', attack(3), 1);
  expect(jewels.checkForgeJewelOnkeyPutRedInfo()).toBe(true);
  await game.tap('一键镶嵌');
  // The new level 3 jewel goes to the weapon, and the level 1 jewel that it replaces moves on to
  // the ring instead of staying in the bag.
  expect([set(EquipPart.Weapon), set(EquipPart.Ring)]).toEqual([{ 0: attack(3) }, { 0: attack(1) }]);
  expect([jewels.checkForgeJewelRedInfo(), jewels.checkForgeJewelOnkeyPutRedInfo()]).toEqual([false, false]);
});

test('one key pressed for a second wearer on a slow line fills his holes too', async () => {
  const game = await play('lv30');
  await game.gm('give', attack(1), 99);
  await openForge(game);
  // Two wearers and the pets all ask before any answer is in, and each must still get jewels.
  await game.beforeAnswers(async () => {
    await game.tap('一键镶嵌');
    await game.tap('heads#1');
    await game.tap('一键镶嵌');
    void ServiceCenter.petService.petEquipJewelPuton();
  });
  const ofSeat = (seat: number) =>
    ServiceCenter.battleListService.getFighterInfoByIndex(seat)!.getEquipPartInfo(EquipPart.Weapon);
  const worn = [ofSeat(0), ofSeat(1), ServiceCenter.petService.partsDict[PetEquipPart.Weapon]];
  expect(worn.map(({ jewelDict }) => jewelDict[0])).toEqual(Array(3).fill(attack(1)));
});

test('quick taps raise a jewel as far as the bag reaches with the box ticked, too', async () => {
  const game = await play('new');
  await game.gm('give', attack(1), 1);
  ServiceCenter.jewelService.seatJewelPutOn(0, EquipPart.Necklace, 0, attack(1));
  // Two of each level are just what the hole needs to climb from 1 to 4, as it supplies the third
  // jewel each time. The next step would cost 2 * 27 * 30 = 1620 ingots, far more than the 100 at
  // hand, so buying can't carry it further.
  for (const level of [1, 2, 3]) await game.gm('give', attack(level), 2);
  await game.open(ForgeJewelUpgradeView, { jewelId: attack(1), composeType: ForgeCompose });
  await game.tap('checkAutoBuy');
  await game.tapHastily('btnUpgrade');
  expect([attackBag(game), game.owned(INGOTS)]).toEqual([[0, 0, 0], 100]);
});

test('one key that finds nothing better says so, and what the lit dots are for', async () => {
  const game = await play('new');
  await game.gm('give', attack(1), 4);
  await openForge(game);
  // Hasty taps fill the holes, and none of them may claim meanwhile that there is nothing better.
  await game.tapHastily('btnOneKey');
  const told = [game.tips()];
  for (const press of [1, 2, 3]) {
    // Nine life jewels fill the holes of their kind at the second press and leave enough for a
    // merge. That is why the third press also mentions upgrading, which the first did not.
    if (press === 2) await game.gm('give', life(1), 9);
    const before = game.tips().length;
    await game.tap('btnOneKey');
    told.push(game.tips().slice(before));
  }
  expect(told).toEqual([[], ['没有更好的宝石可镶嵌'], [], ['没有更好的宝石可镶嵌，点击已镶嵌的宝石可升级']]);
});

test('the shared windows act on the chosen hole of the pets', async () => {
  const game = await play('new');
  const { petService, petEquipService } = ServiceCenter;
  const held = () => petService.partsDict[PetEquipPart.Weapon].jewelDict;
  await game.gm('give', attack(1), 3);
  // `chosenHole` reads the part from this service, so it has to be selected before a shared window
  // acts for the pets.
  petEquipService.selectPart(PetEquipPart.Weapon);
  expect([0, 1].map(hole => petService.checkPetJewelItemPutOnRed(PetEquipPart.Weapon, hole))).toEqual([
    true,
    false,
  ]);
  await game.open(ForgeJewelChangeView, { jewelStype: 2, openType: JewelOpenFrom.PetOpen });
  await game.tap('button');
  expect([held(), petService.checkPetJewelUpgradeRed(PetEquipPart.Weapon, 0)]).toEqual([
    { 0: attack(1) },
    true,
  ]);
  await game.open(ForgeJewelUpgradeView, { jewelId: attack(1), composeType: PetCompose });
  await game.tap('btnUpgrade');
  expect([held(), game.read('values')[1]]).toEqual([{ 0: attack(2) }, '100']);
  await game.open(ForgeJewelInfoView, { jewelId: attack(2), composeType: PetCompose });
  await game.tap('卸下');
  expect([held(), attackBag(game)]).toEqual([{}, [0, 1, 0]]);
});

test('the world refuses what no window would ask', async () => {
  const game = await play('new');
  await game.gm('give', attack(1), 1);
  // A request for an open hole, from which the cases below depart in one field at a time.
  const weapon = { seatId: 0, partsId: EquipPart.Weapon, jewelIdx: 0 };
  const putOn = (fields: object) =>
    NetManager.asyncRequest(msgSeat.CSSeatJewelPutOn, { ...weapon, jewelId: attack(1), ...fields });
  // Without a hole, `jewelId` names the jewel to be made and not the one used up. Asking for level
  // 2 thus fails for want of jewels, as the bag holds one of level 1.
  const merge = (fields: object) =>
    NetManager.asyncRequest(msgSeat.CSSeatJewelCompose, { num: 1, ...fields });
  const cases: [() => Promise<unknown>, ResultCode][] = [
    [() => putOn({ jewelIdx: 1 }), ResultCode.NotOpen],
    [() => putOn({ jewelIdx: 3 }), ResultCode.BadRequest],
    [() => putOn({ seatId: 1 }), ResultCode.NotFound],
    [() => putOn({ partsId: EquipPart.Helmet }), ResultCode.ConditionNotMet],
    [() => putOn({ jewelId: attack(2) }), ResultCode.NotEnoughItems],
    [
      () => NetManager.asyncRequest(msgPet.CSPetequipJewelTakeoff, { partsId: 1, jewelIdx: 0 }),
      ResultCode.NotFound,
    ],
    [() => merge(weapon), ResultCode.NotFound],
    [() => merge({ jewelId: attack(1) }), ResultCode.NotFound],
    [() => merge({ jewelId: attack(2) }), ResultCode.NotEnoughItems],
    [() => merge({ jewelId: attack(2), isBuy: true, num: -1 }), ResultCode.BadRequest],
    [() => merge({ jewelId: attack(9), isBuy: true }), ResultCode.NotEnoughItems],
  ];
  for (const [ask, rs] of cases) await expect(ask()).rejects.toMatchObject({ rs });
  // A refusal must cost nothing: the jewel and all 100 ingots are still there after every case.
  expect([attackBag(game), game.owned(INGOTS)]).toEqual([[1, 0, 0], 100]);
});
