/*
 * Plays the team copies through the client against a test world and checks the messages sent, the
 * windows open and the tips shown. Cases that need robots let time pass through wait, which moves
 * world and client together. Others pass time with game.pass alone, or bring in a second player as
 * a TestClient.
 */
import { TestClient } from '@server/testing/TestClient';
import { type Play, play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { describe, expect, test } from 'vitest';
import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { LocationIds } from '@/core/const/LocationIds';
import { msgTeamdungeon } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatUtil } from '../chat/ChatUtil';

const { Battle, Common, Copy, Core, MainCity } = LocationIds;
const { CSTeamdungeonBattle, CSTeamdungeonCreate, CSTeamdungeonJoin, CSTeamdungeonQuery, CSTeamdungeonQuit } =
  msgTeamdungeon;
const LONG = { timeout: 120_000 };

async function inLobby(account: 'rich' | 'lv30', inStory = false): Promise<Play> {
  const game = await play(account, { mainScreen: true, inStory });
  await game.open(TEAM_WINDOW);
  await game.pass(100);
  return game;
}

/** Time passes for the client and for the world's robots. */
async function wait(game: Play, seconds: number): Promise<void> {
  // Goes second by second, so that neither the world nor the client runs far ahead of the other.
  for (let left = seconds; left > 0; left--) {
    game.passInWorld(1000);
    await game.pass(1000, 100);
  }
}

describe('among robots', LONG, () => {
  test.for([
    ['the city', MainCity.MainCityMapView],
    ['the story', Copy.MainCopyMapUI],
  ] as const)('a player in %s joins by himself, fights, and comes back to his copy', async ([, screen]) => {
    const game = await inLobby('rich', screen === Copy.MainCopyMapUI);
    await game.tap('宠物副本');
    // The same card is read again after the fight, when it must show the reward for a repeated
    // clear.
    expect(game.read('TeamdungeonCopyItem#2')).toContain('首通奖励');
    // Nothing is tapped from here on: joining and starting have to happen by themselves.
    await wait(game, 7);
    await opening(game, Common.CommonBattleResultView);
    await opening(game, TEAM_WINDOW);
    await game.pass(100);
    // The whole list is compared, so a second join would fail the case.
    expect(game.sent(CSTeamdungeonJoin)).toEqual([{ dungeonId: 13110 }]);
    expect([game.isOpen(screen), game.read('labelLeft'), game.sent(CSTeamdungeonQuery).at(-1)]).toEqual([
      true,
      ['8'],
      { dungeonId: 13110 },
    ]);
    expect(game.read('TeamdungeonCopyItem#2')).toContain('通关奖励');
  });

  test("a founder's team fills up and starts, and takes his open question with it", async () => {
    const game = await inLobby('rich');
    // A double tap, yet the end of the case allows just one CSTeamdungeonCreate.
    await game.doubleTap('btnCreate');
    await game.tap('btnStart');
    // The question is left unanswered, so that the start of the filled team has to close it.
    expect(game.isOpen(Core.AlertView)).toBe(true);
    await wait(game, 9);
    expect([game.isOpen(Core.AlertView), game.isOpen(Battle.CoreBattleUI)]).toEqual([false, true]);
    expect([game.sent(CSTeamdungeonCreate).length, game.sent(CSTeamdungeonBattle).length]).toEqual([1, 1]);
  });

  test('a leader who stays alone is asked once, and declining stops the countdown', async () => {
    const game = await inLobby('lv30');
    await game.tap('btnCreate');
    // TeamOptionScript given ten seconds shows 10 down to 1 on its first ten ticks and acts on the
    // eleventh, so fourteen seconds are enough to bring up the question.
    await game.pass(14_000, 100);
    await game.tap('取消');
    // Longer than a whole countdown, so one still running would have asked again.
    await game.pass(12_000, 100);
    expect([game.read('autoStart').at(-1), game.isOpen(Core.AlertView), game.errors]).toEqual([
      '10秒后自动开启副本',
      false,
      [],
    ]);
    await game.tap('btnClose');
    // Closing the window also leaves the team, and does so without a tip.
    expect([ServiceCenter.teamdungeonService.getTeam(), game.tips()]).toEqual([undefined, []]);
  });

  test('nothing is sent for a locked level, or without a try', async () => {
    const game = await play('lv30', { mainScreen: true });
    await game.gm('times', 60, 9);
    await game.open(TEAM_WINDOW);
    await game.pass(5000, 100);
    await game.tap('50级');
    expect(game.tips().at(-1)).toBe('50级开启新副本');
    await game.tap('btnQuickJoin');
    // The one query belongs to the opened window; tapping the locked level adds none.
    expect([game.tips().at(-1), game.sent(CSTeamdungeonJoin), game.sent(CSTeamdungeonQuery).length]).toEqual([
      '挑战次数不足',
      [],
      1,
    ]);
  });
});

test('of quick turns between the copies the server hears the last one last', async () => {
  const game = await play('rich');
  const { teamdungeonService } = ServiceCenter;
  // The calls overlap, as none is awaited. The first and last ids are equal, so dropping the last
  // as a repeat would leave the server with 13090.
  for (const id of [13110, 13090, 13110]) void teamdungeonService.queryTeamdungeon(id);
  await game.settle();
  expect(game.sent(CSTeamdungeonQuery).at(-1)).toEqual({ dungeonId: 13110 });
});

test('who closes the window as his leader begins is told what the fight has won', LONG, async () => {
  const game = await inLobby('rich');
  const leader = await TestClient.enter(game.world, 'lv30');
  await leader.ask(CSTeamdungeonCreate, { dungeonId: 12030 });
  await ServiceCenter.teamdungeonService.joinTeamdungeon(12030);
  await game.settle();
  // Not awaited, so that the window closes while the start is still under way.
  void leader.ask(CSTeamdungeonBattle, {});
  await game.tap('btnClose');
  await game.pass(300, 100);
  expect([game.isOpen(Battle.CoreBattleUI), game.tips()]).toEqual([
    false,
    expect.arrayContaining([expect.stringContaining('金币')]),
  ]);
});

test("another player's call leads into his team, from which he can remove the newcomer", LONG, async () => {
  const game = await play('rich', { mainScreen: true });
  const leader = await TestClient.enter(game.world, 'lv30');
  await leader.ask(CSTeamdungeonCreate, { dungeonId: 12030 });
  await game.settle();
  const call = ServiceCenter.chatService.getNewChatInfo()!;
  // The second entry is the level that the link's handler compares with the player's.
  expect(call.params).toEqual([leader.role.nick, '30', '神翼副本']);
  ChatUtil.chatLinkEvent('zuduifuben', call);
  await opening(game, TEAM_WINDOW);
  await game.pass(100);
  expect([game.read('members#0').includes(leader.role.nick), game.find('btnStart')]).toEqual([
    true,
    undefined,
  ]);
  // The window must ask for the call's copy straight away, without first asking for another.
  expect(game.sent(CSTeamdungeonQuery)).toEqual([{ dungeonId: 12030 }]);

  // Quitting with another player's uid removes him from the team.
  await leader.ask(CSTeamdungeonQuit, { uid: ServiceCenter.playerService.userInfo.uid });
  await game.pass(100);
  expect([game.tips().at(-1), game.find('btnQuickJoin') !== undefined]).toEqual(['您已被踢出队伍', true]);
});
