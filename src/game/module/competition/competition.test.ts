/*
 * Plays the race window through a whole game: gm orders move the summon count and the time of a
 * race, taps drive the nodes, and the checks read labels, tips and sent messages. The first test
 * follows one race from its first claim to its last target, the second sets quick changes of race
 * against the leaderboard's answers, and the third covers races not begun, ended and all over.
 * Each test starts a game of its own.
 */
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { pointer } from '@/engine';
import { msgCompetition } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { CompetititonView, CompetitionRankView } = LocationIds.Competition;
const DAY = 86_400_000;

test('from the entrance to the last target of a race, each paid once', async () => {
  const game = await play('lv30', { mainScreen: true });
  const wait = () => game.pass(700, 100);
  // So many summons also open a limited-time gift.
  const declineGift = () => wait().then(() => game.tap('取消'));
  const ingots = () => game.owned({ t: MaterialType.Resource, id: ResourceId.Gold });
  const isLit = () => ServiceCenter.competitionService.isCompetitionReds();
  expect(isLit()).toBe(false);
  await game.gm('progress', TaskType.GreatSummon, 30);
  await declineGift();
  await game.tap('enter50106');
  await wait();
  expect([isLit(), game.read('imgGet'), game.read('labelMyTips')]).toEqual([
    true,
    ['领取'],
    ['伙伴总战力：'],
  ]);
  expect(game.read('labelFirstName')).toHaveLength(1);

  const before = ingots();
  // Two quick taps must bring one payment: 50 ingots more and a single claim message, for target
  // 1001.
  await game.doubleTap('imgGet');
  expect([ingots() - before, game.sent(msgCompetition.CSCompetitionClaims)]).toMatchObject([
    50,
    [{ targetId: 1001 }],
  ]);

  await game.tap('labelRewardLook');
  await wait();
  await game.tapHastily('CompetitionRewardItem#0/btnClaim');
  // The list is now headed by the target of 50 summons. Only 30 were made, so nothing claimable is
  // left and the light goes out.
  expect(game.read('CompetitionRewardItem#0').join()).toMatch(/高级召唤次数：,?50/);
  await game.tap('btnClose');
  expect([isLit(), game.read('imgGet')]).toEqual([false, ['未达成']]);

  await game.gm('progress', TaskType.GreatSummon, 999);
  await declineGift();
  // Five taps are enough to claim what 999 summons have reached; after the last claim the button
  // is gone and the closing label is shown.
  for (let claim = 0; claim < 5; claim++) await game.tap('imgGet');
  expect([game.find('imgGet'), game.read('labelAllOver')]).toEqual([undefined, ['神通无比，已完成所有目标']]);
  expect(game.errors).toEqual([]);
});

test('the leaders are always those of the chosen race, and their list waits for them', async () => {
  const game = await play('lv30');
  const { competitionService } = ServiceCenter;
  await game.gm('event', 'comp2', 60);
  await game.open(CompetititonView);
  await game.tap('race2');
  // Kept while race2 is the chosen one, to be compared by the check after the quick taps.
  const leaders = competitionService.ranks;
  await game.tap('race1');
  const shown: unknown[] = [];
  competitionService.addEventListener(CompetitionEvents.SerachCompetitonRank, () =>
    shown.push(competitionService.ranks),
  );
  // No await stands between the taps, so answers to earlier choices can still be under way when
  // race2 is chosen last. One event alone may come, and it must carry the leaders of race2.
  for (const race of ['race2', 'race1', 'race2']) pointer.tap(game.find(race)!);
  await game.settle();
  expect([game.read('bannerTitle'), shown]).toEqual([['坐骑进阶'], [leaders]]);

  // With the leaderboard request left unanswered, the rank window must stay shut and the labels
  // must be empty, or the leaders of race2 would stand under race1.
  game.world.switches.unanswered = [msgCompetition.CSCompetitionLeaderboard.command];
  await game.doubleTap('race1', 'labelLookRank');
  expect(game.isOpen(CompetitionRankView)).toBe(false);
  const labels = ['labelFirstName', 'labelSecondName', 'labelMyRank', 'labelMyValue'];
  expect(labels.flatMap(label => game.read(label))).toEqual([]);
});

test('a race that has not begun is not chosen, one that has ended pays nothing, and after the last there is no window', async () => {
  const game = await play('lv30');
  await game.gm('progress', TaskType.GreatSummon, 10);
  await game.open(CompetititonView);
  await game.tap('race2');
  expect([game.tips().at(-1), game.read('bannerTitle')]).toEqual(['活动未开启', ['伙伴强化']]);

  await game.tap('imgChaoZhi');
  await game.pass(700, 100);
  expect(game.read('XsmsItem#0')).toContain('伙伴特卖');
  await game.tap('btnClose');

  expect(game.read('imgGet')).toEqual(['领取']);
  // The race ends while the window still offers the claim, so the tap meets a button that is out
  // of date: no claim may be sent.
  await game.gm('event', 'comp1', 0);
  await game.tap('imgGet');
  expect([game.read('imgGet'), game.sent(msgCompetition.CSCompetitionClaims)]).toEqual([['已结束'], []]);
  await game.tap('labelLookRank');
  await game.pass(700, 100);
  expect(game.read('CompetitionRankItemView#3')).toMatchObject(
    ['4', /./, /\d/].map(part => expect.stringMatching(part)),
  );
  await game.tap('imgClose');
  await game.tap('imgClose1');

  game.skipServerTime(10 * DAY);
  await game.open(CompetititonView);
  expect([game.isOpen(CompetititonView), game.tips().at(-1)]).toEqual([false, '活动已结束']);
});
