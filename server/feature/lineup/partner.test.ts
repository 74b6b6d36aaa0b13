/*
 * Plays a client against a freshly opened test world and checks what the lineup and partner
 * requests answer and what they leave behind. `enter` builds the world and hands out helpers:
 * requests go through the client, while `act` reads or changes the ledger directly to prepare a
 * case or verify its outcome. Heroes are followed by uid, which outlives a change of form. The set
 * of absent heroes is shared by the whole module and emptied on entry, so these tests must run one
 * after another.
 */
import { expect, test } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { CurrencyId, MaterialType, ResourceId } from '@/core/const/items';
import { RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgHero, msgRank, msgSeat } from '@/generated/messages';
import { LARGEST_FRAME } from '@/net/frames';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { fightersOf } from '../../battle/fighters';
import { MINUTE } from '../../kit/calendar';
import { addErrand, heroes } from '../../ledger/lineup/heroes';
import { countOf } from '../../ledger/pay';
import { powerOfRole } from '../../ledger/power';
import { holdingOf, totalOf } from '../../ledger/progress';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

/**
 * The two greens belong to different families, so the second can serve as fodder where a recipe
 * does not insist on a certain form.
 */
const [GREEN, OTHER_GREEN, BLUE, PURPLE] = [1220010, 1220020, 1230030, 1240070];

/**
 * Keys are the account and the uid, as in "rich 12". The errand below is registered once, when the
 * module loads, and reads this set at each call, so a test sends a hero away just by adding a key.
 */
const away = new Set<string>();
addErrand(role => heroes.all(role).flatMap(({ uid }) => (away.has(`${role.account} ${uid}`) ? uid : [])));

async function enter(account: 'lv30' | 'rich' = 'rich') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  const { act } = client;
  away.clear();
  return {
    world,
    client,
    act,
    // Creates heroes in the ledger without any request or cost. The answer is a list of uids even
    // for one hero, hence the destructuring in the tests.
    give: (id: number, n = 1) => act(role => Array.from({ length: n }, () => heroes.create(role, id).uid)),
    held: (id: number) => act(role => countOf(role, { t: MaterialType.Resource, id })),
    // The leading 0 takes key 0, so the first uid lands on seat 1: `seat(5, 7)` sends {0: 0, 1: 5,
    // 2: 7}. Called without uids it empties the lineup.
    seat: (...uids: number[]) =>
      client.codeOf(msgSeat.CSSeatPutOnHero, { putOnDict: Object.fromEntries([0, ...uids].entries()) }),
  };
}

test('a lineup needs open seats without gaps, and partners of the player, one of a family', async () => {
  const { client, give, seat, act } = await enter('lv30');
  const [[first, twin], [other]] = [give(GREEN, 2), give(BLUE)];
  expect(await seat(first, other)).toBe(HeroCode.HERO_SEAT_LOCKED);
  await client.gm('vip', 5);
  // The first two break the rule of one partner per family, the second of them by naming the very
  // same hero twice. A uid of 0 in seat 1 counts as an unknown hero, not as an empty seat.
  expect([await seat(first, twin), await seat(first, first), await seat(0), await seat(9999)]).toEqual([
    HeroCode.HERO_SAME_SEATED,
    HeroCode.HERO_SAME_SEATED,
    ResultCode.NotFound,
    ResultCode.NotFound,
  ]);
  // Seat 2 is filled while seat 1 is not named, which is the gap that gets refused.
  expect(await client.codeOf(msgSeat.CSSeatPutOnHero, { putOnDict: { 2: first } })).toBe(
    ResultCode.BadRequest,
  );

  // The blue one sits first and must also come first among the fighters, so seat order carries
  // over into battle.
  expect(await seat(other, first)).toBe(0);
  expect(
    act(role => fightersOf(role).flatMap(({ kind, unit }) => (kind === 'partner' ? unit.cid : []))),
  ).toEqual([BLUE, GREEN]);
  expect(act(role => holdingOf(role, TaskType.SeatedHeroes))).toBe(2);
  await seat(first, other);
  // Six refusals and two accepted lineups came before this, and the total is 2, so a refused
  // attempt adds nothing to the task.
  expect(act(role => totalOf(role, TaskType.HeroSeat))).toBe(2);
});

test('the board ranks the strongest seated partner, and its robots have line-ups that a player could', async () => {
  const { client, give, seat, act } = await enter('lv30');
  // A player without an entry of their own on the board counts as 0.
  const score = async () =>
    (await client.ask(msgRank.CSRankLeaderboard, { id: RankType.HeroPower, top: 1, low: 50 })).mine?.score ??
    0;
  // The purple one is owned but stays off the seats, so a score equal to the weak one's power
  // shows that only seated partners count.
  const [[weak]] = [give(GREEN), give(PURPLE)];
  await seat(weak);
  expect(await score()).toBe(act(role => heroes.get(role, weak)!.power));
  await seat();
  expect(await score()).toBe(0);

  // Collects the robots whose lineup breaks a rule: a family that appears twice makes the set
  // smaller than the list, or a level lies above what the form allows. `levelCap` gets the
  // partner's own level here, where the upgrade request passes the role's.
  const unlikely = act(role =>
    role.turn.robots(role.sid).filter(({ card }) => {
      const partners = card.heros!.heros!.map(({ id, level }) => ({
        form: role.tables.materialContainer.getHeroDefine(id!)!,
        level: level!,
      }));
      const families = new Set(partners.map(({ form }) => form.cfgData.same));
      return (
        families.size < partners.length || partners.some(({ form, level }) => level > form.levelCap(level))
      );
    }),
  );
  // Comparing the offending lineups with an empty list, instead of counting them, prints them when
  // the test fails.
  expect(unlikely.map(robot => robot.card.heros)).toEqual([]);
});

test('levels cost row by row, stop at purse or cap, add their preview, and come back at a rebirth', async () => {
  const { world, client, give, seat, act, held } = await enter('lv30');
  const [heroUid] = give(PURPLE);
  await seat(heroUid);
  const form = world.tables.materialContainer.getHeroDefine(PURPLE)!;
  // Both are noted while the partner is seated at level 1, because the rebirth further down has to
  // restore exactly these values.
  const [purse, power] = [held(ResourceId.HeroExp), act(powerOfRole)];

  expect((await client.ask(msgHero.CSHeroUpgrade, { heroUid })).hero.level).toBe(2);
  const { hero } = await client.ask(msgHero.CSHeroUpgrade, { heroUid, isAuto: true });
  // The row of a level holds the price of leaving it, so an automatic upgrade that ran out of
  // means must leave less than the row of the level it reached.
  expect(held(ResourceId.HeroExp)).toBeLessThan(
    world.tables.materialContainer.getHeroExp(hero.level)!.cfgData.exp,
  );
  expect(act(powerOfRole) - power).toBe(
    powerOf(form.propertiesAt(hero.level)) - powerOf(form.propertiesAt(1)),
  );
  // The reply and the last notice must agree on the power, or the client would end up showing an
  // outdated one.
  expect(hero.power).toBe(client.heard('SCHeroChange').at(-1)!.heros.at(-1)!.power);
  expect(act(role => totalOf(role, TaskType.HeroUpgrade))).toBe(hero.level - 1);
  // An automatic upgrade still pays for its first level unconditionally, so an empty purse is an
  // error and not a silent success.
  expect(await client.codeOf(msgHero.CSHeroUpgrade, { heroUid, isAuto: true })).toBe(
    ResultCode.NotEnoughItems,
  );

  const gold = held(ResourceId.Gold);
  await client.ask(msgHero.CSHeroReborn, { heroUid });
  expect([held(ResourceId.HeroExp), act(powerOfRole), gold - held(ResourceId.Gold)]).toEqual([
    purse,
    power,
    100,
  ]);

  // Far more experience than the remaining levels cost, so this time the cap ends the loop and not
  // the purse.
  await client.gm('give', ResourceId.HeroExp, 9000000);
  expect((await client.ask(msgHero.CSHeroUpgrade, { heroUid, isAuto: true })).hero.level).toBe(30);
  expect(await client.codeOf(msgHero.CSHeroUpgrade, { heroUid })).toBe(HeroCode.HERO_MAX_LEVEL);
  expect(await client.codeOf(msgHero.CSHeroUpgrade, { heroUid: 0 })).toBe(ResultCode.NotFound);
});

test('nothing uses up a hero that is seated, away, named twice, unfit or not the player’s', async () => {
  const { client, give, seat, act } = await enter();
  const [[hero, copy], [seated, sent, a, b], [green]] = [give(PURPLE, 2), give(BLUE, 4), give(GREEN)];
  await seat(seated);
  away.add(`rich ${sent}`);
  const before = act(role => heroes.all(role).length);
  // Each uid is put into otherwise fitting lists and must bring its own code from all three
  // requests. `a` is wrong only because the lists already contain it.
  const bad: [uid: number, code: number][] = [
    [seated, HeroCode.HERO_SEATED],
    [sent, HeroCode.HERO_AWAY],
    [a, ResultCode.BadRequest],
    [0, ResultCode.NotFound],
    [9999, ResultCode.NotFound],
  ];
  // The number of uids is checked before any of them is looked up, so the merge list has to have
  // its full ten entries; otherwise the answer would be HERO_COST for each case.
  const blues = give(BLUE, 3);
  const greens = give(GREEN, 5);
  for (const [uid, code] of bad) {
    const codes = [
      await client.codeOf(msgHero.CSHeroAwaken, { heroUid: hero, heroUids: [copy, a, uid] }),
      await client.codeOf(msgHero.CSHeroMix, { heroCid: BLUE, heroUids: [...blues, a, uid, ...greens] }),
      await client.codeOf(msgHero.CSHeroDecompose, { heroUids: [a, uid] }),
    ];
    expect(codes, `hero ${uid}`).toEqual([code, code, code]);
  }
  // In turn: the hero as its own ingredient, a green where it does not fit, one uid too few, and
  // the right kinds in the wrong order, since each uid is held against the recipe place of the
  // same index.
  for (const heroUids of [
    [hero, a, b],
    [copy, a, green],
    [copy, a],
    [a, b, copy],
  ])
    expect(await client.codeOf(msgHero.CSHeroAwaken, { heroUid: hero, heroUids })).toBe(HeroCode.HERO_COST);
  // The eight are the three blues and five greens created after the count, so no refused request
  // has used up a hero.
  expect(act(role => heroes.all(role).length)).toBe(before + 8);
});

test('a merge changes the seated copy in place, and pays back the levels of the others', async () => {
  const { client, give, seat, act, held } = await enter();
  // The spare comes first in the list, so the merge must pick the seated copy on purpose and
  // cannot just keep the first one.
  const [[spare, seated], fodder] = [give(GREEN, 2), give(OTHER_GREEN, 3)];
  await seat(seated);
  await client.ask(msgHero.CSHeroUpgrade, { heroUid: seated });
  // Taken after the seated copy was raised and before the spare is, so the refund has to match the
  // spare's levels alone: the survivor keeps its level 2 and gets nothing back.
  const purse = held(ResourceId.HeroExp);
  await client.ask(msgHero.CSHeroUpgrade, { heroUid: spare, isAuto: true });

  const { hero } = await client.ask(msgHero.CSHeroMix, {
    heroCid: GREEN,
    heroUids: [spare, seated, ...fodder],
  });
  expect(hero).toMatchObject({ uid: seated, id: 1230010, level: 2 });
  expect(held(ResourceId.HeroExp)).toBe(purse);
  expect(act(role => [spare, ...fodder].filter(uid => heroes.get(role, uid)))).toEqual([]);
});

test('every form can be paid for, decomposed, and raises exactly one skill', async () => {
  const { world, client, give } = await enter();
  const { materialContainer: rows } = world.tables;
  const forms = rows.getAllHeroDefines().filter(form => form.cfgData.same === GREEN);
  const [heroUid] = give(GREEN);
  // One hero climbs through its whole family; the last form is left out because nothing follows
  // it.
  for (const form of forms.slice(0, -1)) {
    // A recipe entry either names a form by id or asks for a quality and star, in which case the
    // other green family supplies it.
    const uids = form.recipe.flatMap(({ id, qual, star, num }) =>
      give(id ?? rows.heroMap.first({ qual, star, same: OTHER_GREEN })!.cfgData.id, num),
    );
    // An awakening takes its ingredients on top of the hero, whereas a merge counts the hero as
    // the first of them, so the first uid created for it is dropped.
    const { hero } = form.canAwaken
      ? await client.ask(msgHero.CSHeroAwaken, { heroUid, heroUids: uids })
      : await client.ask(msgHero.CSHeroMix, {
          heroCid: form.cfgData.id,
          heroUids: [heroUid, ...uids.slice(1)],
        });
    expect(hero).toMatchObject({ uid: heroUid, id: form.nextHeroId });
    // Exactly one skill of the old form is absent from the next one, which is the skill that was
    // raised.
    expect(form.cfgData.skills.filter(id => !form.nextForm!.cfgData.skills.includes(id))).toHaveLength(1);
  }
  const { awards } = await client.ask(msgHero.CSHeroDecompose, { heroUids: [heroUid] });
  expect(awards.map(({ id }) => id)).toContain(CurrencyId.Soul);
});

test('a shown partner reaches the others, once a minute', async () => {
  const { world, client, give } = await enter();
  const other = await TestClient.enter(world, 'lv30');
  const [heroUid] = give(BLUE);
  const show = () => client.codeOf(msgHero.CSHeroShow, { heroUid });
  expect([await show(), await show()]).toEqual([0, HeroCode.HERO_SHOW_CD]);
  world.turn(turn => turn.shiftClock(MINUTE));
  expect(await show()).toBe(0);
  // Three attempts but two notices, so the refused one reached nobody.
  expect(other.heard('SCChatShowNotify').map(({ hero }) => hero?.id)).toEqual([BLUE, BLUE]);
});

test('talents keep their order and their prices, go into fights, and a reset returns every point', async () => {
  const { world, client, act, held } = await enter();
  const talent = (talentId: number) => client.codeOf(msgHero.CSHeroTalen, { talentId });
  // Starts from no talents at all, so the points noted next are the full amount that a later reset
  // must return.
  await client.ask(msgHero.CSHeroTalenReset);
  const [points, power] = [held(ResourceId.Talent), act(powerOfRole)];
  // The calls run in sequence: a talent whose predecessor is missing, one that does not exist,
  // then talent 1 three times with success and a fourth time beyond what the player's level
  // permits.
  expect([
    await talent(4),
    await talent(0),
    await talent(1),
    await talent(1),
    await talent(1),
    await talent(1),
  ]).toEqual([HeroCode.HERO_PRE_TALENT, HeroCode.HERO_NO_TALENT, 0, 0, 0, ResultCode.LevelTooLow]);
  expect(points - held(ResourceId.Talent)).toBe(6);
  const { skills } = world.tables.userContainer.getUserTalentInfo(1)!.cfgData;
  // Three levels learned leave the third skill alone in the fight; a higher level replaces the
  // lower ones and does not add to them.
  expect(act(role => fightersOf(role)[0].skills).filter(id => skills.includes(id))).toEqual([skills[2]]);

  // Without a talent id the request learns whatever it can, so repeating it finds nothing left.
  await client.ask(msgHero.CSHeroTalen);
  expect(await client.codeOf(msgHero.CSHeroTalen)).toBe(HeroCode.HERO_NOTHING_TO_LEARN);
  expect((await client.ask(msgHero.CSHeroTalenReset)).talentDict).toEqual({});
  expect([held(ResourceId.Talent), act(powerOfRole)]).toEqual([points, power]);
  expect(await client.codeOf(msgHero.CSHeroTalenReset)).toBe(HeroCode.HERO_NOTHING_LEARNED);
  // Each talent has one skill per level, so together they must add up to the maximum that the
  // constant states.
  const levels = world.tables.userContainer.getAllUserTalentDefines().flatMap(row => row.cfgData.skills);
  expect(levels).toHaveLength(GameConst.user_talent_maxlevel);
});

test('the most heroes that a player can own fit one frame', async () => {
  const { client, give, act } = await enter();
  // Tops the account up to 600, counting the heroes it already has.
  give(1260130, 600 - act(role => heroes.all(role).length));
  const reply = await client.ask(msgHero.CSHeroQuery);
  expect(reply.heros).toHaveLength(600);
  expect(msgHero.SCHeroQuery.encode(reply).length).toBeLessThan(LARGEST_FRAME / 2);
});
