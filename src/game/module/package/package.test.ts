/*
 * Plays the bag from the player's side: smelting, counted use, the views of single items, market
 * lots, and the prompt that offers new gifts. The tests give items by command, tap buttons by name
 * or caption, and check what is shown, owned and sent to the server. Switches of the test world
 * refuse or withhold answers, and game time is moved on by hand, so that late answers and
 * countdowns can be placed exactly.
 */
import { equipId } from '@content/table/equipment/equipParts';
import { rideBox } from '@content/table/lineup/rides';
import { duel, showBattle } from '@test/support/battles';
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { GiftKind } from '@/config/rows/item';
import { GameConst } from '@/core/const/GameConst';
import { EquipPart, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { pointer } from '@/engine';
import { ViewUtil } from '@/game/view/ViewUtil';
import { msgBag, msgEquip } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { bagItems, spareEquipment } from '@/services/bag/contents';
import { goodsOf } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { openOwned } from './openOwned';
import { PackageMainScript } from './PackageMainScript';

const { Common, Equip, Forge, Package } = LocationIds;
const COIN_BAG = 130100002;
const INGOT_BOX = 130100003;
const CHOICE_BOX = 130100006;
const FRAGMENT = 120500013;
const PET_PIECE = 170512030;
const LOT = 210100002;
/**
 * Three minutes, for the test that walks through the item tables.
 */
const LONG = { timeout: 180_000 };

const helmet = (qual: Quality, wearLv = 10) => equipId(qual, EquipPart.Helmet, wearLv);

/**
 * Both helpers read the list at the time of the call, so they stay right after redraws.
 */
async function openBag(game: Play) {
  const bag = (await game.open(Package.PackageMainView))!.getComponent(PackageMainScript)!;
  return {
    tapCell: (index: number) => game.tap(bag.cells.getItemByIndex(index)!),
    ticked: () => bag.cells.getSelectedDatas().map(piece => piece!.materialId),
  };
}

/** The prompts that gains bring are sent away. */
async function give(game: Play, ...gains: [id: number, n: number][]): Promise<void> {
  // Everything is given first and the prompts declined afterwards, in a loop, as declining one may
  // not be the end of them.
  for (const [id, n] of gains) await game.gm('give', id, n);
  while (game.find('btnDecline')) await game.tap('btnDecline');
}

test('the way to smelting is grey until it is open', async () => {
  const game = await play('new');
  // Smelting opens at 48 tasks, so with 11 done the tip names the 37 that remain.
  await game.gm('task', 11);
  await openBag(game);
  await game.tap('熔炼');
  expect([game.find('btnSmelt')!.grey, game.tips()]).toEqual([true, ['37个任务后开启']]);
  await game.gm('task', 48);
  expect(game.find('btnSmelt')!.grey).toBe(false);
});

test('smelting ticks only what the keep rules let go, survives a refusal, and pays once', async () => {
  const game = await play('new');
  const [white, orange, red] = [Quality.White, Quality.Orange, Quality.Red].map(qual => helmet(qual, 50));
  // Nine pieces: the reds fill cells 0 to 4, then come the orange one at 5, the white one at 6 and
  // the two pet pieces.
  await give(game, [white, 1], [orange, 1], [red, 5], [PET_PIECE, 2]);
  const bag = await openBag(game);
  await game.tap('熔炼');
  // The five reds stay, and so does one of the two pet pieces.
  expect(bag.ticked()).toEqual([orange, white, PET_PIECE]);
  expect(game.find('layer4')!.nodes.find(box => box.visible)!.x).toBe(64);
  // Takes the tick off the orange piece, which spares it.
  await bag.tapCell(5);
  // Cell 12 lies behind the nine pieces and is empty, so the tap must change nothing.
  await bag.tapCell(12);
  expect(bag.ticked()).toEqual([white, PET_PIECE]);

  // The first attempt is refused, after which the same two ticks have to be there still.
  game.world.switches.refuse[msgEquip.CSEquipDecompose.command] = ResultCode.Maintenance;
  await game.tap('确定');
  expect(bag.ticked()).toEqual([white, PET_PIECE]);
  game.world.resetSwitches();
  await game.doubleTap('确定');
  // One refused request and one from the double tap, whose second tap must send nothing.
  expect(game.sent(msgEquip.CSEquipDecompose)).toHaveLength(2);
  // Nine pieces less the two smelted ones.
  expect([game.read('labelCount'), bag.ticked()]).toEqual([['7/200'], []]);
  expect(game.owned({ t: MaterialType.Props, id: ResourceId.PetExp })).toBe(10);

  await game.tap('熔炼');
  // The successful smelting has cleared the spares, so the orange piece is ticked again, and this
  // tap leaves nothing ticked.
  await bag.tapCell(5);
  await game.tap('确定');
  expect(game.tips()).toContain('请选择需要分解的装备');
  // Going to the other tab and back ends the smelting, so the next tap opens the piece and doesn't
  // tick it.
  await game.tap('道具');
  await game.tap('装备');
  await bag.tapCell(0);
  expect(game.isOpen(Package.PackageEquipShowView)).toBe(true);
});

test('a piece spared from smelting stays so where something else ends it, until the player does', async () => {
  const game = await play('new');
  // The four blue helmets rank first, so the white ones, which get the ticks, are in cells 4 and
  // 5.
  await give(game, [helmet(Quality.White), 2], [helmet(Quality.Blue), 4]);
  const bag = await openBag(game);
  await game.tap('熔炼');
  const before = bag.ticked();
  await bag.tapCell(4);
  // The new lot redraws the bag plain without the player having ended anything.
  await game.gm('give', LOT, 1);
  const seen = [];
  for (const button of ['熔炼', '取消', '熔炼']) {
    await game.tap(button);
    seen.push(bag.ticked().length);
  }
  // Two ticks at first, one after the interruption as the spare holds, none after cancelling, and
  // two again because cancelling forgot the spare.
  expect([before.length, seen]).toEqual([2, [1, 0, 2]]);
});

test('a late answer to one smelting ticks nothing that was spared from the next', async () => {
  const game = await play('new');
  await give(game, [helmet(Quality.White), 2], [helmet(Quality.Blue), 4]);
  const bag = await openBag(game);
  await game.tap('熔炼');
  // One white piece is spared, so the request carries just the other.
  await bag.tapCell(4);
  // While the answer is out, the player cancels, starts a second smelting and spares the same
  // piece in that one.
  await game.beforeAnswers(async () => {
    for (const button of ['确定', '取消', '熔炼']) await game.tap(button);
    await bag.tapCell(4);
  });
  await game.tap('熔炼');
  // The late answer clears only the first smelting's spares, so the one white piece left stays
  // unticked.
  expect([game.sent(msgEquip.CSEquipDecompose).length, bag.ticked()]).toEqual([1, []]);
});

test('among equals the worn piece is one of the four that are kept', async () => {
  const game = await play('new');
  const piece = helmet(Quality.Orange, 1);
  await give(game, [piece, 5]);
  // Wearing one of the five leaves four in the bag.
  ServiceCenter.battleListService.seatPutOnEquip(0, spareEquipment().at(-1)!.uid);
  await game.settle();
  const bag = await openBag(game);
  await game.tap('熔炼');
  // Four are kept, the worn one included, so three of those in the bag stay and one is ticked.
  expect(bag.ticked()).toEqual([piece]);
});

test('an overfull bag shows its strongest 200, and smelts none of the others', async () => {
  const game = await play('new');
  // 232 pieces for 200 places: the blue helmets fill them all, and the white ones and pet pieces
  // are cut off.
  await give(game, [helmet(Quality.White), 30], [helmet(Quality.Blue), 200], [PET_PIECE, 2]);
  const bag = await openBag(game);
  await game.tap('熔炼');
  expect(game.read('labelCount')).toEqual(['200/200']);
  // Of the 200 shown, four are kept and 196 are ticked. No white helmet is among them, although
  // white is what smelting would take first.
  expect(bag.ticked()).toEqual(Array(196).fill(helmet(Quality.Blue)));
  // The pieces that aren't shown still count towards a full bag.
  expect(ServiceCenter.materialService.checkPackageRed()).toBe(true);
});

test('a bag that fills on the map says so, and leads to its smelting, until it has room', async () => {
  const game = await play('new', { mainScreen: true });
  // One short of full, so the bag's mark is still off.
  await give(game, [helmet(Quality.White, 1), GameConst.equip_pack_max - 1]);
  const seen = [await game.isLit('ImageBag')];
  await give(game, [helmet(Quality.Blue, 1), 1]);
  seen.push(await game.isLit('ImageBag'));
  // Putting a piece on takes it out of the bag, which makes room again.
  ServiceCenter.battleListService.seatPutOnEquip(0, spareEquipment().at(-1)!.uid);
  await game.settle();
  seen.push(await game.isLit('ImageBag'));
  expect(seen).toEqual([false, true, false]);

  await give(game, [helmet(Quality.White, 1), 1]);
  await game.tap('ImageBag');
  const [equipment, items] = game.find('tabs')!.nodes;
  // Asks for the equipment tab, the item tab and the map's bag button, in this order.
  const lit = async () => {
    const states = [];
    for (const button of [equipment, items, 'ImageBag']) states.push(await game.isLit(button));
    return states;
  };
  // The mark leads from the map to the equipment tab and leaves out the items.
  expect(await lit()).toEqual([true, false, true]);
  for (const button of ['熔炼', '确定']) await game.tap(button);
  expect(await lit()).toEqual([false, false, false]);
});

test('a full bag is told before its player can smelt, too, as what drops is lost by then', async () => {
  const game = await play('new', { mainScreen: true });
  // One task short of the 48 at which smelting opens.
  await game.gm('task', 47);
  await give(game, [helmet(Quality.White, 1), GameConst.equip_pack_max]);
  expect(await game.isLit('ImageBag')).toBe(true);
});

test('gifts and fragments are used by a count within what is owned, and the bag follows', async () => {
  const game = await play('new');
  await give(game, [FRAGMENT, 120], [COIN_BAG, 7]);
  const bag = await openBag(game);
  await game.tap('道具');
  // Notes the count at the start and after each step, so the result is one longer than the list of
  // steps.
  const press = async (...steps: string[]) => {
    const counts = game.read('buyNumLabel');
    for (const step of steps) {
      await game.tap(step);
      counts.push(...game.read('buyNumLabel'));
    }
    return counts.map(Number);
  };

  await bag.tapCell(1);
  // Seven bags: the count starts at 1, stops at 7, falls to 0, where the use button does nothing,
  // and rises to 7 again.
  expect(await press('+10', '-10', '使 用', '+10')).toEqual([1, 7, 0, 0, 7]);
  await game.doubleTap('使 用');
  // The double tap sends a single request for all seven.
  expect(game.sent(msgBag.CSBagGift)).toEqual([{ giftId: COIN_BAG, num: 7 }]);
  await game.tap('rewardButton');
  // The coin bags are used up, and the fragments are the one stack left.
  expect(game.read('labelCount')).toEqual(['1/200']);

  await bag.tapCell(0);
  // 120 fragments at 50 each allow 2 merges, where the count starts. So +1 changes nothing but
  // brings the tip, and -1 gives 1.
  expect(await press('+1', '-1')).toEqual([2, 2, 1]);
  expect(game.tips()).toContain('数量不足');
  // One merge takes 50 of the 120 fragments and leaves 70, also on a double tap.
  await game.doubleTap('使 用');
  expect([game.owned({ t: MaterialType.Props, id: FRAGMENT }), game.isOpen(Common.RewardPanel)]).toEqual([
    70,
    true,
  ]);
});

test('every item of the tables opens its view, and its use works', LONG, async () => {
  const game = await play('new');
  const { materialContainer, recoveryContainer } = ServiceCenter.cfgService;
  const kinds = [MaterialType.Props, MaterialType.Gift, MaterialType.Market, MaterialType.Jewel];
  const ids = kinds.flatMap(kind => materialContainer.getMaterialByQuality(kind)).map(row => row.cfgData.id);
  // Fragments are given in the number that one merge costs, so that each stack can be used once.
  for (const id of ids) await give(game, [id, recoveryContainer.getFusionDefine(id)?.cfgData.cost ?? 1]);
  // Each id must end up as a stack of its own, or the loop below would skip some.
  expect(bagItems()).toHaveLength(ids.length);
  for (const stack of bagItems()) {
    const { name, stype } = stack.define.cfgData;
    // Kept as a number, because the stack's own count is compared with it after the use.
    const before = stack.count;
    openOwned(stack);
    await game.settle();
    expect(game.read('labelName')).toEqual([name]);
    if (stack.materialType === MaterialType.Jewel) {
      // Some jewels can't be upgraded; then there is no button and no upgrade view may open.
      const rises = game.find('btnUpgrade') !== undefined;
      if (rises) await game.tap('btnUpgrade');
      expect([game.isOpen(Forge.ForgeJewelUpgradeView), game.find('卸下')], name).toEqual([rises, undefined]);
    } else if (stack.materialType === MaterialType.Market) {
      const goods = goodsOf(materialContainer.getMarketDefine(stack.materialId)!);
      // The goods may be owned already from earlier rounds, so the gain is measured as a
      // difference.
      const owned = game.owned(goods);
      await game.tap('btnUse');
      await game.tap('自己使用');
      expect([game.owned(goods) - owned, bagItems().includes(stack)], name).toEqual([goods.n, false]);
      while (game.find('btnDecline')) await game.tap('btnDecline');
    } else {
      const isChoice = stack.materialType === MaterialType.Gift && stype === GiftKind.Choice;
      // A choice gift needs a picked reward before its button can be used.
      if (isChoice) await game.tap('PackageGiftRewardItem#1');
      const use = game.find(isChoice ? '确定' : '使 用');
      if (use) await game.tap(use);
      // With a use button the stack must shrink and a reward appear; without one neither may
      // happen.
      expect([stack.count < before, game.isOpen(Common.RewardPanel)], name).toEqual([!!use, !!use]);
    }
    // Clears the windows so that the next stack's name is read from its own view alone.
    ViewUtil.shared.removeAllDialog();
  }
  expect(game.errors).toEqual([]);
});

test.for([
  [rideBox('mount'), ['4阶坐骑囊', '1', '4阶可穿戴']],
  [rideBox('wing'), ['4阶翅膀囊', '1', '4阶可穿戴']],
  [CHOICE_BOX, ['仙羽', '20']],
] as const)('the choices of box %i say from when on they can be worn', async ([id, choice]) => {
  const game = await play('new');
  // The box isn't owned here; its choices come from the configuration by id.
  await game.open(Package.PackageGiftShowView2, { info: { t: MaterialType.Gift, id, n: 0 } });
  // The two pouches show a third text, the grade from which their pieces can be worn. The last box
  // offers a plain item and has just name and number.
  expect(game.read('PackageGiftRewardItem#1')).toEqual(choice);
});

test('a lot tells all its hours, and none once it has ended', async () => {
  const game = await play('new');
  await give(game, [LOT, 1]);
  const [lot] = ServiceCenter.marketService.getAllUserMarketItems();
  // 1807 minutes are one day, 6 hours and 7 minutes. The negative case lies five minutes past the
  // end and must stop at zero.
  for (const [minutes, left] of [
    [30 * 60 + 7, '1天06:07:00'],
    [-5, '00:00:00'],
  ] as const) {
    // The clock is set relative to the lot's own end, so the result doesn't depend on when the
    // test runs.
    vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(lot.endTime - minutes * 60_000);
    openOwned(lot);
    await game.settle();
    expect(game.read('labelLeft')).toEqual([left]);
    // Closed before the next round, so that one countdown is read at a time.
    await game.tap('btnClose');
  }
});

test('the prompt opens what was gained by itself, and hands over to the next', async () => {
  const game = await play('new');
  // The prompt for these two is declined, so they are owned but no longer offered.
  await give(game, [COIN_BAG, 2]);
  // Sent without the helper, which leaves the prompt open with its countdown running.
  await game.gm('give', COIN_BAG, 3);
  await game.gm('give', CHOICE_BOX, 1);
  // Half a second past ten, the countdown reads 0 but hasn't used the gift yet.
  await game.pass(10_500, 250);
  expect(game.read('btnAccept')).toEqual(['使用(0)']);
  await game.pass(1000, 250);
  // The prompt uses the three just gained and not all five that are owned.
  expect(game.sent(msgBag.CSBagGift)).toEqual([{ giftId: COIN_BAG, num: 3 }]);

  await game.tap('rewardButton');
  await game.pass(11_500, 250);
  // No reward is picked yet, so this tap must send nothing; the check below finds a single request
  // for the box.
  await game.tap('btnOk');
  await game.tap('仙羽');
  await game.tap('btnOk');
  // The key of the picked reward is sent, not its position in the list.
  expect(game.sent(msgBag.CSBagGift).slice(1)).toEqual([{ giftId: CHOICE_BOX, num: 1, selectKey: 2 }]);
});

test('the prompt forces no choice on a player who is in a window', async () => {
  const game = await play('new');
  await game.gm('give', CHOICE_BOX, 1);
  await game.open(Package.PackageMainView);
  // Longer than the countdown, so the prompt has had its chance to open the choice.
  await game.pass(12_000, 250);
  expect([Equip.GiftQuickUseView, Package.PackageGiftShowView2].filter(game.isOpen)).toEqual([]);
});

test('the prompt makes way for a fight that the player has asked for, and comes back after it', async () => {
  const game = await play('new');
  await game.gm('give', COIN_BAG, 1);
  expect(game.isOpen(Equip.GiftQuickUseView)).toBe(true);
  const battle = await showBattle(game, duel([]));
  // The prompt is gone during the fight but not dropped, as its return below shows.
  expect(game.isOpen(Equip.GiftQuickUseView)).toBe(false);
  battle.close();
  // Half a second is enough for the prompt to come back.
  await game.pass(500);
  expect(game.isOpen(Equip.GiftQuickUseView)).toBe(true);
});

test('closing the prompt drops the gifts that wait behind it', async () => {
  const game = await play('new');
  for (const id of [COIN_BAG, INGOT_BOX]) await game.gm('give', id, 1);
  // One tap declines the first gift, and the second mustn't follow it.
  await game.tap('btnDecline');
  // Long enough for a countdown that was still running to show itself.
  await game.pass(12_000, 250);
  expect([game.isOpen(Equip.GiftQuickUseView), game.sent(msgBag.CSBagGift)]).toEqual([false, []]);
});

test('a gift that is refused when the countdown ends makes way for the next', async () => {
  const game = await play('new');
  // The switch stays on for the whole test, so the second gift is refused as well.
  game.world.switches.refuse[msgBag.CSBagGift.command] = ResultCode.Maintenance;
  for (const id of [COIN_BAG, INGOT_BOX]) await game.gm('give', id, 1);
  await game.pass(12_000, 250);
  // The refused gift was sent once and not tried again, while the prompt is open for the second
  // one.
  expect([game.isOpen(Equip.GiftQuickUseView), game.sent(msgBag.CSBagGift)]).toEqual([
    true,
    [{ giftId: COIN_BAG, num: 1, selectKey: undefined }],
  ]);
  await game.pass(12_000, 250);
  // After the second refusal nothing is waiting any more.
  expect(game.isOpen(Equip.GiftQuickUseView)).toBe(false);
});

test('the countdown uses the next gift also while the player taps about', async () => {
  const game = await play('new');
  for (const id of [COIN_BAG, INGOT_BOX]) await game.gm('give', id, 1);
  // Uses the first gift by hand, so the countdown that follows belongs to the second.
  await game.tap('btnAccept');
  await game.open(Package.PackageMainView);
  await game.pass(8000, 100);
  await game.tap('道具');
  // The taps repeat where the last one fell, on the item tab and away from the prompt.
  const { x, y } = pointer.position;
  // Ends only when the prompt closes. If tapping held up the countdown, the loop would run until
  // the test times out.
  while (game.isOpen(Equip.GiftQuickUseView)) {
    pointer.press(x, y);
    pointer.release(x, y);
    await game.pass(16);
  }
  // One request from the tap at the start, one from the countdown.
  expect(game.sent(msgBag.CSBagGift)).toHaveLength(2);
});

test('a finger that taps on uses gift after gift', async () => {
  const game = await play('new');
  for (const id of [COIN_BAG, INGOT_BOX]) await game.gm('give', id, 1);
  // Ten quick taps for two gifts: each may be sent once, in the order in which they came.
  await game.tapHastily('btnAccept', 10);
  expect(game.sent(msgBag.CSBagGift)).toMatchObject([{ giftId: COIN_BAG }, { giftId: INGOT_BOX }]);
});

test('the countdown sends no second use while the answer to a tap is still out', async () => {
  const game = await play('new');
  await game.gm('give', COIN_BAG, 1);
  // The request goes out but its answer doesn't come, so the use stays pending.
  game.world.switches.unanswered.push(msgBag.CSBagGift.command);
  await game.tap('btnAccept');
  // The countdown's full time passes during the wait and must not send the gift again.
  await game.pass(12_000, 250);
  expect(game.sent(msgBag.CSBagGift)).toHaveLength(1);
});

test.for(['btnAccept', 'btnUse'])(
  'a gift that is used by %s just as the countdown ends is told of once',
  async button => {
    const game = await play('new');
    await game.gm('give', COIN_BAG, 1);
    // The second case uses the gift from its own view, while the prompt's countdown runs beside
    // it.
    if (button === 'btnUse') {
      openOwned(ServiceCenter.giftService.getUserMaterialById(COIN_BAG)!);
      await game.settle();
    }
    // Stops just before the countdown would use the gift.
    await game.pass(10_500, 250);
    const toasts = vi.spyOn(Tips.shared, 'showMaterials');
    // The tap comes first, and the countdown runs out before its answer is there.
    await game.beforeAnswers(async () => {
      await game.tap(button);
      await game.pass(1000, 250);
    });
    // One request, one reward panel, and no toast that would tell of the same gain a second time.
    expect([game.sent(msgBag.CSBagGift).length, game.isOpen(Common.RewardPanel), toasts.mock.calls]).toEqual([
      1,
      true,
      [],
    ]);
  },
);
