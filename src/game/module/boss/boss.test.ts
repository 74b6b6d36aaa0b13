import { DAY } from '@server/kit/calendar';
import { restart } from '@test/support/game';
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { describe, expect, test, vi } from 'vitest';
import { BossType } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { type Label, pointer } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgScene, msgSectboss, msgStory, msgVipboss, msgWorldboss } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';

const { Battle, Boss, Common, Copy, Core, MainCity, Package, Market } = LocationIds;
const CITY = MainCity.MainCityMapView;
const STORY = Copy.MainCopyMapUI;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const COUPONS = { t: MaterialType.Resource, id: ResourceId.Jinquan };
const TICKET = { t: MaterialType.Props, id: 120000032 };
const STONES_LOT = 210100004;
const [OTHER_BOSS, OWN_BOSS] = [10000, 10100];
const FRAME_MS = 100;
const LONG = { timeout: 90_000 };
const locations = LocationUtil.shared;

const tabOf = (game: Play) => game.find('tabs')!.getComponent(TabsScript)!.index;
const fights = (game: Play) => game.sent(msgWorldboss.CSWorldbossBattle).length;

async function atTab(
  tab: BossType,
  account: 'lv30' | 'rich',
  from: number = CITY,
  ...orders: string[]
): Promise<Play> {
  const game = await play(account, { mainScreen: true, inStory: from === STORY });
  for (const line of orders) await game.gm(line);
  game.sendCrowdsAway();
  skipTime(game, 0);
  await game.open(Boss.BossMainView, { tab });
  return game;
}

/** Moves the world's clock, and stops the client's at the same time: no wait runs out while a slow machine plays. */
function skipTime(game: Play, ms: number): void {
  game.world.shiftClock(ms);
  vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(game.world.turn(turn => turn.now));
}

async function backAt(game: Play, window: number, map: number = CITY): Promise<void> {
  await opening(game, window);
  await game.pass(1000, FRAME_MS);
  const leftovers = [Boss.BossMapUIView, Boss.BossReviveView, Boss.BossRewardView].filter(game.isOpen);
  const errors = game.errors.filter(line => !line.endsWith(` ${ResultCode.Maintenance}`));
  expect([game.isOpen(map), game.isOpen(window), leftovers, errors]).toEqual([true, true, [], []]);
}

/**
 * A player against the world boss of his level, of which a fight takes a few percent: enough to rank him and to raise
 * the shield. At a higher level he would be so weak that the boss could strike him down before he has landed a blow.
 */
async function onTheField(moment: 'fighting' | 'dead'): Promise<Play> {
  const game = await atTab(BossType.WorldBoss, 'lv30', CITY, 'level 40');
  await game.tap('WorldBossItem#0/btnBattle');
  await opening(game, moment === 'dead' ? Boss.BossReviveView : Battle.BattleMain);
  await game.settle();
  return game;
}

describe.each([
  ['the city', CITY],
  ['the story', STORY],
])('from %s', LONG, (_, from) => {
  test('a VIP boss is beaten once, whatever is tapped meanwhile, and the window comes back', async () => {
    const game = await atTab(BossType.VipBoss, 'lv30', from);
    await game.tap('vipCell2/btnBattle');
    expect(game.tips()).toEqual(['vip等级达到2级开启']);
    for (const cell of ['vipCell0', 'vipCell0', 'vipCell1']) pointer.tap(game.find(`${cell}/btnBattle`)!);
    await opening(game, Common.CommonBattleResultView);
    await backAt(game, Boss.BossMainView, from);
    expect(game.sent(msgVipboss.CSVipbossBattle)).toEqual([{ bossId: 1 }]);
    expect([tabOf(game), game.read('vipCell0').at(-1)]).toEqual([BossType.VipBoss, '明日5点可再次挑战']);
  });

  test('the window waits for what the player has opened during his fight', async () => {
    const game = await atTab(BossType.VipBoss, 'lv30', from);
    await game.tap('vipCell0/btnBattle');
    await opening(game, Battle.BattleMain);
    await game.open(Package.PackageMainView);
    await opening(game, Common.CommonBattleResultView);
    await until(game, () => game.isOpen(from) && !game.isOpen(Common.CommonBattleResultView));
    await game.pass(3000, FRAME_MS);
    expect([game.isOpen(Package.PackageMainView), game.isOpen(Boss.BossMainView)]).toEqual([true, false]);
    await game.tap('btnClose');
    await backAt(game, Boss.BossMainView, from);
  });

  test.each([BossType.WorldBoss, BossType.MingYuBoss] as const)(
    'boss kind %i is killed and pays',
    async kind => {
      const game = await atTab(kind, 'rich', from);
      const coupons = game.owned(COUPONS);
      await game.gm('boss', kind, 10000, 1);
      await game.tap('WorldBossItem#1/btnBattle');
      await game.tap('确定');
      await opening(game, Boss.BossRewardView);
      await backAt(game, Boss.BossMainView, from);
      expect([tabOf(game), game.read('labelTimes')]).toEqual([
        kind,
        [kind === BossType.WorldBoss ? '4/5' : '2/3'],
      ]);
      expect(game.read('WorldBossItem#1')).toContain('复活倒计时');
      expect(game.owned(COUPONS)).toBeGreaterThan(coupons);
    },
  );

  test('a shenyu boss is killed, and its series comes back', async () => {
    const game = await play('rich', { mainScreen: true, inStory: from === STORY });
    game.world.shiftClock(2 * DAY);
    await restart(game);
    locations.switchMapUI(from);
    await opening(game, from);
    await game.open(Boss.BossMainView, { tab: BossType.ShenYuBoss });
    const colours = [0, 1, 2].map(series => (game.find(`ShenyuBossItem#${series}/labelName`) as Label).color);
    expect(new Set(colours).size).toBe(3);
    await game.tap('ShenyuBossItem#0/btnGo');
    await game.pass(100);
    await game.tap('110级');
    await game.gm('boss', BossType.ShenYuBoss, 10500, 1);
    await game.tap('btnBattle');
    await opening(game, Boss.BossRewardView);
    await game.tap('imageButton');
    await backAt(game, Boss.BossShenyuMainView, from);
    expect(game.read('labelTitle')).toEqual(['凌霄BOSS']);
  });
});

describe('on a field', LONG, () => {
  test('a beaten player waits or pays, and fights on; a refused revival brings the popup back', async () => {
    const game = await onTheField('dead');
    const ingots = game.owned(INGOTS);
    expect(game.read('ranks').at(-1)).toBe('1');
    game.world.switches.refuse[msgWorldboss.CSWorldbossRelive.command] = ResultCode.Maintenance;
    await game.tap('立即复活');
    await opening(game, Boss.BossReviveView);
    expect([fights(game), game.owned(INGOTS)]).toEqual([1, ingots]);

    game.world.switches.refuse = {};
    await game.pass(1000, FRAME_MS);
    await game.tap('立即复活');
    // He may still turn back before the next fight.
    expect([game.isOpen(Boss.BossReviveView), fights(game)]).toEqual([false, 1]);
    await until(game, () => fights(game) === 2);
    await opening(game, Boss.BossReviveView);
    skipTime(game, 60_000);
    await until(game, () => fights(game) === 3);
    expect(ingots - game.owned(INGOTS)).toBe(10);
  });

  test('who has missed 立即复活 at first, and come too early then, is heard by his next quick tap', async () => {
    const game = await onTheField('dead');
    const { x, y } = game.find('imageReviveBtn')!.toGlobal({ x: 40, y: 0 });
    for (const below of [-10, 10, 10, 10]) {
      pointer.press(x, y + below);
      pointer.release(x, y + below);
      await game.pass(250);
    }
    expect(game.sent(msgWorldboss.CSWorldbossRelive)).toHaveLength(1);
  });

  test('a refused fight is tried again after a while, and leaves the way out open', async () => {
    const game = await atTab(BossType.WorldBoss, 'lv30');
    game.world.switches.refuse[msgWorldboss.CSWorldbossBattle.command] = ResultCode.Maintenance;
    await game.tap('WorldBossItem#0/btnBattle');
    await until(game, () => fights(game) === 1);
    await game.pass(3000, FRAME_MS);
    expect(fights(game)).toBe(2);
    await game.tap('backImage');
    await backAt(game, Boss.BossMainView);
  });

  test.each(['dead', 'fighting'] as const)("the boss's death pays a player who is %s once", async moment => {
    const game = await onTheField(moment);
    const coupons = game.owned(COUPONS);
    for (const boss of [OTHER_BOSS, OWN_BOSS]) await game.gm('boss', BossType.WorldBoss, boss, 0);
    expect(game.isOpen(Boss.BossRewardView)).toBe(moment === 'dead');
    await opening(game, Boss.BossRewardView);
    await game.pass(500, FRAME_MS);
    expect(game.read('ranks').slice(-4)).toEqual([
      '我的伤害',
      expect.stringMatching(/[1-9]\d*%/),
      '我的排名',
      expect.stringMatching(/^[1-9]/),
    ]);
    await backAt(game, Boss.BossMainView);
    expect([game.owned(COUPONS) - coupons, fights(game)]).toEqual([4, 1]);
  });

  test('a kick takes an idle player to the city, and a fighting one back to the window after his fight', async () => {
    const game = await onTheField('fighting');
    await game.gm('kick');
    await backAt(game, Boss.BossMainView);

    await game.tap('WorldBossItem#0/btnBattle');
    await opening(game, Boss.BossReviveView);
    await game.gm('kick');
    await opening(game, Core.AlertView);
    await game.pass(1000, FRAME_MS);
    await game.tap('确定');
    await backAt(game, CITY);
    expect(fights(game)).toBe(1);
  });

  test("the boss's shield holds the hunt back until it falls", async () => {
    const game = await onTheField('dead');
    await game.gm('boss', BossType.WorldBoss, OWN_BOSS, 21);
    await game.tap('立即复活');
    await until(game, () => fights(game) === 2);
    await opening(game, Boss.BossReviveView);
    await game.tap('立即复活');
    await game.pass(5000, FRAME_MS);
    expect([fights(game), game.find('bossSkillBox') !== undefined]).toEqual([2, true]);
    skipTime(game, 20_000);
    await until(game, () => fights(game) === 3);
  });

  test('a boss that falls while the player still decides leaves him his window', async () => {
    const game = await atTab(BossType.WorldBoss, 'rich');
    await game.tap('WorldBossItem#1/btnBattle');
    await game.gm('boss', BossType.WorldBoss, OTHER_BOSS, 0);
    await game.tap('确定');
    expect([game.tips().at(-1), game.isOpen(Boss.BossMainView)]).toEqual(['BOSS已被击杀', true]);
  });

  test('a mingyu boss that another has killed sends the player back with a word, once he has closed his bag', async () => {
    const game = await atTab(BossType.MingYuBoss, 'lv30', CITY, 'level 50');
    await game.tap('WorldBossItem#0/btnBattle');
    await opening(game, Boss.BossReviveView);
    await game.open(Package.PackageMainView);
    await game.gm('boss', BossType.MingYuBoss, 10000, 0);
    expect(game.tips()).toContain('BOSS已被击败');
    await opening(game, CITY);
    await game.pass(3000, FRAME_MS);
    expect([game.isOpen(Package.PackageMainView), game.isOpen(Boss.BossMainView)]).toEqual([true, false]);
    await game.tap('btnClose');
    await backAt(game, Boss.BossMainView);
    expect([tabOf(game), game.read('labelTimes')]).toEqual([BossType.MingYuBoss, ['3/3']]);
  });

  test('a player to whom both the field and the way back are refused gets home once the server answers', async () => {
    const game = await atTab(BossType.WorldBoss, 'lv30', STORY);
    for (const { command } of [msgScene.CSSceneEnter, msgStory.CSStoryEnter])
      game.world.switches.refuse[command] = ResultCode.Maintenance;
    await game.tap('WorldBossItem#0/btnBattle');
    await game.pass(2000, FRAME_MS);
    expect(locations.openIds).toEqual([Boss.BossMapUIView]);
    game.world.resetSwitches();
    await opening(game, Boss.BossMainView);
    expect(game.isOpen(STORY)).toBe(true);
  });

  test('a lot won there is presented only once the player is back', async () => {
    const game = await onTheField('fighting');
    for (const _ of [1, 2]) await game.gm('give', STONES_LOT, 1);
    await game.gm('boss', BossType.WorldBoss, OWN_BOSS, 0);
    await opening(game, Boss.BossRewardView);
    expect(game.isOpen(Market.MarketItem)).toBe(false);
    await backAt(game, Boss.BossMainView);
    await game.tap('btnDecline');
    expect(game.isOpen(Market.MarketItem)).toBe(true);
  });

  test('a robot strikes an idle player down, and the popup names it', async () => {
    const game = await play('new', { mainScreen: true });
    await game.gm('level', 50);
    await game.gm('vip', 1);
    await opening(game, LocationIds.Function.FunctionOpenView);
    await until(game, () => !game.isOpen(LocationIds.Function.FunctionOpenView));
    await game.open(Boss.BossMainView, { tab: BossType.WorldBoss });
    await game.tap('WorldBossItem#0/btnBattle');
    await opening(game, Boss.BossReviveView);
    // From here on the hunt gets no fight, and every robot's choice falls on the player.
    game.world.switches.refuse[msgWorldboss.CSWorldbossBattle.command] = ResultCode.Maintenance;
    skipTime(game, 49_000);
    await until(game, () => !game.isOpen(Boss.BossReviveView));
    const own = ServiceCenter.bossService.getWorldBossInfo().getBossPlayerInfoById(10200)!;
    const luck = vi.spyOn(Math, 'random').mockReturnValue(0.01);
    for (let second = 0; second < 30 && !own.killerName; second++) {
      skipTime(game, 1000);
      await game.settle();
    }
    luck.mockRestore();
    await opening(game, Boss.BossReviveView);
    expect(game.read('htmlKillDes').join('')).toContain(`您被${own.killerName}击杀了`);
  });

  test('a tap on a robot is a duel, after which the hunt goes on', async () => {
    const game = await play('rich', { mainScreen: true });
    await game.open(Boss.BossMainView, { tab: BossType.WorldBoss });
    await game.tap('WorldBossItem#1/btnBattle');
    await game.tap('确定');
    const map = () => mainScreen()?.mapScene;
    await until(game, () => game.isOpen(Boss.BossMapUIView) && map()?.isWakeUp());
    const robot = map()!
      .getAllPlayers()
      .find(player => player !== map()!.getMainPlayer())!;
    map()!.simulateClickElement(robot);
    await opening(game, Battle.BattleMain);
    expect([game.sent(msgWorldboss.CSWorldbossPK), fights(game)]).toEqual([
      [{ tarUid: robot.getElementVo().uid }],
      0,
    ]);
    await opening(game, Boss.BossRewardView);
  });

  test('after a lost line the player comes back to his boss without another attempt', async () => {
    const game = await onTheField('dead');
    await game.gm('times', TimesId.Worldboss, 5);
    game.world.loseLines();
    await game.tap('立即复活');
    await game.pass(5000, FRAME_MS);
    expect(locations.openIds.at(-1)).toBe(Core.AlertView);
    await restart(game);
    await until(game, () => !locations.busy);
    skipTime(game, 49_000);
    await game.open(Boss.BossMainView, { tab: BossType.WorldBoss });
    await game.tap('WorldBossItem#0/btnBattle');
    await opening(game, Boss.BossReviveView);
    expect([fights(game), game.read('ranks').at(-1)]).toEqual([2, '1']);
  });

  test('inspiring is bought step by step', async () => {
    const game = await onTheField('dead');
    const ingots = game.owned(INGOTS);
    await game.tap('inspireImage');
    for (let taps = 0; taps < 21; taps++) await game.tap('btnInspire');
    expect([game.read('labelNow'), game.read('inspireLabel')]).toEqual([['当前鼓舞  伤害+200%'], ['200%']]);
    expect([ingots - game.owned(INGOTS), game.tips().at(-1)]).toEqual([40, '鼓舞已达上限']);
  });
});

describe('whoever is asked to pay for an automatic revival on a sect boss', LONG, () => {
  /** Without ingots, unless he is given some. */
  async function withTheOrder(ingots = 0) {
    const game = await play('lv30', { mainScreen: true });
    for (const line of ['event act10601 0', 'event act10601 20', 'sectboss 1 64']) await game.gm(line);
    await game.gm('give', ResourceId.Gold, ingots - game.owned(INGOTS));
    await game.open(Boss.SectBossMapUIView, { bossId: 1, actId: 10601 });
    await game.tap('checkAutoRevive');
    const ticks = () =>
      ['checkAutoFight', 'checkAutoRevive'].map(id => game.find(id)!.getComponent(CustomRadio)!.selected);
    return { game, ticks, revivals: () => game.sent(msgSectboss.CSSectbossRelive).length };
  }

  async function whenAsked() {
    const player = await withTheOrder();
    await opening(player.game, Core.AlertNoTipsView);
    expect(player.ticks()).toEqual([true, true]);
    return player;
  }

  test('while another question is open keeps his ticks, and is asked after it', async () => {
    const { game, ticks, revivals } = await withTheOrder();
    await game.tap('inspireImage');
    await game.tap('btnInspire');
    await until(game, () => game.find('maskBox'));
    await game.pass(3000, FRAME_MS);
    expect([game.isOpen(Core.AlertNoTipsView), ticks()]).toEqual([true, [true, true]]);
    await game.tap('取消');
    await game.pass(500, FRAME_MS);
    expect(revivals()).toBe(0);
    await game.tap('确定');
    expect([revivals(), ticks()]).toEqual([1, [true, true]]);
  });

  test.for(['ingots', 'diamonds, about which he wants to hear no more,'])(
    'but has %s is revived behind any question',
    async means => {
      const { game, revivals } = await withTheOrder(means === 'ingots' ? 10 : 0);
      if (means !== 'ingots')
        for (const target of ['inspireImage', 'btnInspire', '今日不再提示', '确定', 'btnClose'])
          await game.tap(target);
      await game.tap('backImage');
      await until(game, revivals);
      expect(game.isOpen(Core.AlertView)).toBe(true);
    },
  );

  test('and declines has both ticks taken off', async () => {
    const { game, ticks } = await whenAsked();
    await game.tap('取消');
    expect(ticks()).toEqual([false, false]);
  });

  test.each([
    ['the boss has fallen', 'sectboss 1 0'],
    ['the event is over', 'activity 10601 0'],
  ])('and agrees when %s buys none', async (_, end) => {
    const { game } = await whenAsked();
    await game.gm(end);
    await game.pass(3000, FRAME_MS);
    await game.tap('确定');
    expect([game.sent(msgSectboss.CSSectbossRelive), game.errors]).toEqual([[], []]);
  });
});

describe('without attempts', LONG, () => {
  test("a world boss's cell offers the ticket, and leads on once it is spent", async () => {
    const game = await atTab(BossType.WorldBoss, 'lv30', CITY, 'times 28 5', `give ${TICKET.id} 1`);
    const tickets = game.owned(TICKET);
    await game.tap('WorldBossItem#0/btnBattle');
    await game.tap('取消');
    expect(game.isOpen(Boss.BossMainView)).toBe(true);
    await game.tap('WorldBossItem#0/btnBattle');
    await game.tap('确定');
    await opening(game, Battle.BattleMain);
    expect(tickets - game.owned(TICKET)).toBe(1);
  });

  test('no question about a better boss follows a player who has closed the window by then', async () => {
    const game = await atTab(BossType.WorldBoss, 'rich', CITY, 'times 28 5', `give ${TICKET.id} 1`);
    await game.tap('WorldBossItem#1/btnBattle');
    await game.beforeAnswers(async () => {
      await game.tap('确定');
      await game.tap('BossMainView/btnClose');
    });
    expect([Boss.BossMainView, Core.AlertView].filter(game.isOpen)).toEqual([]);
  });

  test("a mingyu boss's cell leads to the shop that sells the ticket", async () => {
    const game = await atTab(BossType.MingYuBoss, 'lv30', CITY, 'level 50', 'times 67 3');
    await game.tap('WorldBossItem#0/btnBattle');
    await game.pass(500);
    expect(game.texts()).toContain('冥域通行令');
  });
});
