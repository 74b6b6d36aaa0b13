/*
 * Serves the rank lists, the daily worship and the announcement of a leader who logs in. Boards
 * come from all features through the world's registry, to which this one adds power and level;
 * askedBoard finds them for the requests, the login and the console alike. Two small states on the
 * role remember the last announcement and the day of the last worship.
 */
import { GameConst } from '@/core/const/GameConst';
import { ChatLineId } from '@/core/const/social/chat';
import { RankRefusal, RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgRank } from '@/generated/messages';
import { dayOf, MINUTE } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { grantReward } from '../../ledger/grant';
import { did } from '../../ledger/progress';
import { type Board, cardBoard, leaderboard, standingsOn } from '../../ledger/social/boards';
import { announce } from '../../ledger/social/chat';

/**
 * Stands in for a rank type that no feature has brought a board for: everyone scores zero, and the
 * client gets a list instead of a refusal.
 */
const VACANT: Board = { score: () => 0, robotScore: () => 0 };
const PLACES_IN_CONSOLE = 5;

/** The lines that tell a server when the first of a list comes online. */
const HERALDS = [
  [RankType.Level, ChatLineId.FirstInLevel],
  [RankType.Power, ChatLineId.FirstInPower],
] as const;
/** A failing line must not have him announced again and again. */
const HERALD_PAUSE = 10 * MINUTE;

const heralded = roleState('heralded', () => ({ time: 0 }));
/**
 * The day of the last worship, 0 for a role that has not worshipped yet.
 */
const worship = roleState('worship', () => ({ day: 0 }));

/** The rank lists, over the boards that the features bring along, and the daily worship. */
export default feature({
  boards: {
    [RankType.Power]: cardBoard(card => card.power),
    [RankType.Level]: cardBoard(card => card.level),
  },

  requests: [
    answer(msgRank.CSRankQuery, role => ({ isWorship: hasWorshipped(role) })),

    answer(msgRank.CSRankLeaderboard, (role, { id, top, low }) =>
      leaderboard(role, askedBoard(role, id), top, low),
    ),

    answer(msgRank.CSRankWorship, role => {
      if (hasWorshipped(role)) refuse(RankRefusal.IsWorship);
      // Recorded before the reward, so the same day's next request meets the refusal above.
      worship(role).day = dayOf(role.now);
      did(role, TaskType.Worship);
      return { awards: grantReward(role, GameConst.wudaohui_worship_reward) };
    }),
  ],

  onLogin(role) {
    // Announced at 12:00, a leader who returns at 12:09 is passed over, and at 12:10 he may be
    // announced again.
    if (role.now < heralded(role).time + HERALD_PAUSE) return;
    for (const [list, id] of HERALDS) {
      // An empty list has no first entry, which equals no uid, so nobody is announced for it.
      if (standingsOn(role, askedBoard(role, list))[0]?.uid !== role.uid) continue;
      // The pause was checked before the loop, so someone who leads both lists is announced for
      // each in the same login.
      heralded(role).time = role.now;
      announce(role, { id, params: [role.nick], about: role });
    }
  },

  gm: {
    rank: {
      param: RankType.Power,
      desc: `查看排行榜：${Object.values(RankType).join('、')}`,
      run(role, id) {
        const { ranks, mine } = leaderboard(role, askedBoard(role, id), 1, PLACES_IN_CONSOLE);
        const lines = ranks.map(({ uid, rank, score }) => `${rank}. ${role.turn.role(uid)!.nick} ${score}`);
        // A rank of 0 means not placed, hence the fallback text.
        return [...lines, `自己：${mine.rank || '未上榜'} ${mine.score}`].join('\n');
      },
    },
  },
});

function hasWorshipped(role: Role): boolean {
  // Compares days, so no reset at midnight is needed. With >= a clock set back does not open a
  // second worship.
  return worship(role).day >= dayOf(role.now);
}

/**
 * Three outcomes: a board that exists, an empty one for a known type without a board, and a
 * refusal for any other id.
 */
function askedBoard(role: Role, id: string): Board {
  const board = role.turn.world.features.boards.get(id);
  return board ?? (Object.values<string>(RankType).includes(id) ? VACANT : refuse(RankRefusal.NotFound));
}
