/*
 * Plays the sect windows through a real client against a test world: a test logs an account in,
 * taps by label or node name, and compares what is on screen, what was sent and what the services
 * hold. Where a second person is needed, a `TestClient` enters the same world and acts by bare
 * messages. The accounts matter: 'new' starts without a sect, 'lv30' and 'rich' have one, and
 * 'rich' has the powers of a master. Double taps stand for impatient players and must not pay or
 * ask twice.
 */
import { TestClient } from '@server/testing/TestClient';
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { SectTab } from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { type Button, pointer, type TextInput } from '@/engine';
import { msgSect } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Sect, Common } = LocationIds;
const DEVOTION = { t: MaterialType.Resource, id: ResourceId.SectDevote };
const HOUR = 3_600_000;

const own = () => ServiceCenter.sectService.getUserSectInfo();
/**
 * Reads the names off the screen in the order of the rows, so that the index of a name is also the
 * number of its row.
 */
const names = (game: Play) =>
  own().sect!.members.map((_, index) => game.read(`SectMemberInfoItem#${index}/labelName`)[0]);

/**
 * The text is set before the event goes out, so that a listener which reads the field finds the
 * new words.
 */
function type(game: Play, field: string, text: string): void {
  const input = game.find(field) as TextInput;
  input.text = text;
  input.send('change', text);
}

/**
 * `house` is a button of the hall; without it the game stays in the hall itself.
 */
async function inHall(account: 'lv30' | 'rich', house?: string): Promise<Play> {
  const game = await play(account);
  await game.open(Sect.SectMainView);
  if (house) await game.tap(house);
  return game;
}

/**
 * Moves the world's clock and the client's idea of it by the same span, or the two would disagree
 * on what has run out. The 61 seconds that follow, in steps of 250 ms, are enough for a check that
 * comes once a minute.
 */
async function hoursPass(game: Play, hours: number): Promise<void> {
  game.world.shiftClock(hours * HOUR);
  game.skipServerTime(hours * HOUR);
  // Its alarms look at the server's clock every minute.
  await game.pass(61_000, 250);
}

test('a stranger finds only the list, is refused by a proud sect, joins another and leaves it', async () => {
  const game = await play('new');
  await game.open(Sect.SectMainView);
  expect(game.find('tabs')).toBeUndefined();
  await game.tap('SectListItem#0/申请');
  // The first sect of the list asks for more power than this account has, so the refusal must
  // leave him without a sect.
  expect([game.tips(), own().sect]).toEqual([['战力未达到该宗门的要求'], null]);
  type(game, 'inputName', '碧落');
  await game.tap('btnSearch');
  await game.doubleTap('SectListItem#0/申请');
  expect(game.read('hall')).toEqual(expect.arrayContaining(['碧落宫', '13/60', '宗门2级开启']));
  expect([game.find('btnUpgrade'), game.find('btnNotice')]).toEqual([undefined, undefined]);

  await game.tap('成员信息');
  await game.tap('设置申请');
  // A plain member gets the tip about missing rights, and the window with `btnSet` does not open.
  expect([game.tips().at(-1), game.find('btnSet')]).toEqual(['权限不足', undefined]);
  await game.tap('宗门列表');
  await game.tap('退出宗门');
  await game.tap('确定');
  expect([own().sect, game.isOpen(Sect.SectMainView)]).toEqual([null, false]);
  // Two tabs were tapped, the members (1) and the list (3). The hall that came up by itself tells
  // of no change.
  expect(game.triggers.filter(told => told.includes('sect'))).toEqual(
    [1, 3].map(tab => `trigger_sect_tab_change ${tab}`),
  );
});

test('a founder is told what is missing, pays once, and his notice is shown as he typed it', async () => {
  const game = await play('new');
  await game.gm('give', ResourceId.Diamond, 400);
  await game.open(Sect.SectMainView);
  await game.tap('btnCreate');
  await game.tap('创建');
  type(game, 'SectCreateView/inputName', '问心斋');
  await game.tap('创建');
  // One tip for one attempt: the name is checked before the flag, so the second message comes
  // after the name was typed.
  expect(game.tips()).toEqual(['宗门名称不能为空', '宗门旗号不能为空']);
  type(game, 'inputFlagName', '心');
  expect(['labelGate', 'SectCreateView/flag'].flatMap(game.read)).toEqual(['问心斋', '心']);
  // The third colour is taken, index 2, and goes out as flag 3, because flags count from one.
  await game.tap(game.find('colours')!.nodes[2]);
  await game.doubleTap('创建');
  expect(game.sent(msgSect.CSSectCreate)).toEqual([{ sectName: '问心斋', flag: 3, flagName: '心' }]);

  await game.tap('升级');
  expect(game.tips().at(-1)).toBe('资金不足');
  // The first notice holds a tag and a placeholder; it must come up letter for letter instead of
  // being read as markup or filled in.
  for (const notice of ['<a href="jump">{p0}</a>', '']) {
    await game.tap('btnNotice');
    type(game, 'input', notice);
    await game.tap('确定');
    expect([own().sect!.notice, game.texts().includes(notice)]).toEqual([notice, notice !== '']);
  }
  await game.tap('成员信息');
  await game.tap('设置申请');
  type(game, 'input', '12');
  await game.tap('确定');
  // The typed '12' has to arrive as the number 12, and the window closes once it is accepted.
  expect([own().sect!.applyPower, game.isOpen(Sect.SectApplySetView), game.errors]).toEqual([12, false, []]);
});

test('an application that is answered without a sect leaves a founder to his entries', async () => {
  const game = await play('new');
  await game.open(Sect.SectCreateView);
  // Replaces just the next request: it is answered on the spot with a reply that has no sect in
  // it, and does not reach the server. Later requests go the usual way.
  vi.spyOn(NetManager.getInstance().socketClient, 'request').mockImplementationOnce((type, _, handlers) =>
    handlers?.onResult?.({ data: type.reply?.create({}) } as never),
  );
  await ServiceCenter.sectService.sectApply();
  expect([own().sect, game.isOpen(Sect.SectCreateView)]).toEqual([null, true]);
});

test('a master sees a newcomer at once, promotes him, and kicks just the one he chose', async () => {
  const game = await play('rich');
  await game.open(Sect.SectMainView, { tab: SectTab.Members });
  const guest = await TestClient.enter(game.world, 'new');
  // The guest joins from a client of his own, so the master learns of him just by what the server
  // tells.
  await guest.ask(msgSect.CSSectApply, { sectUid: own().sect!.sectUid });
  await game.settle();
  await game.tap('宗门大厅');
  await game.tap('成员信息');
  // Taken after the newcomer has joined and before he is kicked; it serves to find his row and, at
  // the end, to tell who must remain.
  const before = names(game);
  const row = `SectMemberInfoItem#${before.indexOf('初入仙途')}`;

  await game.tap(`${row}/btnSet`);
  await game.tap('imageActions/精英');
  // The promotion is checked at the guest's end, in the last change that he heard, and not in the
  // master's own view.
  expect(guest.heard('SCScetChange').at(-1)?.sect?.members?.members.at(-1)?.job).toBe(SectJob.Worker);
  await game.tap(`${row}/btnSet`);
  // Hidden buttons are dropped and the others sorted by height, so the order is the one that a
  // player sees from top to bottom.
  const offered = game
    .find('imageActions')!
    .nodes.filter(({ visible }) => visible)
    .sort((a, b) => a.y - b.y);
  expect(offered.flatMap(button => vantreth.texts(button))).toEqual(['副门主', '长老', '成员', '踢出']);
  await game.tap('踢出');
  await game.pass(1000, 100);
  // Both sides are sorted, so the order of the rows does not count, but a name that is missing or
  // shown twice does.
  expect(
    game
      .texts()
      .filter(text => before.includes(text))
      .sort(),
  ).toEqual(before.filter(name => name !== '初入仙途').sort());
});

test('who is kicked while at the feast is left with the list', async () => {
  const game = await play('new');
  const master = await TestClient.enter(game.world, 'rich');
  // The application is not awaited here; `settle` on the next line lets it come through before the
  // window opens.
  ServiceCenter.sectService.sectApply((await master.ask(msgSect.CSSectQuery)).sect!.sectUid);
  await game.settle();
  await game.open(Sect.SectMainView);
  await game.tap('btnParty');
  await master.ask(msgSect.CSSectKick, { uid: ServiceCenter.playerService.userInfo.uid });
  await game.settle();
  // The loss of the sect must close the feast above and take the tabs from the main window below,
  // without an error in either.
  expect([game.isOpen(Sect.SectPartyView), game.find('tabs'), game.errors]).toEqual([false, undefined, []]);
  await game.tap('一键申请');
  expect(game.find('hall')).toBeDefined();
});

test('one peach a day fills the bar and the log, and a box that is reached pays once', async () => {
  const game = await play('lv30');
  await hoursPass(game, 10);
  game.world.tick();
  await game.open(Sect.SectPartyView);
  // Score and devotion are noted before the meal, since the checks below are about what it adds: 3
  // points and 510 devotion.
  const [score, devotion] = [own().sectParty!.party!.score, game.owned(DEVOTION)];
  expect(ServiceCenter.sectService.checkPartyRed()).toBe(true);
  await game.doubleTap('dish3/食用');
  await game.tap('dish1/食用');
  expect([game.read('labelProgress'), game.owned(DEVOTION) - devotion]).toEqual([
    [`今日进度：${score + 3}/60`],
    510,
  ]);
  expect(game.read('SectPartyLogItem#0').slice(1)).toEqual(['青云小师妹', '食用了', '千年蟠桃']);
  // Three taps on two dishes make one request: after the first meal neither the same dish nor
  // another can be eaten that day.
  expect([game.sent(msgSect.CSSectpartyEat).length, ServiceCenter.sectService.checkPartyRed()]).toEqual([
    1,
    false,
  ]);

  await game.doubleTap('boxes#0');
  await game.tap('boxes#0');
  await game.tap('boxes#2');
  // Three taps on the first box make one claim. The third box is not reached yet, so a tap on it
  // gives a tip and a preview and sends nothing.
  expect(game.sent(msgSect.CSSectpartyClaim)).toEqual([{ partyboxId: 15 }]);
  expect([game.tips().at(-1), game.isOpen(Common.CommonAwardPreview)]).toEqual(['宴会值不足', true]);
});

test('a beast is woken, fed and put on guard; without fruit the way to more is shown', async () => {
  const game = await inHall('rich', 'btnBeast');
  // The number is copied out now; it is compared with the power after the beast has gone on guard,
  // which must differ.
  const { power } = ServiceCenter.playerService.userInfo;
  await game.tap('SectBeastItem#1');
  await game.doubleTap('激活');
  await game.tap('一键捐献');
  expect([game.read('SectBeastView/labelName'), game.read('labelExp')]).toEqual([
    ['狻猊  1级'],
    ['80000/161110'],
  ]);
  await game.tap('btnGuard');
  expect([game.read('labelGuard'), ServiceCenter.playerService.userInfo.power === power]).toEqual([
    ['已出战'],
    false,
  ]);
  await game.tap('一键捐献');
  // The first donation used up the fruit, so the second tap opens the window for lacking items and
  // the count of requests stays at 1.
  expect([game.isOpen(Common.PropLackView), game.sent(msgSect.CSSectbeastUpgrade).length]).toEqual([true, 1]);
});

test('a common member puts no beast on guard', async () => {
  const game = await play('new');
  const master = await TestClient.enter(game.world, 'rich');
  // The master wakes the beast first, so that what stops the member is his rank and not a sleeping
  // beast.
  await master.ask(msgSect.CSSectbeastActivate, { beastId: 2 });
  ServiceCenter.sectService.sectApply((await master.ask(msgSect.CSSectQuery)).sect!.sectUid);
  await game.settle();
  await game.open(Sect.SectBeastView);
  await game.tap('SectBeastItem#1');
  await game.tap('btnGuard');
  expect([game.find('btnGuard')!.greyedOut, game.tips()]).toEqual([true, []]);
});

test('boxes leave the treasury one by one and with their time; the score buys a gift', async () => {
  const game = await inHall('rich', 'btnTreasury');
  const count = own().sectBoxInfo!.claimBoxes.length;
  await game.doubleTap('SectBoxItem#1/领取');
  // Gives the row a second to leave before the texts are read; until then the claimed box could
  // still be found on screen.
  await game.pass(1000, 100);
  expect([game.read('labelCount'), game.texts().includes('凌霄120级BOSS宝箱')]).toEqual([
    [`宝箱数量:${count - 1}/50`],
    false,
  ]);
  await hoursPass(game, 12);
  const left = own().sectBoxInfo!.claimBoxes;
  // After twelve hours the boxes that came from the leader have run out, so neither the data nor
  // the screen may still name him.
  expect([game.read('labelCount'), left.some(({ uid }) => uid === own().sect!.leaderUid)]).toEqual([
    [`宝箱数量:${left.length}/50`],
    false,
  ]);
  expect(game.texts()).not.toContain('来自：万宝真君');
  for (const _ of left) {
    // The first row is tapped again and again, as the next box moves up when one has gone; 600 ms
    // leave time for that.
    await game.tap('SectBoxItem#0/领取');
    await game.pass(600, 50);
  }
  expect(game.texts()).toContain('没有可领取的奖励');

  await game.tap('积分礼包');
  await game.doubleTap('btnGift');
  expect([game.read('labelScore'), game.isOpen(Common.RewardPanel), game.errors]).toEqual([['10'], true, []]);
});

// `test.for` hands over a case as one tuple, which is taken apart in the callback; its first entry
// completes the title.
test.for<[string, (game: Play) => unknown]>([
  ["over five o'clock", game => game.world.shiftClock(30 * HOUR)],
  ['and the errands are asked for first', game => game.open(Sect.SectTaskView)],
])('boxes that run out while the device sleeps %s are gone', async ([, act]) => {
  const game = await inHall('rich', 'btnTreasury');
  const isLeft = () => game.texts().some(text => text.includes('BOSS宝箱'));
  expect(isLeft()).toBe(true);
  // Thirty hours go by for the client in one leap, with no minute in between. In the first case
  // the world's clock follows, in the second it stays and another window is opened instead.
  game.skipServerTime(30 * HOUR);
  await act(game);
  await game.pass(5000, 50);
  expect([isLeft(), game.texts().filter(text => text.includes('00:00:00'))]).toEqual([false, []]);
});

// The third column is the number of requests. A single claim followed by the button for all makes
// 2; the other way round the single box is already being claimed, which leaves 1.
test.each([
  ['SectBoxItem#1/领取', 'btnClaimAll', 2],
  ['btnClaimAll', 'SectBoxItem#1/领取', 1],
])('all boxes are claimed, and none twice, by taps on %s and %s in a row', async (first, second, asked) => {
  const game = await inHall('rich', 'btnTreasury');
  // Both taps fall before the first answer, so the client can't yet know from the server what has
  // been claimed.
  await game.beforeAnswers(async () => {
    for (const target of [first, second]) await game.tap(target);
  });
  expect([game.read('labelCount'), game.sent(msgSect.CSSectboxClaim).length, game.tips()]).toEqual([
    ['宝箱数量:0/50'],
    asked,
    expect.not.arrayContaining(['宝箱已领取或已过期']),
  ]);
});

test('an impatient finger claims box after box', async () => {
  const game = await inHall('rich', 'btnTreasury');
  await game.tapHastily('SectBoxItem#0/领取', 20);
  // Twenty taps on the first row without a pause must empty the treasury, although the rows are
  // still moving.
  expect(game.read('labelCount')).toEqual(['宝箱数量:0/50']);
});

test("whoever stays over five o'clock finds the new day's dishes and tasks", async () => {
  const game = await inHall('lv30', 'btnParty');
  const { sectService } = ServiceCenter;
  // Two signs of a dish to be had: its button can be pressed, and the red dot of the feast is on.
  const isServed = () => [!(game.find('dish3/btnEat') as Button).disabled, sectService.checkPartyRed()];
  await game.tap('dish3/食用');
  expect(isServed()).toEqual([false, false]);
  await game.open(Sect.SectTaskView);
  const shown = () => [0, 1, 2, 3].flatMap(slot => game.read(`tasks#${slot}/labelTitle`));
  const yesterday = shown();
  await hoursPass(game, 17.1);
  const today = shown();
  expect(today).not.toEqual(yesterday);
  await game.tap('SectTaskView/btnClose');
  // The feast stayed open beneath the tasks while the day changed, so it must have renewed itself
  // without being opened again.
  expect(isServed()).toEqual([true, true]);
  await game.open(Sect.SectTaskView);
  // A second look on the same day must not deal out new tasks.
  expect(shown()).toEqual(today);
});

test('a task runs its time and pays once; a refusal leaves it to be accepted again', async () => {
  const game = await inHall('lv30', 'btnTask');
  // The server refuses this one command until the switches are reset, which makes the first
  // attempt fail and the second succeed.
  game.world.switches.refuse[msgSect.CSSecttaskStart.command] = ResultCode.AtTheLimit;
  await game.tap('tasks#0/接取');
  game.world.resetSwitches();
  await game.doubleTap('tasks#0/接取');
  // A refresh leaves the running task where it is, hence the same state in slot 0 and 3 of 4 tasks
  // still free.
  await game.tap('刷新');
  expect([game.read('labelCount'), game.read('tasks#0/labelState'), game.find('tasks#0/btnTask')]).toEqual([
    ['可接任务：3/4'],
    ['正在进行中'],
    undefined,
  ]);
  await hoursPass(game, 1.5);
  const devotion = game.owned(DEVOTION);
  await game.doubleTap('tasks#0/领奖');
  expect([game.read('tasks#0/btnTask'), game.owned(DEVOTION) - devotion]).toEqual([
    ['已领取'],
    10 + 10 * own().getSectTaskInfo(0)!.star,
  ]);
});

test('no task is accepted unseen while others are on their way', async () => {
  const game = await inHall('lv30', 'btnTask');
  const seen = own().getSectTaskInfo(0)!.id;
  // `pointer.tap` does not wait for the answer, so the new tasks are still on their way when the
  // next line taps on the old one.
  pointer.tap(game.find('刷新')!);
  await game.tap('tasks#0/接取');
  // Nothing was sent and slot 0 now holds another task; had the tap counted, the player would have
  // accepted one that he had not seen.
  expect([game.sent(msgSect.CSSecttaskStart), own().getSectTaskInfo(0)!.id === seen]).toEqual([[], false]);
  await game.tap('tasks#0/接取');
  expect(game.sent(msgSect.CSSecttaskStart)).toEqual([{ taskIdx: 0 }]);
});
