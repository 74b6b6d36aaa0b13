/*
 * Plays scripted sessions and checks which bosses are ticked for reminders and which one the tips
 * window offers. Both tests read the tick map from the player's client data and the first name on
 * the open window. The steps build on each other, so their order is part of each test.
 */
import { restart } from '@test/support/game';
import { type Play, play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Boss, MainCity } = LocationIds;
const LONG = { timeout: 60_000 };

/**
 * Undefined means that the window is closed, so one comparison covers both whether there is an
 * offer and for which boss.
 */
const offered = (game: Play) =>
  game.isOpen(Boss.BossTipsView) ? game.read('BossTips/bossName')[0] : undefined;
/**
 * Keyed by boss kind, then boss id, with 1 for ticked and 0 for unticked. With nothing stored,
 * '{}' makes the result undefined instead of an error.
 */
const ticks = () =>
  JSON.parse(ServiceCenter.playerService.getClientData(ClientDataKey.BossInfo) ?? '{}').remindTypeMap;

test(
  'a boss that comes into reach is ticked and offered once, and stays unticked if the player says so',
  LONG,
  async () => {
    const game = await play('lv30', { mainScreen: true });
    // Not valid JSON on purpose: the level-up has to replace it with a good map, or ticks() would
    // throw while parsing.
    ServiceCenter.playerService.updateClientData(ClientDataKey.BossInfo, '{broken');
    await game.gm('level', 50);
    expect([ticks(), offered(game)]).toEqual([{ 1: { 10200: 1 }, 2: { 10000: 1 } }, '世界BOSS']);
    await game.tap('closeImage');
    expect(offered(game)).toBe('冥域BOSS');
    await game.tap('battleButton');
    expect([offered(game), game.find('btnRemind')?.isShown]).toEqual([undefined, true]);

    await game.tap('btnRemind');
    await game.tap('WorldBossReviveItem#0/seletBg');
    await game.tap('WorldBossReviveItem#1/seletBg');
    // An untick is kept as 0 rather than deleted, which is how a later level can tell it from a
    // boss never ticked. The second row adds no entry and only brings a tip.
    expect([ticks()[2], game.tips().at(-1)]).toEqual([{ 10000: 0 }, '未开启']);
    const unseen = [BossType.WorldBoss, BossType.MingYuBoss].map(kind =>
      ServiceCenter.bossService.checkBossReviveTipsRedState(kind),
    );
    await game.gm('level', 51);
    expect([unseen, ticks()[2], offered(game)]).toEqual([[true, false], { 10000: 0 }, undefined]);

    await restart(game);
    await opening(game, Boss.BossTipsView);
    expect(offered(game)).toBe('世界BOSS');
  },
);

test('a rebirth is told only on a main screen, and only to who has an attempt', LONG, async () => {
  const game = await play('lv30', { mainScreen: true });
  const rebirth = async () => {
    await game.gm('boss', BossType.WorldBoss, 10000, 0);
    await game.gm('boss', BossType.WorldBoss, 10000, 100);
  };
  await game.gm('times', 28, 5);
  await game.gm('level', 40);
  await rebirth();
  expect([ticks(), offered(game)]).toEqual([undefined, undefined]);

  await game.gm('times', 28, 0);
  await game.gm('level', 41);
  await game.tap('closeImage');
  LocationUtil.shared.switchMapUI(Boss.BossMapUIView, { bossType: BossType.WorldBoss, bossId: 10100 });
  await opening(game, Boss.BossMapUIView);
  // The same rebirth opens nothing on a boss map; the offer comes after the switch to the city,
  // which the last line waits for.
  await rebirth();
  expect(offered(game)).toBeUndefined();
  LocationUtil.shared.switchMapUI(MainCity.MainCityMapView);
  await opening(game, Boss.BossTipsView);
});
