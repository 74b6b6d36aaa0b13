/*
 * Checks in an opened game that nodes turn grey with their function's lock and lose the grey once
 * the level is reached.
 */
import { openGame } from '@test/support/game';
import { Session } from '@test/support/services';
import { expect, test } from 'vitest';
import { LayerType } from '@/core/const/views';
import { Box } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../../GameLayerScript';
import { FuncOpenScript } from './FuncOpenScript';

test('a node is grey until its function opens, unless it has none or is to be left alone', async () => {
  const game = await openGame('new', { mainScreen: false });
  // Level must be the sole condition and above 1, so that raising the level is enough to open the
  // function.
  const { id: funcId, condition } = ServiceCenter.cfgService.funcContainer.funOpenMap
    .values()
    .map(row => row.cfgData)
    .find(row => Object.keys(row.condition ?? {}).join() === 'level' && row.condition!.level! > 1)!;
  const other = new Box();
  // The second box greys the other node instead of itself, which is why the expected list begins
  // true, true, false.
  const gated = [{ funcId }, { funcId, funcNode: other }, { funcId, gray: false }, {}].map(fields => {
    const box = new Box();
    box.addScript(new FuncOpenScript(), fields);
    return GameLayerScript.shared!.getLayer(LayerType.MainUI).addChild(box);
  });
  const greys = () => [other, ...gated].map(box => box.grey);
  expect(greys()).toEqual([true, true, false, false, false]);

  await new Session(game.world).gm('level', condition!.level);
  await game.settle();
  expect(greys()).not.toContain(true);
});
