/*
 * Handles what concerns the role itself: cards of other players, name, head, gift codes, rewards
 * for opened functions, experience exchange and rebirth. Level and VIP are kept by the ledger,
 * while the chosen head and the claimed codes and rewards sit in the `player` state here. The
 * handlers check their conditions, then take the cost or note the claim, and grant last. Power is
 * recomputed on creation and at each login.
 */
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { type msgBase, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, type Card, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';
import { isFunctionOpen } from '../ledger/functions';
import { gmNumbers } from '../ledger/gmNumbers';
import { grant, grantReward, resource } from '../ledger/grant';
import {
  canCompleteLevel,
  completeLevel,
  levelOf,
  raiseLevel,
  rebirthOf,
  setLevel,
  setVip,
  surplusExp,
  vipOf,
} from '../ledger/level';
import { handbook } from '../ledger/lineup/heroes';
import { looksChanged, wardrobe } from '../ledger/lineup/looks';
import { askedCount, pay } from '../ledger/pay';
import { playerChanges } from '../ledger/playerChanges';
import { powerOfRole, recompute } from '../ledger/power';
import { sectChanged, sectOf } from '../ledger/sect/sects';
import { spendTimes, timesLeft, timesRow } from '../ledger/times';

/** The heads of the two lead roles, by sex; everybody may take them. */
const FIRST_HEADS = [1, 2];

/** More whole cards would not fit into the frame of the reply. */
const MOST_CARDS = 250;

/** Each may be redeemed once by every role. */
const GIFT_CODES = new Map<string, ItemRef[]>([
  ['VANTRETH', [resource(ResourceId.Gold, 888), resource(ResourceId.Coin, 88_888)]],
  ['XIANTU666', [resource(ResourceId.Diamond, 66), resource(ResourceId.HeroExp, 6666)]],
]);

const PREPARED = {
  new: { level: 1, vip: 0 },
  lv30: { level: 30, vip: 1 },
  rich: { level: 120, vip: GameConst.vip_max },
};

const player = roleState('player', role => ({
  head: FIRST_HEADS[role.leadid],
  usedCodes: [] as string[],
  systemOpenGotIds: [] as number[],
}));

export default feature({
  // What other features give a prepared account goes by its level.
  order: -2,

  requests: [
    answer(msgPlayer.CSGhostQuery, (role, { queryDict }) => {
      const queries = Object.entries(queryDict);
      // Refuses the whole request instead of cutting it short, so the client never takes a partial
      // reply for a complete one.
      if (queries.length > MOST_CARDS) refuse(ResultCode.AtTheLimit);
      const ghostDict: Record<string, Card> = {};
      for (const [uid, query] of queries) {
        // A uid without a role or card is left out of the reply; the other cards are still sent.
        const card = role.turn.role(uid)?.card;
        if (card) ghostDict[uid] = askedOf(card, query);
      }
      return { ghostDict };
    }),

    answer(msgPlayer.CSPlayerTime, role => ({ ts: role.now })),

    answer(msgPlayer.CSPlayerRename, (role, { nick }) => {
      // Comes before the charge: if the new name is rejected here, neither a free time nor the
      // price has been taken.
      role.rename(nick);
      // Remaining times are used up first. After that `firstCost` is the price, and a row without
      // one means no further renaming.
      if (timesLeft(role, TimesId.Rename) > 0) spendTimes(role, TimesId.Rename);
      else pay(role, timesRow(role, TimesId.Rename).firstCost ?? refuse(ResultCode.NoTimesLeft));
      looksChanged(role);
      const sect = sectOf(role);
      // Its record has its master's name.
      if (sect) sectChanged(role.turn, sect);
    }),

    answer(msgPlayer.CSPlayerHead, (role, { head }) => {
      if (!ownsHead(role, head)) refuse(ResultCode.ConditionNotMet);
      player(role).head = head;
    }),

    answer(msgPlayer.CSPlayerActivationCode, (role, request) => {
      // Blanks around the code and lower case are accepted. The normalised form is also what
      // `usedCodes` keeps, so another spelling of the same code counts as already claimed.
      const code = request.code.trim().toUpperCase();
      const gift = GIFT_CODES.get(code) ?? refuse(ResultCode.WrongGiftCode);
      claimOnce(player(role).usedCodes, code);
      return { awards: grant(role, gift) };
    }),

    answer(msgPlayer.CSPlayerSystemOpenReward, (role, { funDesId }) => {
      const row = role.tables.funcContainer.getFunDesDefine(funDesId) ?? refuse(ResultCode.NotFound);
      if (row.cfgData.isWithheld || !isFunctionOpen(role, funDesId)) refuse(ResultCode.NotOpen);
      const { systemOpenGotIds } = player(role);
      claimOnce(systemOpenGotIds, funDesId);
      return { systemOpenGotIds, awards: grantReward(role, row.cfgData.reward) };
    }),

    answer(msgPlayer.CSPlayerExpRefine, (role, { num }) => {
      const exp = askedCount(num) * GameConst.user_exp_refine;
      // Compares with the surplus experience and not with the whole holding: with a rate of 100,
      // asking for 3 needs a surplus of 300.
      if (surplusExp(role) < exp) refuse(ResultCode.NotEnoughItems);
      pay(role, [resource(ResourceId.Exp, exp)]);
      return { awards: grant(role, [{ t: MaterialType.Props, id: ResourceId.ExpRefine, n: num }]) };
    }),

    answer(msgPlayer.CSPlayerReincarnated, role => {
      const stage = rebirthOf(role);
      // Rebirth needs both a current stage and a row for the following id; the last stage
      // therefore ends in AtTheLimit.
      if (!stage || !role.tables.userContainer.getUserRebornInfo(stage.id + 1)) refuse(ResultCode.AtTheLimit);
      if (levelOf(role) < stage.maxlv || !canCompleteLevel(role)) refuse(ResultCode.LevelTooLow);
      completeLevel(role);
      // A stage without a cost is free.
      pay(role, stage.cost ?? []);
      raiseLevel(role);
    }),
  ],

  gm: {
    level: {
      param: '30',
      desc: '设置角色等级（转生次数随等级而定）',
      run(role, param) {
        const [level] = gmNumbers(param);
        // Only levels with a row in the table can be set, so later lookups by level find one.
        if (!role.tables.userContainer.getUserLvInfo(level)) refuse(ResultCode.NotFound);
        setLevel(role, level);
        return `等级已设为 ${level}`;
      },
    },
    vip: {
      param: '3',
      desc: '设置VIP等级',
      run(role, param) {
        const [vip] = gmNumbers(param);
        if (!role.tables.vipTaskContainer.getVipMapDefine(vip)) refuse(ResultCode.NotFound);
        setVip(role, vip);
        playerChanges(role).vip = vip;
        return `VIP已设为 ${vip}`;
      },
    },
  },

  card: role => ({
    level: levelOf(role),
    power: powerOfRole(role),
    vip: vipOf(role),
    head: player(role).head,
  }),
  loginFields: role => ({ systemOpenGotIds: player(role).systemOpenGotIds }),

  onCreate: recompute,
  // The tables may have changed since the role was last seen.
  onLogin: recompute,

  onPrepare(role, account) {
    setLevel(role, PREPARED[account].level);
    setVip(role, PREPARED[account].vip);
  },
});

/**
 * Keeps the card fields whose flag in the query is set: a query with only `level` turned on gets
 * `level` alone, even if the card has `power` and `vip` too.
 */
function askedOf(card: Card, query: msgBase.PlayerQuery): Card {
  return Object.fromEntries(Object.entries(card).filter(([field]) => Reflect.get(query, field)));
}

/**
 * Appends to the array it is given, so callers must pass the one from the role's state and not a
 * copy. Call it before granting: a repeated claim is then refused while nothing has been given.
 */
function claimOnce<T>(claimed: T[], what: T): void {
  if (claimed.includes(what)) refuse(ResultCode.AlreadyClaimed);
  claimed.push(what);
}

function ownsHead(role: Role, head: number): boolean {
  const { userContainer, materialContainer } = role.tables;
  // Runs ahead of the ownership checks, so an id missing from the head table is NotFound, not
  // merely unowned.
  const { hero, clothes } = (userContainer.getUserHeadDefine(head) ?? refuse(ResultCode.NotFound)).cfgData;
  if (FIRST_HEADS.includes(head)) return true;
  // A hero's head is looked up in the handbook by the hero's `same`, not by its own id. A row with
  // a hero never reaches the clothes check.
  if (hero) return handbook(role).includes(materialContainer.getHeroDefine(hero)?.cfgData.same ?? 0);
  return clothes !== undefined && wardrobe(role, 'clothes').owned.includes(clothes);
}
