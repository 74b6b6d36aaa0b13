/*
 * Turns each battle request on a pet island into a meeting with either a pet or monsters. Entering
 * stores the island; an encounter then draws its kind, and a pet that the net holds is remembered
 * in `netted` until the grab request pays for it and grants it. Entering again or meeting
 * something else drops that pet. Both encounters and grabs first go through `islandOf`, which
 * wants the stored island and the map underfoot to agree.
 */
import type { XuanwudaoDefine } from '@/config/rows/copy';
import { ISLAND_FUNCTION, IslandRefusal } from '@/core/const/adventure/xuanwudao';
import { BattleResult } from '@/core/const/battle/battle';
import { MaterialType, Quality } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgXuanwudao } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { meetsRestriction } from '@/services/boss/bossRules';
import { FRONT_ROW } from '../../battle/Fighter';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf, petFighter } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick, pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant, grantReward, rewardItems } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { kindOf, pets } from '../../ledger/lineup/pets';
import { pay } from '../../ledger/pay';
import { spendTimes, timesLeft } from '../../ledger/times';
import { scenes } from '../../scene/Scenes';

type Island = XuanwudaoDefine['cfgData'];

/** What an encounter turns out to be. */
enum Meeting {
  /**
   * The console passes these values as numbers, so their order is part of its command. This one is
   * 0 and therefore falsy, which the checks on `next` have to allow for.
   */
  Monsters,
  PetThatFlees,
  PetThatStays,
}

const CHANCE_OF_PET = 0.15;
const CHANCE_OF_FIND = 0.12;
/** By quality: how often a pet is met beside the others, and that the net holds it. */
const ODDS: Record<number, { lots: number; hold: number }> = {
  [Quality.Green]: { lots: 12, hold: 0.9 },
  [Quality.Blue]: { lots: 6, hold: 0.8 },
  [Quality.Purple]: { lots: 3, hold: 0.6 },
  [Quality.Orange]: { lots: 1, hold: 0.4 },
};

/** `netted` is the kind of pet that the last encounter lets be caught; `next` overrules chance once. */
const stay = roleState('xuanwudao', (): { islandId?: number; netted?: number; next?: Meeting | null } => ({
  // A newcomer's first encounter shows him what the islands are for.
  next: Meeting.PetThatStays,
}));

/** The pet islands: every request is an encounter. Only a catch is paid for, and only a win spends a use. */
export default feature({
  requests: [
    answer(msgXuanwudao.CSXuanwudaoEnter, (role, { id }) => {
      const { unlock } = role.tables.copyContainer.getXuanWuDaoDefine(id) ?? refuse(ResultCode.NotFound);
      requireFunction(role, ISLAND_FUNCTION);
      if (!meetsRestriction(role.tables, unlock, levelOf(role))) refuse(ResultCode.LevelTooLow);
      // A pet netted on the former island cannot be taken along to this one. `next` is left alone,
      // so an arranged encounter survives the entry.
      Object.assign(stay(role), { islandId: id, netted: undefined });
    }),

    answer(msgXuanwudao.CSXuanwudaoBattle, role => {
      const island = islandOf(role);
      const { next } = stay(role);
      // `next` was read just above and is used up here, so it rules one encounter only. A pet that
      // was not grabbed is lost at the same time.
      Object.assign(stay(role), { next: null, netted: undefined });
      // The test is for null and not for falsiness, because an arranged meeting with monsters is 0
      // and must not fall back to the dice.
      const isPet = next == null ? Math.random() < CHANCE_OF_PET : next !== Meeting.Monsters;
      return isPet ? meetPet(role, island, next) : meetMonsters(role, island);
    }),

    answer(msgXuanwudao.CSXuanwudaoGrabEnd, role => {
      const island = islandOf(role);
      const petCid = stay(role).netted ?? refuse(IslandRefusal.NoPetMet);
      // One net gives one pet: a second grab finds nothing and is refused with NoPetMet.
      stay(role).netted = undefined;
      payForCatch(role, island);
      grant(role, [{ t: MaterialType.Pet, id: petCid, n: 1 }]);
      // Takes the highest uid for the pet just granted, which holds as long as newer pets get
      // higher uids. It must therefore be read after the grant.
      return { petCid, petUid: Math.max(...pets.all(role).map(pet => pet.uid)) };
    }),
  ],

  gm: {
    island: {
      param: '2',
      desc: '玄武岛的下一次遭遇：0 妖怪，1 会逃走的宠物，2 必定抓到的宠物',
      run(role, param) {
        const [meeting] = gmNumbers(param);
        // A numeric enum also has its values as keys, so 0, 1 and 2 pass this test and 3 is
        // refused.
        stay(role).next = meeting in Meeting ? meeting : refuse(ResultCode.BadRequest);
        return '已安排';
      },
    },
  },
});

/** Nobody tells of leaving, so the map that the role is on counts too. */
function islandOf(role: Role): Island {
  const island = role.tables.copyContainer.getXuanWuDaoDefine(stay(role).islandId)?.cfgData;
  const isThere = island && scenes(role.turn).of(role)?.map.cfgData.id === island.map;
  return isThere ? island : refuse(IslandRefusal.NotEntered);
}

function meetPet(role: Role, island: Island, fate: Meeting | null | undefined) {
  // The lots weigh each pet of the island by its quality. With two green pets and one blue, the
  // lots are 12, 12 and 6, so the blue one is met in 6 of 30 cases.
  const kind = pickByLots(
    island.pets.map(id => kindOf(role, { id })),
    ({ qual }) => ODDS[qual].lots,
  );
  // Monsters, the falsy 0, never arrives here, so a falsy fate means that nothing was arranged and
  // the hold of the pet's quality decides.
  const isHeld = fate ? fate === Meeting.PetThatStays : Math.random() < ODDS[kind.qual].hold;
  if (isHeld) stay(role).netted = kind.id;
  // The lead alone throws the net, and the prey is built with his own properties. Both are put on
  // the same front place of their sides.
  const [lead] = fightersOf(role);
  const [catcher, prey] = [lead, petFighter(kind, lead.prop, [])].map(one => [
    { ...one, place: FRONT_ROW[0] },
  ]);
  // With no rounds this only sets up the two sides for the client to show. The result is then
  // overwritten with what the net did, so a `Lose` means that the pet fled.
  const { battle } = fight(role.tables, catcher, prey, { rounds: 0 });
  return { canGrab: true, battle: { ...battle, result: isHeld ? BattleResult.Win : BattleResult.Lose } };
}

/** Without a use left the client shows no fight, so none is fought. */
function meetMonsters(role: Role, island: Island) {
  // Undefined leaves the number of rounds to `fight`, while 0 stops it before the first.
  const rounds = timesLeft(role, TimesId.XunwudaoBattle) > 0 ? undefined : 0;
  const { battle, isWon } = fight(role.tables, fightersOf(role), monstersOf(role.tables, island), { rounds });
  if (!isWon) return { battle };
  spendTimes(role, TimesId.XunwudaoBattle);
  // About one win in eight adds a single entry picked from the island's finds, not the whole
  // package.
  const finds = Math.random() < CHANCE_OF_FIND ? [pick(rewardItems(role, island.finds))] : [];
  return { battle, awards: [...grantReward(role, island.reward), ...grant(role, finds)] };
}

function payForCatch(role: Role, { buy, web }: Island): void {
  const { goods } = role.tables.shopContainer.getSystemShopDefine(buy)!.goodsDefine;
  // Free grabs go first. After them the shop row only names the currency: its own count is
  // replaced by `web`, so a `web` of 20 costs 20 of it.
  if (timesLeft(role, TimesId.XuanwudaoGrab) > 0) spendTimes(role, TimesId.XuanwudaoGrab);
  else pay(role, [{ ...goods, n: web }]);
}
