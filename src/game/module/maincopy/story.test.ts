/*
 * Plays the story's fights in a simulated game, where time passes only as the tests advance it.
 * Each test puts a role at a stage, taps or waits, and judges by the requests that went out, the
 * windows that are open and the tips that were shown. Much of it is about timing: when a fight may
 * come by itself, who gets a tap while one is loading, and whether exactly one loop of fights
 * survives an interruption. The last tests cover the chapter scroll, a stage's award and the
 * offline reward.
 */
import { standIn } from '@test/support/mainScreen';
import { type Play, play } from '@test/support/play';
import { until } from '@test/support/waiting';
import { describe, expect, test, vi } from 'vitest';
import { StoryAction } from '@/core/const/adventure/task';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Gender } from '@/core/const/login';
import { GUARD, SectTab } from '@/core/const/sect/sect';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { clock, host, type Image, type Panel, pointer } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgGoaltask, msgRank, msgStory, msgTestbattle } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { BattleState } from '@/services/battle/BattleState';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattleMainScript } from '../battle/BattleMainScript';

const { Activity, Battle, Common, Copy, JZLX, MainCity, Sect, Vip } = LocationIds;
const { CSStoryBattleBegin: Begin, CSStoryBattleEnd: End } = msgStory;
const FRAME_MS = 50;
/** A place with nothing to tap. */
const BARE = [360, 20] as const;
const locations = LocationUtil.shared;
const story = () => ServiceCenter.mainCopyService;

/**
 * The two waits watch different windows. A fight counts as begun once BattleMain is open inside
 * it, and as over once the CoreBattleUI around it is gone.
 */
const inFight = (game: Play) => until(game, () => game.isOpen(Battle.BattleMain));
const onMap = (game: Play) => until(game, () => !game.isOpen(Battle.CoreBattleUI));

/** Whether a boss has been asked for. */
const hasMetBoss = (game: Play) => JSON.stringify(game.sent(Begin)).includes('true');

async function fightThrough(game: Play): Promise<void> {
  // The order matters: before a fight has begun there is no CoreBattleUI, so waiting for the map
  // first would return at once.
  await inFight(game);
  await onMap(game);
}

/** On the story map at "chapter stage". */
async function standAt(place: string, account: Parameters<typeof play>[0] = 'lv30'): Promise<Play> {
  const game = await play(account, { inStory: true });
  // The place is set before the map is opened, because the story gets no notice of what a GM
  // command has changed.
  await game.gm('story', place);
  await game.open(Copy.MainCopyMapUI);
  return game;
}

/** Waits promise by promise, as a load may take no longer, and lets the line deliver in between. */
async function loadOf(id: number): Promise<void> {
  // Ends in the very turn in which the window starts to load, so the caller can act in the middle
  // of the load. The limit turns a load that never starts into an error instead of an endless
  // loop.
  for (let step = 1; !locations.isLocationLoading(id); step++) {
    if (step > 1_000_000) throw new Error(`Window ${id} never loads`);
    await (step % 300 ? undefined : new Promise<void>(resolve => process.nextTick(resolve)));
  }
}

test('a new role fights after five seconds, gains a level, beats the boss by hand and moves on', async () => {
  const game = await play('new', { inStory: true });
  expect(game.read('MainCopyMapUIView')).toEqual(['五指山', '第1关', '0/1', '0/1', '自动战斗']);
  // Both taps come too early and earn a tip each: the boss needs one more fight, and the automatic
  // fight needs level 10.
  await game.tap('imageBoss');
  await game.tap('btnAuto');
  expect(game.tips()).toEqual(['还需进行1次战斗可以挑战首领', '10级开启']);
  // Just short of the five seconds' pause, so no request may have gone out yet.
  await game.pass(4700, FRAME_MS);
  expect(game.sent(Begin)).toEqual([]);

  await fightThrough(game);
  expect(ServiceCenter.playerService.userInfo.level).toBe(2);
  expect([game.read('boxBoss')[0], game.find('readyEffects') !== undefined]).toEqual(['1/1', true]);

  // The second tap must not ask again; the list of requests below holds a single boss.
  await game.doubleTap('imageBoss');
  await until(game, () => game.isOpen(Common.CommonBattleResultView));
  expect(game.texts()).toContain('领取奖励(3s)');
  // Nobody taps the result window. The fight goes back to the map only after it is answered, so
  // this wait also covers its countdown.
  await onMap(game);
  expect(game.read('MainCopyMapUIView').slice(0, 3)).toEqual(['五指山', '第2关', '0/1']);
  expect(game.sent(Begin)).toEqual([{ isBoss: false }, { isBoss: true }]);
  expect(game.triggers).toContain('trigger_auto_battle_click');
});

test('the automatic fight takes the last boss, and the scroll leads on once the level allows', async () => {
  const game = await standAt('1 8');
  // One level short of the 20 that the next chapter asks for, so the role stays in chapter 1 after
  // its last boss and the third fight is an ordinary one.
  await game.gm('level', 19);
  await game.tap('btnAuto');
  for (const _fight of [1, 2, 3]) await fightThrough(game);
  expect(game.sent(Begin)).toEqual([{ isBoss: false }, { isBoss: true }, { isBoss: false }]);
  expect(game.sent(msgGoaltask.CSGoaltaskStoryAutoBattle)).toHaveLength(1);
  story().autoFight = false;

  // The dot is the last child of chapterInfo.
  const isDotLit = () => game.find('chapterInfo')!.nodes.at(-1)!.visible;
  await game.tap('前往新地图');
  for (const chapter of [0, 1]) await game.tap(`imageChapter#${chapter}`);
  // The fights have left tips of their own, so only the last two are compared.
  expect(game.tips().slice(-2)).toEqual(['正在探索中......', '主角20级，通关前置关卡后开启']);
  expect([game.find('20级') !== undefined, game.find('imageNew'), isDotLit()]).toEqual([
    true,
    undefined,
    false,
  ]);

  await game.tap('btnClose');
  // Level 40 removes the last obstacle. The chapter that follows is now marked as new, and the dot
  // is lit until the player has gone there.
  await game.gm('level', 40);
  await game.pass(500, FRAME_MS);
  await game.tap('chapterInfo');
  expect([game.find('imageNew#0') !== undefined, game.find('imageNew#1'), isDotLit()]).toEqual([
    true,
    undefined,
    true,
  ]);
  // Entering closes the scroll, puts out the dot and changes the map behind it, and the second tap
  // does no harm.
  await game.doubleTap('imageChapter#1');
  await game.pass(500, FRAME_MS);
  expect([game.isOpen(Copy.MainCopyChapterView), isDotLit()]).toEqual([false, false]);
  expect(game.read('chapterInfo')).toEqual(['方寸山', '第1关']);
  expect(mainScreen()!.mapScene!.cfgMap.cfgData.id).toBe(11010);
});

test('a boss that falls behind a window opened since pays without covering it', async () => {
  const game = await standAt('1 2');
  await game.tap('btnAuto');
  await until(game, () => hasMetBoss(game));
  await inFight(game);
  await game.open(LocationIds.Package.PackageMainView);
  // The first report is that of the ordinary fight, the second that of the boss.
  await until(game, () => game.sent(End).length === 2);
  await game.pass(500, FRAME_MS);
  // The boss did count, since his fall starts the next stage with no kills. Only the celebration
  // is left out, because the player is in a window; the loot still comes as a tip.
  expect([game.isOpen(Common.CommonBattleResultView), story().mainCopyInfo.killNum]).toEqual([false, 0]);
  expect(game.tips()).toContainEqual(expect.stringContaining('经验'));
});

test('a fight that comes by itself waits until the player has let go of the screen', async () => {
  const game = await standAt('1 1');
  pointer.press(...BARE);
  // Longer than the pause between fights, so only the finger on the screen can be holding the
  // fight back.
  await game.pass(8000, FRAME_MS);
  pointer.release(...BARE);
  const tapOn = async (times: number) => {
    for (let taps = 0; taps < times; taps++) {
      await game.pass(1800, FRAME_MS);
      pointer.press(...BARE);
      pointer.release(...BARE);
    }
  };
  // Each tap comes 1.8 s after the last, within the 2 s of TOUCH_MS, so the pointer never rests
  // long enough for a fight to come.
  await tapOn(3);
  expect(game.sent(Begin)).toEqual([]);
  await game.pass(4100, FRAME_MS);
  expect(game.sent(Begin)).toHaveLength(1);
  await onMap(game);
  // He may be waiting for what only fights bring.
  await tapOn(12);
  // Twelve taps take 21.6 s, and a second fight begins all the same: tapping puts fights off for a
  // while, not for good.
  expect(game.sent(Begin)).toHaveLength(2);
});

test('fights go on behind a window in which the player is busy, and bosses await his return', async () => {
  const game = await standAt('1 1');
  story().autoFight = true;
  await game.open(LocationIds.Package.PackageMainView);
  // Taps one second apart would hold a fight back on the map. In a window the rest of the pointer
  // is not asked for, so fights keep coming.
  for (let taps = 0; taps < 30; taps++) {
    await game.pass(1000, FRAME_MS);
    pointer.press(...BARE);
    pointer.release(...BARE);
  }
  await game.pass(30_000, FRAME_MS);
  // More than four fights have ended, which is ample for a boss at this stage, yet none was asked
  // for until the window closes.
  expect([game.sent(End).length > 4, hasMetBoss(game)]).toEqual([true, false]);
  await game.tap('btnClose');
  await until(game, () => hasMetBoss(game));
});

test('no boss comes behind a window that was opened before the answer', async () => {
  const game = await standAt('1 1');
  story().autoFight = true;
  // The first stage wants one kill before its boss, so the next automatic request is for him.
  await fightThrough(game);
  // Bound before the spy replaces the method, so that the real request can still be made from
  // inside the mock.
  const ask = story().startBattle.bind(story());
  vi.spyOn(story(), 'startBattle').mockImplementationOnce(async isBoss => {
    const answer = await ask(isBoss);
    // The window opens between the server's answer and its use, the one moment that a check made
    // before the request cannot cover.
    await game.open(LocationIds.Package.PackageMainView);
    return answer;
  });
  await until(game, () => hasMetBoss(game));
  await inFight(game);
  // The boss was asked for, but the fight that reaches the screen is an ordinary one.
  expect(BattleState.getInstance().isBoss).toBe(false);
});

// Each row gives the name for the title, the GM command that sets the scene, the window to open,
// the buttons to tap in turn and the window that must be reached.
test.for([
  [
    'guard his sect',
    `activity ${GUARD.activity} 1`,
    Sect.SectMainView,
    ['加入战斗'],
    Sect.SectGuardMapUIView,
  ],
  [
    'the war',
    'war city 1',
    JZLX.JZLXServiceMainView,
    ['UserJZLXServiceItem/imageCityIcon', 'cityInfoItems#1/spriteMask'],
    JZLX.JZLXCityBallteMapUIView,
  ],
] as const)(
  'a fight that has come behind a window lets its player leave for %s',
  async ([, order, id, way, goal]) => {
    const game = await play('rich', { inStory: true });
    await game.gm(order);
    await game.open<number>(id, { tab: SectTab.Guard });
    await inFight(game);
    for (const button of way) await game.tap(button);
    await game.pass(1000, FRAME_MS);
    // The empty list shows that the running fight did not make the game turn him away with a tip.
    expect([game.isOpen(goal), game.tips()]).toEqual([true, []]);
  },
);

test('a press before the answer keeps the fight off the screen', async () => {
  const game = await standAt('1 1');
  const ask = story().startBattle.bind(story());
  vi.spyOn(story(), 'startBattle').mockImplementationOnce(isBoss => {
    // The request is sent first and the press follows in the same turn, so the finger is down
    // before an answer can arrive.
    const answer = ask(isBoss);
    pointer.press(...BARE);
    return answer;
  });
  await until(game, () => game.sent(Begin).length === 1);
  await game.pass(3000, FRAME_MS);
  // The count staying at 1 shows that no further fight is requested while the finger is down.
  expect([game.isOpen(Battle.CoreBattleUI), game.sent(Begin).length]).toEqual([false, 1]);
  pointer.release(...BARE);
  await inFight(game);
});

test('a tap that was on its way as a fight covered the map still reaches the map; later ones are for the fight', async () => {
  const game = await standAt('1 1');
  // Measured while the map is still uncovered; the later taps go to this same point whatever lies
  // over it.
  const { x, y } = game.find('chapterInfo')!.toGlobal({ x: 20, y: 20 });
  const tapThere = async () => {
    pointer.press(x, y);
    pointer.release(x, y);
    await game.settle();
  };
  await inFight(game);
  // Soon enough after the fight has covered the map that the tap still counts as meant for the
  // map. The fight gives way to it.
  await game.pass(300, FRAME_MS);
  await tapThere();
  expect([game.isOpen(Copy.MainCopyChapterView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);

  locations.removeLocationView(Copy.MainCopyChapterView);
  const madeWayAt = clock.now;
  await inFight(game);
  // Less than the usual five seconds: a fight that made way returns sooner than a new one would
  // come.
  expect(clock.now - madeWayAt).toBeLessThan(3000);
  // A second into the fight, the same tap belongs to the fight and opens nothing on the map.
  await game.pass(1000, FRAME_MS);
  await tapThere();
  expect([game.isOpen(Copy.MainCopyChapterView), game.isOpen(Battle.CoreBattleUI)]).toEqual([false, true]);
});

test.for([
  ['a fight that comes by itself', Battle.CoreBattleUI],
  ['a fight that comes by itself', Battle.BattleMain],
  ['the boss', Battle.CoreBattleUI],
] as const)('the icon of a ghost, tapped as %s loads window %i, still leads there', async ([foe, id]) => {
  const game = await standAt('1 3');
  await fightThrough(game);
  const icon = mainScreen()!.mainUI!.getGuideNode(2)!;
  const { x, y } = icon.toGlobal({ x: icon.width / 2, y: icon.height / 2 });
  if (foe === 'the boss') story().dispatchEvent(MainCopyEvents.BattleBoss);
  // Steps the clock without awaiting anything, so the test goes on from the first step at which
  // the battle state is on. loadOf then finds the chosen window in the middle of its load.
  while (!BattleState.getInstance().isBattle()) clock.step(FRAME_MS);
  await loadOf(id);
  pointer.press(x, y);
  pointer.release(x, y);
  await until(game, () => game.isOpen(Activity.GrabGhostInfoView));
});

test('who has sent his role to a ghost and then taps the boss meets the boss', async () => {
  const game = await standAt('3 10');
  await fightThrough(game);
  await game.pass(300, FRAME_MS);
  await game.tap(mainScreen()!.mainUI!.getGuideNode(2)!);
  // A click target means that the role is already on its way to the ghost as the boss is tapped.
  expect(mainScreen()!.mapScene!.getClickTarget()).toBeDefined();
  await game.tap('imageBoss');
  await inFight(game);
  expect(game.sent(Begin).at(-1)).toEqual({ isBoss: true });
});

test('whoever asks for the last boss once more as it loads is led nowhere after it', async () => {
  const game = await standAt('1 8');
  await fightThrough(game);
  const askForBoss = () => void JumpUtil.runAction([{ act: StoryAction.FightBoss }]);
  askForBoss();
  await loadOf(Battle.CoreBattleUI);
  // The second request falls into the loading of the first. Were it kept for later, it would find
  // the chapter without a boss and open the scroll, which the last check rules out.
  askForBoss();
  await fightThrough(game);
  await game.pass(1000, FRAME_MS);
  expect([story().mainCopyInfo.leadsOn, game.isOpen(Copy.MainCopyChapterView)]).toEqual([true, false]);
});

test('the victory of an automatic fight takes no tap that is meant for the bars', async () => {
  const game = await standAt('1 1', 'rich');
  story().autoFight = true;
  // The condition taps and checks on every round, so a result window that opened even briefly
  // would fail the test. The constant tapping is what marks the player as busy.
  await until(game, () => {
    pointer.press(...BARE);
    pointer.release(...BARE);
    expect(game.isOpen(Common.CommonBattleResultView)).toBe(false);
    return game.sent(End).length > 2;
  });
  expect(game.sent(Begin)).toContainEqual({ isBoss: true });
});

test('no fight comes by itself while a window is on its way', async () => {
  const game = await standAt('1 1');
  game.world.switches.unanswered.push(msgRank.CSRankLeaderboard.command);
  // Not awaited, since the request behind this window gets no answer and it stays on its way. The
  // nine seconds that follow would otherwise be enough for a fight.
  locations.showLocationView(LocationIds.Rank.SystemRankView);
  await game.pass(9000, FRAME_MS);
  expect(game.sent(Begin)).toEqual([]);
});

test('a lost fight is not reported, ends the automatic fight, and is won after growing', async () => {
  const game = await standAt('3 10', 'new');
  story().autoFight = true;
  await until(game, () => game.isOpen(Common.CommonBattleFailView));
  await onMap(game);
  // Only a win is reported to the server; a defeat just switches the automatic fight off.
  expect([story().autoFight, game.sent(End)]).toEqual([false, []]);

  await game.gm('level', 150);
  await fightThrough(game);
  expect(story().mainCopyInfo.killNum).toBe(1);
});

test('a player whose automatic fight has stopped behind a window hears of it as he comes back', async () => {
  const game = await standAt('3 10', 'new');
  story().autoFight = true;
  await game.open(LocationIds.Package.PackageMainView);
  await until(game, () => !story().autoFight);
  await game.pass(3000, FRAME_MS);
  // The fight was lost behind the window, and the news is kept until the player is back on the
  // map.
  expect(game.tips()).toEqual([]);
  await game.tap('btnClose');
  expect(game.tips()).toEqual(['战斗失败，自动战斗已停止']);
});

/** In a fight with a boss that will be lost. */
async function againstTheOdds(): Promise<Play> {
  const game = await standAt('3 10', 'new');
  await game.gm('level', 150);
  // At level 150 the role wins the fights that lead up to the boss; going back to level 1
  // afterwards makes sure that he loses to him.
  while (!story().mainCopyInfo.canFightBoss) await fightThrough(game);
  await game.gm('level', 1);
  await game.tap('imageBoss');
  await inFight(game);
  return game;
}

test('whoever asks for the boss once more in the fight that he loses meets him again', async () => {
  const game = await againstTheOdds();
  // Asked while the first boss fight is still running. It has to be remembered until that one is
  // lost.
  void JumpUtil.runAction([{ act: StoryAction.FightBoss }]);
  const fights = game.sent(Begin).length;
  await until(game, () => game.sent(Begin).length > fights);
  expect(game.sent(Begin).at(-1)).toEqual({ isBoss: true });
});

test('a boss that was asked for and lost behind a window is told of as he comes back', async () => {
  const game = await againstTheOdds();
  await game.open(LocationIds.Package.PackageMainView);
  await onMap(game);
  await game.pass(3000, FRAME_MS);
  expect([game.tips(), game.isOpen(Common.CommonBattleFailView)]).toEqual([[], false]);
  await game.tap('btnClose');
  // He had asked for this fight himself, so he gets the tip about the boss and not the one about
  // the automatic fight.
  expect(game.tips()).toEqual(['挑战首领失败']);
});

test.for(['on the map', 'in a fight'])(
  'who is sent to the next boss %s, where the chapter has none left, is shown the way to the next chapter',
  async place => {
    const game = await standAt('1 9');
    if (place === 'in a fight') await inFight(game);
    // First to the story map, then to the boss. Stage 9 of this chapter has none, so the scroll
    // opens in his place.
    void JumpUtil.runAction([{ loc: Copy.MainCopyMapUI, map: 1 }, { act: StoryAction.FightBoss }]);
    await onMap(game);
    await game.settle();
    expect(game.isOpen(Copy.MainCopyChapterView)).toBe(true);
  },
);

test('fights whose files are out of reach follow one another until they can be shown again', async () => {
  const game = await standAt('1 3');
  // With every read rejected, the fight's window cannot load. Such a fight must still end, or the
  // next would never be requested.
  const line = vi.spyOn(host, 'read').mockRejectedValue(new Error('offline'));
  await until(game, () => game.sent(Begin).length > 3);
  line.mockRestore();
  await fightThrough(game);
});

test.for([Battle.CoreBattleUI, Battle.BattleMain])(
  'a tap while window %i of a fight is loading opens what it is meant for',
  async id => {
    const game = await standAt('1 3');
    await fightThrough(game);
    story().dispatchEvent(MainCopyEvents.BattleBoss);
    await loadOf(id);
    pointer.tap(game.find('ImageHead')!);
    await game.settle();
    // Both are open: the tap reached the head icon, and the fight went on loading.
    expect([LocationIds.Main.UserInfoView, Battle.BattleMain].map(game.isOpen)).toEqual([true, true]);
  },
);

test('a fight that is asked for while the window of an idle one still loads is shown', async () => {
  const game = await standAt('1 3');
  // Fetched beforehand, so that nothing has to be awaited between the start of the load and the
  // call that competes with it.
  const { battle } = (await NetManager.asyncRequest(msgTestbattle.CSTestbattle)).data;
  await fightThrough(game);
  story().dispatchEvent(MainCopyEvents.BattleBoss);
  await loadOf(Battle.CoreBattleUI);
  const end = vi.fn();
  void CommonViewUtil.showBattleMapUIView({ battle }).then(end);
  await game.settle();
  const view = locations.getLocationView(Battle.BattleMain);
  // The window shows the battle that was asked for, not the story's own, and its promise is still
  // pending because that battle goes on.
  expect([view?.getComponent(BattleMainScript)?.args.battle === battle, end.mock.calls]).toEqual([true, []]);
});

test('the guide, the talk of the VIP and the card of a new function hold fights back', async () => {
  const game = await standAt('1 1');
  const cards = [Vip.VipTalkView, LocationIds.Function.FunctionOpenView];
  standIn(Object.fromEntries(cards.map(id => [id, LocationIds.Main.UserInfoView])));
  for (const id of cards) {
    await game.open(id);
    // Room for two pauses of five seconds, so a fight that was not held back would have shown
    // itself.
    await game.pass(11_000, 250);
    locations.removeLocationView(id);
  }
  GuideManager.getInstance().lockAutoFight();
  await game.open(Copy.MainCopyMapUI);
  await game.pass(11_000, 250);
  expect(game.sent(Begin)).toEqual([]);

  // This event gets through the guide's lock, which holds back only the fights that come by
  // themselves.
  story().dispatchEvent(MainCopyEvents.FirstBatte);
  await game.pass(2100, FRAME_MS);
  expect(game.sent(Begin)).toHaveLength(1);
});

test('the first fight comes however often the task box asks for it', async () => {
  const game = await standAt('1 1');
  GuideManager.getInstance().lockAutoFight();
  await game.open(Copy.MainCopyMapUI);
  for (let taps = 0; taps < 4; taps++) {
    pointer.press(5, 5);
    pointer.release(5, 5);
    story().dispatchEvent(MainCopyEvents.FirstBatte);
    // The taps are 1.5 s apart, less than TOUCH_MS, and each comes with another request. Neither
    // may put the fight off for good or double it.
    await game.pass(1500, FRAME_MS);
  }
  expect(game.sent(Begin)).toHaveLength(1);
});

test('the first fight, which only the guide asks for, is begun anew when it is refused or cannot be shown', async () => {
  const game = await standAt('1 1');
  GuideManager.getInstance().lockAutoFight();
  await game.open(Copy.MainCopyMapUI);
  game.world.switches.refuse[Begin.command] = ResultCode.Maintenance;
  // Sent only once. The second request and the fight that is finally shown have to come without
  // another word from the guide.
  story().dispatchEvent(MainCopyEvents.FirstBatte);
  await game.pass(3000, FRAME_MS);
  game.world.resetSwitches();
  // The object is read each time the window is wanted, so deleting the key later lets it open
  // again.
  const missing: Record<number, undefined> = { [Battle.BattleMain]: undefined };
  standIn(missing);
  await game.pass(5000, FRAME_MS);
  delete missing[Battle.BattleMain];
  expect(game.sent(Begin)).toHaveLength(2);
  await inFight(game);
});

describe('a fight that is broken off leaves exactly one loop', () => {
  // How far the boss fight has come when it is broken off, from the bare request to the reward on
  // the screen.
  const STAGES: Record<string, (game: Play) => Promise<unknown> | undefined> = {
    asked: () => undefined,
    opening: async () => {
      await loadOf(Battle.CoreBattleUI);
    },
    playing: async game => {
      await inFight(game);
      await game.pass(2000, FRAME_MS);
    },
    rewarded: game => until(game, () => game.isOpen(Common.CommonBattleResultView)),
  };

  const BREAKS: Record<string, (game: Play) => Promise<unknown>> = {
    'its window is closed': async () => locations.removeLocationView(Battle.CoreBattleUI),
    'the story is opened anew': game => game.open(Copy.MainCopyMapUI),
    'the player goes to the city and back': async game => {
      await game.open(MainCity.MainCityMapView);
      // Longer than the pause between fights, which shows that none comes while the player is in
      // the city.
      await game.pass(6000, 250);
      expect(game.isOpen(Battle.CoreBattleUI)).toBe(false);
      await game.open(Copy.MainCopyMapUI);
    },
    'another battle takes the screen': async game => {
      const { battle } = (await NetManager.asyncRequest(msgTestbattle.CSTestbattle)).data;
      await game.settle();
      // Not awaited, because it ends only with the battle itself.
      CommonViewUtil.showBattleMapUIView({ battle });
      await game.settle();
      const view = locations.getLocationView(Battle.BattleMain);
      await game.pass(12_000, 250);
      // The story's fight was pushed aside. In ending it must not take down the window that now
      // belongs to the other battle.
      expect(view?.destroyed).toBe(false);
      locations.removeLocationView(Battle.CoreBattleUI);
    },
    'the line is lost': async game => {
      game.world.loseLines();
      await game.pass(6000, 250);
      await game.connect();
    },
    'the tab is hidden': game => game.pass(600_000, 600_000),
  };

  /** From the next return to the map: one fight after one pause, played to its reward. */
  async function expectOneLoop(game: Play): Promise<void> {
    await fightThrough(game);
    const [begun, kills] = [game.sent(Begin).length, story().mainCopyInfo.killNum];
    expect(BattleState.getInstance().isBattle()).toBe(false);
    // Just under the five seconds' pause. A second loop would most likely show up here as a
    // request too early.
    await game.pass(4800, 100);
    expect(game.sent(Begin)).toHaveLength(begun);
    await fightThrough(game);
    // One more request and one more kill: the fight was not only begun but played to its end and
    // paid.
    expect([game.sent(Begin).length, story().mainCopyInfo.killNum]).toEqual([begun + 1, kills + 1]);
  }

  // Every break is tried at every stage: six breaks times four stages make 24 cases.
  const cases = Object.keys(BREAKS).flatMap(how => Object.keys(STAGES).map(stage => ({ how, stage })));
  test.for(cases)('$how when it is $stage', async ({ how, stage }) => {
    const game = await standAt('1 3');
    await fightThrough(game);
    story().dispatchEvent(MainCopyEvents.BattleBoss);
    await STAGES[stage](game);
    await BREAKS[how](game);
    await expectOneLoop(game);
  });

  test.for([Battle.CoreBattleUI, Battle.BattleMain, Common.CommonBattleResultView])(
    'window %i fails to open',
    async id => {
      const game = await standAt('1 3');
      await fightThrough(game);
      const missing: Record<number, undefined> = { [id]: undefined };
      // An undefined entry makes the window fail to open until its key is deleted below.
      standIn(missing);
      await game.tap('imageBoss');
      await game.pass(1000, 250);
      await onMap(game);
      delete missing[id];
      await expectOneLoop(game);
    },
  );

  test.for([Begin.command, End.command])('%s is refused', async command => {
    const game = await standAt('1 3');
    game.world.switches.refuse[command] = ResultCode.Maintenance;
    // Time for several attempts. The refusals must neither end the loop nor leave extra ones
    // waiting.
    await game.pass(20_000, FRAME_MS);
    game.world.resetSwitches();
    await expectOneLoop(game);
  });
});

test('the scroll opens on the present chapter, as far as its edges allow', async () => {
  const game = await play('rich');
  const offsets: number[] = [];
  for (const chapter of [1, 17, 36]) {
    await game.gm('story', chapter);
    // So many stages bring the offer of a limited gift.
    if (game.texts().includes('取消')) await game.tap('取消');
    // The client has to enter the chapter itself after the GM command, or the scroll would open on
    // the old one.
    await story().enter(story().mainCopyInfo.chapterId);
    await game.open(Copy.MainCopyChapterView);
    await game.pass(FRAME_MS);
    offsets.push((game.find('panelMap') as Panel).scrollX);
    await game.tap('btnClose');
  }
  // The view is 656 wide on a scroll of 2880. Chapter 1 stops at the left edge, chapter 17 is
  // centred at 1316 - 328 = 988, and chapter 36 stops at the right edge at 2224.
  expect(offsets).toEqual([0, 1316 - 656 / 2, 2880 - 656]);
});

test("a stage's award is claimed once", async () => {
  const game = await play('lv30');
  await game.open(Copy.MainCopyAwardBox, { chapterId: 1, stageId: 10010008 });
  // The second tap must not send a second claim.
  await game.doubleTap('btnClaim');
  expect([game.isOpen(Copy.MainCopyAwardBox), game.sent(msgStory.CSStoryClaim).length]).toEqual([false, 1]);
  expect(story().mainCopyInfo.claimIds).toEqual([10010008]);
});

test.for([
  { account: 'lv30', hookTime: 3_723_999, time: '01:02:03', offersCard: true, sex: Gender.Female },
  { account: 'rich', hookTime: 86_400_000, time: '24:00:00', offersCard: false, sex: Gender.Male },
] as const)(
  'the offline reward of $account tells $time and what came of it',
  async ({ account, hookTime, time, offersCard, sex }) => {
    const game = await play(account);
    // Builds the item id from quality and part: quality 2, part 1 gives 140201001.
    const piece = (qual: number, part: number, n: number) => ({
      t: 5,
      id: 140000001 + qual * 100000 + part * 1000,
      n,
    });
    const hook = {
      hookTime,
      chapterId: 2,
      hookAwards: [
        { t: 2, id: ResourceId.Exp, n: 700 },
        { t: 2, id: ResourceId.HeroExp, n: 90 },
        piece(2, 1, 3),
        piece(2, 2, 4),
        piece(3, 1, 2),
        piece(4, 1, 9),
      ],
      decomposeAwards: [{ t: 3, id: 120000013, n: 12 }],
      zhizunAwards: [{ t: 2, id: ResourceId.Exp, n: 350 }],
    };
    // Parsed as if the server had sent it, so the window works on exactly these amounts.
    story().parse(msgStory.SCStoryQuery.create({ hook }));
    await game.open(Copy.OffLineRewardView);
    const figures = game.texts().filter(text => /^[+×]?[\d:]+$|方寸山/.test(text));
    // Coins are missing from the awards and read 0. The two kinds of quality 2 add up to 3 + 4 =
    // 7, and the nine pieces of quality 4 appear nowhere.
    expect(figures).toEqual([time, '方寸山', '700', '0', '90', '×7', '×2', '×12', '+350', '+0', '+0']);
    expect(game.find('btnActivate') !== undefined).toBe(offersCard);
    expect((game.find('imageRest') as Image).skin).toContain(`bg_offline${sex}`);
  },
);
