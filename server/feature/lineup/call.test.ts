/*
 * Checks calling heroes, the limit of the bag, the rewards of the book and captures on a map.
 * Every test starts from a new account whose stock is set by console orders, so the amounts given
 * there decide which requests can be paid. Refusals are compared by code, where 0 means success.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { CallCode } from '@/core/const/lineup/call';
import { TimesId } from '@/core/const/TimesId';
import { msgBag, msgScene, msgStory, msgZhaohuan } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSZhaohuanActivateClaims, CSZhaohuanFriendlyCall, CSZhaohuanScoreExchange, CSZhaohuanSuperbCall } =
  msgZhaohuan;
const [CHARM, FRIENDSHIP, NET, FRAGMENT] = [120000028, 100000006, 120000006, 120500001];
const [GREEN, BLUE] = [1220010, 1230030];
const FIRST_STORY_MAP = 11005;

async function newcomer(...orders: string[]) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  const { gm } = client;
  // Awaited one by one, so each order has taken effect before the next.
  for (const line of orders) await gm(line);
  // Awards other than heroes count as 0 and keep their place, so positions in the list still match
  // the calls.
  const qualityOf = ({ t, id }: { t: number; id: number }) =>
    t === MaterialType.Hero ? world.tables.materialContainer.getHeroDefine(id)!.cfgData.qual : 0;
  return { client, gm, qualityOf };
}

const preyAmong = (npcs: readonly { npcUid: number; grabIdx: number }[]) =>
  npcs.find(npc => npc.grabIdx)!.npcUid;

// Without this the fixed random value would leak into the tests that follow.
afterEach(() => void vi.restoreAllMocks());

test('the unluckiest player gets a free purple, an orange with the next ten and one in every forty', async () => {
  const { client, gm, qualityOf } = await newcomer(`give ${CHARM} 50`);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const qualities: number[] = [];
  // One single call and five tens give 51 awards: the single one at index 0, the first ten at 1 to
  // 10 and the last at 41 to 50. The orange ones at 10 and 50 thus close the first and the fifth
  // ten, forty calls apart.
  for (const isTan of [false, true, true, true, true, true])
    qualities.push(...(await client.ask(CSZhaohuanSuperbCall, { isTan })).awards.map(qualityOf));
  const better = qualities.flatMap((quality, index) => (quality > Quality.Blue ? [[index, quality]] : []));
  expect(better).toEqual([
    [0, Quality.Purple],
    [10, Quality.Orange],
    [50, Quality.Orange],
  ]);
  // Seven blue families, each met once before any comes twice.
  expect(qualities.slice(1, 10)).toEqual([...Array(7).fill(Quality.Blue), 0, 0]);
  // The 50 charms went on the five tens, as the first call was free.
  expect(await client.codeOf(CSZhaohuanSuperbCall, { isTan: false })).toBe(ResultCode.NotEnoughItems);
  // The score is 10 for each of the 51 calls.
  expect(await client.ask(msgZhaohuan.CSZhaohuanQuery)).toMatchObject({ score: 510, superbNum: 40 });
  expect(await client.codeOf(CSZhaohuanScoreExchange)).toBe(CallCode.ZHAOHUAN_NO_FRISTRECHARGE);
  await gm('pay 1');
  // After a payment the refusal changes its reason: the score of 510 is now what falls short.
  expect(await client.codeOf(CSZhaohuanScoreExchange)).toBe(CallCode.ZHAOHUAN_NO_SCORE);
});

test('nothing brings a partner for whom the bag has no room', async () => {
  // The 191 partners leave room for exactly nine more, and the other orders make sure that no
  // request fails for want of items.
  const { client, gm } = await newcomer(
    `give ${GREEN} 191`,
    `give ${FRIENDSHIP} 100`,
    `give ${FRAGMENT} 100`,
    `give ${ResourceId.HeroGift}`,
  );
  expect(await client.codeOf(CSZhaohuanFriendlyCall, { isTan: true })).toBe(HeroCode.HERO_PACK_FULL);
  expect(await client.codeOf(msgBag.CSBugFusion, { fusionId: FRAGMENT, num: 10 })).toBe(
    HeroCode.HERO_PACK_FULL,
  );
  // Nine fit where ten did not, and they fill the bag. From here on even a single partner has to
  // be refused, whichever way it comes.
  expect(await client.codeOf(msgBag.CSBugFusion, { fusionId: FRAGMENT, num: 9 })).toBe(0);
  expect(await client.codeOf(msgBag.CSBagGift, { giftId: ResourceId.HeroGift, num: 1, selectKey: 1 })).toBe(
    HeroCode.HERO_PACK_FULL,
  );
  await gm('prey 1');
  const { npcs } = await client.ask(msgScene.CSSceneEnter, { sceneId: FIRST_STORY_MAP });
  expect(await client.codeOf(msgStory.CSSceneGrab, { npcUid: preyAmong(npcs) })).toBe(
    HeroCode.HERO_PACK_FULL,
  );
  expect(await client.codeOf(CSZhaohuanSuperbCall, { isTan: false })).toBe(HeroCode.HERO_PACK_FULL);
});

test('the book pays once, and only for a family from blue upwards that was owned', async () => {
  const { client, gm } = await newcomer(`give ${GREEN}`);
  const claim = (sameId: number) => client.codeOf(CSZhaohuanActivateClaims, { sameId });
  // The green family is owned but ranks too low, and the blue one ranks high enough but isn't
  // owned yet, so the codes differ.
  expect([await claim(GREEN), await claim(BLUE)]).toEqual([
    CallCode.ZHAOHUAN_NO_ACTIVATE,
    CallCode.ZHAOHUAN_NO_GOT,
  ]);
  await gm(`give ${BLUE}`);
  expect([await claim(BLUE), await claim(BLUE)]).toEqual([0, CallCode.ZHAOHUAN_GOT_ACTIVATE]);
});

test('a capture ends only once it was begun and paid for, and only once', async () => {
  // The second order is there so that the capture has to be paid for with nets.
  const { client, gm } = await newcomer('prey 1', `times ${TimesId.GrabFree} 5`);
  const end = () => client.codeOf(msgStory.CSSceneGrabEnd);
  const { npcs } = await client.ask(msgScene.CSSceneEnter, { sceneId: FIRST_STORY_MAP });
  // There is nothing to end before a capture has begun, and an unknown character can't be
  // captured.
  expect([await end(), await client.codeOf(msgStory.CSSceneGrab, { npcUid: 999 })]).toEqual([
    ResultCode.NotFound,
    ResultCode.NotFound,
  ]);
  await client.ask(msgStory.CSSceneGrab, { npcUid: preyAmong(npcs) });
  // The refused payment must leave the capture open, since the same one is ended below once the
  // nets are there.
  expect(await end()).toBe(ResultCode.NotEnoughItems);
  await gm(`give ${NET} 2`);
  // The first end closes the capture, so the second finds none.
  expect([await end(), await end()]).toEqual([0, ResultCode.NotFound]);
});
