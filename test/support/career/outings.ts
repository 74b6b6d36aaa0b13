/** The day's free tries, and the little shopping that goes with them. He misses every event that has an hour. */
import { PropsId } from '@content/table/ids';
import { levelOf, rebirthOf } from '@server/ledger/level';
import { formOf, heroes } from '@server/ledger/lineup/heroes';
import { LEAD_UID } from '@server/ledger/lineup/lineup';
import { totalOf } from '@server/ledger/progress';
import { stackCount } from '@server/ledger/stacks';
import { timesLeft } from '@server/ledger/times';
import { scenes } from '@server/scene/Scenes';
import { CopyNpc } from '@/core/const/adventure/copy';
import { BossType } from '@/core/const/contest/boss';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { BuyType, MarketType } from '@/core/const/trade/market';
import { ShopType } from '@/core/const/trade/shop';
import * as wire from '@/generated/messages';
import { bossRowsOf, meetsRestriction } from '@/services/boss/bossRules';
import { PURCHASES } from '@/services/shop/shops';
import { humblestParty } from '@/services/task/offerRules';
import { SOARING_PASS } from './collect';
import { TAKES_MS, type Visit } from './Visit';

const { fight: FIGHT_MS } = TAKES_MS;
const ISLAND_FIGHTS = 10;
const BOSS_VISIT_MS = 60_000;
const { SummonCharm, MountFeed, WingFeather, SpiritSweet, ForgeStone, RefineStone } = PropsId;
const WANTED: number[] = [SummonCharm, MountFeed, WingFeather, SpiritSweet, ForgeStone, RefineStone];

export async function goOut(visit: Visit): Promise<void> {
  await runCopies(visit);
  await roamIsland(visit);
  await climbTowers(visit);
  await duel(visit);
  await fightBosses(visit);
  await keepCompany(visit);
  await sendEnvoys(visit);
  await shop(visit);
}

const hasTries = (visit: Visit, timesId: number) => visit.see(role => timesLeft(role, timesId) > 0);

async function runCopies(visit: Visit): Promise<void> {
  const { copyContainer } = visit.tables;
  for (const { id, free } of copyContainer.getAllDailyDungeonDefines().map(row => row.cfgData)) {
    if (!hasTries(visit, free)) continue;
    await visit.try(wire.msgDailydungeon.CSDailydungeonBattle, { id }, FIGHT_MS);
    if (visit.hasIngotsToSpare) await visit.try(wire.msgDailydungeon.CSDailydungeonSaodang, { id });
  }
  await visit.climb(wire.msgXtqj.CSXtqjBattle);

  const layer = copyContainer.getExpDungeonAt(visit.see(levelOf))?.cfgData;
  while (layer) {
    const run = await visit.try(wire.msgExpdungeon.CSExpdungeonEnter, { expdungeonId: layer.id });
    if (!run) return;
    await visit.try(wire.msgScene.CSSceneEnter, { sceneId: layer.map });
    while (await visit.try(wire.msgExpdungeon.CSExpdungeonBattle, { npcUid: foeOf(visit) }, FIGHT_MS));
    if (run.isFirst) await visit.try(wire.msgExpdungeon.CSExpdungeonClaim);
    else await visit.try(wire.msgExpdungeon.CSExpdungeonLeave);
    await visit.try(wire.msgScene.CSSceneLeave);
  }
}

function foeOf(visit: Visit): number | undefined {
  let npcUid: number | undefined;
  visit.see(role =>
    scenes(role.turn).withPerson(role, ({ npcs }) => {
      npcUid = npcs.find(npc => npc.npcCid === CopyNpc.ExpFoe)?.npcUid;
    }),
  );
  return npcUid;
}

async function roamIsland(visit: Visit): Promise<void> {
  const { CSXuanwudaoEnter, CSXuanwudaoBattle } = wire.msgXuanwudao;
  const islands = visit.tables.copyContainer.getXuanWuDaoDefines().map(row => row.cfgData);
  const level = visit.see(levelOf);
  const { id, map } =
    islands.findLast(row => meetsRestriction(visit.tables, row.unlock, level)) ?? islands[0];
  if (!hasTries(visit, TimesId.XunwudaoBattle) || !(await visit.try(CSXuanwudaoEnter, { id }))) return;
  await visit.try(wire.msgScene.CSSceneEnter, { sceneId: map }, 0);
  for (let fights = 0; fights < ISLAND_FIGHTS && hasTries(visit, TimesId.XunwudaoBattle); fights++)
    await visit.try(CSXuanwudaoBattle, {}, FIGHT_MS);
  await visit.try(wire.msgScene.CSSceneLeave, {}, 0);
}

async function climbTowers(visit: Visit): Promise<void> {
  await visit.climb(wire.msgImmortal.CSImmortalBattle);
  await visit.climb(wire.msgStartower.CSStartowerBattle);
  await visit.climb(wire.msgSumerutower.CSSumerutowerBattle);
  await visit.climb(wire.msgActivity.CSActivityAct8Battle, { actId: SOARING_PASS });
  if (hasTries(visit, TimesId.ImmortalSaodangFree)) await visit.try(wire.msgImmortal.CSImmortalSaodang);
  await visit.repeat(wire.msgSumerutower.CSSumerutowerSaodang);
}

async function duel(visit: Visit): Promise<void> {
  const weakest = (rivals: readonly { uid: string }[] = []) =>
    visit.see(({ turn, uid }) => {
      const power = (rival: { uid: string }) => turn.role(rival.uid)!.card.power!;
      return rivals.filter(rival => rival.uid !== uid).sort((a, b) => power(a) - power(b))[0]?.uid;
    });
  for (;;) {
    const uid = weakest((await visit.try(wire.msgArena.CSArenaEnemys, {}, 0))?.enemys);
    if (!(await visit.try(wire.msgArena.CSArenaBattle, { uid }, FIGHT_MS))) break;
  }
  for (;;) {
    const uid = weakest((await visit.try(wire.msgYezhan.CSYezhanMatch, {}, 0))?.targets);
    if (!(await visit.try(wire.msgYezhan.CSYezhenBattle, { uid }, FIGHT_MS))) break;
  }
}

/** At a world boss he strikes once and leaves; his share comes by mail. */
async function fightBosses(visit: Visit): Promise<void> {
  const own = (await visit.try(wire.msgVipboss.CSVipbossQuery, {}, 0))?.allBoss ?? [];
  for (const { id } of own) await visit.try(wire.msgVipboss.CSVipbossBattle, { bossId: id }, FIGHT_MS);
  const level = visit.see(levelOf);
  const bosses = bossRowsOf(visit.tables, BossType.WorldBoss).map(row => row.cfgData);
  for (const { id, map } of bosses
    .filter(row => meetsRestriction(visit.tables, row.restrict, level))
    .reverse()) {
    if (!hasTries(visit, TimesId.Worldboss)) return;
    await visit.try(wire.msgScene.CSSceneEnter, { sceneId: map }, 0);
    await visit.try(wire.msgWorldboss.CSWorldbossBattle, { bossId: id }, BOSS_VISIT_MS);
    await visit.try(wire.msgScene.CSSceneLeave, {}, 0);
  }
}

async function keepCompany(visit: Visit): Promise<void> {
  const { msgFriend, msgSect } = wire;
  const strangers = (await visit.try(msgFriend.CSFriendRecommend, {}, 0))?.uids ?? [];
  await visit.try(msgFriend.CSFriendApply, { uids: strangers.slice(0, 3) });
  await visit.try(msgFriend.CSFriendHeart);
  const [dish] = visit.tables.sectContainer.sectPartyMap.values();
  await visit.try(msgSect.CSSectpartyEat, { partyId: dish.cfgData.id });
}

async function sendEnvoys(visit: Visit): Promise<void> {
  const board = async () => (await visit.try(wire.msgOffer.CSOfferQuery, {}, 0))?.tasks ?? [];
  for (const taskIdx of [...(await board()).keys()].reverse())
    await visit.try(wire.msgOffer.CSOfferClaim, { taskIdx });
  for (const [taskIdx, { taskId, endTime }] of (await board()).entries()) {
    if (endTime) continue;
    const away = (await board()).flatMap(task => task.heroUids);
    const idle = visit.see(role =>
      heroes
        .all(role)
        .filter(({ uid }) => uid !== LEAD_UID && !away.includes(uid))
        .map(hero => ({ ...formOf(role, hero).cfgData, uid: hero.uid })),
    );
    const party = humblestParty(idle, visit.tables.coreContainer.getOfferTaskDefine(taskId)!.cfgData);
    if (party)
      await visit.try(wire.msgOffer.CSOfferStart, { taskIdx, heroUids: party.map(({ uid }) => uid) });
  }
}

async function shop(visit: Visit): Promise<void> {
  const offersOf = (type: ShopType, wanted: number[]) =>
    visit.tables.shopContainer
      .getOffers(type)
      .filter(row => wanted.includes(row.goodsDefine.cfgData.goods.id));
  const lacking = visit.see(role => {
    const { maxlv, cost: [pills] = [] } = rebirthOf(role)!;
    return levelOf(role) === maxlv ? pills.n - stackCount(role, pills.id) : 0;
  });
  const [pill] = offersOf(ShopType.SystemShop, [PropsId.RebirthPill]);
  if (lacking > 0) await visit.try(PURCHASES[ShopType.SystemShop], { goodsId: pill.shopId, num: lacking });
  await bid(visit);
  for (const type of [ShopType.CouponsShop, ShopType.HonorShop, ShopType.DiscountShop] as const)
    for (const offer of offersOf(type, WANTED))
      await visit.repeat(PURCHASES[type], { goodsId: offer.shopId, num: 1 });
}

/** The cheapest lot, once for every day that he has played. */
async function bid(visit: Visit): Promise<void> {
  if (visit.see(role => totalOf(role, TaskType.MarketBuy) >= totalOf(role, TaskType.LoginDay))) return;
  const marketType = MarketType.Server;
  const goods = (await visit.try(wire.msgMarket.CSMarketShow, { marketType }))?.goods ?? [];
  const [cheapest] = goods
    .map(({ goodsUid, itemCid }) => ({
      goodsUid,
      price: visit.tables.materialContainer.getMarketDefine(itemCid)!.cfgData.price,
    }))
    .sort((a, b) => a.price - b.price);
  await visit.try(wire.msgMarket.CSMarketBuy, { ...cheapest, marketType, buyType: BuyType.BuyOut });
}
