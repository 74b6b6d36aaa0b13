/*
 * Drives the economy of a role from outside: each test opens its own world, enters an account
 * through a test client, and then mixes real requests, GM commands and direct calls run on the
 * role through act. Requests return a reply or a result code, while changes of state arrive as
 * notices that heard hands out by name. Reading notices also uses them up, so a test often calls
 * heard once just to discard what its setup caused. Time moves only when a test shifts the clock
 * or sends the GM command for it, which is how recovery, resets and expiry are reached.
 */
import { expect, test } from 'vitest';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgActivity, msgBag, msgGm, msgHero, msgPlayer, msgScene, msgTimes } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../kit/calendar';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { resource, rewardItems } from './grant';
import { itemKinds } from './itemKinds';
import { levelOf } from './level';
import { countOf, pay } from './pay';
import { powerBesideSeats } from './power';
import { counterOf, spendTimes } from './times';

const { Coin, Gold, Diamond, Exp } = ResourceId;
const MAIN_CITY = 10000;

async function enter(account = 'new') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  const { act } = client;
  return {
    world,
    client,
    act,
    gm: client.gm,
    // Counts on the server's role rather than from what the client was told. The kind defaults to
    // resources, so props and gifts must name theirs.
    held: (id: number, t = MaterialType.Resource) => act(role => countOf(role, { t, id })),
  };
}

/**
 * Cuts items down to the three fields that resource() and the reward lists are compared by, since
 * toEqual would fail on further fields.
 */
const plain = (items: readonly ItemRef[]) => items.map(({ t, id, n }) => ({ t, id, n }));

test('every item kind can be given, and its notice comes ahead of the reply', async () => {
  const { world, client, gm, held } = await enter();
  const tables = world.tables.materialContainer;
  // Rows for the kinds on which getMaterialMap yields nothing. The cast to 10 below merely
  // satisfies the index type; the real key is whatever kind the loop has reached.
  const others = { 10: tables.wingEquipMap, 11: tables.mountEquipMap, 12: tables.marketMap } as const;
  // Pins the number of kinds, because the loop alone would still pass if one dropped out of the
  // registry.
  expect(itemKinds()).toHaveLength(14);
  for (const t of itemKinds()) {
    const { id } = (tables.getMaterialMap(t) ?? others[t as 10]).values().at(-1)!.cfgData;
    const before = held(id, t);
    // Empties the same array in place, so that the checks below see the messages of this one
    // command alone.
    client.arrivals.length = 0;
    await gm('give', id, 2);
    expect(held(id, t), `kind ${t}`).toBe(before + 2);
    // The reply being last proves that the notice went out before it; the next check allows
    // exactly one change notice per gift.
    expect(client.arrivals.at(-1)).toBe('gm.CSGmDo');
    expect(client.arrivals.filter(name => name.endsWith('Change'))).toHaveLength(1);
  }
});

test('diamonds stand in for missing ingots, and a price that is short takes nothing', async () => {
  const { client, act, gm, held } = await enter();
  await gm('give', Diamond, 3);
  const [coins, ingots] = [held(Coin), held(Gold)];
  // Discards the notice of the three diamonds, so that an empty list further down means the
  // refused payment sent nothing.
  client.heard('SCBagChange');

  // Seven ingots are missing and three diamonds can replace only three of them, so the whole price
  // is refused, the coin included.
  expect(() => act(role => pay(role, [resource(Coin, 1), resource(Gold, ingots + 7)]))).toThrow('code 8');
  expect([held(Coin), held(Gold), held(Diamond)]).toEqual([coins, ingots, 3]);
  expect(client.heard('SCBagChange')).toEqual([]);

  act(role => pay(role, [resource(Gold, ingots + 3)]));
  expect(client.heard('SCBagChange').map(notice => plain(notice.items))).toEqual([
    [resource(Diamond, 1), resource(Gold, 1)],
  ]);
});

test('experience raises level and power up to the rebirth, which costs its price and lets the rest count', async () => {
  const { world, client, act, gm, held } = await enter();
  const { getUserRebornInfo, getUserLvInfo } = world.tables.userContainer;
  const { maxlv, cost } = getUserRebornInfo(0)!.cfgData;
  const expOf = (level: number) => getUserLvInfo(level)!.cfgData.exp;

  // From level 1 this completes levels 1 and 2 and leaves 1 over, hence level 3 with 1 experience
  // held. Both steps must share one notice, so the list of further notices is empty.
  await gm('give', Exp, expOf(1) + expOf(2) + 1);
  const [notice, ...more] = client.heard('SCPlayerChangeNotice');
  expect([notice.level, held(Exp), more]).toEqual([3, 1, []]);
  expect(notice.power).toBeGreaterThan(client.role.power);
  // The lead, uid 0, is the only hero of a new account, so its power has to equal that of the
  // player.
  expect(client.heard('SCHeroChange').at(-1)!.heros[0]).toMatchObject({
    uid: 0,
    level: 3,
    power: notice.power,
  });
  expect(await client.codeOf(msgPlayer.CSPlayerReincarnated)).toBe(ResultCode.LevelTooLow);

  await gm('level', maxlv);
  // The 1 left over earlier makes up for the 1 subtracted here. The role then holds what levels
  // maxlv and maxlv + 1 need, plus exactly 500,000, the price of one refinement.
  await gm('give', Exp, expOf(maxlv) + expOf(maxlv + 1) + 500_000 - 1);
  // Experience for two more levels is held, yet raising stops at the cap until the rebirth is
  // done.
  expect(act(levelOf)).toBe(maxlv);
  await client.ask(msgPlayer.CSPlayerExpRefine, { num: 1 });
  expect(held(ResourceId.ExpRefine, MaterialType.Props)).toBe(1);
  // Only experience beyond the present level may be refined, and after the first refinement that
  // is expOf(maxlv + 1). If that were 1,200,000, the count asked would be 2 + 1 = 3, costing
  // 1,500,000, which is too much.
  expect(
    await client.codeOf(msgPlayer.CSPlayerExpRefine, { num: Math.floor(expOf(maxlv + 1) / 500_000) + 1 }),
  ).toBe(ResultCode.NotEnoughItems);

  // The level now suffices, so what is refused here is the missing price, which the loop below
  // hands over item by item.
  expect(await client.codeOf(msgPlayer.CSPlayerReincarnated)).toBe(ResultCode.NotEnoughItems);
  for (const { id, n } of cost!) await gm('give', id, n);
  await client.ask(msgPlayer.CSPlayerReincarnated);
  // The rebirth itself completes maxlv, and the experience kept back then completes maxlv + 1
  // exactly, which leaves 0.
  expect([act(levelOf), held(Exp)]).toEqual([maxlv + 2, 0]);
});

test('gifts give their package, the chosen one or entries by chance; fragments fuse', async () => {
  const { world, client, act, held } = await enter('rich');
  // The first gift of a type stands for the type: 1 gives its whole package, 2 the entry chosen, 3
  // one entry by chance.
  const giftOf = (stype: number) => world.tables.materialContainer.giftMap.first({ stype })!.cfgData;
  const open = async (giftId: number, num: number, selectKey?: number) =>
    plain((await client.ask(msgBag.CSBagGift, { giftId, num, selectKey })).awards);
  // Works out the expected awards from the reward table, with each amount multiplied by the number
  // of gifts opened.
  const packageOf = (id: unknown, times = 1) =>
    act(role => rewardItems(role, id as number)).map(item => ({ ...item, n: item.n * times }));
  const [whole, choice, chance] = [giftOf(1), giftOf(2), giftOf(3)];

  expect(await open(whole.id, 2)).toEqual(packageOf(whole.reward, 2));
  // The key sent by the client selects the entry of the reward stored under that key, not a
  // position in the list of awards.
  expect(await open(choice.id, 1, 2)).toEqual(packageOf(Object(choice.reward)[2]));
  const drawn = await open(chance.id, 1);
  expect(drawn).toHaveLength(1);
  // The draw is random, so the test can only ask that the single award is one of the possible
  // entries.
  expect(packageOf(chance.reward)).toContainEqual(drawn[0]);

  const left = held(choice.id, MaterialType.Gift);
  const refusals = [
    [{ num: 1, selectKey: 99 }, ResultCode.BadRequest],
    [{ num: -1, selectKey: 1 }, ResultCode.BadRequest],
    [{ num: left + 1, selectKey: 1 }, ResultCode.NotEnoughItems],
    [{ num: 1, giftId: Coin }, ResultCode.NotFound],
  ] as const;
  // The fields are spread last, so the final case replaces the gift's id with that of a coin,
  // which is no gift.
  for (const [fields, code] of refusals)
    expect(await client.codeOf(msgBag.CSBagGift, { giftId: choice.id, ...fields })).toBe(code);
  // A negative number must be refused as well as too large a one, and none of the refusals may
  // change the stack.
  expect(held(choice.id, MaterialType.Gift)).toBe(left);

  const fusion = world.tables.recoveryContainer.mFusionMap.values()[0].cfgData;
  const fragments = held(fusion.id, MaterialType.Props);
  const { awards } = await client.ask(msgBag.CSBugFusion, { fusionId: fusion.id, num: 2 });
  expect(plain(awards)).toEqual(packageOf(fusion.reward, 2));
  expect(held(fusion.id, MaterialType.Props)).toBe(fragments - 2 * fusion.cost);
});

test('spent uses are bought back, recover with time and are reset at five', async () => {
  const { world, client, act, gm, held } = await enter();
  const { AreanChallenge, ArenaBuy, Worldboss, Rename } = TimesId;
  // Counters hold the uses spent, not those left, so a purchase lowers the number and a reset
  // brings it to 0.
  const spent = (...ids: number[]) => act(role => ids.map(id => counterOf(role, id).num));
  const buy = (timesId: number) => client.codeOf(msgTimes.CSTimesBuy, { timesId, buyNum: 1 });
  const { timesMap } = world.tables.coreContainer;
  expect((await client.ask(msgTimes.CSTimesQuery)).allTimes).toHaveLength(timesMap.size);
  // With nothing spent there is nothing to buy back, so the purchase is refused before any cost.
  expect(await buy(AreanChallenge)).toBe(ResultCode.AtTheLimit);

  act(role => {
    spendTimes(role, AreanChallenge, 3);
    spendTimes(role, Worldboss, 5);
    spendTimes(role, Rename);
  });
  // Five uses are the limit of this counter, so a sixth is refused.
  expect(() => act(role => spendTimes(role, Worldboss))).toThrow('code 9');
  const ingots = held(Gold);
  await buy(AreanChallenge);
  // One purchase takes the spent uses from 3 to 2, raises the separate counter of purchases to 1
  // and costs 10 ingots.
  expect([...spent(AreanChallenge, ArenaBuy), held(Gold)]).toEqual([2, 1, ingots - 10]);
  await gm('times', ArenaBuy, timesMap.get(ArenaBuy)!.max);
  expect(await buy(AreanChallenge)).toBe(ResultCode.NoTimesLeft);

  const { firstCost, buyId } = timesMap.get(Worldboss)!.cfgData;
  // With this item in the bag the purchase is paid by it: one use returns, but neither the
  // purchase counter nor the ingots move.
  await gm('give', firstCost![0].id);
  await buy(Worldboss);
  expect([...spent(Worldboss, buyId!), held(Gold)]).toEqual([4, 0, ingots - 10]);

  world.shiftClock(5 * HOUR);
  // Four spent uses become 2 after five hours and the next is due in one, which fits one use every
  // two hours: returns at 2 and 4, then at 6.
  expect(act(role => counterOf(role, Worldboss))).toMatchObject({
    num: 2,
    recoverTime: act(role => role.now) + HOUR,
  });

  await gm('time', '2030-01-03 04:59');
  expect(spent(AreanChallenge)).toEqual([2]);
  client.heard('SCTimesChangeNoitce');
  await gm('time', '+1m');
  // At five the daily counters fall to 0, while the spent rename stays, as it is not renewed by
  // the day.
  expect(spent(AreanChallenge, ArenaBuy, Rename)).toEqual([0, 0, 1]);
  expect(client.heard('SCTimesChangeNoitce').map(({ times }) => times.id)).toContain(AreanChallenge);
});

test('a query of players answers exactly the fields asked, for robots too, and leaves out the unknown', async () => {
  const { client, act, gm } = await enter('rich');
  const robot = act(role => role.turn.robots(role.sid)[0].uid);
  await gm('wing', 2);
  // Takes the mount off, so that although it is asked for, the answer must leave the key out
  // instead of sending an empty value.
  await gm('mount', 0);
  const asked = { level: true, wing: true, mount: true, power: false };
  // Three cases in one query: the player, a robot of the same server, and a uid that belongs to
  // nobody.
  const queryDict = { [client.role.uid]: asked, [robot]: { nick: true, power: true }, nobody: asked };
  const { ghostDict } = await client.ask(msgPlayer.CSGhostQuery, { queryDict });
  expect(Object.keys(ghostDict).sort()).toEqual([client.role.uid, robot].sort());
  expect(Object.keys(ghostDict[robot])).toEqual(['nick', 'power']);
  expect(Object.keys(ghostDict[client.role.uid])).toEqual(['level', 'wing']);
  expect(ghostDict[client.role.uid].wing!.skinShow).toBe(2);
});

test('the first rename is free, heads must be earned, codes and function rewards pay once', async () => {
  const { world, client, gm } = await enter();
  const { NotEnoughItems, ConditionNotMet, AlreadyClaimed, NotOpen } = ResultCode;
  const partnerHead = world.tables.userContainer.getUserHeadDefine(101)!.cfgData;
  const vipBoss = { funDesId: 11 };
  // Makes the same four requests each time, so the three rounds differ only by what was granted
  // between them. The number of arrivals varies the nick, and the blanks around the code must not
  // matter.
  const attempts = async () => [
    await client.codeOf(msgPlayer.CSPlayerRename, { nick: `道友${client.arrivals.length}` }),
    await client.codeOf(msgPlayer.CSPlayerHead, { head: partnerHead.id }),
    await client.codeOf(msgPlayer.CSPlayerActivationCode, { code: ' vantreth ' }),
    await client.codeOf(msgPlayer.CSPlayerSystemOpenReward, vipBoss),
  ];
  expect(await attempts()).toEqual([0, ConditionNotMet, 0, NotOpen]);
  await gm('give', partnerHead.hero);
  await gm('vip', 1);
  // The second rename has a price, the head is earned by now, the code is used up and the function
  // reward has opened.
  expect(await attempts()).toEqual([NotEnoughItems, 0, AlreadyClaimed, 0]);
  await gm('give', Diamond, 200);
  expect(await attempts()).toEqual([0, 0, AlreadyClaimed, AlreadyClaimed]);
  // Plain objects inherit a member of this name, so a lookup of codes by key must not mistake it
  // for an entry.
  expect(await client.codeOf(msgPlayer.CSPlayerActivationCode, { code: 'constructor' })).toBe(
    ResultCode.WrongGiftCode,
  );
});

test('the supreme card pays once a day and the blessing once a week from Sunday', async () => {
  const { world, client, gm } = await enter();
  const claims = async () => [
    await client.codeOf(msgPlayer.CSPlayerZhizunClaim),
    await client.codeOf(msgPlayer.CSPlayerZhufuClaim),
  ];
  const { ConditionNotMet, AlreadyClaimed } = ResultCode;
  expect(await claims()).toEqual([ConditionNotMet, ConditionNotMet]);
  await gm('pay', 7);
  await gm('pay', 8);
  expect(client.arrivals.slice(-2)).toEqual(['SCPlayerRechargeNotice', 'gm.CSGmDo']);
  expect(await claims()).toEqual([0, 0]);
  expect(await claims()).toEqual([AlreadyClaimed, AlreadyClaimed]);
  client.heard('SCPlayerChangeNotice');
  world.shiftClock(3 * DAY);
  // One notice is expected although three days pass at once, and it reports the card as claimable
  // again.
  expect(client.heard('SCPlayerChangeNotice').map(notice => notice.zhizun?.claimed)).toEqual([false]);
  expect(await claims()).toEqual([0, AlreadyClaimed]);
  world.shiftClock(12 * HOUR);
  // These twelve hours reach the blessing's new week but not the card's next day, so the two must
  // not be tied to one moment of reset.
  expect(await claims()).toEqual([AlreadyClaimed, 0]);
});

test('a payment brings back what the client sent with its order, once', async () => {
  const { client, gm } = await enter();
  await client.ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 2, ext: '{"actId":7}' });
  // Recharge 1 had no order and gets the default text. The first payment of 2 uses up the text
  // stored with the order, so the second falls back to the default too.
  for (const rechargeId of [1, 2, 2]) await gm('pay', rechargeId);
  expect(client.heard('SCPlayerRechargeNotice').map(notice => notice.ext)).toEqual([
    '{"rechargeId":1}',
    '{"actId":7}',
    '{"rechargeId":2}',
  ]);
});

test('an activity that a GM opens ends when its time is up', async () => {
  const { world, client, gm } = await enter();
  // A limited pack, which the calendar never opens.
  const actId = 21844;
  await gm('activity', actId, 2);
  world.shiftClock(2 * HOUR);
  // Notices about other activities contribute nothing to the list. What remains is the opening, 1,
  // and the end, 2.
  expect(
    client.heard('SCActivityChange').flatMap(notice => notice.activityDict[actId]?.status ?? []),
  ).toEqual([1, 2]);
  expect((await client.ask(msgActivity.CSActivityQuery)).activityDict[actId].status).toBe(2);
});

test('no command is listed or run without the right; with it, each takes its own example and refuses nonsense', async () => {
  const { world, client } = await enter('lv30');
  const stranger = await TestClient.enter(world, 'stranger');
  // Commands that work on a running event; it is opened first, or their own example would be
  // refused.
  const eventOf: Record<string, number> = { tiangong: 10301, sectboss: 10601 };
  expect(await stranger.codeOf(msgGm.CSGmQuery)).toBe(ResultCode.NoRight);
  for (const { order, param } of (await client.ask(msgGm.CSGmQuery)).cmds) {
    expect(await stranger.codeOf(msgGm.CSGmDo, { order, param }), order).toBe(ResultCode.NoRight);
    // Every command starts from the same scene, whatever the one before it did to the player's
    // place.
    await client.ask(msgScene.CSSceneEnter, { sceneId: MAIN_CITY });
    if (order in eventOf) await client.gm('activity', eventOf[order], 1);
    expect(await client.codeOf(msgGm.CSGmDo, { order, param }), order).toBe(0);
    // Any words will do for an announcement.
    const nonsense = order === 'announce' ? '' : '1e9 x';
    // A code above ServerError means that the command refused the words itself; success and a
    // plain server error both fail here.
    expect(await client.codeOf(msgGm.CSGmDo, { order, param: nonsense }), order).toBeGreaterThan(
      ResultCode.ServerError,
    );
  }
});

test('the rich account wears and rides one of everything', async () => {
  const { act } = await enter('rich');
  const { armourSkin, weaponSkin, wing, mount, spirit, title, label, pet } = act(role => role.card);
  // Optional chaining turns a missing wing, mount, spirit or pet into undefined, so a single check
  // covers the whole outfit.
  const worn = [armourSkin, weaponSkin, wing?.skinShow, mount?.skinShow, spirit?.id, title, label, pet?.id];
  expect(worn).not.toContain(undefined);
});

test('the prepared accounts stand at their levels, with the power of all they have', async () => {
  const world = await openTestWorld();
  const roles = [];
  for (const account of ['new', 'lv30', 'rich']) {
    const client = await TestClient.enter(world, account);
    const query = { [client.role.uid]: { heros: true, pet: true } };
    const { heros, pet } = (await client.ask(msgPlayer.CSGhostQuery, { queryDict: query })).ghostDict[
      client.role.uid
    ];
    const ofHeroes = heros!.heros.reduce((sum, hero) => sum + hero.power, 0);
    const beside = client.act(role => powerBesideSeats(role));
    expect(beside).toBeGreaterThanOrEqual(pet?.power ?? 0);
    // The total must split without remainder into the heroes' powers and what counts once beside
    // the seats, so a share counted twice or left out shows here.
    expect(ofHeroes + beside).toBe(client.role.power);
    expect((await client.ask(msgHero.CSHeroQuery)).heros[0].level).toBe(client.role.level);
    roles.push([client.role.level, heros!.heros.length]);
  }
  expect(roles).toEqual([
    [1, 1],
    [30, 2],
    [120, 4],
  ]);
});
