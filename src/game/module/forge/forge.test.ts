/*
 * Plays the forge windows as a player would: a test starts from a named account, sets purse and
 * levels with GM commands where it needs them, taps nodes by name, and then compares shown texts,
 * sent requests and what is owned. Much of it is about timing: taps during a walk of the ring, and
 * answers that arrive after the seat, tab, piece or window has changed. Where pointer.tap stands
 * in place of game.tap, nothing is awaited, so the answer is still on its way when the next step
 * runs.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { ForgeDataKey, ForgeType } from '@/core/const/equipment/forge';
import { EquipPart, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Image, type Node, pointer } from '@/engine';
import { msgEquip, msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ForgeMainScript } from './ForgeMainScript';

const { ForgeMainView, ForgeInfoView } = LocationIds.Forge;
const COINS = { t: MaterialType.Resource, id: ResourceId.Coin };
const WASH_STONES = { t: MaterialType.Props, id: ResourceId.Wash };
const REFINE_STONE = 120000013;
const FORGE_STONE = 120000014;
const LINGXIAO_SWORD = 120600002;
const POSITIONS = [0, 1, 2, 3, 4, 5, 6, 7];
/** Within which the next press is heard, however many parts the last has raised. */
const WALK_MS = 900;
const LONG_FRAME_MS = 300;
/** The guide's number of the step's button. */
const STRENGTHENING = 100;

/**
 * Joins the first text of the eight cells, so '+1+1+1+1+1+1+0+0' means that cells 0 to 5 are at
 * level 1 and the last two at 0.
 */
const ring = (game: Play) => POSITIONS.map(at => game.read(`cells#${at}`)[0]).join('');
/**
 * The cells that hold the marker: [6] puts it in cell 6, and an empty list means that no cell has
 * it.
 */
const marked = (game: Play) => POSITIONS.filter(at => game.find(`cells#${at}/imageMarker`));
const locksShown = (game: Play) => POSITIONS.filter(at => game.find(`btnLock#${at}`)).length;
/**
 * Rows that are not shown are left out, so the length of the result is the number of rows on that
 * side.
 */
const lines = (game: Play, side: 'ownLines' | 'rolledLines') =>
  POSITIONS.filter(at => game.find(`${side}#${at}`)).map(at => game.read(`${side}#${at}`)[0]);

/**
 * Takes the levels in the order strengthen, refine, forge: 0, 159, 0 fills up refining alone. The
 * seats are then fetched and applied by hand, as otherwise the client would go on with the old
 * levels.
 */
async function setLevels(game: Play, ...levels: number[]): Promise<void> {
  await game.gm('forge', ...levels);
  for (const seat of (await NetManager.asyncRequest(msgSeat.CSSeatQuery)).data.seats)
    ServiceCenter.battleListService.applySeat(seat);
}

test('a step walks the ring part by part, pays once for a double tap, and takes no tap on its way', async () => {
  const game = await play('new');
  await game.gm('level', 5);
  // Gives the difference, which may be negative, so that exactly 120 coins are owned whatever the
  // account began with.
  await game.gm('give', COINS.id, 120 - game.owned(COINS));
  await game.open(ForgeMainView);
  await game.doubleTap('btnStep');
  await game.pass(WALK_MS);
  // 120 coins raise six parts at 20 each. The second tap of the pair costs nothing, and the marker
  // waits at cell 6, the next part.
  expect([ring(game), marked(game), game.owned(COINS)]).toEqual(['+1+1+1+1+1+1+0+0', [6], 0]);

  await game.gm('give', COINS.id, 70);
  await game.tap('btnStep');
  // Read at the start of the walk: only cell 6 has risen so far, and the marker is on its way
  // between cells.
  expect([ring(game), marked(game)]).toEqual(['+1+1+1+1+1+1+1+0', []]);
  await game.gm('give', COINS.id, 500);
  // Falls into the walk and must go unheard, even though there are coins for it by now.
  await game.tap('btnStep');
  await game.pass(WALK_MS);
  // The 70 coins paid for cells 6 and 7 and then for cell 0 again, which is now +2; cell 1 comes
  // next.
  expect([ring(game), marked(game)]).toEqual(['+2+1+1+1+1+1+1+1', [1]]);
  expect(game.read('values')).toEqual([
    '头盔',
    '+1',
    '+2',
    '生命',
    '83',
    '166',
    '83',
    '防御',
    '9',
    '18',
    '9',
  ]);
  // Four taps on the button in all, but only the first of the double tap and the first after it
  // have reached the server.
  expect(game.sent(msgSeat.CSSeatEquipStre)).toHaveLength(2);
  expect(game.triggers).toEqual(
    expect.arrayContaining(['trigger_duanzao_tab_change 0', 'trigger_duanzao_strgen_click']),
  );
  expect(game.find('btnStage')).toBeUndefined();
});

test('whoever taps during a walk is heard after it, however quickly he taps on', async () => {
  const game = await play('rich');
  await game.open(ForgeMainView);
  // The second press comes 600 ms after the first, inside its walk, and is dropped. The third
  // comes 900 ms after the first, which is WALK_MS, and is sent, although the dropped one was only
  // 300 ms before it.
  for (const pause of [1000, 600, 300]) {
    await game.pass(pause);
    await game.touch('btnStep');
  }
  expect(game.sent(msgSeat.CSSeatEquipStre)).toHaveLength(2);
});

test('a press takes the price that it has shown: five rounds, as far as the purse and the cap go', async () => {
  const game = await play('lv30');
  await setLevels(game, 20, 0, 0);
  await game.open(ForgeMainView);
  // Sets purse and level, presses once, and returns the coins spent beyond the shown price
  // together with the ring. A first entry of 0 means that the press took exactly what it had
  // shown.
  const press = async (coins: number, level = 30) => {
    await game.gm('give', COINS.id, coins - game.owned(COINS));
    await game.gm('level', level);
    // The price is the last text of the cost box and has a slash before it, which must go before
    // Number can read it.
    const price = Number(game.read('stepCost').at(-1)!.replace('/', ''));
    await game.tap('btnStep');
    await game.pass(WALK_MS, LONG_FRAME_MS);
    return [coins - game.owned(COINS) - price, ring(game)];
  };
  // Five rounds over eight parts: +20 becomes +25 everywhere.
  expect(await press(1_000_000)).toEqual([0, '+25'.repeat(8)]);
  // The purse ends this press early: 3000 coins reach for two parts only.
  expect(await press(3000)).toEqual([0, '+26+26+25+25+25+25+25+25']);
  // Five rounds would bring the first two parts from +26 to +31, but at player level 30 they stop
  // at +30.
  expect(await press(1_000_000)).toEqual([0, '+30'.repeat(8)]);
  expect(await press(1_000_000, 32)).toEqual([0, '+32'.repeat(8)]);
});

test('the power that counts up during a walk covers no cell of the ring', async () => {
  const game = await play('lv30');
  await game.open(ForgeMainView);
  await game.tap('btnStep');
  // Top and bottom edge of a node in global coordinates, so that nodes with different parents can
  // be compared.
  const span = (shown: Node) => [0, shown.height].map(y => shown.toGlobal({ x: 0, y }).y);
  const [top, bottom] = span(game.find('fontClipChange')!.parent as Node);
  const covered = POSITIONS.filter(at => {
    // A cell reaches from the top of its part picture to the bottom of its tag; the other two
    // edges are thrown away.
    const [[from], [, to]] = [`cells#${at}/imagePart`, `cells#${at}/imageTag`].map(path =>
      span(game.find(path)!),
    );
    // Two spans overlap only if each begins before the other ends. Edges that merely touch, such
    // as 100 to 140 and 140 to 160, do not count.
    return from < bottom && to > top;
  });
  expect(covered).toEqual([]);
});

test('an answer that finds another seat or tab walks no ring, and a refusal leaves the button usable', async () => {
  const game = await play('lv30');
  await game.open(ForgeMainView);
  const before = ring(game);
  // Not awaited, so seat 1 is chosen before the answer for seat 0 is in. That answer must not move
  // the ring of seat 1.
  pointer.tap(game.find('btnStep')!);
  await game.tap('heads#1');
  expect([ring(game), marked(game)]).toEqual([before, [3]]);

  // The server refuses this one command until the switch is emptied; the press after that must be
  // sent as usual.
  game.world.switches.refuse = { [msgSeat.CSSeatEquipStre.command]: ResultCode.NotEnoughItems };
  await game.tap('btnStep');
  game.world.switches.refuse = {};
  await game.tap('btnStep');
  await game.tap('tabs/精炼');
  await game.pass(WALK_MS);
  expect(game.sent(msgSeat.CSSeatEquipStre)).toEqual([{ seatId: 0 }, { seatId: 1 }, { seatId: 1 }]);
  // The last answer arrives when the refine tab has been chosen, so these are refine levels and
  // the marker stays where that tab put it.
  expect([ring(game), marked(game)]).toEqual(['+8+8+8+7+7+7+7+7', [3]]);
});

test('what an earlier window asked for shows in the one that has been opened since', async () => {
  const game = await play('rich');
  await game.gm('give', LINGXIAO_SWORD, 10);
  await game.gm('time', '+4d');
  ServiceCenter.playerService.userInfo.serverOpenTime = 0;
  const { battleListService: lineup, equipService, forgeService } = ServiceCenter;
  const { GeneralLxEquipMainView, GeneralMeridiansView } = LocationIds.General;
  const keepRoll = async () => {
    const uid = lineup.getFighterInfoByIndex(0)!.getEquip(forgeService.getForgeWashPartId());
    // Rolls without locks and then keeps the roll; the answer that counts for the test is the one
    // to the save.
    await equipService.equipWash(uid, []);
    return equipService.equipWashSave(uid);
  };
  const cases: [view: number, tab: string, ask: () => Promise<unknown>][] = [
    [ForgeMainView, '强化', () => forgeService.equipStre(0)],
    [ForgeMainView, '洗炼', keepRoll],
    [GeneralLxEquipMainView, '淬炼', () => lineup.lingXiaoQuench(0, EquipPart.Weapon)],
    [
      GeneralMeridiansView,
      '心法',
      () => lineup.xinfaProUpgrade(0, lineup.battleListRedHandler.getXinfaIdx() + 1),
    ],
  ];
  await lineup.lingXiaoActivate(0, EquipPart.Weapon);
  for (const [view, tab, ask] of cases) {
    const open = async () => {
      const window = await game.open<number>(view);
      await game.tap(`tabs/${tab}`);
      return window!;
    };
    const opened = await open();
    // Asked without the window's own buttons, as if by an earlier window, so the open one can
    // learn of it only from what the services announce.
    const answer = ask();
    await game.settle();
    const shown = vantreth.texts(opened);
    // Without an answer nothing would have changed, and the comparison below would hold without
    // proving anything.
    expect(await answer, tab).toBeDefined();
    await game.tap('btnClose');
    // A window opened afresh reads everything anew, so equal texts show that the first one had
    // kept up.
    expect(shown, tab).toEqual(vantreth.texts(await open()));
    await game.tap('btnClose');
  }
});

test('the top level, a short purse and the cap each say so, in that order, and send nothing', async () => {
  const game = await play('new');
  await setLevels(game, 0, 159, 0);
  await game.open(ForgeMainView, { tab: ForgeType.EquipRefin });
  expect(game.find('boxCost')).toBeUndefined();
  await game.tap('btnStep');
  await game.tap('tabs/锻造');
  // With one stone the purse suffices and the cap is what speaks. Once the stone is taken away
  // again, the same press reports the lack instead, as the purse is asked before the cap.
  await game.gm('give', FORGE_STONE, 1);
  await game.tap('btnStep');
  await game.gm('give', FORGE_STONE, -1);
  await game.tap('btnStep');
  await game.pass(1000);
  expect(game.tips()).toEqual(expect.arrayContaining(['已满级', '已达当前上限，请先提升主角等级']));
  expect(game.isOpen(LocationIds.Common.PropLackView)).toBe(true);
  expect([...game.sent(msgSeat.CSSeatEquipRefine), ...game.sent(msgSeat.CSSeatEquipForge)]).toEqual([]);
});

test('whose equipment is at the cap is sent on to the partner whose can still rise', async () => {
  const game = await play('lv30');
  // One step below the cap of player level 30, so a single press brings the first seat up to it.
  await setLevels(game, 29, 0, 0);
  const window = (await game.open(ForgeMainView))!.getComponent(ForgeMainScript)!;
  const pointedAt = () => window.getGuideNode(STRENGTHENING)!;
  await game.tap(pointedAt());
  await game.pass(WALK_MS);
  await game.tap('btnStep');
  expect(game.tips()).toContain('已达当前上限，先提升其他伙伴的装备吧');
  // The guide now points at something other than the step button. Tapping it must lead to a seat
  // still at +29, where the guide returns to the button.
  await game.tap(pointedAt());
  expect([ring(game), pointedAt()]).toEqual(['+29'.repeat(8), game.find('btnStep')]);
});

test('the first stage is celebrated, later ones are not, and each adds what its popup promised', async () => {
  const game = await play('lv30');
  await game.gm('give', REFINE_STONE, 1000);
  // The power that seat 0 draws from the refine levels of its single parts, without any bonus for
  // a stage.
  const partsPower = () =>
    ForgeUtil.strengOrder.reduce(
      (sum, part) => sum + ForgeUtil.getEquipSeatPower(0, ForgeDataKey.EquipRefine, part),
      0,
    );
  await game.open(ForgeMainView, { tab: ForgeType.EquipRefin });
  await game.tap('btnStage');
  expect(game.read('ForgeInfoView')).toEqual(
    expect.arrayContaining(['未激活', '全身精炼+8', '(7/8)', '伤害加成  +0.01%']),
  );
  const promised = Number(game.read('labelPower')[0].replace(/\D/g, ''));
  await game.tap('ForgeInfoView/btnClose');
  // All power that does not come from single parts. The step raises a part as well, so only the
  // change in this rest can be held against the popup's promise.
  const rest = power() - partsPower();
  await game.tap('btnStep');
  // The eighth part has reached +8, which completes the first stage, and the counter now aims at
  // 16.
  expect([game.read('btnStage'), Boolean(game.find('effectStage'))]).toEqual([['1阶', '8/16'], true]);
  expect(power() - partsPower()).toBe(rest + promised);

  await setLevels(game, 0, 15, 99);
  // Leaving the tab and coming back makes the page draw the levels that were set behind its back.
  await game.tap('tabs/锻造');
  await game.tap('tabs/精炼');
  await game.tap('btnStep');
  expect([game.read('btnStage'), Boolean(game.find('effectStage'))]).toEqual([['2阶', '16/24'], false]);
  await game.open(ForgeInfoView, { seatId: 0, forgeType: ForgeDataKey.EquipForge });
  // Forge level 99 is the top, so the popup shows its mark for that and no block for a next stage.
  expect([Boolean(game.find('imageTop')), Boolean(game.find('blockNext'))]).toEqual([true, false]);
});

test('opened at a closed tab it says what opens that and shows the first open one; a closed tab refuses a tap', async () => {
  const game = await play('lv30');
  const gates = ServiceCenter.functionOpenService;
  // Closes two gates: 3002015 belongs to the jewel tab asked for below, 3002011 to the strengthen
  // tab, which leaves refining as the first open one.
  vi.spyOn(gates, 'isOpen').mockImplementation(id => id !== 3002011 && id !== 3002015);
  vi.spyOn(gates, 'closedText').mockImplementation(id => `${id}未开启`);
  await game.open(ForgeMainView, { tab: ForgeType.EquipJewel });
  expect(game.tips()).toEqual(['3002015未开启']);
  await game.tap('tabs/强化');
  expect([game.read('btnStep'), ServiceCenter.forgeService.getForgeType()]).toEqual([
    ['一键精炼'],
    ForgeType.EquipRefin,
  ]);
});

test('dots follow the purse, the tab and the cap', async () => {
  const game = await play('new');
  const lit = async () => {
    await game.pass(1000);
    // A dot counts as lit only if some node below has a skin with 'reddot' in its name and is
    // visible itself.
    return ['btnStep', 'heads#0'].map(name =>
      game.find(name)!.nodes.some(node => (node as Image).skin?.includes('reddot') && node.visible),
    );
  };
  await game.open(ForgeMainView);
  expect(await lit()).toEqual([true, true]);
  await game.tap('tabs/精炼');
  expect(await lit()).toEqual([false, false]);
  await game.tap('tabs/强化');
  await game.tap('btnStep');
  expect(await lit()).toEqual([false, false]);
  // Nothing is added to the purse here: the higher player level lifts the cap, and that alone must
  // light the dots again.
  await game.gm('level', 2);
  expect(await lit()).toEqual([true, true]);
});

test('locks make a wash dearer and stay with the piece; a roll counts once it is kept', async () => {
  const game = await play('lv30');
  // Looks the necklace up anew at each call. It sits in cell 7, the one that the ring has chosen
  // when the window opens.
  const piece = () => {
    const uid = ServiceCenter.battleListService.getFighterInfoByIndex(0)!.getEquip(EquipPart.Necklace);
    return ServiceCenter.equipService.getUserEquipByUid(uid)!;
  };
  await game.gm('perfect', 0);
  await game.open(ForgeMainView, { tab: ForgeType.EquipWash });
  const own = lines(game, 'ownLines');
  expect([own.length, locksShown(game), game.find('imagePerfect')]).toEqual([3, 3, undefined]);
  await game.tap('btnLock#2');
  await game.tap('btnLock#0');
  // Two locks bring the price to 3 stones, with 20 owned.
  expect([locksShown(game), game.read('washCost')]).toEqual([2, ['20', '/3']]);

  const before = power();
  await game.doubleTap('btnWash');
  await game.pass(600);
  // The locks are sent in the order in which they were tapped, hence 2 before 0.
  expect(game.sent(msgEquip.CSEquipWash)).toContainEqual({ equipUid: piece().uid, lockIdxs: [2, 0] });
  // One payment for the double tap, 20 - 3 = 17, and the power is unchanged because the roll has
  // not been kept yet.
  expect([game.owned(WASH_STONES), power(), game.read('washCost')]).toEqual([17, before, ['17', '/3']]);
  // The locked rows 0 and 2 come back as they were; only row 1 may differ.
  expect(lines(game, 'rolledLines')).toEqual([own[0], expect.any(String), own[2]]);
  expect([game.find('rolledLines#0/imageArrow'), game.find('rolledLines#2/imageArrow')]).toEqual([
    undefined,
    undefined,
  ]);

  // This cell's piece cannot be washed, so the page offers a way to better equipment instead. Back
  // at cell 7 the locks are still there, but the roll has been dropped.
  await game.tap('cells#0');
  expect([game.find('btnWash'), game.texts()]).toEqual([undefined, expect.arrayContaining(['打造神装'])]);
  await game.tap('cells#7');
  expect([locksShown(game), game.find('btnKeep')]).toEqual([2, undefined]);

  await game.tap('btnWash');
  // The keep button is hit while the new roll is being fetched, so nothing may be saved: the
  // player has not seen that roll.
  await game.doubleTap('btnWashAgain', 'btnKeep');
  await game.pass(600);
  expect(game.sent(msgEquip.CSEquipWashSave)).toEqual([]);
  const rolled = lines(game, 'rolledLines');
  // Unlike a change of piece, a change of tab leaves the roll waiting, and it can still be kept.
  await game.tap('tabs/强化');
  await game.tap('tabs/洗炼');
  await game.tap('btnKeep');
  expect([lines(game, 'ownLines'), lines(game, 'rolledLines')]).toEqual([rolled, []]);
});

test('a perfect piece has its seal, and a roll never shows beside a piece picked meanwhile', async () => {
  const game = await play('rich');
  await game.gm('perfect', 0);
  await game.open(ForgeMainView, { tab: ForgeType.EquipWash });
  expect([Boolean(game.find('imagePerfect')), game.find('labelHelp')]).toEqual([true, undefined]);
  pointer.tap(game.find('btnWash')!);
  // Another piece is picked before the answer arrives, so the roll must not appear beside this
  // one.
  await game.tap('cells#2');
  await game.pass(600);
  expect([lines(game, 'rolledLines'), game.read('labelChosen')]).toEqual([[], ['玄冥神甲']]);
});

test('a roll that was paid before its page closed is shown by the next one', async () => {
  const game = await play('lv30');
  const open = async () => {
    await game.open(ForgeMainView, { tab: ForgeType.EquipWash });
    await game.pass(600);
    return game.find('btnKeep') !== undefined;
  };
  await open();
  pointer.tap(game.find('btnWash')!);
  await game.tap('btnClose');
  // The window that paid was closed before its answer, so the next one shows the roll. It does so
  // once: the window after that starts without it.
  expect(await open()).toBe(true);
  await game.tap('btnClose');
  expect(await open()).toBe(false);
});

test('a roll that came behind another tab is shown there, and keeping it leaves the locks as they are by then', async () => {
  const game = await play('lv30');
  await game.open(ForgeMainView, { tab: ForgeType.EquipWash });
  await game.tap('btnLock#0');
  // Holds the answers back until the callback is done, so the roll arrives when the strengthen tab
  // is already shown.
  await game.beforeAnswers(async () => {
    await game.tap('btnWash');
    await game.tap('tabs/强化');
  });
  await game.tap('tabs/洗炼');
  await game.pass(600);
  expect(lines(game, 'rolledLines')).toHaveLength(3);
  // Takes lock 0 off and puts lock 1 on while the roll waits. The next wash must send [1] and not
  // the [0] with which the kept roll was paid.
  await game.tap('btnLock#0');
  await game.tap('btnLock#1');
  await game.tap('btnKeep');
  await game.tap('btnWash');
  expect(game.sent(msgEquip.CSEquipWash)).toMatchObject([{ lockIdxs: [0] }, { lockIdxs: [1] }]);
});
