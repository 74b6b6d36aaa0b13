/*
 * Plays the meridians window through its buttons against a game with a server, and checks what is
 * owned, sent and shown after the steps. The first test follows a vein through one grade, the
 * second an art from activation to its highest skill level, and the third the guide's way back to
 * an art within the player's means. Most amounts given at the start are chosen so that the
 * remainders prove the prices.
 */
import { play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { guideSourceOf } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';

const { GeneralMeridiansView } = LocationIds.General;
const PILLS = { t: MaterialType.Props, id: 120000010 };
const SCROLLS = { t: MaterialType.Props, id: 120000011 };
/** The guide's number of the button that activates an art. */
const LEARN_ART = 4;

/**
 * Looked up at each call, so that a check after a step sees the fighter as it is then.
 */
const lead = () => ServiceCenter.battleListService.getFighterInfoByIndex(0)!;

test('a vein is opened point by point into its next grade, and adds what it previews', async () => {
  const game = await play('new');
  const bare = power();
  await game.open(GeneralMeridiansView);
  await game.tap('激活');
  // Without pills the press opens the window for lacking items, and no request goes out.
  expect([game.isOpen(LocationIds.Common.PropLackView), game.sent(msgSeat.CSSeatVein)]).toEqual([true, []]);
  await game.tap('btnClose');
  await game.gm('give', PILLS.id, 40);
  expect([game.read('cost'), game.read('lines#0')]).toEqual([
    ['40', '/2'],
    ['生命', '0', '205', '205'],
  ]);
  await game.doubleTap('激活');
  // The first point takes 2 of the 40 pills. The power is 205 + 3.1 × 64 = 403.4, rounded up to
  // 404.
  expect([lead().vein, game.owned(PILLS), power() - bare]).toEqual([
    110101,
    38,
    Math.ceil(205 + 3.1 * (43 + 21)),
  ]);
  for (let point = 2; point <= 10; point++) await game.tap('冲脉');
  expect([game.find('marker'), game.find('cost')].map(Boolean)).toEqual([false, false]);
  await game.tap('进阶');
  // Nine more points and the advance have taken 28 pills together, from 38 down to 10.
  expect([lead().vein, game.owned(PILLS), game.read('lines#0')[1]]).toEqual([110201, 10, '2805']);
});

test('an art is activated, raised through a breach, and its skill to the top', async () => {
  const game = await play('lv30');
  await game.gm('time', '+4d');
  ServiceCenter.playerService.userInfo.serverOpenTime = 0;
  const bare = power();
  const { battleListRedHandler: panel } = ServiceCenter.battleListService;
  await game.gm('give', SCROLLS.id, 262);
  await game.open(GeneralMeridiansView);
  await game.tap('心法');
  // The first art is on show, so the left press does nothing and the right one moves to index 1,
  // the art with id 2.
  await game.tap('btnTurn#0');
  await game.tap('btnTurn#1');
  await game.tap('激活');
  // Pressed while the activation effect still plays, and ignored for that reason: only 10 of the
  // 262 scrolls are gone below.
  await game.tap('btnStep');
  // Lets the effect end, as the button takes no further step before that.
  await game.pass(4000);
  expect([Object.keys(lead().xinfaDict), game.owned(SCROLLS), game.read('btnSkill')]).toEqual([
    ['2'],
    252,
    ['1级', '长青'],
  ]);
  // These presses need no pause between them, since an ordinary star plays no effect.
  for (let star = 1; star <= 10; star++) await game.tap('升级');
  await game.tap('突破');
  await game.pass(4000);
  expect([lead().xinfaDict[2].proId, game.read('btnStep'), power() - bare]).toEqual([
    20200,
    ['升级'],
    lead().xinfaDict[2].power,
  ]);

  await game.tap('经脉');
  await game.tap('心法');
  // Coming back to the tab picks the strongest art, which is index 1 as the only active one. The
  // left arrow is marked because of the art before it.
  expect([panel.getXinfaIdx(), panel.checkXinFaArrowLeftRedInfo()]).toEqual([1, true]);
  await game.tap('btnSkill');
  for (let level = 2; level <= 10; level++) await game.tap('btnUpgrade');
  expect([game.read('labelTitle'), game.owned(SCROLLS), panel.checkGenerXinFaRedInfo()]).toEqual([
    ['已满级'],
    0,
    false,
  ]);

  const line = NetManager.getInstance().socketClient;
  const codes: number[] = [];
  const handlers = { onError: ({ rs }: { rs: number }) => codes.push(rs) };
  // Sent past the window, whose buttons would not offer these steps. In order: a skill at its
  // highest level, an art already active, an art never activated, and a raise with no scrolls
  // left.
  line.request(msgSeat.CSXinfaSkillUpgrade, { seatId: 0, xinfaId: 2 }, handlers);
  line.request(msgSeat.CSXinfaActivate, { seatId: 0, xinfaId: 2 }, handlers);
  line.request(msgSeat.CSXinfaProUpgrade, { seatId: 0, xinfaId: 1 }, handlers);
  line.request(msgSeat.CSXinfaProUpgrade, { seatId: 0, xinfaId: 2 }, handlers);
  await game.settle();
  const { AtTheLimit, ConditionNotMet, NotEnoughItems } = ResultCode;
  expect(codes).toEqual([AtTheLimit, ConditionNotMet, ConditionNotMet, NotEnoughItems]);
});

test('the lesson in arts leads from one that is too dear to one that the player can pay', async () => {
  const game = await play('lv30');
  await game.gm('time', '+4d');
  ServiceCenter.playerService.userInfo.serverOpenTime = 0;
  await game.gm('give', SCROLLS.id, 5);
  await game.open(GeneralMeridiansView);
  await game.tap('心法');
  // A function, because the guide's target changes with each turn and must be asked for again.
  const way = () => guideSourceOf(GeneralMeridiansView)!.getGuideNode(LEARN_ART)!;
  for (const _ of [1, 2]) await game.tap('btnTurn#1');
  // From index 2 the first two presses turn left to index 0, and the third activates the art
  // there, which has id 1.
  for (const _ of [1, 2, 3]) await game.tap(way());
  expect(Object.keys(lead().xinfaDict)).toEqual(['1']);
});
