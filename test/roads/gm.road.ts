import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { readSettings } from '@server/settings';
import { SCREENS } from '@test/support/browser';
import { entered, reachGate, restart } from '@test/support/login';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { afterAll, expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';

const folder = mkdtempSync(join(tmpdir(), 'world-'));
afterAll(() => rmSync(folder, { recursive: true }));
const playground = await usePlayground({ dataFile: join(folder, 'world.sqlite') });

async function command(player: Player, order: string, param: string, answer: string): Promise<void> {
  await player.type('inputCmd', order);
  await player.type('inputParam', param);
  await player.tap('btnSend');
  await player.sees(answer);
}

function records(player: Player) {
  return player.page.evaluate(
    ([stoneId, arena]) => {
      const { playerService, itemService, timesService, instance } = vantreth.services;
      const { level, vip, power } = playerService.userInfo;
      return {
        level,
        vip,
        power,
        stones: itemService.getUserCountById(stoneId),
        arenaMax: timesService.getTimesMax(arena),
        arenaSpent: timesService.getTimesById(arena)?.num,
        complete: instance.userInitedService,
      };
    },
    [ResourceId.Wash, TimesId.AreanChallenge],
  );
}

test('what the console grants arrives by notice and survives a restart of client and world', async () => {
  const player = await playground.seat(SCREENS.phone);
  const archiveRequests: string[] = [];
  player.page.on('request', request => /\/cfg\//.test(request.url()) && archiveRequests.push(request.url()));
  await player.visit(`${playground.url}/?as=new&map=10000&open=${LocationIds.Gm.GMView}`);
  await player.finds('GMView');
  const before = await records(player);
  expect(before).toMatchObject({ level: 1, vip: 0, stones: 0, arenaSpent: 0, complete: 63 });

  await player.tap('comboCmds');
  await player.tap('give');
  await player.sees('发放任意物品');
  await command(player, 'give', `${ResourceId.Wash} 7`, '已发放');
  await command(player, 'level', '42', '等级已设为 42');
  await command(player, 'vip', '5', 'VIP已设为 5');
  await command(player, 'times', `${TimesId.AreanChallenge} 2`, '已用 2');
  const granted = await records(player);
  expect(granted).toMatchObject({ level: 42, vip: 5, stones: 7, arenaSpent: 2 });
  expect(granted.power).toBeGreaterThan(before.power);
  expect(granted.arenaMax).toBeGreaterThan(before.arenaMax);

  await restart(player);
  // The form fetches ahead, from the world that is about to go.
  await player.hasLoaded();
  await playground.restartWorld();
  await reachGate(player, 'new', readSettings().preparedPassword);
  await player.tap('btnStart');
  await entered(player);
  expect(await records(player)).toEqual(granted);
  expect(archiveRequests).toHaveLength(1);
  expect(player.errors.filter(error => error !== '重启游戏')).toEqual([]);
});
