/*
 * Plays the war through its windows against a simulated world, from the closed front window to the
 * battle for the hall. A test starts an account, brings the war to a stage with orders, taps as a
 * player would, and checks texts, sent messages or gold. Some tests also reach into the world
 * itself, to expel a role, weaken the boss or refuse a request. Two ways of waiting matter
 * throughout: `until` clears battles and defeats out of the way, while `waitUntil` leaves them
 * standing for tests that need them.
 */
import { leaveSect } from '@server/ledger/sect/sects';
import { warOf } from '@server/war/war';
import { type Play, play } from '@test/support/play';
import { until as waitUntil } from '@test/support/waiting';
import { describe, expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { SECT_WAR_FUNCTION } from '@/core/const/sect/jzlx';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { type Image, pointer } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgJuezhanlingxiao as msg, msgTimes } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatUtil } from '../chat/ChatUtil';

const { Activity, Battle, Boss, Common, JZLX, MainCity } = LocationIds;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
/**
 * Milliseconds: two minutes for each test that takes these options.
 */
const LONG = { timeout: 120_000 };
const OWN = 'UserJZLXServiceItem/imageCityIcon';
/**
 * The number after `#` counts equal nodes from zero, so this is the first of the other servers'
 * islands.
 */
const RIVAL = 'JZLXServiceItems#0/imageCityIcon';
const locations = LocationUtil.shared;

/** Battles are broken off as they begin: the world has settled them. */
const until = (game: Play, holds: () => unknown) =>
  waitUntil(game, () => {
    // Closing happens inside the condition, so it is repeated at every check and also catches
    // battles that begin later during the same wait.
    if (game.isOpen(Battle.BattleMain)) locations.removeLocationView(Battle.CoreBattleUI);
    if (game.isOpen(Common.CommonBattleFailView)) locations.removeLocationView(Common.CommonBattleFailView);
    return holds();
  });

const opening = (game: Play, id: number) => until(game, () => game.isOpen(id));

/**
 * Orders run before the window is opened, since its `prepare` refuses while the war is closed. The
 * game is returned even after a refusal, and the first test relies on that.
 */
async function atOverview(account: Parameters<typeof play>[0], ...orders: string[]): Promise<Play> {
  const game = await play(account, { mainScreen: true });
  game.sendCrowdsAway();
  for (const line of orders) await game.gm(line);
  await game.open(JZLX.JZLXServiceMainView);
  return game;
}

/** A member of a sect who is old enough for the war, and far too weak. */
const asWeakling = (...orders: string[]) => atOverview('lv30', 'level 80', ...orders);

describe('the windows', LONG, () => {
  test('stay shut while there is no war, and keep a player without a sect from the islands', async () => {
    const game = await atOverview('new');
    expect([game.isOpen(JZLX.JZLXServiceMainView), game.tips()]).toEqual([false, ['活动未开启']]);
    await game.gm('war', 'open');
    await game.open(JZLX.JZLXServiceMainView);
    await game.tap(OWN);
    await game.tap('imageLXD');
    // The island asks for a sect and the hall for its own opening, hence two different tips in the
    // order of the taps.
    expect(game.tips().slice(-2)).toEqual(['未加入宗门', '凌霄殿未开启']);
  });

  test('let the player join the guards, and tell the log', async () => {
    const game = await atOverview('rich', 'war open');
    await game.tap(OWN);
    expect(game.read('boxMassInfo').at(-1)).toBe('无被攻略宫殿');
    await game.gm('war', 'city', 1);
    await game.tap('驻守');
    await game.doubleTap('imagDef');
    await game.pass(500);
    expect(game.read('JZLXDefMemberListItem#0')).toContain(ServiceCenter.playerService.userInfo.nick);
    // The double tap must send a single request to defend.
    expect([game.sent(msg.CSJuezhanlingxiaoMassDefend).length, game.read('labDefNum')]).toEqual([1, ['8']]);
    await game.tap('imagClose');
    await game.tap('imageLog');
    expect(game.read('panelList')).toEqual(expect.arrayContaining(['[01月02日]', '对蟠桃园的攻略开启']));
    const seals = [0, 1].map(line => (game.find(`imageVerdict#${line}`) as Image).skin);
    expect(seals).toEqual(['', 'atlas/juezhanls/seal-lost.png']);
  });

  test("refuse an elder's call to arms, and lead from the chat to the robots' gathering", async () => {
    const game = await asWeakling('war city 2');
    await game.tap(RIVAL);
    await game.tap('发起集结');
    expect(game.tips().at(-1)).toBe('权限不足');
    await game.tap('imageBack');
    await game.gm('war', 'gather');
    // The newest chat line comes from the robots' gathering and carries the `sid` that decides
    // which island opens.
    ChatUtil.chatLinkEvent('jzlxgonglve', ServiceCenter.chatService.getNewChatInfo()!);
    await opening(game, JZLX.JZLXCityMainView);
    await game.tap('集结');
    expect(game.read('boxMassInfo').at(-1)).toBe('集结人数:2');
  });
});

test("a war that begins frees its preview's reward, and the dot with it", LONG, async () => {
  const game = await play('rich');
  const { cfgService, functionOpenService, playerService } = ServiceCenter;
  const previews = cfgService.funcContainer.getPreviews().map(row => row.cfgData.id);
  // All other previews count as claimed, so that the dot can be lit by the war's preview alone.
  Object.assign(playerService.userInfo, {
    serverOpenTime: 0,
    systemOpenGotIds: previews.filter(id => id !== SECT_WAR_FUNCTION),
  });
  const isFree = async () => {
    await game.pass(1000, 100);
    return [
      functionOpenService.canClaimPreview(SECT_WAR_FUNCTION),
      RedBallTree.shared.createCoreNode(210003)!.active,
    ];
  };
  // Level 90 without a war is checked first, which shows that the level alone does not free the
  // reward.
  await game.gm('level', 90);
  expect(await isFree()).toEqual([false, false]);
  await game.gm('war', 'open');
  expect(await isFree()).toEqual([true, true]);
});

describe('a city battle', LONG, () => {
  // Cities are numbered from 1 and their nodes from 0: city 5 is tapped as `cityInfoItems#4`. The
  // wait ends only when the map is open and its automatic fight can be ticked.
  async function enter(game: Play, city: number): Promise<void> {
    await game.tap(OWN);
    await game.tap(`cityInfoItems#${city - 1}/spriteMask`);
    await until(game, () => game.isOpen(LocationIds.Map.MapScene) && game.find('checkAutoFight'));
  }

  test('is fought through both waves and the boss, pays, and leaves the flag on the island', async () => {
    const game = await atOverview('rich', 'war open');
    await enter(game, 1);
    await game.tap('checkAutoFight');
    // The boss's effect marks the moment to read wave and score, before the reward window takes
    // over.
    await until(game, () => game.find('boxBossEffect'));
    expect([game.read('labMonsterNum'), game.read('labMayScore')]).toEqual([['第2/2波'], ['我的积分：1200']]);
    await opening(game, JZLX.JZLXAttackCitySectRewardView);
    expect(game.texts()).toEqual(expect.arrayContaining(['御马监', '万宝楼', '1500', '领取奖励(5s)']));
    await opening(game, JZLX.JZLXCityMainView);
    expect(game.read('cityInfoItems#0')).toEqual(['御马监', '宝']);
    // With the first city taken, the battle effect has to appear on the second.
    expect(game.find('cityInfoItems#1/boxBattleEffect')).toBeDefined();
  });

  test.for(['cityInfoItems#1/spriteMask', 'BoxBoss'])(
    'ends for whoever is expelled meanwhile: %s',
    async way => {
      const game = await atOverview('rich', 'war city 1', 'war boss');
      await game.tap(OWN);
      await game.tap(way);
      await until(game, () => game.isOpen(LocationIds.Map.MapScene) && game.find('checkAutoFight'));
      // The expulsion is made in the world's own records; the push after it tells the client.
      game.world.turn(turn => {
        const [role] = turn.onlinePlayers();
        leaveSect(role, role);
      });
      await game.session.push('SCScetQuitPush', { quitTime: ServerTimeUtil.now() });
      await opening(game, MainCity.MainCityMapView);
    },
  );

  test('revives twice for nothing, then buys each revival once; a refusal brings the popup back', async () => {
    const game = await asWeakling('war city 4');
    const gold = game.owned(INGOTS);
    await enter(game, 5);
    await game.tap('checkAutoFight');
    await waitUntil(game, () => game.isOpen(Battle.BattleMain));
    await opening(game, Boss.BossReviveView);
    expect(game.texts()).toContain('剩余次数:2/2次');
    await game.tap('checkAutoRevive');
    // Two of the three revivals are free, so the 200 ingots below are the price of the third
    // alone.
    await until(game, () => game.sent(msg.CSJuezhanlingxiaoCityRelive).length === 3);
    expect(gold - game.owned(INGOTS)).toBe(200);

    // From here on buying a revival is refused. The popup must return, and the sum spent must
    // still be 200 after leaving.
    game.world.switches.refuse[msgTimes.CSTimesBuy.command] = ResultCode.Maintenance;
    await opening(game, Boss.BossReviveView);
    await game.tap('imageOutBtn');
    await opening(game, JZLX.JZLXCityMainView);
    expect(gold - game.owned(INGOTS)).toBe(200);
  });

  test('keeps a free revival from the second of two calm taps on the defeat', async () => {
    const game = await asWeakling('war city 4');
    await enter(game, 5);
    await game.tap('checkAutoFight');
    // The plain wait is needed here, as `until` would close the defeat before it could be tapped.
    await waitUntil(game, () => game.isOpen(Common.CommonBattleFailView));
    await game.pass(1000);
    const button = game.find('buttonQueding')!;
    // The point is turned into screen coordinates once, before the first tap. Later taps thus land
    // on the same spot, whatever has opened there since the button went away.
    const { x, y } = button.toGlobal({ x: 0.9 * button.width, y: button.height / 2 });
    const revivals = [];
    // The taps fall at 0, 400 and 800 on the clock. The second comes too soon after the defeat and
    // must not revive; the third may, which gives the counts 0, 0 and 1.
    for (const pause of [400, 400, 700]) {
      pointer.press(x, y);
      pointer.release(x, y);
      await game.pass(pause);
      revivals.push(game.sent(msg.CSJuezhanlingxiaoCityRelive).length);
    }
    expect(revivals).toEqual([0, 0, 1]);
  });
});

test('a raid is called, filled by robots, won and paid; then the island is spared', LONG, async () => {
  const game = await atOverview('rich', 'war city 1');
  await game.tap(RIVAL);
  await game.doubleTap('发起集结');
  expect([game.read('labMassNum'), game.find('imageBtn')]).toEqual([['集结人数:1'], undefined]);
  // Moves the world's clock on by 8000 in four steps, during which robots fill the raid.
  for (let waits = 0; waits < 4; waits++) game.world.shiftClock(2000);
  await game.settle();
  await game.doubleTap('集结攻掠');
  await opening(game, JZLX.JZLXMassAttackMapUIView);
  // The map may count as open while views are still changing, so the count of foes is read only
  // afterwards.
  await until(game, () => !locations.busy);
  expect(game.read('labSubMonsterNum')).toEqual(['8']);
  await game.tap('checkAutoFight');
  await opening(game, Common.RewardPanel);
  await opening(game, JZLX.JZLXCityMainView);
  // The same island is called against again after the win, and now the tip must refuse it.
  await game.tap('发起集结');
  expect(game.tips().at(-1)).toBe('该服今日已被攻掠，请大仙手下留情');
});

test('a raider who falls as his side wins sees what he was paid', LONG, async () => {
  const game = await asWeakling('war city 1', 'war gather');
  await game.tap(RIVAL);
  await game.tap('集结');
  await game.gm('war', 'attack');
  await game.tap('进攻');
  await opening(game, JZLX.JZLXMassAttackMapUIView);
  await game.tap('checkAutoFight');
  // The battle has to stay open, because the raid's end is meant to arrive while it is still being
  // shown.
  await waitUntil(game, () => game.isOpen(Battle.BattleMain));
  const awards = [{ ...INGOTS, n: 55 }];
  // The world is not asked for this result: the pushed 55 ingots are a chosen number that the
  // reward window must repeat.
  await game.session.push('SCJuezhanlingxiaoMassWarEnd', { isWin: true, awards, code: 0 });
  await opening(game, Common.RewardPanel);
  expect(game.texts()).toEqual(expect.arrayContaining(['55', '领取奖励(5s)']));
  await opening(game, JZLX.JZLXCityMainView);
});

test('the guardian boss is inspired against, slain after a paid revival, and pays', LONG, async () => {
  const game = await atOverview('rich', 'war city 1', 'war boss');
  await game.tap(RIVAL);
  // A rival's island must not offer the boss; the own one does.
  expect(game.find('BoxBoss')).toBeUndefined();
  await game.tap('imageBack');
  await game.tap(OWN);
  await game.tap('BoxBoss');
  await opening(game, Boss.BossReviveView);
  await game.tap('imageReward');
  expect([game.isOpen(Activity.DailyActRankView), game.texts().includes('第4～10名')]).toEqual([true, true]);
  await game.tap('btnClose');
  ServiceCenter.jzlxService.juezhanlingxiaobossInspire();
  await game.settle();
  expect(game.read('imageInspire')).toContain('10%');

  // One point of health is left, so the next blow after the revival slays the boss.
  game.world.turn(turn => Object.assign(warOf(turn.onlinePlayers()[0]).boss!, { hp: 1 }));
  // Gold is counted after the inspiration, which keeps its price out of the difference. The double
  // tap on the revival may then cost 10 only once.
  const gold = game.owned(INGOTS);
  await game.doubleTap('imageReviveBtn');
  await opening(game, Common.RewardPanel);
  await opening(game, JZLX.JZLXServiceMainView);
  expect(gold - game.owned(INGOTS)).toBe(10);
});

describe('the Lingxiao hall', LONG, () => {
  test('is signed up for, entered by invitation, and flies the flag of who wins it', async () => {
    const game = await atOverview('rich', 'war city 5', 'war signup');
    await game.tap('imageLXD');
    await game.doubleTap('imageSignup');
    // Two taps, one request; the own server then stands in the second row.
    expect([game.sent(msg.CSJuezhanlingxiaoSignup).length, game.read('JZLXSignupSimpleItem#1')[0]]).toEqual([
      1,
      '10区 云海仙踪',
    ]);
    // This question is already open when the hall's battle begins, so the invitation has to wait
    // until it is answered. The first button tapped belongs to this question, the second to the
    // invitation.
    void AlertUtil.show('是否刷新？');
    await game.gm('war', 'hall');
    await game.tap('取消');
    await opening(game, LocationIds.Core.AlertView);
    await game.tap('确定');
    await until(game, () => game.find('checkAutoFight') && !locations.busy);
    await game.tap('checkAutoFight');
    await until(game, () => game.find('boxEffect'));
    await opening(game, JZLX.JZLXServiceMainView);
    expect(game.read('imageLXD')).toEqual(['凌霄殿', '宝']);
    await game.tap('imageLXD');
    expect([game.read('labDes2'), game.find('imageBattle')]).toEqual([['占领中'], undefined]);
  });

  // Level 79 is the edge case, one below the 80 with which the weakling of the other tests gets
  // in.
  test('invites only who is old enough to enter', async () => {
    const game = await atOverview('lv30', 'level 79', 'war city 5', 'war enrol');
    await game.gm('war', 'hall');
    await game.pass(1000, 100);
    expect(game.isOpen(LocationIds.Core.AlertView)).toBe(false);
  });

  test('invites nobody who has had another question to answer until the attack was over', async () => {
    const game = await atOverview('rich', 'war city 5', 'war enrol');
    void AlertUtil.show('是否刷新？');
    await game.gm('war', 'hall');
    // The attack ends while the first question still stands, so cancelling it must not bring up an
    // invitation that is out of date.
    await game.session.push('SCJuezhanlingxiaoOccupyEnd', {});
    await game.tap('取消');
    await game.pass(1000, 100);
    expect(game.isOpen(LocationIds.Core.AlertView)).toBe(false);
  });

  test('loses its dot as soon as another server has taken it', async () => {
    const game = await atOverview('rich', 'war city 5');
    const isLit = async () => {
      await game.pass(1000, 100);
      return RedBallTree.shared.getCoreNode(620001)!.active;
    };
    // Lit first, so that the later darkness can be put down to the hall's battle and not to a dot
    // that never worked.
    expect(await isLit()).toBe(true);
    await game.gm('war', 'hall');
    expect(await isLit()).toBe(false);
  });

  test('charges an automatic revival once however many changes come, and survives a refused one', async () => {
    const Relive = msg.CSJuezhanlingxiaoOccupyRelive;
    const game = await asWeakling('war city 5', 'war enrol');
    await game.gm('war', 'hall');
    // Another member has signed the server up, and all are invited.
    await game.tap('确定');
    await until(game, () => game.find('checkAutoFight') && !locations.busy);
    await game.tap('checkAutoFight');
    await waitUntil(game, () => game.isOpen(Battle.BattleMain));
    await opening(game, Boss.BossReviveView);
    const gold = game.owned(INGOTS);

    // The first request is refused: it counts as sent but costs nothing, and the popup must come
    // back.
    game.world.switches.refuse[Relive.command] = ResultCode.Maintenance;
    await game.tap('imageReviveBtn');
    await opening(game, Boss.BossReviveView);
    game.world.resetSwitches();
    pointer.tap(game.find('checkAutoRevive')!);
    // That has ticked the automatic fight too, in which he would fall again at once.
    pointer.tap(game.find('checkAutoFight')!);
    // The object is kept to be compared by identity: a different one shows that the service has
    // taken in a new state of the battle.
    const occupyWar = ServiceCenter.jzlxService.getLxCityOccupyWar();
    // Three changes are announced in a row after automatic revival is ticked; none of them may
    // start a further request.
    for (let changes = 0; changes < 3; changes++)
      ServiceCenter.jzlxService.dispatchEvent(JZLXServiceEvents.JuezhanlingxiaoOccupyWarChange);
    await until(game, () => ServiceCenter.jzlxService.getLxCityOccupyWar() !== occupyWar);
    // Two requests are the refused one and the one that went through, and 200 ingots are the price
    // of a single revival.
    expect([game.sent(Relive).length, gold - game.owned(INGOTS)]).toEqual([2, 200]);
  });
});
