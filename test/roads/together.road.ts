import { countOf } from '@server/ledger/pay';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test, vi } from 'vitest';
import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { BossType } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import type { Player } from '../support/Player';

const playground = await usePlayground();

const BOSS = `${BossType.WorldBoss} 11200`;

const gm = ({ page }: Player, ...gm: string[]) => page.evaluate(gm => windows.prepareState({ gm }), gm);
const couponsOf = (nick: string) =>
  playground.world.turn(turn => {
    const role = turn.onlinePlayers().find(player => player.nick === nick)!;
    return countOf(role, { t: MaterialType.Resource, id: ResourceId.Jinquan });
  });

async function arrive(account: string): Promise<Player> {
  const player = await playground.arrive(account);
  await gm(player, 'level 150');
  return player;
}

test('two browsers fell one boss and clear a copy as a team', { timeout: 300_000 }, async () => {
  // Without the world's seconds no robot takes a blow or a seat.
  vi.spyOn(playground.world, 'tick').mockImplementation(() => {});
  const both = await Promise.all([arrive('rich'), arrive('lv30')]);
  const [ann, bob] = both;
  const nicks = await Promise.all(both.map(player => player.nick()));
  const before = nicks.map(couponsOf);

  for (const player of [bob, ann]) {
    await player.open(LocationIds.Boss.BossMainView, 'world');
    await player.tap('WorldBossItem#0/btnBattle');
    await player.hurryTo('BossReviveView');
  }
  await bob.finds(`ranks/${nicks[0]}`);
  await gm(ann, `boss ${BOSS} 1`);
  await ann.tap('立即复活');
  await Promise.all(both.map(player => player.hurryTo('WorldBossItem#0/boxDead')));
  expect(nicks.map((nick, index) => couponsOf(nick) - before[index])).toEqual([75, 15]);

  // Without a try the window doesn't join a team by itself, as it then does for Bob.
  await gm(ann, `times ${TimesId.Teamdungeon} 9`);
  await ann.open(TEAM_WINDOW);
  await ann.finds('btnCreate');
  await gm(ann, `times ${TimesId.Teamdungeon} 0`);
  await ann.tap('btnCreate');
  await ann.tap('autoStart/check');
  await bob.open(TEAM_WINDOW);
  await bob.hurryTo(`boxTeam/${nicks[0]}`);
  await ann.finds(`boxTeam/${nicks[1]}`);
  await ann.tap('btnStart');
  await ann.tap('确定');
  await Promise.all(both.map(player => player.hurryTo('TeamdungeonCopyItem#0/通关奖励')));
  expect([...ann.errors, ...bob.errors]).toEqual([]);
});

test('a duel in one browser takes the rank from the player in the other', { timeout: 300_000 }, async () => {
  const [ann, bob] = await Promise.all([arrive('rich'), arrive('lv30')]);
  await gm(bob, 'arena 11');
  await gm(ann, 'arena 12');
  await ann.open(LocationIds.Arena.ArenaMainView);
  await ann.finds(`slots#4/${await bob.nick()}`);
  await ann.tap('slots#4');
  await ann.hurryTo('CommonArenaResultView');
  await ann.hurryTo('slots#5/第11名');
  await bob.open(LocationIds.Arena.ArenaMainView);
  await bob.finds('slots#5/第12名');
  expect([...ann.errors, ...bob.errors]).toEqual([]);
});
