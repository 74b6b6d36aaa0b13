/*
 * Checks the story feature from outside, by sending a test client's messages, and its balance from
 * inside, by calling challenge on a role. setOut gives a test its world, its client and the gm and
 * act tools; gm commands put the role in a chosen stage, and shiftClock makes time pass where a
 * rule depends on it. Message tests need Begin before End, because End pays for what Begin noted.
 * The balance tests skip the messages and count wins over forty fights, so their limits are shares
 * and not single results.
 */
import { levelOfStage, powerAt } from '@content/table/curve';
import { describe, expect, test } from 'vitest';
import { BASE_KEYS } from '@/config/rows/properties';
import { BattleResult } from '@/core/const/battle/battle';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgStory } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fightersOf } from '../../battle/fighters';
import { HOUR, MINUTE } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { equipRow, equips } from '../../ledger/equipment/equips';
import { grant } from '../../ledger/grant';
import { lineup } from '../../ledger/lineup/lineup';
import { holdingOf } from '../../ledger/progress';
import { stackCount } from '../../ledger/stacks';
import { challenge } from '../../story/challenge';
import { journey } from '../../story/journey';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const {
  CSStoryBattleBegin: Begin,
  CSStoryBattleEnd: End,
  CSStoryEnter: Enter,
  CSStoryQuery: Query,
} = msgStory;

/**
 * The account name selects the prepared role: lv30 starts in chapter 2 at stage 6, new in chapter
 * 1 at stage 1.
 */
async function setOut(account: string) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  return {
    world,
    client,
    gm: client.gm,
    act: client.act,
    // Asserts the win before it asks for End, so a lost fight fails here and not later as a
    // puzzling ConditionNotMet.
    async win(isBoss = false) {
      expect((await client.ask(Begin, { isBoss })).battle.result).toBe(BattleResult.Win);
      return client.ask(End);
    },
  };
}

/**
 * Reads the first entry with the id and adds nothing up; an id that is not in the list counts as
 * 0.
 */
const countOf = (items: readonly ItemRef[], id: number) => items.find(item => item.id === id)?.n ?? 0;

test('kills bring the boss, bosses the next stage, and the last one and the level the next chapter', async () => {
  const { client, gm, win, act } = await setOut('lv30');
  // Stage 7 is idx 6, the last but one of eight. Arriving there sets killNum to 0, so the boss is
  // refused until an idle fight has been won.
  await gm('story', '1 7');
  expect(await client.codeOf(Begin, { isBoss: true })).toBe(ResultCode.ConditionNotMet);
  expect(await win()).toMatchObject({ idx: 6, killNum: 1, isBoss: false });
  // The boss win asks standAt for idx 7, which is the last stage but not past it: the kills start
  // again at 0 and the chapter is not passed yet.
  expect(await win(true)).toMatchObject({ idx: 7, killNum: 0, isBoss: true, chapterPass: false });
  expect(await client.codeOf(Enter, { isNext: true })).toBe(ResultCode.ConditionNotMet);
  await win();
  const last = await win(true);
  // Now standAt is asked for idx 8; it keeps idx 7, marks the chapter as passed, and all eight
  // stages count.
  expect([last.idx, last.chapterPass, last.passIds.length]).toEqual([7, true, 8]);
  expect(act(role => holdingOf(role, TaskType.StoryStage))).toBeGreaterThanOrEqual(8);
  // The kills are full after the chapter is passed, so it is the chapterPass check that refuses
  // the boss here.
  expect(await client.codeOf(Begin, { isBoss: true })).toBe(ResultCode.ConditionNotMet);

  // Level 19 is refused and 20 is let in, which pins the limit of chapter 2 at 20, itself
  // included.
  await gm('level', '19');
  expect(await client.codeOf(Enter, { isNext: true })).toBe(ResultCode.LevelTooLow);
  await gm('level', '20');
  expect(await client.ask(Enter, { isNext: true })).toMatchObject({
    chapterId: 2,
    idx: 0,
    chapterPass: false,
  });

  // moveOn answers ConditionNotMet both for a chapter without a successor and for one that is not
  // passed.
  await gm('story', '36 31');
  expect(await client.codeOf(Enter, { isNext: true })).toBe(ResultCode.ConditionNotMet);
});

test('idle fights that come faster than any screen shows them stop paying, until time has passed', async () => {
  const { world, gm, win } = await setOut('lv30');
  await gm('story', '1 1');
  // The clock is not shifted within the loop, so the fights pile up far faster than they could be
  // watched.
  const paid: boolean[] = [];
  for (let fights = 0; fights < 110; fights++) paid.push((await win()).awards.length > 0);
  // Fights 0 to 99 are paid and 100 is the first that is not. Both indexes together prove a single
  // cut: no gap before it and no late payment after it.
  expect([paid.indexOf(false), paid.lastIndexOf(true)]).toEqual([100, 99]);
  world.shiftClock(MINUTE);
  expect((await win()).awards).not.toEqual([]);
});

test('only a fight that was begun, won and not left pays, and only once', async () => {
  const { client, gm, win } = await setOut('lv30');
  const refused = async () => expect(await client.codeOf(End)).toBe(ResultCode.ConditionNotMet);
  await gm('story', '1 1');
  // Four ways to have nothing to end follow: no Begin at all, a win that is already paid, a win
  // dropped by Quit, and a lost fight.
  await refused();
  await win();
  await refused();

  await client.ask(Begin);
  await client.ask(msgStory.CSStoryQuit);
  await refused();

  // Chapter 30 is far too strong for this role, so Begin answers with a loss and notes no win.
  await gm('story', '30 1');
  expect((await client.ask(Begin)).battle.result).toBe(BattleResult.Lose);
  await refused();
});

test("a stage's award is claimed once, after it is passed", async () => {
  const { client } = await setOut('lv30');
  const claim = (stageId: number) => client.codeOf(msgStory.CSStoryClaim, { stageId });
  // The awaits run in order, so the second claim of 10020005 finds the first one recorded. The
  // role stands in stage 6 of chapter 2: the stage before it is passed, the present one is not,
  // and 1 is no passed stage. An accepted request has code 0.
  const codes = [await claim(10020006), await claim(10020005), await claim(10020005), await claim(1)];
  expect(codes).toEqual([
    ResultCode.ConditionNotMet,
    0,
    ResultCode.AlreadyClaimed,
    ResultCode.ConditionNotMet,
  ]);
});

describe('while the player is away', () => {
  // Three hours pass online before the line is closed. They must not count as absence: 9 hours
  // away have to give a hookTime of 9 hours, not 12.
  async function comeBack(account: string, ms: number) {
    const { world, client, act } = await setOut(account);
    const coins = () => act(role => stackCount(role, ResourceId.Coin));
    world.shiftClock(3 * HOUR);
    const before = coins();
    client.close();
    world.shiftClock(ms);
    const again = await TestClient.enter(world, account);
    const { hook } = await again.ask(Query);
    return { hook, gained: coins() - before, world, again };
  }

  // The rows are an absence too short to count, one that counts in full, and one cut to the limit
  // of 24 hours.
  test.each([
    [MINUTE, undefined],
    [9 * HOUR, 9 * HOUR],
    [50 * HOUR, 24 * HOUR],
  ])('%i ms count as %s, and are paid once', async (ms, counted) => {
    const { hook, gained, world, again } = await comeBack('lv30', ms);
    expect(hook?.hookTime).toBe(counted);
    // Coins come from the awards and from smelted equipment, so both lists together must equal
    // what the bag gained. Without a hook both sides are 0.
    const told = hook
      ? [hook.hookAwards, hook.decomposeAwards].map(items => countOf(items, ResourceId.Coin))
      : [0, 0];
    expect([gained, gained > 0]).toEqual([told[0] + told[1], Boolean(counted)]);
    // No time passes before this login, so the absence is 0 and the earlier hook must be gone, not
    // shown again.
    again.close();
    expect((await (await TestClient.enter(world, 'lv30')).ask(Query)).hook).toBeFalsy();
  });

  test('the supreme card adds half, and what the bag cannot hold is smelted', async () => {
    const { hook, gained } = await comeBack('rich', 24 * HOUR);
    const [plain, extra] = [hook!.hookAwards, hook!.zhizunAwards].map(items =>
      countOf(items, ResourceId.Coin),
    );
    // The gain may exceed plain plus extra, because smelting can add coins on top of them.
    expect([extra, gained >= plain + extra]).toEqual([plain / 2, true]);

    const { gm, client } = await setOut('lv30');
    // The second day overwrites the hook of the first, so the query below shows what was smelted
    // on day two, when the bag had already taken in a day of loot.
    for (const _day of [1, 2]) await gm('offline', '24');
    expect((await client.ask(Query)).hook!.decomposeAwards).not.toEqual([]);
  });
});

describe('the balance', () => {
  /** Of forty fights in the present stage: the share that is won, and the rounds of the middle one. */
  function odds(role: Role, isBoss: boolean, fighters = fightersOf(role)) {
    // The count goes in as a string, '0' to '39', and is the one argument that differs between the
    // forty fights.
    const outcomes = Array.from({ length: 40 }, (_, count) => challenge(role, isBoss, fighters, `${count}`));
    // The comparator is needed: a plain sort compares numbers as text and would put 10 before 9.
    // Index 20 of the forty sorted values is the upper of the two middle ones.
    const rounds = outcomes.map(({ battle }) => battle.rounds!.length).sort((a, b) => a - b);
    return { won: outcomes.filter(({ isWon }) => isWon).length / 40, rounds: rounds[20] };
  }

  /** The odds in each stage of the first chapter for one who takes only the sure rewards of one fight and its boss. */
  async function firstChapter(wearsPrizes: boolean) {
    const { act, world } = await setOut('new');
    const { copyContainer } = world.tables;
    // One role walks through the stages in order, so what it was granted in earlier stages still
    // counts in later ones.
    return copyContainer.getStoryChapterDefine(1)!.cfgData.stage.map((id, idx) => {
      const { reward, bossReward } = copyContainer.getStroyStateDefine(id)!.cfgData;
      const take = (rewardId: number) =>
        act(role => {
          grant(role, [{ t: MaterialType.Award, id: rewardId, n: 1 }]);
          // Everything owned is put on the first seat again after each grant; of two pieces with
          // the same stype the later in the list stays on.
          for (const { id, uid } of wearsPrizes ? equips.all(role) : [])
            lineup(role)[0].equipUids[equipRow(role, id)!.cfgData.stype!] = uid;
        });
      // Sets idx alone and leaves the kills as they are. That is enough, since the kill count is
      // checked in the Begin handler, which odds does not pass through.
      act(role => Object.assign(journey(role), { idx }));
      // The order is the point: the idle fight comes before the stage's reward, the boss after it,
      // and the boss's own reward helps from the next stage on.
      const idle = act(role => odds(role, false));
      take(reward);
      const boss = act(role => odds(role, true));
      take(bossReward);
      return { idle, boss };
    });
  }

  test('a new role beats the first bosses bare-handed, not the last, and that one in what they left him', async () => {
    const [bare, dressed] = [await firstChapter(false), await firstChapter(true)];
    expect(bare.map(({ idle }) => idle.won)).toEqual(Array(8).fill(1));
    expect(bare.slice(0, 4).map(({ boss }) => boss.won)).toEqual([1, 1, 1, 1]);
    // With forty fights this allows one win at most, as 2 of 40 is already 0.05. The limit below
    // asks for at least 35 wins, as 34 of 40 is just 0.85.
    expect(bare[7].boss.won).toBeLessThan(0.05);
    expect(Math.min(...dressed.map(({ boss }) => boss.won))).toBeGreaterThan(0.85);
  });

  test('with the expected power idle fights are over in three rounds at most and bosses fall; with half of it the last boss holds', async () => {
    const { act, world } = await setOut('new');
    for (const { id: chapterId, stage } of world.tables.copyContainer
      .getAllStoryChapters()
      .slice(1)
      .map(row => row.cfgData)) {
      // The role lends the stage, here the last of the chapter, and a robot lends the fighters.
      // The first chapter is left out, as the test above covers it.
      act(role => {
        Object.assign(journey(role), { chapterId, idx: stage.length - 1 });
        const robot = role.turn.robots(role.sid)[chapterId % 12];
        // Brings the robot to the power expected at the end of the chapter: a robot of 2000 where
        // 3000 is expected gets 1.5, and half a share of that is 0.75.
        const factor = powerAt(levelOfStage(chapterId, stage.length)) / robot.card.power!;
        const withShare = (share: number) => {
          return fightersOf(robot).map(({ prop, ...fighter }) => {
            // Scales the base properties and leaves the others as the robot has them.
            const scaled = BASE_KEYS.map(key => [key, prop[key]! * factor * share]);
            return { ...fighter, prop: { ...prop, ...Object.fromEntries(scaled) } };
          });
        };
        const [idle, boss, tooSoon] = [
          odds(role, false, withShare(1)),
          odds(role, true, withShare(1)),
          odds(role, true, withShare(0.5)),
        ];
        // Of forty boss fights at least 13 must be won at full power and at most 3 at half. The
        // label tells which chapter failed.
        expect(
          [idle.won, idle.rounds <= 3, boss.won > 0.3, tooSoon.won < 0.1],
          `chapter ${chapterId}`,
        ).toEqual([1, true, true, true]);
      });
    }
  });
});
