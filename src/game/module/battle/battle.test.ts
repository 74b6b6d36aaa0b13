/*
 * Plays battles in a running game and checks what the player meets: when a fight starts, when it
 * can be skipped, how it ends and what it leaves behind. Each test starts its own game with
 * `play`, directly or through `inQuietCity`, and feeds it a record, either handmade with `duel` or
 * fetched with `simulated`. Time moves by the milliseconds handed to `pass`, or until a condition
 * holds, so many expected values are bound to the timing of the views.
 */
import { ATTACKS } from '@content/table/lineup/heroSkills.table';
import { duel, showBattle, simulated, unitAt } from '@test/support/battles';
import { countActivity, countStock } from '@test/support/leftovers';
import { standIn } from '@test/support/mainScreen';
import { type Play, play } from '@test/support/play';
import { resize } from '@test/support/resize';
import { expect, test, vi } from 'vitest';
import { SkillEffectId } from '@/config/rows/skillRules';
import { BattleType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { MovieClip } from '@/core/skeleton/MovieClip';
import { Tips } from '@/core/Tips';
import { clock, stage } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { BattleState } from '@/services/battle/BattleState';
import { GuideManager } from '@/services/guide/GuideManager';
import { MapUIBase } from '../map/MapUIBase';
import { readOpeningBattle } from './CGBattleUIScript';
import type { CoreBattleMapUIScript } from './CoreBattleMapUIScript';

const { Battle, Copy, Gm, Map: Maps } = LocationIds;
const IDLE = { battleFrom: BattleType.MainCopy, isPlayMusic: false };
const locations = LocationUtil.shared;

/** So many rounds of about a quarter of a second. */
const rounds = (count: number) =>
  duel(Array.from({ length: count }, () => [{ uid: 3, activtes: [{ uid: 13, hurt: 1 }] }]));
/**
 * The round counter as text, such as '3/60'.
 */
const counter = (game: Play) => game.read('FontClip')[0];
/**
 * Ids from 2000 to 2999 count as battle windows, since 2015 / 1000 is rounded down to 2. The test
 * battle's window is named besides, so that it counts whatever its id.
 */
const battleViews = () =>
  locations.openIds.filter(id => Math.floor(id / 1000) === 2 || id === Gm.BattleTestView);

/** The main screen over a map on which nothing happens. */
async function inQuietCity(): Promise<Play> {
  // Arrival and crowds have to be over before a test starts, or their own activity would blur what
  // it counts and compares.
  const game = await play('rich', { mainScreen: true });
  game.sendCrowdsAway();
  await game.pass(8000, 100);
  return game;
}

// Each row holds the name for the title, the origin, the counter when the skip button appears, and
// the milliseconds from the tap to the end. The 60 isn't the record's length, which is 30 rounds
// here.
test.for([
  ['no origin', undefined, '3/60', 1000],
  ['the arena', BattleType.Arena, '12/60', 1000],
] as const)(
  'a battle of %s can be skipped from its round on, and ends once however often that is tapped',
  async ([, battleFrom, round, delay]) => {
    const game = await play();
    const battle = await showBattle(game, rounds(30), { battleFrom });
    expect(counter(game)).toBe('1/60');
    await battle.until(() => game.find('ImageBreak'));
    // Read at the moment the button is found, so its trigger has to be the latest one.
    expect([counter(game), game.triggers.at(-1)]).toEqual([round, GuideTrigger.TriggerBattleBreakBtnShow]);

    await game.tap('ImageBreak');
    // The second tap falls at 900 ms, and 150 ms later the first tap's 1000 are over. Had the
    // second tap started the delay anew, the end would come at 1900 and the check at 1050 would
    // fail.
    await game.pass(delay - 100);
    await game.tap('ImageBreak');
    expect(battle.ended).not.toHaveBeenCalled();
    await game.pass(150);
    expect(battle.ended).toHaveBeenCalledOnce();
    // Three more seconds would bring a belated second call to light. The counter stays at the
    // round of the skip, and `[[1]]` stands for a single call with 1 as its only argument.
    await game.pass(3000, 50);
    expect([counter(game), battle.ended.mock.calls]).toEqual([round, [[1]]]);
  },
);

test('a fight of the story can be skipped beside the task box', async () => {
  const game = await play('new', { mainScreen: true });
  await game.gm('task', 13);
  const battle = await showBattle(game, rounds(30), IDLE);
  await battle.until(() => game.find('ImageBreak'));
  // Without this the test would also pass with no task box on the screen, and prove nothing about
  // the two together.
  expect(game.find('TargetTaskView/boxMain')).toBeDefined();
  await game.tap('ImageBreak');
  await game.pass(1100);
  expect(battle.ended).toHaveBeenCalledOnce();
});

test('the run bar shows the race, lets the dead go, and the counter stops at the last round', async () => {
  const game = await play();
  const kill = { uid: 3, activtes: [{ uid: 13, hurt: 1000, isDead: true }] };
  // Nothing happens in the first round and unit 13 dies in the second, so two of the counter's 60
  // rounds are played.
  const battle = await showBattle(
    game,
    duel([[], [kill]], { units: [unitAt(3), unitAt(13, { speed: 50 })] }),
  );
  const [, , lane] = battle.scene.overlay.runBarRunTime.nodes;
  // Places as fractions of the lane: when the first runner is at 1, the one with speed 50 is at
  // 0.5. After the death a single icon is left.
  const runners = () => lane.nodes.map(icon => icon.x / lane.width).sort();
  await battle.until(() => runners().includes(1));
  expect(runners()).toEqual([0.5, 1]);
  await battle.toEnd();
  expect([runners(), counter(game)]).toEqual([[1], '2/60']);
});

test('a battle starts after a moment, after the entrance of its boss, or when the guide says so', async () => {
  const game = await play();
  async function startOf(args: object) {
    const battle = await showBattle(game, rounds(1), args);
    // Unit 3 starts to run when the fight does. Rounding to hundreds evens out the steps of time:
    // 2040 ms become 2000.
    return Math.round((await battle.until(() => battle.fighters[3].getBattleVo().runValue > 0)) / 100) * 100;
  }
  expect([await startOf({}), await startOf({ isBoss: true })]).toEqual([900, 2000]);

  // The entrance now never plays, so nothing can report its end. The fight has to begin all the
  // same, after five seconds instead of two.
  const stuck = vi.spyOn(MovieClip.prototype, 'showAction').mockImplementation(() => {});
  expect(await startOf({ isBoss: true })).toBe(5000);
  stuck.mockRestore();

  const guide = GuideManager.getInstance();
  // While this lock holds, time alone must not start the fight. The 5100 ms below exceed even the
  // longest wait measured above, and the record has no rounds, so it ends soon after the guide's
  // trigger.
  guide.lockAutoFight();
  const guided = await showBattle(game, duel([], { units: [unitAt(3), unitAt(4, { nick: '我' })] }), IDLE);
  expect([guided.scene.getGuideNode(0)?.isShown, guided.scene.getGuideNode(1)]).toEqual([
    true,
    guided.fighters[4].avatarHpBar,
  ]);
  await game.pass(5100, 50);
  await game.tap('SpriteMask');
  expect(game.triggers.filter(trigger => trigger === GuideTrigger.TriggerBattleSceneClick)).toHaveLength(2);
  expect(guided.ended).not.toHaveBeenCalled();
  guide.onTrigger(GuideTrigger.TriggerBattleStart);
  expect(await guided.toEnd()).toBeLessThan(600);
});

test('an idle fight leaves the main interface alone from its first frame to its last; a boss takes the screen', async () => {
  const game = await inQuietCity();
  const hidings = () =>
    game.triggers.filter(trigger => trigger.startsWith(GuideTrigger.TriggerMainUIAreaHide));
  const idle = await showBattle(game, rounds(2), IDLE);
  await idle.toEnd();
  expect([game.find('RunBar'), game.find('FontClip')]).toEqual([undefined, undefined]);
  idle.close();
  // Counted after closing, so this covers the whole idle fight: one hiding and no more.
  expect(hidings()).toEqual([`${GuideTrigger.TriggerMainUIAreaHide} 7`]);

  // Taken while the main interface is whole; the same number of texts after the boss fight shows
  // that it has come back.
  const shown = game.texts().length;
  const bossArgs = { ...IDLE, isBoss: true };
  await new Promise<unknown>(resolve =>
    locations.showLocationView(Battle.CoreBattleUI, { battle: rounds(2), ...bossArgs }, resolve),
  );
  // Until there is something to see, it may be tapped.
  expect([game.isOpen(Battle.BattleMain), new Set(hidings()).size]).toEqual([false, 1]);
  // Removed before `BattleMain` has opened, so the boss fight below starts afresh.
  locations.removeLocationView(Battle.CoreBattleUI);
  // Loot announced just before the boss fight must not be on the screen during it.
  Tips.shared.showLoot([{ t: MaterialType.Resource, id: ResourceId.Coin, n: 5 }]);
  const boss = await showBattle(game, rounds(2), bossArgs);
  expect(game.tips()).toEqual([]);
  expect([hidings().length > 5, game.find('RunBar')?.isShown, mainScreen()?.battleScene?.isBoss()]).toEqual([
    true,
    true,
    true,
  ]);
  boss.close();
  expect(game.texts()).toHaveLength(shown);
});

test('a fight broken off at any stage leaves nothing behind, and the map awake', {
  timeout: 120_000,
}, async () => {
  const game = await inQuietCity();
  const record = await simulated();
  const ways = [
    () => locations.removeLocationView(Battle.CoreBattleUI),
    () => locations.removeLocationView(Battle.BattleMain),
    () => locations.switchBattleUI(),
  ];
  const endHandler = vi.fn();
  // Every turn is compared with this one count, so whatever a single broken-off fight leaves
  // running shows up in its own turn.
  const before = countActivity();
  const state = BattleState.getInstance();

  // The negative times break off a fight before its scene has loaded, once in each of the three
  // ways. From then on the ways take turns: 0 ms gets the first, 50 ms the second, 1000 ms the
  // third.
  for (const [turn, ms] of [
    -1, -1, -1, 0, 50, 1000, 2100, 2300, 2450, 2700, 3000, 3400, 4100, 5300, 9000, 14_000,
  ].entries()) {
    state.request();
    const shown = new Promise(resolve =>
      locations.showLocationView(Battle.CoreBattleUI, { battle: record, endHandler, isBoss: true }, resolve),
    );
    // Before the scene has loaded, in the first turns.
    if (ms < 0) await shown;
    else await game.settle();
    await game.pass(ms, 50);
    ways[turn % ways.length]();
    await game.pass(200, 50);
    await game.settle();
    const { mapScene } = mainScreen()!;
    // In this order: no battle window is open, no battle is on, the map is awake, and its screen
    // neither sleeps nor is hidden.
    expect(
      [
        battleViews(),
        state.isBattle(),
        mapScene?.isWakeUp(),
        MapUIBase.current?.isSleep(),
        MapUIBase.current?.node.visible,
      ],
      `after ${ms}`,
    ).toEqual([[], false, true, false, true]);
    expect(countActivity(), `after ${ms}`).toEqual(before);
  }

  const over = await showBattle(game, rounds(1));
  // The only blow takes 1 and leaves 999, so it has landed by now. Closing 600 ms later still
  // comes before the end, and `ended` must stay silent.
  await over.until(() => over.lives().get(13) === 999);
  await game.pass(600);
  over.close();
  await game.pass(3000, 100);
  expect([endHandler.mock.calls, over.ended.mock.calls, game.errors]).toEqual([[], [], []]);
});

test('fight after fight keeps no more than the first few', { timeout: 120_000 }, async () => {
  const game = await inQuietCity();
  const record = await simulated('3 20 1');
  async function fight(times: number) {
    for (let left = times; left > 0; left--) {
      const battle = await showBattle(game, record, IDLE);
      await battle.toEnd(100);
      battle.close();
    }
    await game.settle();
    return countStock();
  }
  BattleState.id = 0;
  // The first six fights fill whatever is kept for reuse. Eighteen more must not add to it, while
  // anything kept per fight would make the second count larger.
  expect(await fight(6)).toEqual(await fight(18));
});

test('a boss opens the fight with one of its lines, for three seconds', async () => {
  const game = await play();
  const record = await simulated();
  const { battleContainer } = game.world.tables;
  // The lines of all units in the record, since any of them may be the one spoken.
  const lines = record.units
    .flatMap(unit => unit.dialogueIds)
    .map(id => battleContainer.getDialogueDefine(id)!.cfgData.talk);
  const spoken = () => game.texts().filter(text => lines.includes(text)).length;
  await showBattle(game, record, { isBoss: true });
  await game.pass(2900, 50);
  expect(spoken()).toBe(1);
  // Checked at 2900 and at 3100 ms, on both sides of the three seconds.
  await game.pass(200, 50);
  expect(spoken()).toBe(0);
});

test('full ranks stay on the screen of a phone', async () => {
  const game = await play();
  const battle = await showBattle(game, await simulated());
  const xs = Object.values(battle.fighters).map(fighter => fighter.getGlobalPosition().x);
  expect([Math.min(...xs) > 40, Math.max(...xs) < stage.width - 40]).toEqual([true, true]);

  // All begin at the bar's start; there too every head is seen, ten of a camp side by side.
  const [, , icons] = battle.scene.overlay.runBarRunTime.nodes;
  const heads = icons.nodes.map(({ x }) => x).sort((a, b) => a - b);
  // Sorted by place, the heads of the two camps alternate, so even and odd indexes part twenty
  // heads into ten and ten.
  const camps = [0, 1].map(camp => heads.filter((_, index) => index % 2 === camp));
  for (const camp of camps) {
    // The gap from each head to the one before it in its camp: places 0, 50 and 100 would give 50
    // and 50.
    const steps = camp.slice(1).map((x, index) => x - camp[index]);
    expect([camp.length, Math.min(...steps) > 40, camp.at(-1)! <= icons.width]).toEqual([10, true, true]);
  }
});

test('a screen that changes its size at any moment of a blow leaves everybody at his place', async () => {
  const game = await inQuietCity();
  const activtes = [{ uid: 13, effectId: SkillEffectId.Strike, hurt: 1 }];
  const record = duel([[{ uid: 3, skillId: ATTACKS.cut, defUids: [13], activtes }]], {
    units: [unitAt(3), unitAt(13, { mountSkin: 1 })],
  });
  // Eight fights, with the resize falling from 0 to 700 ms after the actor has set out.
  for (let ms = 0; ms < 800; ms += 100) {
    // The previous turn ended on the wide screen, so each fight has to begin on the narrow one
    // again.
    resize(720, 1278);
    const battle = await showBattle(game, record);
    const [actor, target] = [battle.fighters[3], battle.fighters[13]];
    const home = actor.x;
    await battle.until(() => actor.x !== home);
    await game.pass(ms);
    resize(1600, 900);
    await battle.toEnd();
    const places = [actor, target].map(one => one.getGlobalPosition());
    // Measured from the middle of the stage, because the corner moves with the size. The same
    // offsets are expected whatever the moment of the change.
    expect(
      places.map(({ x, y }) => [x - stage.width / 2, y - stage.height / 2].map(Math.round)),
      `after ${ms}`,
    ).toEqual([
      [108, 200],
      [-23, -30],
    ]);
  }
});

test.for([Maps.MapScene, Battle.CoreBattleUI, Battle.BattleMain])(
  'a battle with its own map ends all the same where window %i fails to open',
  async id => {
    const game = await inQuietCity();
    const endHandler = vi.fn();
    standIn({ [id]: undefined });
    await game.open(Battle.CoreBattleMapUIView, { battleInfo: rounds(30), endHandler });
    // Thirty rounds of about a quarter of a second would take over seven seconds. An end within
    // two therefore comes from the window that failed, not from a fight played out.
    await game.pass(2000, 100);
    expect(endHandler.mock.calls).toEqual([[true, 'over']]);
  },
);

test('a battle that brings its own map tells that instead of its result, and goes when its map screen does', async () => {
  const game = await inQuietCity();
  const endHandler = vi.fn();
  // The record's result is 0, yet the handler is expected to get `true` and 'over'.
  await game.open(Battle.CoreBattleMapUIView, { battleInfo: duel([], { result: 0 }), endHandler });
  expect([mainScreen()?.mapScene?.cfgMap.cfgData.id, mainScreen()?.mapScene?.isWakeUp()]).toEqual([
    GameConst.common_no_scene_map,
    false,
  ]);
  await game.pass(2200, 50);
  expect(endHandler.mock.calls).toEqual([[true, 'over']]);
  // Another screen over the same scene is enough to take the battle's windows away.
  await game.open(Maps.CoreMapSceneUI, { sceneId: GameConst.common_no_scene_map });
  expect(battleViews()).toEqual([]);
});

test('nobody is taken back from a battle of its own map who is on his way elsewhere', async () => {
  const game = await inQuietCity();
  await game.open(Battle.CoreBattleMapUIView, { battleInfo: duel([]) });
  await game.pass(2200, 50);
  locations.removeLocationView(Battle.CoreBattleUI);
  const way = vi.fn(async () => undefined);
  // Not awaited: `leave` has to come while the switch is still under way. The way back handed to
  // it must then never be called, or it would compete with the chosen map.
  void locations.switchMapUI(Copy.MainCopyMapUI);
  (MapUIBase.current as CoreBattleMapUIScript).leave(way);
  await game.pass(5000, 100);
  expect([game.isOpen(Copy.MainCopyMapUI), way.mock.calls]).toEqual([true, []]);
});

test('the opening battle waits for each talk, and the lead falls in its tenth round', {
  timeout: 60_000,
}, async () => {
  const game = await play('new');
  const talks: { round: number; play(): void }[] = [];
  // Keeps each talk instead of showing it. `push` answers the new length, so the comparison yields
  // `true` every time.
  vi.spyOn(GuideManager.getInstance(), 'checkCG').mockImplementation(
    (round, play) => talks.push({ round, play }) > 0,
  );
  const endHandler = vi.fn();
  await game.open(Battle.CGBattleUIView, { endHandler });
  await game.pass(3000, 50);
  // Nobody has played the first talk yet, so after three seconds the battle must still be waiting
  // at round 1.
  expect([talks.map(({ round }) => round), game.texts()]).toEqual([
    [1],
    expect.arrayContaining(['跳过剧情>>']),
  ]);

  // Plays the oldest waiting talk, if there is one, before every 50 ms step. The limit of a minute
  // lets a battle that hangs fail at the checks below instead of looping on.
  for (
    const end = clock.now + 60_000;
    endHandler.mock.calls.length === 0 && clock.now < end;
    await game.pass(50, 50)
  )
    talks.shift()?.play();
  expect([counter(game), endHandler.mock.calls.length, game.errors]).toEqual(['10/60', 1, []]);
  // Checks the record itself: four of the blows in the first attack of its last round are deadly.
  const lastBlows = (await readOpeningBattle())!.rounds.at(-1)!.attacks[0].activtes;
  expect(lastBlows.filter(({ isDead }) => isDead)).toHaveLength(4);
});

test('the test battle closes with its end', async () => {
  const game = await play();
  await game.open(Gm.BattleTestView);
  // The moment of the button isn't fixed here, so it is looked for every 250 ms.
  while (!game.find('ImageBreak')) await game.pass(250, 50);
  await game.tap('ImageBreak');
  // Slightly longer than the second that passes between the tap and the end.
  await game.pass(1100, 50);
  expect(battleViews()).toEqual([]);
});
