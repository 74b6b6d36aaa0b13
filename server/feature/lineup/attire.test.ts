/*
 * Checks looks, suits, titles, spirits and god weapons as a client meets them: refusals, effects
 * on power and fights, prices in the shop, and the board of spirits. Each test enters a world of
 * its own and sends requests through the client. Results that no reply shows are read from the
 * role itself through act.
 */
import { expect, test } from 'vitest';
import { MaterialType } from '@/core/const/items';
import { AttireRefusal, TitleId } from '@/core/const/lineup/attire';
import { RankType } from '@/core/const/social/social';
import { msgFashion, msgShenbing, msgSpirit, msgTitle } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import type { Role } from '../../kit/Role';
import { giveTitle } from '../../ledger/lineup/titles';
import { powerOfRole } from '../../ledger/power';
import { leaderboard } from '../../ledger/social/boards';
import { figureOf } from '../../scene/figureOf';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import spiritFeature from './spirit';

const FRAGMENT = { t: MaterialType.Fashion, id: 220100001 };

async function enter(account: string) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  // Finds the role by its account on each call and not through the connection, so it still works
  // after the client has closed.
  const act = <T>(step: (role: Role) => T) => world.turn(turn => step(turn.rolesOfAccount(account)[0]));
  // A look id of the player's own sex and one of the other: lead id 0 gives 101 and 201, lead id 1
  // gives 201 and 101.
  const [own, foreign] = act(({ leadid }) => [101 + 100 * leadid, 201 - 100 * leadid]);
  return { client, act, own, foreign };
}

test('what is not owned, paid for or possible is refused', async () => {
  const [poor, rich] = [await enter('new'), await enter('rich')];
  // Each row holds who asks, the request, its fields and the expected code. Rows for the same
  // player share one role and run in order, so a request that went through by mistake could change
  // the outcome of later rows.
  const cases: [typeof poor, RequestType, object, number][] = [
    [poor, msgFashion.CSFashionArmourActive, { fashionId: poor.own }, ResultCode.NotEnoughItems],
    [poor, msgFashion.CSFashionArmourActive, { fashionId: 1001 }, AttireRefusal.LookNotFound],
    [rich, msgFashion.CSFashionArmourActive, { fashionId: rich.foreign }, AttireRefusal.LookOfOtherSex],
    [rich, msgFashion.CSFashionWeaponActive, { fashionId: rich.own }, AttireRefusal.LookActivated],
    [rich, msgFashion.CSFashionWeaponUpgarde, { fashionId: rich.own }, AttireRefusal.LookAtTop],
    [poor, msgFashion.CSFashionWeaponUpgarde, { fashionId: poor.own }, AttireRefusal.LookNotActivated],
    [poor, msgFashion.CSFashionSuitActive, { suitId: 1 }, AttireRefusal.SuitIncomplete],
    [rich, msgFashion.CSFashionSuitActive, { suitId: 1 }, AttireRefusal.SuitActivated],
    [
      rich,
      msgFashion.CSBagFashionDecompose,
      { awards: [{ ...FRAGMENT, t: MaterialType.Props, n: 1 }] },
      ResultCode.BadRequest,
    ],
    [
      rich,
      msgFashion.CSBagFashionDecompose,
      { awards: [2, 1].map(n => ({ ...FRAGMENT, n })) },
      ResultCode.NotEnoughItems,
    ],
    [poor, msgTitle.CSTitleActive, { titleId: TitleId.Champion }, AttireRefusal.TitleNotActivatable],
    [poor, msgTitle.CSTitleShow, { titleId: TitleId.Champion }, ResultCode.ConditionNotMet],
    [poor, msgSpirit.CSSpiritPuton, { spiritId: 7 }, ResultCode.NotFound],
    [poor, msgSpirit.CSSpiritUpgrade, { spiritId: 7, isBuy: true }, ResultCode.NotFound],
    [rich, msgSpirit.CSSpiritActivate, { spiritId: 7 }, ResultCode.AlreadyClaimed],
    [rich, msgShenbing.CSShenbingUpgrade, { shenbingId: 1 }, ResultCode.NotOpen],
  ];
  // The command is passed as the message, so a failure names the request that caused it.
  for (const [{ client }, type, fields, code] of cases)
    expect(await client.codeOf(type, fields), type.command).toBe(code);
});

test('a won title is seen by others, and leaves with its power when its time is up', async () => {
  const { client, act } = await enter('new');
  // Taken before the title is given, as the measure for what the title adds.
  const bare = act(powerOfRole);
  act(role => giveTitle(role, TitleId.DNTGFirst));
  await client.ask(msgTitle.CSTitleShow, { titleId: TitleId.DNTGFirst });
  expect([act(figureOf).titleId, act(powerOfRole) > bare]).toEqual([TitleId.DNTGFirst, true]);
  const titled = act(powerOfRole);
  client.close();
  // Moves the clock one day ahead, which is 86,400,000 milliseconds, while the player is offline.
  act(role => role.turn.shiftClock(24 * 3600 * 1000));
  // Read before the next login: the figure must lose the title by time alone, not because the
  // player came back.
  expect(act(figureOf).titleId).toBeUndefined();
  // Enters the same world again. A new one would have neither the role nor the shifted clock.
  const back = await TestClient.enter(
    act(role => role.turn.world),
    'new',
  );
  // After the login the title is gone from the list, and the power is lower than it was with the
  // title.
  expect([(await back.ask(msgTitle.CSTitleQuery)).titleDict, act(powerOfRole) < titled]).toEqual([{}, true]);
});

test('the skills of god weapons and of the worn spirit alone go into a fight', async () => {
  const { client, act } = await enter('rich');
  // Gathers the skills of all fighters into one list, so the exact comparisons below also fail
  // when a second fighter carries the same skill.
  const skills = () =>
    act(role => fightersOf(role).flatMap(fighter => fighter.skills))
      .filter(id => id > 9500000 && id < 9700000)
      .sort();
  await client.ask(msgSpirit.CSSpiritPuton, { spiritId: 2 });
  // These must stay in both cases. Only 9502001 and 9502011 may come and go with the spirit.
  const ofWeapons = [9601005, 9601013, 9601021, 9602001];
  expect(skills()).toEqual([9502001, 9502011, ...ofWeapons]);
  await client.ask(msgSpirit.CSSpiritTakeoff);
  expect(skills()).toEqual(ofWeapons);
});

test("a worn spirit's skills strengthen every seat in a fight, and win it against the same line-up without them", async () => {
  const { client, act } = await enter('rich');
  await client.gm('spiritgrade', '7 12');
  await client.ask(msgSpirit.CSSpiritTakeoff);
  // The line-up is captured while no spirit is worn, and serves as the opponent in every fight
  // below.
  const bare = act(fightersOf);
  await client.ask(msgSpirit.CSSpiritPuton, { spiritId: 7 });
  const seeds = [...'abcdefghij'];
  // Ten fixed seeds make ten fights that run the same way on each run of the test.
  const fights = act(role => seeds.map(seed => fight(role.tables, fightersOf(role), bare, { seed })));
  const lives = fights[0].battle.units!.map(({ hpmax }) => hpmax!);
  // The role's own units come first and the opponent's follow in the same seat order, so with five
  // seats unit 0 is compared with unit 5.
  expect(bare.map((_, seat) => lives[seat] > lives[seat + bare.length])).not.toContain(false);
  // At least eight of the ten fights have to be won, which leaves room for an unlucky seed.
  expect(fights.filter(({ isWon }) => isWon).length).toBeGreaterThan(7);
});

test('whatever a shop sells of looks, titles and spirits costs a currency that some reward pays', async () => {
  const { act } = await enter('new');
  const { userContainer: user, spiritContainer, shopContainer, recoveryContainer } = act(role => role.tables);
  // Collects the ids of what looks and titles cost and of what unlocks spirits. Rows without a
  // price add nothing.
  const wanted = [
    ...[user.userWeaponMap, user.userClothesMap, user.titleMap].flatMap(rows =>
      rows.values().flatMap(row => row.cfgData.cost ?? []),
    ),
    ...spiritContainer.spiritMap.values().flatMap(row => row.unlock ?? []),
  ].map(({ id }) => id);
  const paid = recoveryContainer.mRewardMap.values().flatMap(row => row.cfgData.reward ?? []);
  // Narrows the shop to goods that are among those ids. Their distinct currencies are then looked
  // for in the rewards, and any that no reward pays is left in the list, so a failure names it.
  const offers = shopContainer.goodsMap.values().filter(({ goods }) => wanted.includes(goods.id));
  const currencies = [...new Set(offers.map(row => row.cfgData.cost.id))];
  expect(currencies.filter(currency => !paid.some(({ id }) => id === currency))).toEqual([]);
});

test('the board of spirits rates the best one as its window does, and has robots on it', async () => {
  const { client, act } = await enter('rich');
  const { spirits } = await client.ask(msgSpirit.CSSpiritQuery);
  const { mine, ranks } = act(role => leaderboard(role, spiritFeature.boards![RankType.SpiritPower]));
  // The board's score is five times the best spirit's power: a best power of 200 would have to
  // show as 1000.
  expect([mine.score, ranks.length > 3]).toEqual([5 * Math.max(...spirits.map(({ power }) => power)), true]);
});
