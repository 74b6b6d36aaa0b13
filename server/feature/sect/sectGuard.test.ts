/*
 * Plays the sect guard event through a test client on a world whose clock the tests move by hand.
 * The three tests cover a player's full day with its boxes and mail, robots thinning out the
 * monsters, and robots attacking a player who has scored. They share onTheField, which enters the
 * guard's map and returns helpers for fighting and for letting time pass.
 */
import { expect, test, vi } from 'vitest';
import { UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { BossRefusal } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import { GUARD } from '@/core/const/sect/sect';
import { msgScene, msgSectguard } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../../kit/calendar';
import { mailsOf } from '../../ledger/social/mail';
import { scenes } from '../../scene/Scenes';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

/** A test world begins just as the event opens. */
async function onTheField(account = 'rich') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  await client.ask(msgScene.CSSceneEnter, { sceneId: GUARD.map });
  const monsters = () =>
    world.turn(turn => [...scenes(turn).of(turn.role(client.role.uid)!)!.npcs].map(({ npcUid }) => npcUid))!;
  const fight = () => client.codeOf(msgSectguard.CSSectguardBattle, { npcUid: monsters()[0] });
  function pass(seconds: number): void {
    // Second by second, with a tick for each: one big shift of the clock would give the robots a
    // single tick to act in.
    for (let second = 0; second < seconds; second++) {
      world.shiftClock(1000);
      world.tick();
    }
  }
  return { world, client, monsters, fight, pass };
}

test('waves fill the ranks until the score is full; each box pays once, at the end by mail, and the next day begins anew', async () => {
  const { world, client, monsters, fight } = await onTheField();
  const claim = () => client.codeOf(msgSectguard.CSSectguardCliam, { boxId: 3 });
  expect([monsters().length, await claim()]).toEqual([20, ResultCode.ConditionNotMet]);
  // The pause of ten seconds lies between fights, and the bound of 100 keeps a broken limit from
  // looping forever.
  for (let fights = 0; fights < 100 && (await fight()) !== ResultCode.AtTheLimit; fights++)
    world.shiftClock(10_000);
  const { score, devote } = await client.ask(msgSectguard.CSSectguardEnter);
  // Fighting stops once the score is full, but the last kill may overshoot the mark, hence a range
  // and not an exact number.
  expect([score >= 800 && score < 900, devote <= 1000]).toEqual([true, true]);
  expect([await claim(), await claim()]).toEqual([0, ResultCode.AlreadyClaimed]);

  world.shiftClock(DAY / 2);
  world.tick();
  expect([monsters(), await claim()]).toEqual([[], ResultCode.ActivityClosed]);
  const boxes = () => client.act(role => mailsOf(role).filter(({ id }) => id === UNCLAIMED_MAIL));
  // Box 3 was claimed by hand, so the letter holds the other boxes' rewards, added up by item in
  // one mail.
  expect(boxes().map(({ awards }) => awards)).toMatchObject([[{ n: 1 + 2 }, { n: 2 + 4 }, { n: 60_000 }]]);
  world.shiftClock(DAY / 2);
  world.tick();
  const next = await client.ask(msgSectguard.CSSectguardEnter);
  expect([next.score, next.boxIds]).toEqual([0, []]);
  world.shiftClock(DAY / 2);
  // The second day earned nothing, so its end must not add another letter.
  expect(boxes()).toHaveLength(1);
});

test('robots slay monsters beside the player', async () => {
  const { monsters, pass } = await onTheField();
  const first = monsters();
  pass(180);
  expect(monsters()).not.toEqual(first);
});

test('robots turn on whoever has scored, but let him rise first', async () => {
  const { client, fight, pass } = await onTheField('lv30');
  const deathsIn = (seconds: number) => {
    // Whoever comes up to a monster looks for a person instead.
    const luck = vi.spyOn(Math, 'random').mockReturnValue(0.01);
    pass(seconds);
    luck.mockRestore();
    return client.heard('SCSectguardRelive').map(({ reliveTime }) => reliveTime);
  };
  // With a score of 0 the player is no target yet, even though the fixed roll of 0.01 lies below
  // the robots' threshold of 0.02.
  expect(deathsIn(60)).toEqual([]);
  // A robot may have slain this very monster, which is still seen for a moment.
  let code = await fight();
  for (; code === BossRefusal.RivalIsGone; code = await fight()) pass(1);
  expect(code).toBe(0);
  const rises = deathsIn(120);
  // After slice(1), rises[index] is the death before `time`, so this gives the gaps between
  // neighbours.
  const waits = rises.slice(1).map((time, index) => time - rises[index]);
  // Without the check on the length, fewer than two deaths would pass, since `every` is true for
  // an empty list.
  expect([waits.length > 0, waits.every(wait => wait >= GameConst.crops_guare_revive_cd * 1000)]).toEqual([
    true,
    true,
  ]);
});
