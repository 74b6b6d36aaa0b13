/** Whoever has played an earlier version keeps his roles. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ingots } from '@content/table/amounts';
import Database from 'libsql';
import { expect, onTestFinished, test } from 'vitest';
import { mainScreen } from '@/game/view/mainScreen';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { openGame } from './support/game';
import { Pupil } from './support/Pupil';

function earlyDataFile(): string {
  const folder = mkdtempSync(join(tmpdir(), 'vantreth-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const database = new Database(join(folder, 'world.sqlite'));
  database.exec(readFileSync('test/support/earlyWorld.sql', 'utf8'));
  database.close();
  return join(folder, 'world.sqlite');
}

test.for([
  { account: 'lv30', level: 30, heroes: 4, worn: 16, pets: 1, gold: 1600 },
  { account: 'rich', level: 120, heroes: 17, worn: 32, pets: 8, gold: 5_000_100 },
] as const)('$account of an early data file has all it had, and plays on', async ({ account, ...had }) => {
  const game = await openGame(account, { dataFile: earlyDataFile(), skipsTasks: false, inStory: true });
  const { playerService, heroService, battleListService, petService } = ServiceCenter;
  expect({
    level: playerService.userInfo.level,
    heroes: heroService.getUserHerosByQua(0).length + 1,
    worn: battleListService.getOnlineEquips().length,
    pets: petService.getUserPetList().length,
    gold: MaterialUtil.getMeterialCount(ingots(0)),
  }).toEqual(had);
  await new Pupil(game).finish(22);
  expect([mainScreen()?.mapScene?.getMainPlayer() !== undefined, game.errors]).toEqual([true, []]);
});
