import { WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { msgWudaohui } from '@/generated/messages';
import { winnerOf } from '@/services/wudaohui/winnerOf';
import type { Server } from '../kit/state';
import { duel } from './duels';
import { addHot, audienceOf, editionOf, setStatus, standingsBy } from './edition';
import { payEdition, payQualifying } from './prizes';

/** The ranks of the qualifying in the order of the bracket, so that the best meet last. */
const SEEDING = [1, 16, 8, 9, 4, 13, 5, 12, 2, 15, 7, 10, 3, 14, 6, 11];
/** The flowers that the stands throw to the winner of a game. */
const HOT_A_WIN = 40;

export function knockoutOf(server: Server) {
  const [top8, top4, top2, top1] = editionOf(server).rounds;
  return top8 && { top8, top4, top2, top1 };
}

export function tellKnockout(server: Server): void {
  const notice = { knockout: knockoutOf(server), status: editionOf(server).status };
  for (const role of audienceOf(server)) role.push(msgWudaohui.SCWudaohuiKnockout, notice);
}

export function beginKnockout(server: Server): void {
  const standings = standingsBy(server, 'score');
  payQualifying(server);
  crown(server, '');
  drawRound(
    server,
    SEEDING.map(rank => standings[rank - 1].uid),
  );
  tellKnockout(server);
}

/** One more game of each open match of a round. When none is left open, the next round is drawn or the week ends. */
export function playGame(server: Server, roundIndex: number): void {
  const { rounds, status } = editionOf(server);
  if (status !== WudaohuiStatus.Top8 + roundIndex) return;
  const present = rounds[roundIndex];
  const roleOf = (uid: string) => server.turn.role(uid)!;
  present.round++;
  for (const match of present.maths.filter(match => !winnerOf(match))) {
    const { log } = duel(roleOf(match.attUid), roleOf(match.defUid), 'knockout');
    match.logs.push(log);
    addHot(roleOf(log.winUid), HOT_A_WIN);
  }
  for (const role of audienceOf(server)) role.push(msgWudaohui.SCWudaohuiKnockoutBattle);
  const winners = present.maths.map(winnerOf);
  if (winners.every(uid => uid !== undefined)) {
    if (winners.length > 1) drawRound(server, winners);
    else close(server, winners[0]);
  }
  tellKnockout(server);
}

function drawRound(server: Server, uids: string[]): void {
  const edition = editionOf(server);
  const maths = uids.flatMap((attUid, index) =>
    index % 2 === 0 ? { attUid, defUid: uids[index + 1], logs: [] } : [],
  );
  edition.status = WudaohuiStatus.Top8 + edition.rounds.length;
  edition.rounds.push({ round: 0, maths });
}

function close(server: Server, kingUid: string): void {
  crown(server, kingUid);
  payEdition(server);
  setStatus(server, WudaohuiStatus.Close);
}

function crown(server: Server, kingUid: string): void {
  editionOf(server).kingUid = kingUid;
  for (const role of audienceOf(server)) role.push(msgWudaohui.SCWudaohuiKingUid, { kingUid });
}
