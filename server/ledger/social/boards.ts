import type { Role } from '../../kit/Role';
import type { Server } from '../../kit/state';

/** What players and robots are ranked by. Whoever scores 0 is not on the board. */
export interface Board {
  score(player: Role): number;
  /** The same at every call: take it from the robot's `card` or its `strength`. */
  robotScore(robot: Role): number;
}

export interface Standing {
  uid: string;
  /** From 1. */
  rank: number;
  score: number;
}

/** The places that are told, and that count as ranked. */
export const PLACES_ON_A_BOARD = 50;

/** A board of something that everybody's card shows. */
export function cardBoard(read: (card: Role['card']) => number | undefined): Board {
  const score = (role: Role) => read(role.card) ?? 0;
  return { score, robotScore: score };
}

/** The best of a server. Among equals robots yield to players, and later players to earlier ones. */
export function standingsOn({ turn, sid }: Server, board: Board): Standing[] {
  return [
    ...turn.players(sid).map(player => ({ uid: player.uid, score: board.score(player) })),
    ...turn.robots(sid).map(robot => ({ uid: robot.uid, score: board.robotScore(robot) })),
  ]
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, PLACES_ON_A_BOARD)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));
}

/** The places from `top` to `low`, and the asker's own, whose rank is 0 when it is beyond the board. */
export function leaderboard(
  role: Role,
  board: Board,
  top = 1,
  low = PLACES_ON_A_BOARD,
  standings = standingsOn(role, board),
) {
  const { uid } = role;
  return {
    ranks: standings.filter(({ rank }) => top <= rank && rank <= low),
    mine: standings.find(standing => standing.uid === uid) ?? { uid, rank: 0, score: board.score(role) },
  };
}
