/*
 * Checks two rules on which the boss screens rest: which two VIP levels the window shows, and how
 * BossGroupInfo merges partial updates. The first runs in a started game with faked boss records,
 * the second on a bare group without any services.
 */
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { msgVipboss, msgWorldboss } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';
import { BossGroupInfo } from './BossGroupInfo';
import { BossUtil } from './BossUtil';

test('the two VIP levels of the window follow the living bosses, else the player', async () => {
  await play();
  const { bossService, playerService } = ServiceCenter;
  // The ids are twice the level, and the config turns them back into VIP levels. isDead is not
  // set, so each record counts as living.
  const shownFor = (vip: number, living: number[]) => {
    const records = living.map(level => msgVipboss.Boss.create({ id: 2 * level }));
    vi.spyOn(bossService, 'getVipBossInfo').mockReturnValue(new Map(records.map(boss => [boss.id, boss])));
    playerService.userInfo.vip = vip;
    return BossUtil.getShowVipBossVips().join();
  };
  // With VIP 0 and no boss, filling starts from 0 and gives 1, 2. Living levels 7, 2 and 5 are
  // sorted, and the two highest remain.
  const shown = [
    shownFor(0, []),
    shownFor(3, []),
    shownFor(10, []),
    shownFor(1, [4]),
    shownFor(1, [10]),
    shownFor(1, [7, 2, 5]),
  ];
  expect(shown).toEqual(['1,2', '3,4', '9,10', '4,5', '9,10', '5,7']);
});

test('records merge by id; what an update lacks stays, but for the times that are then over', () => {
  const { Boss, Player } = msgWorldboss;
  const group = new BossGroupInfo();
  const leaderBoard = [{ rank: 1, nick: '甲', hurt: 6 }];
  const down = Boss.create({ bossId: 2, hp: 3, hpmax: 9, leaderBoard, rebornTime: 5, immuneTime: 5 });
  group.parse(
    [Boss.create({ bossId: 1, hp: 1 }), down],
    [Player.create({ bossId: 2, hurt: 6, reliveTime: 5, killerName: '甲' })],
  );
  // Without rebornTime, immuneTime and reliveTime this update ends those states, while hp and hurt
  // survive from the first.
  group.parse([Boss.create({ bossId: 2, joinNum: 4 })], [Player.create({ bossId: 2 })]);
  // Boss 3 is unknown to the group, and the expected list of two shows that a change does not add
  // it.
  group.changebossInfo(Boss.create({ bossId: 3, hp: 1 }));
  expect(group.allBoss).toMatchObject([
    { bossId: 1, hp: 1, joinNum: 0 },
    { hp: 3, joinNum: 4, leaderBoards: leaderBoard, isAlive: true, immuneTime: undefined },
  ]);
  expect(group.getBossPlayerInfoById(2)).toMatchObject({
    hurt: 6,
    reliveTime: undefined,
    killerName: undefined,
  });
});
