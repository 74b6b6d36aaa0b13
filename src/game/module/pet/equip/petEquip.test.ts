/*
 * Plays strengthening, advancing and washing through the pet window and compares what it shows
 * with the levels, power and bag of the services. openWith prepares the bag and the worn pieces
 * before the window opens, so a test starts from a known state. Several tests act inside
 * beforeAnswers, while a request is still open, to check that a late answer does not undo what the
 * player has done since.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { MaterialType, PetEquipPart, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { pointer } from '@/engine';
import { msgPet } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, Forge, Pet } = LocationIds;
const { Helmet, Armour, Weapon, Necklace } = PetEquipPart;
const COINS = { t: MaterialType.Resource, id: ResourceId.Coin };
const STONES = { t: MaterialType.Props, id: ResourceId.Wash };
const WALK_MS = 900;
const LONG_FRAME_MS = 300;
const LIFE_JEWEL = 150001003;
/**
 * Each part adds 10000 to the id and each star 1000, so part 1 without a star is 170510030 and
 * part 3 with one star is 170531030.
 */
const orange = (part: number, star = 0) => 170500030 + 10_000 * part + 1000 * star;

const equips = () => ServiceCenter.petEquipService;
const levels = () => [Helmet, Armour, Weapon, Necklace].map(part => equips().getEquipPart(part)?.equipStre);
/**
 * Collects one label from the first two property lines into a flat list, such as '+13' and '+5'.
 */
const column = (game: Play, name: string) =>
  [0, 1].flatMap(line => game.read(`strengthenRows/lines#${line}/${name}`));

async function openWith(gifts: Record<number, number> = {}, wears: number[] = []) {
  const game = await play('lv30');
  for (const [id, count] of Object.entries(gifts)) await game.gm('give', id, count);
  // Any copy will do, so the first one with the id is put on.
  for (const id of wears) equips().putOnPetEquip(uidsOf(id)[0]);
  await game.open(Pet.PetMainView);
  await game.tap('装备');
  return game;
}

/**
 * Worn pieces are in this list too, which is why tests that look for a spare filter out the worn
 * uid.
 */
function uidsOf(id: number): number[] {
  return equips()
    .getUserMaterials()
    .flatMap(piece => (piece.materialId === id ? piece.uid : []));
}

test('a piece, its strengthening and its jewel add what they show, and a bare part adds nothing', async () => {
  const game = await openWith({ [LIFE_JEWEL]: 1 });
  const bare = power();
  expect([game.read('labelPieceName'), column(game, 'labelNext')]).toEqual([['未装备'], ['+13', '+5']]);
  // The button takes quick taps as one press, so two taps leave each part at level 1 and not at 2.
  await game.doubleTap('btnStrengthen');
  await game.pass(200);
  // The levels have risen but no piece is worn, so the power has to stay at the bare value.
  expect([levels(), power()]).toEqual([[1, 1, 1, 1], bare]);
  await game.pass(WALK_MS, LONG_FRAME_MS);
  expect(equips().getSelectPart()).toBe(Helmet);

  await game.tap('slots#0');
  await game.tap('list/button');
  const { wear } = equips().getWornPiece(Helmet)!.define.cfgData;
  // Once a helmet is worn, the level gained earlier starts to count: the piece itself plus 13 life
  // and 5 defence.
  expect(power()).toBe(bare + wear + powerOf({ hpmax: 13, def: 5 }));
  // Taken before the press, because what was shown as next has to be shown as now afterwards. At
  // level 2 that is 26 life and 10 defence, twice the first level.
  const preview = column(game, 'labelNext');
  await game.tap('btnStrengthen');
  await game.pass(WALK_MS, LONG_FRAME_MS);
  expect([column(game, 'labelNow'), power()]).toEqual([
    preview,
    bare + wear + powerOf({ hpmax: 26, def: 10 }),
  ]);

  const unset = power();
  await game.tap('宝石');
  await game.tap('btnOneKey');
  // The life that the hole promises has to equal the power gained by setting the jewel.
  expect(game.read('holes#0').at(-1)).toBe(`生命+${power() - unset}`);
  await game.tap('holes#1');
  expect(game.tips().at(-1)).toBe('达到VIP10开启');
  await game.tap('holes#0');
  expect(game.isOpen(Forge.ForgeJewelInfoView)).toBe(true);
});

test('strengthening stops with the coins and at the level of the player', async () => {
  const game = await openWith();
  // Gives just the difference, so the purse holds exactly 310 whatever the saved game started
  // with.
  await game.gm('give', COINS.id, 310 - game.owned(COINS));
  expect(game.read('strengthenCost')).toEqual(['310', '/300']);
  await game.tap('btnStrengthen');
  // A part costs 150 at this level, so 300 coins raise two parts and the remaining 10 are too few
  // for a third, which also keeps the red dot off.
  expect([levels(), game.owned(COINS), equips().checkPetEquipStrengRed()]).toEqual([[1, 1, 0, 0], 10, false]);
  await game.pass(WALK_MS, LONG_FRAME_MS);
  // With the 10 left over this makes 150, the price of exactly one more part.
  await game.gm('give', COINS.id, 140);
  await game.tap('btnStrengthen');
  expect([levels(), game.owned(COINS)]).toEqual([[1, 1, 1, 0], 0]);
  await game.gm('give', COINS.id, 10_000_000);
  // The player is at level 30, so 31 presses go past the cap and have to leave the levels at 30.
  // The service is called directly, which avoids the button's guard against quick taps.
  for (let taps = 0; taps < 31; taps++) {
    equips().petEquipStreng();
    await game.settle();
  }
  expect([levels(), equips().checkPetEquipStrengRed()]).toEqual([[30, 30, 30, 30], false]);
});

test('an advance uses up just the chosen spares, and the piece keeps its place and its lines', async () => {
  const game = await openWith({ [orange(Helmet)]: 2, [orange(Armour, 1)]: 1 }, [orange(Helmet)]);
  const { uid, wash } = equips().getWornPiece(Helmet)!;
  // The spare helmet fills one demand, but the armour already has a star and does not serve for
  // the other. A weapon without a star does, so the red dot comes on after the next gift.
  expect(equips().checkPetEquipPartJinjieRed(Helmet)).toBe(false);
  await game.gm('give', orange(Weapon), 1);
  expect(equips().checkPetEquipPartJinjieRed(Helmet)).toBe(true);
  await game.tap('进阶');
  await game.tap('btnAdvance');
  // The first slot fills itself with the spare helmet, while the second waits for the player's
  // choice, so advancing is refused.
  expect([game.read('costSlots#0'), game.read('costSlots#1'), game.tips().at(-1)]).toEqual([
    ['1/1'],
    ['0/1'],
    '进阶材料不足!',
  ]);
  await game.tap('costSlots#1');
  await game.tap('btnOk');
  // Confirming without a pick is refused, and there is no third cell because the starred armour is
  // not offered.
  expect([game.tips().at(-1), game.find('PetEquipJinJieSelectItem#2')]).toEqual([
    '请选择足够的进阶消耗装备',
    undefined,
  ]);
  await game.tap('PetEquipJinJieSelectItem#1');
  await game.tap('btnOk');
  await game.doubleTap('btnAdvance');
  const risen = equips().getWornPiece(Helmet)!;
  // The piece is changed in place: the uid stays, the id gains a star, and a third wash line joins
  // the two that were there before.
  expect([risen.uid, risen.materialId, risen.wash.length, risen.wash.slice(0, 2)]).toEqual([
    uid,
    orange(Helmet, 1),
    3,
    wash,
  ]);
  // The chosen helmet and weapon are used up, and the starred armour is left.
  expect([orange(Helmet), orange(Weapon), orange(Armour, 1)].map(id => uidsOf(id).length)).toEqual([0, 0, 1]);
  await game.tap('slots#0');
  expect(game.isOpen(Common.CommonEquipInfoView)).toBe(true);
});

test('a late answer about another part puts no fodder back that was spared', async () => {
  const gifts = { [orange(Helmet)]: 3, [orange(Weapon)]: 1, [orange(Necklace)]: 1 };
  const game = await openWith(gifts, [orange(Helmet)]);
  const { uid } = equips().getWornPiece(Helmet)!;
  // The first spare is the one that the slot would take by itself, so its survival shows that the
  // player's choice was kept.
  const [spared] = uidsOf(orange(Helmet)).filter(other => other !== uid);
  await game.tap('进阶');
  // The necklace request is still open while the first slot is changed from the first spare to the
  // second. Its answer updates the bag, and refilling the slot then would spend the spared helmet.
  await game.beforeAnswers(async () => {
    void equips().putOnPetEquip(uidsOf(orange(Necklace))[0]);
    await game.tap('costSlots#0');
    for (const cell of [0, 1]) await game.tap(`PetEquipJinJieSelectItem#${cell}`);
    await game.tap('btnOk');
  });
  await game.tap('costSlots#1');
  await game.tap('PetEquipJinJieSelectItem#1');
  await game.tap('btnOk');
  await game.tap('btnAdvance');
  expect([equips().getWornPiece(Helmet)!.materialId, uidsOf(orange(Helmet))]).toEqual([
    orange(Helmet, 1),
    [spared],
  ]);
});

test('a piece that was taken out of a slot is put into none by the next advance, which the others fill', async () => {
  const game = await openWith({ [orange(Helmet)]: 5, [orange(Weapon)]: 2 }, [orange(Helmet)]);
  const { uid } = equips().getWornPiece(Helmet)!;
  // Of the four helmets in the bag this is the one taken out of the slot, and it has to outlast
  // two advances.
  const [spared] = uidsOf(orange(Helmet)).filter(other => other !== uid);
  await game.tap('进阶');
  await game.tap('costSlots#0');
  await game.tap('PetEquipJinJieSelectItem#1');
  await game.tap('btnOk');
  // Three helmets are left for the second slot at first, in cells 0 to 2, so the weapon is in cell
  // 3. The first advance spends one helmet and the next needs two, which leaves just the spared
  // one in cell 0 and the weapon in cell 1.
  for (const [filled, firstWeapon] of [
    ['1/1', 3],
    ['2/2', 1],
  ]) {
    expect(game.read('costSlots#0')).toEqual([filled]);
    await game.tap('costSlots#1');
    await game.tap(`PetEquipJinJieSelectItem#${firstWeapon}`);
    await game.tap('btnOk');
    await game.tap('btnAdvance');
  }
  expect([equips().getWornPiece(Helmet)!.materialId, uidsOf(orange(Helmet))]).toEqual([
    orange(Helmet, 2),
    [spared],
  ]);
});

test('a slot takes in the fodder that comes while it is short', async () => {
  // A helmet with one star asks for two plain ones, so a single spare leaves the slot at 1/2.
  const game = await openWith({ [orange(Helmet, 1)]: 1, [orange(Helmet)]: 1 }, [orange(Helmet, 1)]);
  await game.tap('进阶');
  const before = game.read('costSlots#0');
  await game.gm('give', orange(Helmet), 1);
  // The gift alone brings the slot to 2/2, without a tap on it.
  expect([before, game.read('costSlots#0')]).toEqual([['1/2'], ['2/2']]);
});

test('pieces picked for an advance that has come meanwhile are let go', async () => {
  const worn = orange(Helmet, 2);
  const game = await openWith({ [worn]: 1, [orange(Helmet)]: 5, [orange(Weapon)]: 2 }, [worn]);
  await game.tap('进阶');
  for (const slot of [1, 2]) {
    await game.tap(`costSlots#${slot}`);
    await game.tap('PetEquipJinJieSelectItem#0');
    await game.tap('btnOk');
  }
  // The selection window opens while the advance is still unanswered, so its choice belongs to a
  // step that is over by the time it is confirmed.
  await game.beforeAnswers(async () => {
    await game.tap('btnAdvance');
    await game.tap('costSlots#0');
  });
  await game.tap('btnOk');
  // The worn id is gone because the piece has risen, and confirming the outdated choice just
  // closes the window.
  expect([uidsOf(worn), game.isOpen(Pet.PetEquipJinJieSelectView)]).toEqual([[], false]);
});

test.for(['before', 'after'])(
  'a wash that is tapped %s the answer to a strengthening is left to be saved',
  async time => {
    const game = await openWith({ [orange(Necklace)]: 1, [STONES.id]: 100 }, [orange(Necklace)]);
    const wash = async () => {
      await game.tap('洗炼');
      await game.tap('washPanel/btnWash');
    };
    await game.tap('slots#1');
    // Strengthening changes the selected part as time passes, so a wash begun before or after its
    // answer has to hold the selection on the necklace until the roll is dealt with.
    await game.beforeAnswers(async () => {
      await game.tap('btnStrengthen');
      if (time === 'before') await wash();
    });
    await game.pass(400);
    if (time === 'after') await wash();
    await game.pass(WALK_MS, LONG_FRAME_MS);
    expect([equips().getSelectPart(), Boolean(game.find('btnKeep'))]).toEqual([Necklace, true]);
  },
);

test('a roll counts once it is saved, and never shows beside another piece', async () => {
  const pieces = [orange(Helmet), orange(Necklace)];
  const game = await openWith({ [pieces[0]]: 1, [pieces[1]]: 1, [STONES.id]: 100 }, pieces);
  const [helmet, necklace] = [Helmet, Necklace].map(part => equips().getWornPiece(part)!);
  // Reads the helmet's lines afresh at each call, so it follows the saved lines and not a pending
  // roll.
  const worth = () =>
    helmet.wash.reduce((sum, line) => sum + powerOf({ [helmet.washRowOf(line)!.prop]: line.val }), 0);
  // The power without the wash lines is kept apart, so later checks can add whatever the lines are
  // worth by then.
  const [rest, stones, locked] = [power() - worth(), game.owned(STONES), helmet.wash[1]];
  await game.tap('洗炼');
  await game.tap('washPanel/btnLock#1');
  await game.tap('washPanel/btnWash');
  await game.pass(600);
  // One wash with one locked line takes 8 stones, and the power still matches the old lines
  // because the roll has not been saved.
  expect([stones - game.owned(STONES), power()]).toEqual([8, rest + worth()]);
  await game.doubleTap('washPanel/btnWashAgain', 'washPanel/btnKeep');
  await game.pass(600);
  // The second of the two quick taps lands on the keep button and must not save a roll that the
  // player has not seen.
  expect(game.sent(msgPet.CSPetequipWashSave)).toEqual([]);
  const rolled = game.read('rolledLines#0');
  await game.tap('btnKeep');
  // Saving moves the rolled line to the piece, leaves the locked line as it was and brings the
  // power in step.
  expect([game.read('ownLines#0'), helmet.wash[1], helmet.washLockIdxs, power()]).toEqual([
    rolled,
    locked,
    [1],
    rest + worth(),
  ]);
  await game.tap('washPanel/btnLock#0');
  await game.tap('washPanel/btnWash');
  await game.tap('btnKeep');
  expect(helmet.washLockIdxs).toEqual([]);

  // Tapped without waiting, so the wash is still unanswered when the other piece is chosen and its
  // roll arrives beside the wrong one.
  pointer.tap(game.find('washPanel/btnWash')!);
  await game.tap('slots#1');
  expect(game.find('btnKeep')).toBeUndefined();
  const save = NetManager.asyncRequest(msgPet.CSPetequipWashSave, { petequipUid: necklace.uid });
  // The rejection gets its handler before the game settles, so it cannot surface as unhandled. The
  // necklace has no roll, hence the refusal to save.
  await Promise.all([expect(save).rejects.toMatchObject({ rs: ResultCode.ConditionNotMet }), game.settle()]);
});
