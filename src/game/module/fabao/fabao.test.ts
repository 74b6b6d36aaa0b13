/*
 * Plays the treasure window against a simulated world and checks labels, sent messages and the
 * service's records. Each test starts its own game with play(), whose argument picks the kind of
 * player, and mostly acts by taps. Some cases go straight to the service or the socket, to bring
 * about answers and requests that taps cannot time or would not send. The helpers id, treasure and
 * wear serve the tests in common.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { pointer } from '@/engine';
import { msgFabao } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { FabaoUtil } from '@/services/fabao/FabaoUtil';
import { levelProperties, skillStep, treasureProperties } from '@/services/fabao/fabaoRules';
import { ServiceCenter } from '@/services/ServiceCenter';

const { GeneralFabaoView } = LocationIds.General;
const DEW = { t: MaterialType.Props, id: 120000019 };
const STONES = { t: MaterialType.Props, id: ResourceId.Wash };

/**
 * Builds a piece's material id from its traits. id(4) is 181 million + 500000 + 4000 + 30 =
 * 181504030, and one star adds 10000. Grade counts in steps of 30, so grade 2 ends in 60.
 */
const id = (slot: number, { treasure = 1, qual = 5, star = 0, grade = 1 } = {}) =>
  (180 + treasure) * 1e6 + qual * 1e5 + star * 1e4 + slot * 1e3 + 30 * grade;
const treasure = (seat = 0) => ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(seat);

/**
 * Gives each piece and puts it on through the window, which must be open. Slots count from 1,
 * their nodes from 0. The last slot named stays the chosen one, which later steps build on.
 */
async function wear(game: Play, slots: number[]) {
  for (const slot of slots) {
    await game.gm('give', id(slot), 1);
    await game.tap(`slots#${slot - 1}`);
    await game.tap('button');
  }
}

test('levels, power and skill steps come out as reckoned by hand', async () => {
  await play('new');
  const rows = ServiceCenter.cfgService.materialContainer;
  const piece = (pieceId: number) => ({ define: rows.getFabaoEqupDefine(pieceId)!, wash: [] });
  const levels = [
    [0, 9, [0, 0, 0]],
    [1, 0, [100, 21, 10]],
    [2, 0, [1100, 230, 114]],
    [2, 30, [2000.5, 417.5, 208]],
    [3, 0, [3101, 647, 323]],
  ] as const;
  for (const [level, exp, values] of levels)
    expect(Object.values(levelProperties(rows, level, exp))).toEqual(values);
  // The top level, 30, has a max of 0, as there is nothing left to fill.
  expect([12, 20, 29, 30].map(level => rows.getFabaoUpgradeDefine(level)!.cfgData.max)).toEqual([
    4700, 9500, 14000, 0,
  ]);

  expect(
    powerOf(
      treasureProperties(
        rows,
        [1, 2, 3, 4].map(slot => piece(id(slot))),
        2,
        30,
      ),
    ),
  ).toBe(9818);
  // One piece with two wash lines, at no level. The expected 4000 * 1.016 is 4064, a rise of 16
  // thousandths, which is the second line's value.
  const washed = {
    ...piece(id(2)),
    wash: [
      { id: 10101, val: 3129 },
      { id: 10105, val: 16 },
    ],
  };
  expect(treasureProperties(rows, [washed]).hpmax).toBeCloseTo(4000 * 1.016);

  // Forms are listed by slot, the first for slot 1. Rows three and four hold the same two forms in
  // swapped slots yet give 9003102 and 9003101, so the slot matters and not just the set. A lone
  // piece of quality 4 gives no step.
  const steps = [
    [
      [
        { grade: 3, star: 1 },
        { grade: 2, star: 2 },
        { grade: 3, star: 2 },
        { grade: 2, star: 1 },
      ],
      9003103,
    ],
    [
      [
        { grade: 3, star: 1 },
        { grade: 2, star: 2 },
      ],
      9003104,
    ],
    [[{ qual: 4 }, { star: 2 }], 9003102],
    [[{ star: 2 }, { qual: 4 }], 9003101],
    [[{ qual: 4 }], undefined],
  ] as const;
  for (const [forms, step] of steps)
    expect(
      skillStep(
        rows,
        1,
        forms.map((form, index) => piece(id(index + 1, form))),
      ),
    ).toBe(step);
});

test('a treasure is put together, activated, raised, composed and washed, and power follows the window', async () => {
  const game = await play('lv30');
  // Taken while the seat is still empty, so that whatever is gained later must equal the
  // treasure's own power.
  const bare = power();
  const expectPower = () => expect(power() - bare).toBe(FabaoUtil.getFabaoPower(0));
  await game.open(GeneralFabaoView);
  await wear(game, [1, 2, 3]);
  await game.tap('btnActivate');
  // Three pieces are not enough: the tap brings a tip and no request goes out.
  expect([game.tips().at(-1), game.sent(msgFabao.CSFabaoActivate)]).toEqual(['需装备同一法宝的四件部件', []]);
  await wear(game, [4]);
  expect(game.read('labelActivate')).toEqual(['激活后，此处的法宝固定为「紫金铃」，不可更换']);
  await game.doubleTap('btnActivate');
  // Lets the activation effect run out, since the awake side is drawn at its end.
  await game.pass(4000);
  expect([game.read('labelTreasure'), game.read('btnSkill')]).toEqual([['紫金铃'], ['1级', '摄魂铃音']]);

  await game.gm('give', DEW.id, 30);
  await game.tap('btnUpgrade');
  await game.pass(2000);
  // The run stopped by itself on reaching level 2, with 5 of the 30 left over and the button back
  // at its resting caption.
  expect([treasure().level, game.owned(DEW), game.read('btnUpgrade')]).toEqual([2, 5, ['一键升级']]);
  await game.tap('btnUpgrade');
  await game.pass(1000);
  // This run ends for want of material instead: the level is not filled, and the window for
  // missing items opens.
  expect([treasure().exp, game.isOpen(LocationIds.Common.PropLackView)]).toEqual([4, true]);
  await game.tap('btnClose');
  expectPower();

  await game.gm('give', id(4), 1);
  await game.tap('合成');
  await game.tap('btnCompose');
  // The copy just given does not fit the second entry, which stays at 0/1, so composing sends
  // nothing.
  expect([game.read('labelChosen#1'), game.sent(msgFabao.CSFabaoequipMix)]).toEqual([['0/1'], []]);
  // Fodder for the second entry may belong to another treasure.
  await game.gm('give', id(2, { treasure: 3 }), 1);
  await game.tap('entries#1');
  await game.tap('FabaoEquipSelectItem#0');
  await game.tap('选择');
  await game.doubleTap('btnCompose');
  const risen = treasure().pieceIn(4)!;
  expect([risen.materialId, risen.wash.length]).toEqual([id(4, { star: 1 }), 3]);
  // Both pieces of fodder are used up, and the double tap has composed just once.
  expect(ServiceCenter.fabaoEquipService.getAllUnOnlineFabaoEquips()).toEqual([]);
  expectPower();

  const [locked, stones] = [risen.wash[0], game.owned(STONES)];
  await game.tap('洗炼');
  await game.tap('btnLock#0');
  await game.tap('btnWash');
  // The second tap falls on the keep button right after washing again. It must not save, for the
  // player has not yet seen that roll.
  await game.doubleTap('btnWashAgain', 'btnKeep');
  expect(game.sent(msgFabao.CSFabaoequipWashSave)).toEqual([]);
  await game.tap('btnKeep');
  // The locked first line outlasts two washes, which together cost 14 stones.
  expect([risen.wash[0], stones - game.owned(STONES), Boolean(game.find('btnKeep'))]).toEqual([
    locked,
    14,
    false,
  ]);
  expectPower();

  // The last slot is still the chosen one, so one tap opens its piece. The others need a first tap
  // to choose them and a second to open.
  for (const slot of [3, 2, 1, 0]) {
    if (slot < 3) await game.tap(`slots#${slot}`);
    await game.tap(`slots#${slot}`);
    await game.tap('卸下');
  }
  expect([treasure().pieces, game.read('labelSkillLevel')]).toEqual([[], ['未激活']]);
  expectPower();
});

test('two pieces taken off in a row leave both slots empty', async () => {
  const game = await play('new');
  await game.gm('level', 30);
  await game.open(GeneralFabaoView);
  await wear(game, [1, 2]);
  const worn = treasure().pieces.length;
  const { fabaoEquipService } = ServiceCenter;
  // Both requests go out before either answer is in, so neither answer may bring back the piece
  // that the other took off.
  await Promise.all([1, 2].map(slot => fabaoEquipService.fabaoTakeoff(0, slot)));
  expect([worn, treasure().pieces.length]).toEqual([2, 0]);
});

test.each(['before', 'after'])(
  'fodder that was spared %s a late answer about another piece stays out',
  async time => {
    const game = await play('rich');
    const { fabaoEquipService } = ServiceCenter;
    await game.open(GeneralFabaoView);
    const [{ materialId }, other] = [1, 2].map(slot => treasure().pieceIn(slot)!);
    for (const fodder of [materialId, id(2, { grade: 2 })]) await game.gm('give', fodder, 1);
    const [, chosen] = fabaoEquipService.searchFabaoEquip({ id: materialId });
    // Gives the other piece a roll, so that there is something to save later, when the answer is
    // to come late.
    await fabaoEquipService.fabaoequipWash(other.uid, []);
    await game.tap('合成');
    const choose = async () => {
      // The first tap takes out the copy that was filled in by itself, the second puts the other
      // copy in its place.
      for (const cell of [0, 1]) await game.tap(`FabaoEquipSelectItem#${cell}`);
      await game.tap('选择');
    };
    // Sends the save and opens the choice while its answer is still on the way. The choice is then
    // made before or after that answer, as the case says.
    await game.beforeAnswers(async () => {
      void fabaoEquipService.fabaoequipWashSave(other.uid);
      await game.tap('entries#0');
      if (time === 'before') await choose();
    });
    if (time === 'after') await choose();
    await game.tap('btnCompose');
    expect(game.sent(msgFabao.CSFabaoequipMix)).toMatchObject([
      { fabaoequipUids: [chosen.uid, expect.anything()] },
    ]);
  },
);

test('a piece that was taken out of a slot is put into none by the next recipe, which the others fill', async () => {
  const game = await play('rich');
  const { fabaoEquipService } = ServiceCenter;
  await game.open(GeneralFabaoView);
  const { materialId } = treasure().pieceIn(1)!;
  await game.gm('give', materialId, 4);
  await game.gm('give', id(2, { grade: 2 }), 2);
  // The first copy is the one that gets taken out below and must still exist at the end.
  const [spared] = fabaoEquipService.searchFabaoEquip({ id: materialId });
  await game.tap('合成');
  await game.tap('entries#0');
  for (const cell of [0, 1]) await game.tap(`FabaoEquipSelectItem#${cell}`);
  await game.tap('选择');
  await game.tap('btnCompose');
  // The raised piece asks for two copies, and the slot has filled itself with others than the
  // spared one.
  expect(game.read('labelChosen#0')).toEqual(['2/2']);
  await game.tap('btnCompose');
  expect(treasure().pieceIn(1)!.define.star).toBe(2);
  expect(fabaoEquipService.getFabaoEquipInfoByUid(spared.uid)).not.toBeNull();
});

test('a slot takes in the fodder that comes while it is short', async () => {
  const game = await play('rich');
  const { fabaoEquipService } = ServiceCenter;
  const [plain, risen] = [id(1, { grade: 2 }), id(1, { grade: 2, star: 1 })];
  await game.gm('give', risen, 1);
  // Wears the starred piece, whose recipe asks for two plain ones; the default pieces are not
  // starred and ask for fewer.
  await fabaoEquipService.fabaoPuton(0, fabaoEquipService.searchFabaoEquip({ id: risen })[0].uid);
  await game.open(GeneralFabaoView);
  await game.tap('合成');
  const filled = [];
  // Each round reads before it gives, so the three readings see 0, 1 and 2 pieces of fodder.
  for (let count = 0; count < 3; count++) {
    filled.push(...game.read('labelChosen#0'));
    await game.gm('give', plain, 1);
  }
  expect(filled).toEqual(['0/2', '1/2', '2/2']);
});

test('a roll that came behind another tab waits there, unless the piece has been composed since', async () => {
  const game = await play('rich');
  const { fabaoEquipService } = ServiceCenter;
  await game.open(GeneralFabaoView);
  await game.tap('洗炼');
  const { uid, materialId } = treasure().pieceIn(1)!;
  const washUnseen = async (button: string) => {
    // Taps without waiting for the answer and turns to the other tab at once, so that the roll
    // arrives unseen.
    pointer.tap(game.find(button)!);
    await game.tap('合成');
  };
  const returnTo = async () => {
    await game.tap('洗炼');
    return game.find('btnKeep') !== undefined;
  };
  await game.tap('btnLock#0');
  await washUnseen('btnWash');
  expect(await returnTo()).toBe(true);
  // Takes the lock off again, which is why the second wash is sent with no locked line.
  await game.tap('btnLock#0');
  await game.tap('btnKeep');
  await washUnseen('btnWash');
  expect(game.sent(msgFabao.CSFabaoequipWash)).toMatchObject([{ lockIdxs: [0] }, { lockIdxs: [] }]);
  const spare = new Set(fabaoEquipService.getAllUnOnlineFabaoEquips());
  for (const fodder of [materialId, id(2, { grade: 2 })]) await game.gm('give', fodder, 1);
  // This player already owns spare pieces, so the two new ones are found by what was not there
  // before.
  const fodder = fabaoEquipService.getAllUnOnlineFabaoEquips().filter(other => !spare.has(other));
  expect(await fabaoEquipService.fabaoequipMix(uid, fodder)).toBeDefined();
  // Composing has changed the piece, so the roll made for its former state is no longer offered.
  expect(await returnTo()).toBe(false);
});

test('a roll under way is shown in the window opened since, whatever was tapped there before its answer', async () => {
  const game = await play('rich');
  const { fabaoEquipService } = ServiceCenter;
  let answer!: () => void;
  // Holds back both washes until answer() is called. The first then does the real wash, the second
  // comes to nothing, so a roll on show must stem from the closed window's request. The real
  // method is bound before the spy takes its place.
  const answered = new Promise<void>(resolve => (answer = resolve));
  const wash = fabaoEquipService.fabaoequipWash.bind(fabaoEquipService);
  vi.spyOn(fabaoEquipService, 'fabaoequipWash')
    .mockImplementationOnce((...args) => answered.then(() => wash(...args)))
    .mockImplementationOnce(() => answered.then(() => undefined));
  // The first round washes and closes the window. The second opens it anew, locks a line and
  // washes again, all before any answer.
  for (const lock of [undefined, 'btnLock#0']) {
    await game.open(GeneralFabaoView);
    await game.tap('洗炼');
    if (lock) await game.tap(lock);
    await game.tap('btnWash');
    if (!lock) await game.tap('btnClose');
  }
  answer();
  await game.settle();
  expect(game.find('btnKeep')).toBeDefined();
});

test('an activation that an earlier window asked for shows in the one that has been opened since', async () => {
  const game = await play('lv30');
  await game.open(GeneralFabaoView);
  await wear(game, [1, 2, 3, 4]);
  // Calls the service directly in place of an earlier window's tap, so no effect runs here and the
  // window must catch up by itself.
  await ServiceCenter.fabaoService.fabaoActivate(0);
  await game.settle();
  expect([game.find('btnActivate'), game.find('labelTreasure')?.isShown]).toEqual([undefined, true]);
});

test.each(['heads#1', 'btnClose'])('a run ends with a tap on %s', async target => {
  const game = await play('rich');
  await game.open(GeneralFabaoView);
  // Both taps come before the first answer, so just the one request already sent may appear.
  for (const each of ['btnUpgrade', target]) pointer.tap(game.find(each)!);
  await game.pass(1000);
  expect(game.sent(msgFabao.CSFabaoUpgrade)).toHaveLength(1);
});

test('the dots of a slot and of the activation light and go out by themselves', async () => {
  const game = await play('lv30');
  const lit = async () => {
    await game.pass(1000);
    return ['slots#0/imageRed', 'btnActivate/imageRed'].map(dot => Boolean(game.find(dot)));
  };
  await game.open(GeneralFabaoView);
  await game.gm('give', id(1, { grade: 2 }), 1);
  // Grade 2 is too high for this player's level, as the tip further down shows, so it lights
  // nothing.
  expect(await lit()).toEqual([false, false]);
  await game.gm('give', id(1, { qual: 4 }), 1);
  expect(await lit()).toEqual([true, false]);
  await game.tap('slots#0');
  await game.tap('button#0');
  expect(game.tips()).toContain('等级不足');
  // The second entry is the piece of quality 4, which can be worn.
  await game.tap('button#1');
  await wear(game, [2, 3, 4]);
  await game.gm('give', id(1, { treasure: 2 }), 1);
  // The slot holds quality 4, yet a quality 5 piece of another treasure does not light it. One of
  // the same treasure does, below.
  expect(await lit()).toEqual([false, true]);
  await game.gm('give', id(1), 1);
  expect(await lit()).toEqual([true, true]);
});

test('a refusal returns the button to rest', async () => {
  const game = await play('rich');
  game.world.switches.refuse[msgFabao.CSFabaoUpgrade.command] = ResultCode.Maintenance;
  await game.open(GeneralFabaoView);
  await game.tap('btnUpgrade');
  // A refused step ends the run: one request, no second try, and the resting caption again.
  expect([game.sent(msgFabao.CSFabaoUpgrade).length, game.read('btnUpgrade')]).toEqual([1, ['一键升级']]);
});

test('the world composes only from spare pieces that fit, and lends no piece to a second seat', async () => {
  const game = await play('rich');
  const { fabaoEquipService } = ServiceCenter;
  const [worn, otherWorn] = treasure().pieces.map(({ uid }) => uid);
  const [copy, plain, fodder] = fabaoEquipService.getAllUnOnlineFabaoEquips();
  // Uses the socket itself, past the checks that the client makes before sending.
  const line = NetManager.getInstance().socketClient;
  const codes: number[] = [];
  const handlers = { onError: ({ rs }: { rs: number }) => codes.push(rs) };
  const { BadRequest, ConditionNotMet, NotFound } = ResultCode;
  // In order: one piece too few, the piece to be raised as its own fodder, a piece worn in another
  // slot, a spare that does not fit, two spares in the wrong order, and the same piece twice. The
  // codes below follow this order, then come the second seat and the seat without a treasure.
  for (const fabaoequipUids of [
    [copy],
    [copy, worn],
    [copy, otherWorn],
    [copy, plain],
    [fodder, copy],
    [copy, copy],
  ])
    line.request(msgFabao.CSFabaoequipMix, { fabaoequipUid: worn, fabaoequipUids }, handlers);
  line.request(msgFabao.CSFabaoPuton, { seatId: 1, fabaoequipUid: worn }, handlers);
  line.request(msgFabao.CSFabaoUpgrade, { seatId: 2 }, handlers);
  await game.settle();
  expect(codes).toEqual([
    BadRequest,
    BadRequest,
    ...Array(3).fill(ConditionNotMet),
    NotFound,
    ConditionNotMet,
    ConditionNotMet,
  ]);
  // None of the refused requests may have used up the copy.
  expect(fabaoEquipService.getFabaoEquipInfoByUid(copy)).not.toBeNull();
});
