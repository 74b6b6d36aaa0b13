import {
  ARENA_FUNCTION,
  ARENA_SLOTS,
  ArenaMail,
  ArenaReward,
  FIRST_RANK_CHALLENGERS,
} from '@/core/const/contest/arena';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgArena } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { CROWDED_RANKS, changePlaces, ladderOf, type Rung, rungOf, stepOn } from '../../arena/ladder';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState, type Server } from '../../kit/state';
import { daily, type Span } from '../../kit/timetable';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant, rewardItems } from '../../ledger/grant';
import { did } from '../../ledger/progress';
import { sendMail } from '../../ledger/social/mail';
import { spendTimes } from '../../ledger/times';

const RICH_RANK = 12;

/** `topRank` is 0 before the first visit; `offered` are those whom the player was shown last. */
const career = roleState('arena', () => ({ topRank: 0, offered: [] as string[] }));

/** The arena: a ladder on which the winner takes the loser's rank, and which pays every evening. */
export default feature({
  requests: [
    answer(msgArena.CSArenaQuery, recordOf),

    answer(msgArena.CSArenaEnemys, role => ({ enemys: offer(role) })),

    answer(msgArena.CSArenaLeaderBoard, role => ({
      rank: ownRung(role).rank,
      uids: ladderOf(role)
        .slice(0, CROWDED_RANKS)
        .map(rung => rung.uid),
    })),

    answer(msgArena.CSArenaBattle, (role, { uid }) => {
      const own = ownRung(role);
      if (uid === role.uid || !career(role).offered.includes(uid)) refuse(ResultCode.NotFound);
      // The rival may have lost his rank since he was shown: the duel is for the one he holds now.
      const rival = rungOf(role, uid)!;
      if (rival.rank === 1 && own.rank > FIRST_RANK_CHALLENGERS) refuse(ResultCode.ConditionNotMet);
      spendTimes(role, TimesId.AreanChallenge);
      const { battle, isWon } = fight(role.tables, fightersOf(role), fightersOf(role.turn.role(uid)!));
      const diffRank = isWon ? Math.max(0, own.rank - rival.rank) : 0;
      if (diffRank > 0) changePlaces(own, rival);
      did(role, TaskType.ArenaFight);
      if (isWon) did(role, TaskType.ArenaWin);
      const rewards = [isWon ? ArenaReward.Win : ArenaReward.Loss, ...reach(role, own.rank - diffRank)];
      const awards = grant(
        role,
        rewards.flatMap(id => rewardItems(role, id)),
      );
      const { rank, topGotIds, enemys } = recordOf(role);
      return { battle, rank, diffRank, topGotIds, awards, enemys };
    }),
  ],

  events: () => [{ name: 'arena', when: daily('22:00'), paysAbsent: true, onClose: payRanks }],

  gm: {
    arena: {
      param: '10',
      desc: '与竞技场该名次（或其后最近）的人互换，不发成就奖励；每日结算用 event arena 1，再 event arena 0',
      run(role, param) {
        const [rank] = gmNumbers(param);
        return `竞技场第${moveTo(role, ownRung(role), rank).rank}名`;
      },
    },
  },

  onPrepare(role, account) {
    if (account === 'rich') career(role).topRank = RICH_RANK;
  },
});

/** A role steps on the ladder at its first visit: at the foot, or where its prepared past puts it. */
function ownRung(role: Role): Rung {
  requireFunction(role, ARENA_FUNCTION);
  const held = rungOf(role, role.uid);
  if (held) return held;
  const foot = stepOn(role);
  return moveTo(role, foot, career(role).topRank || foot.rank);
}

function moveTo(role: Role, own: Rung, rank: number): Rung {
  const target = ladderOf(role).find(rung => rung.rank >= rank) ?? refuse(ResultCode.NotFound);
  changePlaces(own, target);
  reach(role, target.rank);
  return target;
}

function achievementsOf(role: Role) {
  const { topRank } = career(role);
  const rows = role.tables.arenaContainer.achievementMap.values().map(row => row.cfgData);
  return rows.filter(({ rank }) => topRank > 0 && topRank <= rank);
}

/** Notes a rank as reached, and tells the rewards that this is the first time for. */
function reach(role: Role, rank: number): number[] {
  const before = achievementsOf(role).length;
  career(role).topRank = Math.min(career(role).topRank || rank, rank);
  return achievementsOf(role)
    .slice(before)
    .map(row => row.reward);
}

/** The first of the ladder, then the player and those just above him; near the top, the next five. */
function offer(role: Role): Rung[] {
  const own = ownRung(role);
  const ladder = ladderOf(role);
  const end = Math.max(ARENA_SLOTS, ladder.indexOf(own) + 1);
  const rungs = [ladder[0], ...ladder.slice(end - ARENA_SLOTS + 1, end)];
  career(role).offered = rungs.map(rung => rung.uid);
  return rungs;
}

function recordOf(role: Role) {
  const enemys = offer(role);
  const topGotIds = achievementsOf(role).map(row => row.id);
  return { rank: ownRung(role).rank, topRank: career(role).topRank, topGotIds, enemys };
}

function payRanks(server: Server, { endTime: time }: Span): void {
  for (const { uid, rank } of ladderOf(server)) {
    const role = server.turn.role(uid)!;
    const { reward } = role.tables.arenaContainer.getRankRewardByRank(rank)!.cfgData;
    sendMail(role, { id: ArenaMail.Rank, params: [rank], awards: rewardItems(role, reward), time });
  }
}
