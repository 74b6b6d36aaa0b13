/** The timed events on their fields, played by taps: havoc in heaven, the monster siege and the sect boss. */

import { climberOf, dntg, guardsOn, waveOn } from '@server/dntg/palace';
import { HOUR, MINUTE } from '@server/kit/calendar';
import { pay } from '@server/ledger/pay';
import { leaveSect } from '@server/ledger/sect/sects';
import { TestClient } from '@server/testing/TestClient';
import { describe, expect, test, vi } from 'vitest';
import { BossType } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { pointer } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { TabsScript } from '@/game/module/kit/TabsScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgGongcheng, msgScene, msgSectboss, msgTiangong } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Play, play } from './support/play';
import { opening, until } from './support/waiting';

const {
  Activity,
  Battle,
  Boss,
  Common,
  Core,
  DailyTask,
  DaNaoTianGong: DNTG,
  MainCity,
  Market,
  MonsterAttack,
  Tower,
} = LocationIds;
const CITY = MainCity.MainCityMapView;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const DEVOTE = { t: MaterialType.Resource, id: ResourceId.SectDevote };
const LONG = { timeout: 120_000 };
const FRAME_MS = 100;

const EVENTS = {
  dntg: {
    actId: 10301,
    screen: DNTG.DNTGMapUIView,
    battle: msgTiangong.CSTiangongBattle,
    async enter(game: Play) {
      ServiceCenter.dntgService.enter(10301);
      await game.settle();
    },
  },
  monsterAttack: {
    actId: 10201,
    screen: MonsterAttack.MonsterAttackMapUIView,
    battle: msgGongcheng.CSGongchengBattle,
    enter: (game: Play) => game.open(MonsterAttack.MonsterAttackMapUIView),
  },
  sectBoss: {
    actId: 10601,
    screen: Boss.SectBossMapUIView,
    battle: msgSectboss.CSSectbossBattle,
    async enter(game: Play) {
      await game.open(Boss.BossMainView, { tab: BossType.SectBoss });
      await game.pass(1500, FRAME_MS);
      await game.tap('SectBossItem#0/btnJoin');
    },
  },
};
type Name = keyof typeof EVENTS;

async function onTheField(name: Name, inStory = false): Promise<Play> {
  const game = await play('lv30', { mainScreen: true, inStory });
  await game.gm('activity', EVENTS[name].actId, 1);
  await EVENTS[name].enter(game);
  await opening(game, EVENTS[name].screen);
  await until(game, () => mainScreen()?.mapScene?.isWakeUp());
  return game;
}

/** Leaves the player in his first fight, or after it with the hunt switched off. */
async function afterABlow(name: Name, moment: 'fighting' | 'idle', inStory = false): Promise<Play> {
  const game = await onTheField(name, inStory);
  if (name !== 'sectBoss') await game.tap('checkAutoFight');
  await opening(game, Battle.BattleMain);
  if (moment === 'idle') {
    await until(game, () => !game.isOpen(Battle.CoreBattleUI));
    await game.tap('checkAutoFight');
    await game.pass(1000, FRAME_MS);
  }
  return game;
}

async function backInTheCity(game: Play, ...windows: number[]): Promise<void> {
  await opening(game, CITY);
  await game.pass(1000, FRAME_MS);
  const ours = [
    ...Object.values(DNTG),
    ...Object.values(MonsterAttack),
    ...Object.values(Boss),
    Tower.TongTianTowerRankView,
    Market.MarketMainView,
    Battle.BattleMain,
  ];
  const errors = game.errors.filter(line => !line.endsWith(` ${ResultCode.Maintenance}`));
  expect([ours.filter(game.isOpen), errors]).toEqual([windows, []]);
}

/** From now on the client's clock is the world's, which moves only by the function returned. */
function sharingTheClock(game: Play): (ms: number) => Promise<void> {
  let now = game.world.turn(turn => turn.now);
  vi.spyOn(ServerTimeUtil, 'now').mockImplementation(() => now);
  return ms => {
    now += ms;
    game.passInWorld(ms);
    return game.pass(1000, FRAME_MS);
  };
}

test.for([
  { name: '怪物攻城', fromNoon: 8 * HOUR, leadsTo: Activity.DailyActivityView },
  { name: '大闹天宫', fromNoon: 32 * HOUR, leadsTo: Activity.DailyActivityView },
  { name: '宗门BOSS', fromNoon: 30 * MINUTE, leadsTo: Boss.BossMainView },
])('$name opens by the calendar, for twenty minutes', LONG, async ({ name, fromNoon, leadsTo }) => {
  const game = await play('lv30', { mainScreen: true });
  const wait = sharingTheClock(game);
  const dot = RedBallTree.shared.createCoreNode(700106)!;
  await wait(fromNoon - 1000);
  const lights = [dot.active];
  await wait(1000);
  lights.push(dot.active);
  await game.open(DailyTask.DailyTaskMainView);
  await game.tap('限时活动');
  await game.pass(500, FRAME_MS);
  const row = [0, 1, 2].map(place => `DailyTaskItem#${place}`).find(row => game.read(row).includes(name));
  await game.tap(`${row}/btnGo`);
  await opening(game, leadsTo);
  await wait(20 * MINUTE);
  expect([...lights, dot.active]).toEqual([false, name !== '宗门BOSS', false]);
});

describe.each([
  ['idle', false],
  ['fighting', true],
] as const)('the end, for a player who is %s', LONG, (moment, inStory) => {
  test('of the havoc shows the result in the city, and pays once', async () => {
    const game = await afterABlow('dntg', moment, inStory);
    const ingots = game.owned(INGOTS);
    if (moment === 'idle') await game.tap('imageReward');
    await game.gm('activity', 10301, 0);
    expect(game.isOpen(DNTG.DNTGMapUIView)).toBe(moment === 'fighting');
    await backInTheCity(game, DNTG.DNTGResultView);
    expect([game.read('labelRank')[0], game.read('labelScore'), game.owned(INGOTS) - ingots]).toEqual([
      '1',
      ['40'],
      200,
    ]);
  });

  test('of the siege shows the result, pays once and leads to the city', async () => {
    const game = await afterABlow('monsterAttack', moment, inStory);
    const ingots = game.owned(INGOTS);
    if (moment === 'idle') await game.tap('btnRank');
    await game.gm('activity', 10201, 0);
    await game.pass(500, FRAME_MS);
    expect(game.isOpen(Common.CommonActivityResultView)).toBe(moment === 'idle');
    await opening(game, Common.CommonActivityResultView);
    await game.tap('btnRewards');
    await backInTheCity(game);
    expect([game.owned(INGOTS) - ingots, game.sent(EVENTS.monsterAttack.battle).length]).toEqual([200, 1]);
  });

  test("of a sect boss's life pays once and leads to its tab", async () => {
    const game = await afterABlow('sectBoss', moment, inStory);
    const devote = game.owned(DEVOTE);
    await game.gm('sectboss', 1, 0);
    await opening(game, Boss.SectBossRewardView);
    await backInTheCity(game, Boss.BossMainView);
    expect([game.owned(DEVOTE) - devote, game.find('tabs')!.getComponent(TabsScript)!.index]).toEqual([
      150,
      BossType.SectBoss,
    ]);
    expect([game.read('SectBossItem#0/labelHp'), game.find('SectBossItem#0/btnJoin')?.disabled]).toEqual([
      ['0%'],
      true,
    ]);
  });

  test("of a sect boss's time leads to its tab", async () => {
    const game = await afterABlow('sectBoss', moment, inStory);
    await game.gm('activity', 10601, 0);
    await until(game, () => game.tips().includes('活动已结束'));
    await backInTheCity(game, Boss.BossMainView);
    expect(game.read('SectBossItem#0/labelHp')).toEqual(['100%']);
  });
});

describe.each(Object.keys(EVENTS) as Name[])('%s', LONG, name => {
  test.each(['idle', 'fighting'] as const)('a kick takes a player who is %s to the city', async moment => {
    const game = await afterABlow(name, moment);
    await game.gm('kick');
    if (moment === 'idle') {
      await opening(game, Core.AlertView);
      await game.pass(1000, FRAME_MS);
      await game.tap('确定');
    }
    await backInTheCity(game, ...(name === 'sectBoss' && moment === 'fighting' ? [Boss.BossMainView] : []));
  });
});

describe('havoc', LONG, () => {
  test('two guards lead a floor up, where the hunt goes on after the reward', async () => {
    const game = await afterABlow('dntg', 'fighting');
    await opening(game, DNTG.DNTGRiseRewardView);
    expect([game.read('labelNumDay'), game.read('labelScoreBar'), game.read('labelUserScore')]).toEqual([
      ['天宫二重天'],
      ['0/80'],
      ['我的积分：80'],
    ]);
    expect(game.read('rankScore0')).toEqual(['80']);
    await until(game, () => game.sent(EVENTS.dntg.battle).length === 3);
    expect([game.isOpen(DNTG.DNTGRiseRewardView), game.errors]).toEqual([false, []]);
  });

  test('a player is attacked only above the first floor; a refused revival leaves the popup', async () => {
    const game = await onTheField('dntg');
    const tapRival = async () => {
      await until(game, () => !LocationUtil.shared.busy && mainScreen()?.mapScene?.isWakeUp());
      const map = mainScreen()!.mapScene!;
      map.simulateClickElement(map.getAllPlayers().find(player => player !== map.getMainPlayer())!);
      await game.settle();
    };
    await tapRival();
    expect([game.tips().at(-1), game.sent(msgTiangong.CSTiangongFight)]).toEqual(['本层不能PK', []]);

    await game.gm('tiangong', 3, 0, 600);
    await opening(game, DNTG.DNTGReviveView);
    const ingots = game.owned(INGOTS);
    game.world.switches.refuse[msgTiangong.CSTiangongRelive.command] = ResultCode.Maintenance;
    await game.tap('原地复活');
    await game.pass(1000, FRAME_MS);
    expect(game.isOpen(DNTG.DNTGReviveView)).toBe(true);
    game.world.switches.refuse = {};
    await game.doubleTap('原地复活');
    await game.pass(1000, FRAME_MS);
    expect([game.isOpen(DNTG.DNTGReviveView), ingots - game.owned(INGOTS)]).toEqual([false, 10]);

    await game.tap('imageReward');
    expect(game.read('DNTGRiseRewardItem#0/labelRiseNum')).toEqual(['四重天']);
  });

  test('without guards the hunt goes for the weakest player; who fell often sees his fighting spirit', async () => {
    const game = await onTheField('dntg');
    expect(game.find('imageSkillIcon')).toBeUndefined();
    game.world.turn(turn => {
      const role = turn.role(ServiceCenter.playerService.userInfo.uid)!;
      climberOf(role).beKilledNum = 5;
      waveOn(role, 2).fallen = guardsOn(role, 2).map(({ key }) => key);
      for (const uid of dntg.state(role).rivals) climberOf(turn.role(uid)!).floor = 2;
    });
    await game.gm('tiangong', 2, 0);
    await game.pass(2000, FRAME_MS);
    await game.tap('imageSkillIcon');
    expect(game.read('labelSkillDes')[0]).toContain('提升20%');

    const map = mainScreen()!.mapScene!;
    const rivals = map.getAllPlayers().filter(player => player !== map.getMainPlayer());
    const [weakest] = rivals.map(rival => rival.getElementVo()).sort((a, b) => a.power! - b.power!);
    await game.tap('checkAutoFight');
    await opening(game, Battle.BattleMain);
    expect([rivals.length, game.sent(msgTiangong.CSTiangongFight)]).toEqual([5, [{ tarUid: weakest.uid }]]);
  });

  test('the hunt leaves a player whom it has beaten until he must have risen', async () => {
    const game = await onTheField('dntg');
    const rival = await TestClient.enter(game.world, 'new');
    game.world.turn(turn => {
      const role = turn.role(ServiceCenter.playerService.userInfo.uid)!;
      // Nobody withstands such a fighting spirit.
      climberOf(role).beKilledNum = 1000;
      for (const uid of dntg.state(role).rivals) climberOf(turn.role(uid)!).floor = 1;
      waveOn(role, 9).fallen = guardsOn(role, 9).map(({ key }) => key);
    });
    await rival.gm('tiangong 9 0');
    await rival.ask(msgScene.CSSceneEnter, { sceneId: 18009 });
    await game.gm('tiangong', 9, 0);
    await game.tap('checkAutoFight');
    await opening(game, Battle.BattleMain);
    LocationUtil.shared.removeLocationView(Battle.CoreBattleUI);
    // The mark above his head goes, and any news has the hunt look round.
    await game.pass(5000, FRAME_MS);
    await game.gm('tiangong', 9, 0);
    await game.pass(5000, FRAME_MS);
    expect(game.sent(msgTiangong.CSTiangongFight).length).toBe(1);
    game.skipServerTime(21_000);
    await until(game, () => game.sent(msgTiangong.CSTiangongFight).length === 2);
  });

  test('killed during a fight, he is revived only after it; a refusal unticks and offers the popup', async () => {
    const game = await onTheField('dntg');
    game.world.switches.refuse[msgTiangong.CSTiangongRelive.command] = ResultCode.Maintenance;
    for (const tick of ['checkAutoRevive', 'checkAutoFight']) await game.tap(tick);
    await opening(game, Battle.BattleMain);
    await game.gm('tiangong', 1, 0, 600);
    await game.pass(500, FRAME_MS);
    expect(game.sent(msgTiangong.CSTiangongRelive)).toEqual([]);
    await opening(game, DNTG.DNTGReviveView);
    game.world.switches.refuse = {};
    await game.pass(1000, FRAME_MS);
    await game.tap('安全复活');
    await until(game, () => game.sent(EVENTS.dntg.battle).length === 2);
    expect(game.sent(msgTiangong.CSTiangongRelive)).toEqual([{ isSafe: true }, { isSafe: false }]);
  });
});

describe('siege', LONG, () => {
  test('a new wave is announced for a moment, and the last minute counts in large digits', async () => {
    const game = await onTheField('monsterAttack');
    const wait = sharingTheClock(game);
    const { state } = ServiceCenter.monsterAttackService;
    const shown = (...ids: string[]) => ids.map(id => game.find(id) !== undefined);
    await game.session.push('SCGongchengNext', { round: 2 });
    await game.pass(1000, FRAME_MS);
    expect([shown('boxCenterRound'), game.read('labMonsterRound')]).toEqual([[true], ['第2波怪物']]);
    await game.pass(1500, FRAME_MS);
    await wait(state.endTime - ServerTimeUtil.now() - 61_000);
    expect([shown('boxCenterRound', 'fontClipLastTime'), game.read('labLastTime')]).toEqual([
      [false, false],
      ['01:01'],
    ]);
    await wait(1000);
    expect(shown('labLastTime', 'fontClipLastTime')).toEqual([false, true]);

    // Without a blow struck no result comes.
    await wait(60_000);
    await wait(3000);
    await backInTheCity(game);
  });

  test('a lost fight tells its damage; a refused automatic revival unticks itself, and the other tick is kept', async () => {
    const game = await onTheField('monsterAttack');
    const { state } = ServiceCenter.monsterAttackService;
    game.world.switches.refuse[msgGongcheng.CSGongchengRelive.command] = ResultCode.Maintenance;
    await game.tap('checkAutoRevive');
    expect(state.isAutoFight).toBe(false);
    await game.tap('checkAutoFight');
    await opening(game, MonsterAttack.MonsterAttackBattleFailView);
    expect(game.texts().join()).toContain(`造成${state.battleHurt}伤害`);
    await until(game, () => !state.isAutoRelive);
    await game.pass(1000, FRAME_MS);
    expect(game.sent(msgGongcheng.CSGongchengRelive).length).toBe(1);

    await game.tap('backImage');
    await backInTheCity(game);
    game.world.switches.refuse = {};
    await EVENTS.monsterAttack.enter(game);
    await game.pass(1000, FRAME_MS);
    const [ingots, fights] = [game.owned(INGOTS), game.sent(EVENTS.monsterAttack.battle).length];
    await game.doubleTap('btnRelive');
    await until(game, () => game.sent(EVENTS.monsterAttack.battle).length > fights);
    expect(ingots - game.owned(INGOTS)).toBe(20);
  });
});

/** Quick taps, at these heights of a node, that come one after the other or, where the phone is slow, all at once. */
async function tapInHaste(game: Play, target: string, heights: number[], pause = 0): Promise<void> {
  const node = game.find(target)!;
  for (const height of heights) {
    const { x, y } = node.toGlobal({ x: node.width / 2, y: height });
    pointer.press(x, y);
    pointer.release(x, y);
    if (pause) await game.pass(pause);
  }
  await game.settle();
}

test.for([
  ['sectBoss', Common.CommonBattleFailView],
  ['monsterAttack', MonsterAttack.MonsterAttackBattleFailView],
] as const)(
  '%s: a revival ordered in haste is paid, however the lost fights are tapped away',
  LONG,
  async ([name, lost]) => {
    const game = await onTheField(name);
    const ticks = ['checkAutoFight', 'checkAutoRevive'].map(id => game.find(id)!.getComponent(CustomRadio)!);
    if (name !== 'sectBoss') await game.tap('checkAutoFight');
    for (const fights of [1, 2]) {
      await opening(game, lost);
      await game.pass(500);
      // The first tap just misses the button.
      await tapInHaste(game, 'buttonQueding', [-10, 10], 200);
      if (fights === 1) await tapInHaste(game, 'checkAutoRevive', [10, 10]);
      await until(game, () => game.sent(EVENTS[name].battle).length > fights);
      expect(ticks.map(tick => tick.selected)).toEqual([true, true]);
    }
  },
);

test('an automatic revival goes on where the player agrees to pay diamonds for it', LONG, async () => {
  const game = await onTheField('monsterAttack');
  game.world.turn(turn => pay(turn.onlinePlayers()[0], [{ ...INGOTS, n: game.owned(INGOTS) }]));
  await game.tap('checkAutoRevive');
  await game.tap('checkAutoFight');
  await opening(game, Core.AlertNoTipsView);
  await game.pass(1000, FRAME_MS);
  const fights = game.sent(EVENTS.monsterAttack.battle).length;
  await game.tap('确定');
  await until(game, () => game.sent(EVENTS.monsterAttack.battle).length > fights);
  expect(ServiceCenter.monsterAttackService.state.isAutoRelive).toBe(true);
});

test(
  'a calm tap on a defeat that has just gone does not pay for the revival that comes under it',
  LONG,
  async () => {
    const game = await onTheField('monsterAttack');
    await game.tap('checkAutoFight');
    await opening(game, MonsterAttack.MonsterAttackBattleFailView);
    await game.pass(1000);
    const ingots = game.owned(INGOTS);
    await tapInHaste(game, 'buttonQueding', [70], 400);
    await until(game, () => game.find('btnRelive'));
    await tapInHaste(game, 'btnRelive', [20], 100);
    expect(ingots - game.owned(INGOTS)).toBe(0);
  },
);

describe('sect boss', LONG, () => {
  test('whoever is expelled meanwhile is taken away from the field', async () => {
    const game = await onTheField('sectBoss');
    game.world.turn(turn => {
      const [role] = turn.onlinePlayers();
      leaveSect(role, role);
    });
    await game.session.push('SCScetQuitPush', { quitTime: ServerTimeUtil.now() });
    await backInTheCity(game, Boss.BossMainView);
    expect(game.sent(EVENTS.sectBoss.battle)).toEqual([]);
  });

  test('whoever agrees to leave when the next fight has begun is taken away after it', async () => {
    const game = await onTheField('sectBoss');
    await game.tap('backImage');
    await opening(game, Battle.BattleMain);
    await game.tap('确定');
    expect(game.isOpen(Battle.BattleMain)).toBe(true);
    await backInTheCity(game, Boss.BossMainView);
    expect(game.sent(EVENTS.sectBoss.battle).length).toBe(1);
  });

  test('a refused revival and a cancelled leave bring the popup back; the link leads to the lots', async () => {
    const game = await afterABlow('sectBoss', 'idle');
    game.world.switches.refuse[msgSectboss.CSSectbossRelive.command] = ResultCode.Maintenance;
    await game.tap('立即复活');
    await opening(game, Boss.BossReviveView);
    await game.tap('退出副本');
    await opening(game, Core.AlertView);
    await game.pass(1000, FRAME_MS);
    await game.tap('取消');
    await opening(game, Boss.BossReviveView);

    const ingots = game.owned(INGOTS);
    await game.tap('inspireImage');
    await game.tap('btnInspire');
    expect([game.read('inspireLabel'), ingots - game.owned(INGOTS)]).toEqual([['10%'], 20]);

    await game.gm('sectboss', 1, 0);
    await opening(game, Boss.SectBossRewardView);
    await game.pass(1000, FRAME_MS);
    await game.tap('前往查看');
    await backInTheCity(game, Market.MarketMainView);
  });
});
