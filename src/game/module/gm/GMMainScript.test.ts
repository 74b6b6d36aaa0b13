/*
 * Covers the GM console from both sides: opened by the chat phrase with the server's commands, and
 * opened by an account whose query is refused. The first test sends commands and checks the
 * answer, the second checks the local entries.
 */
import { openGame } from '@test/support/game';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { stage } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GMMainScript } from './GMMainScript';
import { opensGmConsole } from './gmPhrase';

const { GMView } = LocationIds.Gm;

test('the exact phrase opens the console, where a chosen command fills the inputs each time and is sent', async () => {
  const game = await openGame('new', { mainScreen: false });
  // The match is strict about case and trailing spaces.
  expect(['@@@trelqx', '@@@TRELQX ', '@@@TRELQX'].map(opensGmConsole)).toEqual([false, false, true]);
  await game.settle();
  const view = LocationUtil.shared.getLocationView(GMView)!.getComponent(GMMainScript)!;
  const choose = async (order: string) => {
    await game.tap('comboCmds');
    await game.tap(order);
  };

  await choose('level');
  await game.tap('btnClear');
  await game.tap('btnSend');
  expect(game.tips()).toEqual(['命令为空!']);

  // The same entry is chosen a second time after clearing, which must fill the inputs again.
  await choose('level');
  await game.tap('btnSend');
  expect([view.textResult.text, ServiceCenter.playerService.userInfo.level]).toEqual(['等级已设为 30', 30]);

  view.inputParam.text = 'thirty';
  await game.tap('btnSend');
  // A refused command brings no result, so the earlier answer stays on screen.
  expect(view.textResult.text).toBe('等级已设为 30');
  expect(game.errors).toEqual([`gm.CSGmDo ${ResultCode.BadRequest}`]);
});

test('without the right it opens with the local entries only', async () => {
  const game = await openGame('new', { mainScreen: false });
  game.world.switches.refuse['gm.CSGmQuery'] = ResultCode.NoRight;
  const view = (await game.open(GMView))!.getComponent(GMMainScript)!;
  expect(view.comboCmds.labels).toEqual(['STAT', 'DEBUG']);
  // Setting the index takes the same path as a choice by hand, and must switch on the statistics
  // only.
  view.comboCmds.selectedIndex = 0;
  expect([stage.statistics, stage.debugPanel]).toEqual([true, false]);
  // The stage is shared, so the flag is put back.
  stage.statistics = false;
});
