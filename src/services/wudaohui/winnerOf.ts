/*
 * Counts a player's won games from a match's logs and names the winner once one side has enough;
 * if 2 are needed, a match at 1 to 1 has none.
 */
import { WINS_A_MATCH } from '@/core/const/contest/wudaohui';

interface Match {
  attUid: string;
  defUid: string;
  logs: readonly { winUid: string }[];
}

export function gamesWon({ logs }: Match, uid: string): number {
  return logs.filter(log => log.winUid === uid).length;
}

/** None while the match is open. */
export function winnerOf(match: Match): string | undefined {
  return [match.attUid, match.defUid].find(uid => gamesWon(match, uid) >= WINS_A_MATCH);
}
