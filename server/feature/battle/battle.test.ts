/*
 * Checks the fights that a client can start directly: the show fight, the console's trial fight
 * and the duel between two players on a map. It also checks what goes into a fight, namely the
 * lead's weapon and the power of robots. The trial fights use fixed seeds, so their outcome does
 * not change from run to run.
 */
import { ATTACKS } from '@content/table/lineup/heroSkills.table';
import { expect, test } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { MainCityMapID } from '@/core/const/adventure/map';
import { msgScene, msgTestbattle } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fightersOf } from '../../battle/fighters';
import { openTestWorld } from '../../testing/openTestWorld';
import { replayRecord } from '../../testing/replayRecord';
import { TestClient } from '../../testing/TestClient';

const PK_MAP = 12001;

test('the test battle is ten against ten, and the console fights with the own line-up', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  const { battle } = await client.ask(msgTestbattle.CSTestbattle);
  // Twenty units are both sides of ten. Replaying the record must find no faults, so the record
  // has to be consistent in itself.
  expect([battle.units.length, replayRecord(world.tables, battle).faults]).toEqual([20, []]);

  // Three monsters with a tenth of the role's power, then three with twenty times it, both on seed
  // 1. The first must be won, result 1, and the second lost, result 0.
  const [easy, hard] = await Promise.all(['3 10 1', '3 2000 1'].map(param => client.gm('battle', param)));
  expect([easy.battle?.result, hard.battle?.result]).toEqual([1, 0]);
  // Camp 0 is the role's own side. Its first unit is the lead, who carries the player's name.
  const own = easy.battle!.units.filter(({ camp }) => camp === 0);
  expect(own).toHaveLength(5);
  expect(own[0]).toMatchObject({ nick: client.role.nick, wingSkin: expect.toSatisfy(id => id > 0) });
});

test('the lead strikes in the way of the weapon that he holds, and with the plain sword for want of one', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'new');
  const { gm } = client;
  // A weapon's id is built from the lead's: leadid 1 gives 200 for the sword, 201 for the fan and
  // 203 for the spear.
  const [sword, fan, spear] = [0, 1, 3].map(number => 100 * (client.role.leadid + 1) + number);
  const firstBlows = [];
  // The 0 stands for no weapon. The unit must then show the sword, which is why the skin is
  // compared with `weapon || sword`.
  for (const weapon of [fan, spear, 0]) {
    await gm('weapon', weapon);
    const { units, rounds } = (await gm('battle', '3 50 1')).battle!;
    expect(units[0].weaponSkin).toBe(weapon || sword);
    // Searches all rounds in order for the lead's first attack, since others may strike before
    // him.
    firstBlows.push(rounds.flatMap(round => round.attacks).find(({ uid }) => uid === units[0].uid)?.skillId);
  }
  expect(firstBlows).toEqual([ATTACKS.gale, ATTACKS.stab, ATTACKS.cut]);
});

test('a robot fights with the power that its card shows', async () => {
  const world = await openTestWorld();
  const { role } = await TestClient.enter(world);
  world.turn(turn => {
    for (const robot of turn.robots(turn.role(role.uid)!.sid)) {
      const power = fightersOf(robot).reduce((sum, { prop }) => sum + powerOf(prop), 0);
      // The fighters' powers are added up and compared as a ratio, which may be off by less than
      // 0.05.
      expect(power / robot.card.power!).toBeCloseTo(1, 1);
    }
  });
});

test('players fight each other only on a map made for it, and only when both are there', async () => {
  const world = await openTestWorld();
  const [strong, weak] = await Promise.all(['rich', 'new'].map(name => TestClient.enter(world, name)));
  const attack = (uid: string) => strong.codeOf(msgScene.CSScenePK, { uid });
  for (const client of [strong, weak]) await client.ask(msgScene.CSSceneEnter, { sceneId: MainCityMapID });
  // Both stand in the city together, so only the map can be the reason for this refusal.
  expect(await attack(weak.role.uid)).toBe(ResultCode.ConditionNotMet);

  await strong.ask(msgScene.CSSceneEnter, { sceneId: PK_MAP });
  // The first target is still in the city, the second is the attacker himself and the third does
  // not exist. All get the same answer.
  for (const uid of [weak.role.uid, strong.role.uid, 'nobody'])
    expect(await attack(uid)).toBe(ResultCode.NotFound);

  await weak.ask(msgScene.CSSceneEnter, { sceneId: PK_MAP });
  const { battle } = await strong.ask(msgScene.CSScenePK, { uid: weak.role.uid });
  // The attacker has won, and the player attacked hears of the fight exactly once.
  expect([battle.result, weak.heard('SCSceneBattleNotice').length]).toEqual([1, 1]);
});
