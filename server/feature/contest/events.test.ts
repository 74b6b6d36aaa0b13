/*
 * Plays three contests, havoc, siege and sect boss, from their opening to the pay at the end, with
 * test clients as players. Admin commands open and close the events and set up floors, scores and
 * deaths, and the clock is moved by hand. What the server pushes is read with `heard`, which hands
 * out a notice only once, so the order of these reads matters. The last test runs all three across
 * a restart on the same data file.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { BossRefusal } from '@/core/const/contest/boss';
import { DNTG_MAIL, DNTGNpc, DNTGRefusal } from '@/core/const/contest/dntg';
import {
  MONSTER_ATTACK_MAIL,
  MONSTER_ATTACK_MAP,
  MonsterAttackNpc,
  monsterAttackFury,
} from '@/core/const/contest/monsterattack';
import { TitleId } from '@/core/const/lineup/attire';
import { SectRefusal } from '@/core/const/sect/sect';
import { SECT_BOSS_MAIL } from '@/core/const/sect/sectBoss';
import { RankType } from '@/core/const/social/social';
import {
  msgGongcheng,
  msgRank,
  msgScene,
  msgSectboss,
  msgTiangong,
  type Notices,
} from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { dntg } from '../../dntg/palace';
import { wardrobe } from '../../ledger/lineup/looks';
import { listingsOn } from '../../market/auctions';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import type { World } from '../../World';

const goTo = (client: TestClient, sceneId: number) => client.ask(msgScene.CSSceneEnter, { sceneId });
const titlesOf = (world: World, { role }: TestClient) =>
  world.turn(turn => [...wardrobe(turn.role(role.uid)!, 'title').owned]);
const hasMail = (client: TestClient, id: number) =>
  JSON.stringify(client.heard('SCMailAddNotice')).includes(String(id));

/** Lets the world run until the client hears of something. */
function awaitNotice<Name extends keyof Notices>(
  world: World,
  client: TestClient,
  name: Name,
): Notices[Name] {
  // Steps of one second give robots and waves their turn at each tick, where one long jump would
  // not. A notice that already waits is returned at once, so older ones must be read away first.
  for (let second = 0; second < 5000; second++) {
    const [notice] = client.heard(name);
    if (notice) return notice;
    world.shiftClock(1000);
  }
  throw new Error(`${name} never came`);
}

test('havoc: a fight needs the open event, the own floor and a living player; a floor pays only its first arrival', async () => {
  const world = await openTestWorld();
  const [weak, strong] = [await TestClient.enter(world, 'lv30'), await TestClient.enter(world, 'rich')];
  expect((await weak.ask(msgTiangong.CSTiangongQuery, {})).tiangong).toBeFalsy();
  await weak.gm('activity 10301 1');
  // A newcomer belongs on floor 1, so floor 9 is refused.
  expect(await weak.codeOf(msgTiangong.CSTiangongEnter, { tiangongId: 9 })).toBe(DNTGRefusal.OtherFloor);
  // Anyone may walk onto the map of floor 9 and see its guards, but only those who belong there
  // may fight them.
  const [{ npcUid }] = (await goTo(weak, 18009)).npcs;
  expect(await weak.codeOf(msgTiangong.CSTiangongBattle, { npcUid })).toBe(DNTGRefusal.OtherFloor);
  for (const client of [weak, strong]) await goTo(client, 18001);
  expect(await strong.codeOf(msgTiangong.CSTiangongFight, { tarUid: weak.role.uid })).toBe(
    DNTGRefusal.PeacefulFloor,
  );

  const arrive = async (client: TestClient) => {
    // 80 points on floor 1 are enough to climb to floor 2, which is then entered below.
    await client.gm('tiangong 1 80');
    await goTo(client, 18002);
    return (await client.ask(msgTiangong.CSTiangongEnter, { tiangongId: 2 })).isFirstEnter;
  };
  // The weak player's second arrival comes after a command has put him back on floor 1: having
  // been on floor 2 before, he no longer counts as a first arrival.
  expect([await arrive(weak), await arrive(weak), await arrive(strong)]).toEqual([true, false, true]);
  const { tiangong } = await strong.ask(msgTiangong.CSTiangongFight, { tarUid: weak.role.uid });
  // 80 points came from the command and 80 from this victory. They lift the winner to floor 3,
  // where the score of the floor starts again at 0.
  expect(tiangong).toMatchObject({ tiangongId: 3, score: 0, allScore: 160 });
  expect(weak.heard('SCTiangongChange').at(-1)!.tiangong).toMatchObject({
    beKilledNum: 1,
    killerName: expect.any(String),
  });
  // This guard belongs to floor 9, yet the refusal is about the player: whether he lives is
  // checked before the guard is looked up.
  expect(await weak.codeOf(msgTiangong.CSTiangongBattle, { npcUid })).toBe(BossRefusal.PlayerIsDown);
  // A roll of 0 lies below the drop chance, so the unsafe revival surely leads from floor 2 to
  // floor 1.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0);
  expect((await weak.ask(msgTiangong.CSTiangongRelive, { isSafe: false })).tiangong).toMatchObject({
    tiangongId: 1,
  });
});

test('havoc: robots rank and attack; the slayer of the boss gets the title, and who has left gets mail', async () => {
  const world = await openTestWorld();
  const [weak, strong] = [await TestClient.enter(world, 'lv30'), await TestClient.enter(world, 'rich')];
  for (const line of ['activity 10301 24', 'tiangong 9 40']) await weak.gm(line);
  // Floor 2 is the lowest on which robots may attack a player, since floor 1 is peaceful.
  await strong.gm('tiangong 2 0');
  await goTo(strong, 18002);
  // Takes away the notices caused by the commands, so that the next one comes from what happens on
  // the field.
  strong.heard('SCTiangongChange');
  awaitNotice(world, strong, 'SCTiangongChange');
  expect(
    (await weak.ask(msgRank.CSRankLeaderboard, { id: RankType.Tiangong, top: 1, low: 50 })).ranks.length,
  ).toBeGreaterThan(3);
  await strong.gm('tiangong 9 90000');

  // A fight of equals may be lost.
  let hasSlain = false;
  for (let tries = 0; tries < 300 && !hasSlain; tries++) {
    // A lost fight can end in a drop, so each try starts by returning to floor 9.
    await strong.gm('tiangong 9 0');
    // `codeOf` is used because the revival may be refused when the player is not down, and that
    // must not end the test.
    await strong.codeOf(msgTiangong.CSTiangongRelive, { isSafe: true });
    const foe = (await goTo(strong, 18009)).npcs.at(-1);
    // No foe means that the wave is beaten: time has to pass until the next one comes.
    if (!foe) world.shiftClock(1000);
    else
      hasSlain =
        (await strong.ask(msgTiangong.CSTiangongBattle, { npcUid: foe.npcUid })).awards.length > 0 &&
        foe.npcCid === DNTGNpc.Boss;
  }
  // Closing the event pays it. The strong player still stands on the field and gets no mail, while
  // the weak one never went there and does.
  await weak.gm('activity 10301 0');
  expect([
    titlesOf(world, strong).includes(TitleId.DNTGFirst),
    hasMail(strong, DNTG_MAIL),
    hasMail(weak, DNTG_MAIL),
  ]).toEqual([true, false, true]);
  expect(
    weak.heard('SCTiangongStat').map(({ tiangongId, titlerNick }) => [tiangongId, titlerNick !== '']),
  ).toEqual([[9, true]]);
});

test('havoc: a player who climbs without a pause finds company on the upper floors', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'lv30');
  for (const line of ['activity 10301 1', 'tiangong 7 0']) await client.gm(line);
  // Twenty guards lead there.
  for (let second = 0; second < 20 * 14; second++) world.shiftClock(1000);
  const floors = world.turn(turn => {
    const { rivals, contenders } = dntg.state(turn.role(client.role.uid)!);
    return rivals.map(uid => contenders[uid].floor);
  });
  // Three are enough, as robots have different ceilings and some stay behind.
  expect(floors.filter(floor => floor >= 6).length).toBeGreaterThanOrEqual(3);
});

test('siege: those online hear of its end time; waves follow each other, and the first in damage gets the title', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  expect(await client.codeOf(msgGongcheng.CSGongchengEnter, {})).toBe(ResultCode.ActivityClosed);
  await client.gm('activity 10201 1');
  expect(client.heard('SCGongchengEnd')[0].endTime).toBe(
    (await client.ask(msgGongcheng.CSGongchengQuery, {})).endTime,
  );
  const { npcs } = await goTo(client, MONSTER_ATTACK_MAP);
  const [leader, monster] = [MonsterAttackNpc.Leader, MonsterAttackNpc.Monster].map(
    id => npcs.find(npc => npc.npcCid === id)!,
  );
  // A revival time of 0 means that the player has won and lives. The monster is gone after that,
  // so a second blow finds nobody.
  expect((await client.ask(msgGongcheng.CSGongchengBattle, { npcUid: monster.npcUid })).reliveTime).toBe(0);
  expect(await client.codeOf(msgGongcheng.CSGongchengBattle, { npcUid: monster.npcUid })).toBe(
    BossRefusal.RivalIsGone,
  );
  // The leader beats even this strong account, which is why the next request finds the player
  // down.
  await client.ask(msgGongcheng.CSGongchengBattle, { npcUid: leader.npcUid });
  expect(await client.codeOf(msgGongcheng.CSGongchengBattle, { npcUid: leader.npcUid })).toBe(
    BossRefusal.PlayerIsDown,
  );
  await client.gm('activity 10201 0');
  expect([
    client.heard('SCGongchengStat').map(stat => stat.rank),
    titlesOf(world, client).includes(TitleId.MonsterAttackFirst),
  ]).toEqual([[1], true]);

  await client.gm('activity 10202 1');
  // The damage of the first siege does not carry over into the second.
  expect((await client.ask(msgGongcheng.CSGongchengEnter, {})).hurt).toBe(0);
  await client.ask(msgGongcheng.CSGongchengBattle, {
    npcUid: (await goTo(client, MONSTER_ATTACK_MAP)).npcs.at(-1)!.npcUid,
  });
  expect(awaitNotice(world, client, 'SCGongchengNext').round).toBe(2);
  // Leaving the field before the end is what makes the pay come by mail.
  await client.ask(msgScene.CSSceneLeave, {});
  world.shiftClock(3_600_000);
  expect([client.heard('SCGongchengStat').length, hasMail(client, MONSTER_ATTACK_MAIL)]).toEqual([1, true]);
});

test('siege: the thresholds of the first level, and a threshold counts once it is reached', async () => {
  const { buff } = (await openTestWorld()).tables.copyContainer.getGongchengLevelDefine(1)!.cfgData;
  // Both sides of the first threshold are tried: 49,999 still gives 0, and exactly 50,000 gives
  // 10.
  expect([49_999, 50_000, 220_000, 1_840_000].map(hurt => monsterAttackFury(buff, hurt))).toEqual([
    0, 10, 30, 100,
  ]);
});

test('sect boss: robot sects bring it down; who has left forfeits his share, and his sect gets lots', async () => {
  const world = await openTestWorld();
  const [loner, member] = [await TestClient.enter(world, 'new'), await TestClient.enter(world, 'lv30')];
  const attack = (client: TestClient) => client.codeOf(msgSectboss.CSSectbossBattle, { bossId: 1 });
  expect(await attack(member)).toBe(ResultCode.ActivityClosed);
  await member.gm('activity 10601 1');
  await goTo(loner, 20001);
  // Each fails for one reason only: the loner stands on the field but has no sect, the member has
  // a sect but has not gone to the field.
  expect([await attack(loner), await attack(member)]).toEqual([
    SectRefusal.NoSect,
    BossRefusal.NotOnTheField,
  ]);
  await goTo(member, 20001);
  await member.ask(msgSectboss.CSSectbossBattle, { bossId: 1 });
  expect(await attack(member)).toBe(BossRefusal.PlayerIsDown);
  // The member has struck the boss, but by leaving before its death he gives up his share, hence
  // the empty awards below.
  for (const client of [loner, member]) await client.ask(msgScene.CSSceneLeave, {});

  await member.gm('sectboss 1 5');
  const death = awaitNotice(world, member, 'SCSectbossDead');
  const lots = () => member.act(role => listingsOn(role).filter(listing => listing.sect).length);
  const listed = lots();
  const { leaderBoard } = await member.ask(msgSectboss.CSSectbossLeadboard, { bossId: 1 });
  expect([death.awards, death.joinNum >= 5, listed > 0, leaderBoard.length >= 4]).toEqual([
    [],
    true,
    true,
    true,
  ]);
  // The boss is dead already, so closing the event must neither add lots nor announce the death
  // again. The first notice was taken by `awaitNotice`.
  await member.gm('activity 10601 0');
  expect([lots(), member.heard('SCSectbossDead').length]).toEqual([listed, 0]);
});

test('all three go on after a restart of the world, and pay by mail when the time is up', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'events-'));
  // Registered before the worlds are opened, so the folder is removed even if the test fails
  // halfway.
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  const dataFile = join(folder, 'world.db');
  // The last step moves the client to the siege map, so both calls leave it in the same place.
  const standing = async (client: TestClient) => [
    await client.ask(msgTiangong.CSTiangongQuery, {}),
    await client.ask(msgGongcheng.CSGongchengEnter, {}),
    await client.ask(msgSectboss.CSSectbossQuery, {}),
    (await goTo(client, MONSTER_ATTACK_MAP)).npcs.length,
  ];
  const before = await openTestWorld({ dataFile });
  const first = await TestClient.enter(before, 'lv30');
  for (const actId of [10201, 10301, 10601]) await first.gm(`activity ${actId} 1`);
  // A death of 600 seconds makes sure that a climber who is down is part of what must survive the
  // restart.
  await first.gm('tiangong 3 40 600');
  await first.ask(msgGongcheng.CSGongchengBattle, {
    npcUid: (await goTo(first, MONSTER_ATTACK_MAP)).npcs[1].npcUid,
  });
  await goTo(first, 20001);
  await first.ask(msgSectboss.CSSectbossBattle, { bossId: 1 });
  const kept = await standing(first);
  // The first world has to let go of the data file before the second one opens it.
  before.close();

  const world = await openTestWorld({ dataFile });
  const client = await TestClient.enter(world, 'lv30');
  expect(await standing(client)).toEqual(kept);
  await goTo(client, 20001);
  // An hour takes all three events past their end, without a command to close them.
  world.shiftClock(3_600_000);
  const mails = client.heard('SCMailAddNotice').flatMap(({ addMails }) => addMails.map(({ id }) => id));
  // Other mails may have come too, and the order is left open.
  expect(mails).toEqual(expect.arrayContaining([DNTG_MAIL, MONSTER_ATTACK_MAIL, SECT_BOSS_MAIL]));
});
