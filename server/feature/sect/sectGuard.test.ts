import { expect, test } from 'vitest';
import { GUARD } from '@/core/const/sect/sect';
import { msgScene, msgSectguard } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../../kit/calendar';
import { scenes } from '../../scene/Scenes';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

/** A test world begins just as the event opens. */
async function onTheField() {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  await client.ask(msgScene.CSSceneEnter, { sceneId: GUARD.map });
  const monsters = () =>
    world.turn(turn => [...scenes(turn).of(turn.role(client.role.uid)!)!.npcs].map(({ npcUid }) => npcUid))!;
  const fight = () => client.codeOf(msgSectguard.CSSectguardBattle, { npcUid: monsters()[0] });
  function pass(seconds: number): void {
    for (let second = 0; second < seconds; second++) {
      world.shiftClock(1000);
      world.tick();
    }
  }
  return { world, client, monsters, fight, pass };
}

test('waves fill the ranks until the score is full; boxes pay once, and the next day begins anew', async () => {
  const { world, client, monsters, fight } = await onTheField();
  const claim = () => client.codeOf(msgSectguard.CSSectguardCliam, { boxId: 3 });
  expect([monsters().length, await claim()]).toEqual([20, ResultCode.ConditionNotMet]);
  for (let fights = 0; fights < 100 && (await fight()) !== ResultCode.AtTheLimit; fights++)
    world.shiftClock(10_000);
  const { score, devote } = await client.ask(msgSectguard.CSSectguardEnter);
  expect([score >= 800 && score < 900, devote <= 1000]).toEqual([true, true]);
  expect([await claim(), await claim()]).toEqual([0, ResultCode.AlreadyClaimed]);

  world.shiftClock(DAY / 2);
  world.tick();
  expect([monsters(), await claim()]).toEqual([[], ResultCode.ActivityClosed]);
  world.shiftClock(DAY / 2);
  world.tick();
  const next = await client.ask(msgSectguard.CSSectguardEnter);
  expect([next.score, next.boxIds]).toEqual([0, []]);
});

test('robots slay monsters beside the player', async () => {
  const { monsters, pass } = await onTheField();
  const first = monsters();
  pass(180);
  expect(monsters()).not.toEqual(first);
});
