/*
 * Plays the adventure copies through a test client: material fights, the experience copy, the
 * dragon palace and the west. Each test enters with a prepared account, brings it into position
 * with GM orders, sends the real requests and checks result codes, replies and pushed messages. A
 * code of 0 stands for success throughout.
 */
import { describe, expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import {
  msgDailydungeon,
  msgExpdungeon,
  msgLonggong,
  msgScene,
  msgSpirit,
  msgXtqj,
} from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fightersOf } from '../../battle/fighters';
import { formOf, heroes } from '../../ledger/lineup/heroes';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { ConditionNotMet, NoTimesLeft, NotEnoughItems, NotFound, NotOpen } = ResultCode;

/**
 * The orders run one after another, so a later one can build on an earlier one.
 */
async function enter(account: string, ...orders: string[]) {
  const client = await TestClient.enter(await openTestWorld(), account);
  for (const line of orders) await client.gm(line);
  return client;
}

test('every copy is closed until the chain of tasks opens it', async () => {
  const client = await enter('rich', 'task 42');
  const codes = [
    client.codeOf(msgDailydungeon.CSDailydungeonBattle, { id: 1 }),
    client.codeOf(msgDailydungeon.CSDailydungeonSaodang, { id: 1 }),
    client.codeOf(msgExpdungeon.CSExpdungeonEnter, { expdungeonId: 3 }),
    client.codeOf(msgLonggong.CSLonggongEnter, { longgongId: 1 }),
    client.codeOf(msgXtqj.CSXtqjBattle),
  ];
  // The set folds the five codes into one, so a single differing code fails the test.
  expect(new Set(await Promise.all(codes))).toEqual(new Set([NotOpen]));
});

test('a lost material fight costs nothing and allows no sweep; a paid try needs its ingots', async () => {
  const client = await enter('new');
  const { passIds, awards } = await client.ask(msgDailydungeon.CSDailydungeonBattle, { id: 5 });
  // No pushed change of times is how the test sees that the lost fight used up no try.
  expect([passIds, awards, client.heard('SCTimesChangeNoitce')]).toEqual([[], [], []]);
  expect(await client.codeOf(msgDailydungeon.CSDailydungeonSaodang, { id: 5 })).toBe(ConditionNotMet);

  const veteran = await enter('lv30', 'times 41 1', 'vip 10');
  const sweep = () => veteran.codeOf(msgDailydungeon.CSDailydungeonSaodang, { id: 1 });
  let code = 0;
  // Sweeps until the first refusal, which must come from the ingots: running out of tries would
  // give another code.
  while (code === 0) code = await sweep();
  expect(code).toBe(NotEnoughItems);
});

describe('the experience copy', () => {
  const { CSExpdungeonEnter: Enter, CSExpdungeonBattle: Battle, CSExpdungeonClaim: Claim } = msgExpdungeon;

  async function fightOn(client: TestClient) {
    // The scene is asked for before every fight, because the battle needs the uid of a foe that
    // stands there now.
    const { npcs } = await client.ask(msgScene.CSSceneEnter, { sceneId: 15001 });
    return client.ask(Battle, { npcUid: npcs[0].npcUid });
  }

  test('takes only the own layer and a foe that stands there; a run broken off goes on for nothing', async () => {
    const client = await enter('lv30');
    expect(await client.codeOf(Enter, { expdungeonId: 2 })).toBe(ConditionNotMet);
    await client.ask(Enter, { expdungeonId: 1 });
    // The two requests run in order: a uid that no foe has, then a claim before the run is over.
    expect([await client.codeOf(Battle, { npcUid: 77 }), await client.codeOf(Claim)]).toEqual([
      NotFound,
      ConditionNotMet,
    ]);
    await fightOn(client);
    expect((await client.ask(msgExpdungeon.CSExpdungeonQuery)).openId).toBe(1);
    // Entering again doesn't restart the run: the one stage won is still there.
    expect((await client.ask(Enter, { expdungeonId: 1 })).expdungeon?.stageIdx).toBe(1);
    // As the copy's own experience may have it.
    await client.gm('level 50');
    // The level now fits layer 2, yet the open run of layer 1 comes back instead of a new one.
    expect((await client.ask(Enter, { expdungeonId: 2 })).expdungeon).toMatchObject({ id: 1, stageIdx: 1 });
    // Three successful entries, but only the first one used a try.
    expect(client.heard('SCTimesChangeNoitce').map(({ times }) => [times.id, times.num])).toEqual([
      [TimesId.Exdungeon, 1],
    ]);
  });

  test('pays more growth while a spirit is worn', async () => {
    const client = await enter('rich');
    const firstGain = async () => {
      // Level and record are set anew before each run, so that the spirit is what differs between
      // the two gains.
      await client.gm('level 20');
      await client.gm('expcopy 2');
      const { expdungeon } = await client.ask(Enter, { expdungeonId: 1 });
      return expdungeon!.awards.find(({ id }) => id === ResourceId.Exp)!.n;
    };
    const withSpirit = await firstGain();
    await client.ask(msgSpirit.CSSpiritTakeoff);
    // Moves on to another day for the second run; 05:00 is when a day begins.
    await client.gm('time 2030-01-07 05:00');
    expect(withSpirit).toBeGreaterThan(await firstGain());
  });

  test('begins near the record, pays the stages before, and doubles growth once: free only for the first run', async () => {
    const client = await enter('rich', 'level 49', 'expcopy 20');
    // The first pass is the free run, the second the paid one; both must start and end at the same
    // stages.
    for (const isFirst of [true, false]) {
      await client.gm('level 20');
      const run = await client.ask(Enter, { expdungeonId: 1 });
      // With a record of 20 the run begins at stage 15 and already holds two awards, for the
      // stages skipped.
      expect([run.isFirst, run.expdungeon?.stageIdx, run.expdungeon?.awards.length]).toEqual([
        isFirst,
        15,
        2,
      ]);
      let reply = await fightOn(client);
      while (!reply.isEnd) reply = await fightOn(client);
      expect([reply.isPass, reply.expdungeon?.stageIdx]).toEqual([true, 19]);

      // The result is dropped on purpose: what the fights pushed must not be mixed with what the
      // claim pushes.
      client.heard('SCBagChange');
      expect((await client.ask(Claim)).awards).toEqual(reply.expdungeon!.awards.slice(0, 2));
      const changed = client.heard('SCBagChange').flatMap(({ items }) => items.map(({ id }) => id));
      // Gold may change only in the second run, where the doubling has to be paid for.
      expect(changed.includes(ResourceId.Gold)).toBe(!isFirst);
      expect(await client.codeOf(Claim)).toBe(ConditionNotMet);
    }
  });
});

describe('the dragon palace', () => {
  const { CSLonggongEnter: Enter, CSLonggongBattle: Battle, CSLonggongRelive: Relive } = msgLonggong;

  test('opens a room only through the exit of a beaten one, and is walked once a day', async () => {
    const client = await enter('rich', 'story 2 1', `times ${TimesId.Longgong} 1`);
    // Before the first room is entered, neither a later room nor a battle is allowed.
    expect([await client.codeOf(Enter, { longgongId: 3 }), await client.codeOf(Battle)]).toEqual([
      ConditionNotMet,
      ConditionNotMet,
    ]);
    // A path in which each room is reached by an exit of the one before. Room 9 is tried from
    // every room before its battle, and so stays shut even from room 7 until that is beaten.
    for (const longgongId of [1, 3, 6, 8, 5, 2, 4, 7]) {
      await client.ask(Enter, { longgongId });
      expect(await client.codeOf(Enter, { longgongId: 9 })).toBe(ConditionNotMet);
      const { longgong } = await client.ask(Battle);
      expect(await client.codeOf(Battle)).toBe(ConditionNotMet);
      // Blessing 1 is not among those offered; the next line takes the first one that is.
      expect(await client.codeOf(msgLonggong.CSLonggongZhufu, { zhufuId: 1 })).toBe(NotFound);
      await client.ask(msgLonggong.CSLonggongZhufu, { zhufuId: longgong.selectZhufuIds[0] });
    }
    const { longgong } = await client.ask(Enter, { longgongId: 9 });
    // An id without its last two digits names the kind, so 10203 is of kind 102. The eight rooms
    // must have given eight different kinds.
    expect(new Set(longgong.zhufuIds.map(id => Math.floor(id / 100))).size).toBe(8);
    // The last victory ends the walk and sets the room back to 1, but the day's only use is gone.
    expect(await client.ask(Battle)).toMatchObject({
      isEnd: true,
      longgong: { isJoin: false, longgongId: 1 },
    });
    expect(await client.codeOf(Enter, { longgongId: 1 })).toBe(NoTimesLeft);
  });

  test('keeps a fallen partner out who has been awakened since', async () => {
    const client = await enter('rich', 'story 2 1', 'treasure 0 2');
    const { deadUnits } = (await client.ask(msgLonggong.CSLonggongQuery)).longgong;
    const fighters = client.act(role => {
      const fallen = heroes.all(role).filter(({ id }) => deadUnits.some(dead => dead.id === id));
      // Changes the hero's id to that of the next form, as awakening does; a hero without a next
      // form keeps his.
      for (const hero of fallen) hero.id = formOf(role, hero).nextHeroId ?? hero.id;
      // Makes sure that at least one fallen hero really got a new id. Otherwise the test would
      // pass without testing anything. An empty list fails here too, since every is true of it.
      expect(fallen.every(({ id }) => deadUnits.some(dead => dead.id === id))).toBe(false);
      return fightersOf(role).length;
    });
    const { battle } = await client.ask(Battle);
    // Places up to 10 are the player's own side.
    expect(battle.units.filter(unit => unit.place <= 10)).toHaveLength(fighters - deadUnits.length);
  });

  test('keeps the fallen out but for one revival, and lets a blessing change the fighters', async () => {
    const client = await enter('rich', 'story 2 1', 'treasure 0 2');
    const own = ({ battle }: msgLonggong.SCLonggongBattle) => battle.units.filter(unit => unit.place <= 10);
    const { deadUnits } = (await client.ask(msgLonggong.CSLonggongQuery)).longgong;
    const standing = (reply: msgLonggong.SCLonggongBattle) =>
      deadUnits.map(({ id }) => own(reply).some(unit => unit.cid === id));
    const first = await client.ask(Battle);
    expect(standing(first)).toEqual([false, false]);

    // Sent in this order: index 5 names no fallen unit, index 1 uses the one revival, and index 0
    // comes too late.
    const codes = [5, 1, 0].map(deadIdx => client.codeOf(Relive, { deadIdx }));
    expect(await Promise.all(codes)).toEqual([NotFound, 0, NoTimesLeft]);
    await client.gm(`give ${ResourceId.Coin} 9000000`);
    const isOfLife = (id: number) => Math.floor(id / 100) === 102;
    let offers = first.longgong.selectZhufuIds;
    // The offers are random, so they are refreshed until one is of kind 102; the coins given above
    // pay for it.
    while (!offers.some(isOfLife))
      offers = (await client.ask(msgLonggong.CSLonggongZhufuRefresh)).longgong.selectZhufuIds;
    await client.ask(msgLonggong.CSLonggongZhufu, { zhufuId: offers.find(isOfLife) });
    await client.ask(Enter, { longgongId: 3 });
    const second = await client.ask(Battle);
    // Only the unit at index 1, the revived one, fights again.
    expect(standing(second)).toEqual([false, true]);
    // The blessing must raise maximum health by more than 5%: from 1000 to above 1050.
    expect(own(second)[0].hpmax / own(first)[0].hpmax).toBeGreaterThan(1.05);
  });
});

test('the west pays a first clear once, stops at its end, and begins anew with Monday', async () => {
  const client = await enter('rich');
  await client.gm('west 0 0');
  const first = await client.ask(msgXtqj.CSXtqjBattle);
  // The end is the coming Monday at 05:00, given with its offset so that the time zone of the
  // machine doesn't matter.
  expect(first).toMatchObject({ id: 2, topId: 1, endTime: Date.parse('2030-01-07T05:00+08:00') });

  await client.gm('west 81');
  expect(await client.ask(msgXtqj.CSXtqjQuery)).toMatchObject({ id: 81, isPass: true });
  expect(await client.codeOf(msgXtqj.CSXtqjBattle)).toBe(ResultCode.AtTheLimit);
  await client.gm('time 2030-01-07 05:00');
  const again = await client.ask(msgXtqj.CSXtqjBattle);
  // The stage starts over while the record stays at 81, so the first entry of the earlier awards,
  // paid for a first clear, is missing.
  expect([again.id, again.topId, again.awards]).toEqual([2, 81, first.awards.slice(1)]);
});
