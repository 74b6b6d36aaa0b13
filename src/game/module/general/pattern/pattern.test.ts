/*
 * Plays the pattern windows against a game world and checks both what the player sees and what the
 * world answers. Most cases tap through the windows with items given beforehand, and compare power
 * and spare patterns with the state at the start. Some requests are sent directly, past the
 * windows, to show that the world refuses them by itself. The first case needs no window and
 * checks the tables and rules.
 */
import { patternChest } from '@content/table/equipment/patternIds';
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { msgBag, msgPattern, msgPet, msgSeat, msgShop } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { patternTotals, tierOf } from '@/services/pattern/patternRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PatternWearer, UserOrPet } from './PatternWearer';

const { PatternMainView, PatternInfoView, PatternDecomposeView } = LocationIds.General;
const ESSENCE = { t: MaterialType.Props, id: 120000038 };

/**
 * Suit, slot and star are packed into decimal places: suit 101, slot 2, star 1 give 230101021.
 */
const id = (suit: number, slot: number, star: number) => 230000000 + suit * 1000 + slot * 10 + star;
const spare = () => ServiceCenter.patternService.getPatternByType(0, false);

/**
 * Expects the wearer's window to be open with a spare pattern in the bag. The button is tapped
 * twice in a row, so wearing has to stand up to a repeated press.
 */
async function wearFirst(game: Play) {
  await game.tap('战纹背包');
  await game.tap('PatternPackageItem#0');
  await game.doubleTap('btnPutOn');
}

test('prices, totals and tiers are the known ones', async () => {
  await play('new');
  const rows = ServiceCenter.cfgService.materialContainer;
  // The keys join star and level, and the level is the one the step starts from. Level 20
  // therefore has no price.
  const prices = {
    '1-0': [25, 1250],
    '1-19': [525, 32000],
    '3-0': [70, 3750],
    '3-19': [1575, 96000],
    '5-0': [115, 6250],
    '5-19': [2625, 160000],
    '5-20': undefined,
  };
  for (const [key, price] of Object.entries(prices))
    expect(rows.getPatternStrengDefine(key)!.cost?.map(({ n }) => n)).toEqual(price);
  expect([9, 10, 19, 20, 24].map(tierOf)).toEqual([0, 10, 10, 20, 20]);
  const life = { define: rows.getPatternDefine(id(101, 2, 1))!, stre: 0, secondPros: [] };
  const grown = { ...life, stre: 5, secondPros: [3001, 3008].map(proId => ({ proId, level: 1 })) };
  // 1440 * 1.04 is 1497.6, so the expected total is rounded up to 1498. Attack, which neither
  // pattern raises, is present as 0.
  expect(patternTotals(rows, [grown, life])).toMatchObject({
    hpmax: Math.ceil(1440 * 1.04),
    hit: 480,
    att: 0,
  });
});

test('a pattern is worn, strengthened to its top and taken off, and power follows the window', async () => {
  const game = await play('new');
  const bare = power();
  await game.gm('give', id(101, 1, 1), 1);
  await game.open(PatternMainView);
  await wearFirst(game);
  // Wearing closes the card, raises power by 310 and leaves no spare.
  expect([game.isOpen(PatternInfoView), power() - bare, spare()]).toEqual([false, 310, []]);

  await game.tap('slots#0');
  await game.tap('强化');
  await game.tap('强 化');
  // Without materials the press opens the shortage window, and no strengthening request leaves the
  // client.
  expect([game.isOpen(LocationIds.Common.PropLackView), game.sent(msgPattern.CSPatternStre)]).toEqual([
    true,
    [],
  ]);
  await game.tap('btnClose');
  await game.gm('give', ESSENCE.id, 70);
  await game.gm('give', ResourceId.Coin, 1000000);
  expect(game.read('values')).toEqual(['攻击', '100', '120', '20']);
  await game.doubleTap('强 化');
  // Of 70 essence 45 remain, the price of one level at 25: the second tap of the pair has bought
  // nothing.
  expect([game.owned(ESSENCE), power() - bare]).toEqual([45, 372]);
  await game.tap('一键强化');
  expect(game.read('PatternStrengthView/labelName')).toEqual(['破军攻纹+2']);

  await game.gm('give', ESSENCE.id, 3000);
  // Price and stock are read before the tap, because the window redraws with new costs after it.
  const [before, price] = [game.owned(ESSENCE), game.read('costsOneKey#0').at(-1)];
  await game.tap('一键强化');
  expect(price).toBe(`/${before - game.owned(ESSENCE)}`);
  await game.gm('give', ESSENCE.id, 9000);
  await game.tap('一键强化');
  const wearer = new PatternWearer(UserOrPet.User);
  const [{ stre, secondPros }] = wearer.worn;
  // At the top level there are two second properties whose own levels add up to 3.
  expect([stre, secondPros.length, secondPros[0].level + secondPros[1].level]).toEqual([20, 2, 3]);
  // The button is gone at level 20, and the power the game has gained equals what PatternWearer
  // works out.
  expect([Boolean(game.find('一键强化')), power() - bare]).toEqual([false, wearer.power]);
  await game.tap('PatternStrengthView/btnClose');
  await game.tap('卸下');
  expect([power(), spare().length]).toEqual([bare, 1]);
});

test('what the worn patterns add up to tells rates as rates', async () => {
  const game = await play('rich');
  await game.open(PatternMainView);
  const totals = game.read('totals');
  // The text reads as a flat list in which a value follows its name.
  const told = (name: string) => totals[totals.indexOf(name) + 1];
  expect([told('攻击'), told('暴击率')]).toEqual([
    expect.stringMatching(/^\+\d+$/),
    expect.stringMatching(/^\+[\d.]+%$/),
  ]);
});

test('the pets wear their own, and what is worn is neither taken nor decomposed', async () => {
  const game = await play('lv30');
  const bare = power();
  await game.gm('give', id(201, 2, 2), 1);
  // The uid is taken while the pattern is still spare; once worn, it no longer appears in this
  // list.
  const [{ uid }] = spare();
  await game.open(LocationIds.Pet.PetPatternView);
  await wearFirst(game);
  expect([power() - bare, ServiceCenter.petService.getPatternPower(), spare()]).toEqual([960, 960, []]);
  const line = NetManager.getInstance().socketClient;
  const codes: number[] = [];
  const handlers = { onError: ({ rs }: { rs: number }) => codes.push(rs) };
  // The first two requests name the pattern the pets already wear, for a seat and for decomposing.
  // The third names a uid that doesn't exist, hence the different code.
  line.request(msgSeat.CSSeatPatternPuton, { seatId: 0, patternUid: uid }, handlers);
  line.request(msgPattern.CSPatternDecompose, { patternUids: [uid] }, handlers);
  line.request(msgPet.CSPetPatternPuton, { patternUid: 987654 }, handlers);
  await game.settle();
  expect(codes).toEqual([ResultCode.ConditionNotMet, ResultCode.ConditionNotMet, ResultCode.NotFound]);
});

test('decomposing ticks by stars, and asks before it takes a fine pattern', async () => {
  const game = await play('new');
  for (const star of [1, 3, 4, 5]) await game.gm('give', id(302, 3, star), 1);
  await game.open(PatternDecomposeView);
  await game.tap('btnDecompose');
  expect(game.tips()).toEqual(['请选择需要分解的战纹']);
  await game.tap('checkThree');
  // Four patterns fill cells 0 to 3, so cell 5 is one of the empty ones and the tap must add
  // nothing to the choice.
  await game.tap('PatternPackageItem#5');
  await game.tap('btnDecompose');
  // The rule took the patterns of one and three stars without a question, which leaves two of 600.
  expect([game.owned(ESSENCE), game.read('labelCount')]).toEqual([100, ['2/600']]);
  await game.tap('PatternPackageItem#0');
  await game.tap('btnDecompose');
  // Cancelling keeps both patterns and the tick too: the next press asks again without another tap
  // on the cell.
  await game.tap('取消');
  expect(spare()).toHaveLength(2);
  await game.tap('btnDecompose');
  await game.tap('确定');
  expect(spare().map(({ define }) => define.cfgData.star)).toEqual([4]);
});

test('a pattern spared from decomposing is ticked by no rule', async () => {
  const game = await play('new');
  await game.gm('give', id(302, 3, 3), 2);
  await game.open(PatternDecomposeView);
  await game.tap('checkThree');
  const [spared] = spare();
  await game.tap('PatternPackageItem#0');
  // The first tap turns the rule off and the second on again, which would tick the spared pattern
  // if its uid weren't remembered.
  for (let taps = 0; taps < 2; taps++) await game.tap('checkThree');
  await game.tap('btnDecompose');
  expect(spare()).toEqual([spared]);
});

test('a chest from the discount shop gives the chosen pattern, which the world leaves alone before its gate', async () => {
  const game = await play('rich');
  const offer = ServiceCenter.cfgService.shopContainer
    .getDiscountShops()
    .find(row => row.goodsDefine.cfgData.goods.id === patternChest(5))!;
  await NetManager.asyncRequest(msgShop.CSDiscountshopBuy, { goodsId: offer.shopId, num: 1 });
  await NetManager.asyncRequest(msgBag.CSBagGift, { giftId: patternChest(5), num: 1, selectKey: 14 });
  // The chosen pattern is recognised by its table id, here 230201025.
  const { uid: patternUid } = spare().find(({ define }) => define.cfgData.id === id(201, 2, 5))!;
  await game.gm('task', 40);
  // Each refusal is caught and turned into its code, so Promise.all resolves and the codes can be
  // compared.
  const refusals = [
    NetManager.asyncRequest(msgSeat.CSSeatPatternPuton, { seatId: 1, patternUid }),
    NetManager.asyncRequest(msgPattern.CSPatternStre, { patternUid }),
  ].map(request => request.catch(error => error.rs));
  expect(await Promise.all(refusals)).toEqual([ResultCode.NotOpen, ResultCode.NotOpen]);
});
