/*
 * Pays the tournament's rewards by mail. The qualifying is paid before the knockout is drawn, the
 * rest once a champion is crowned, since placings and the last forecast are measured against his
 * uid. The paying functions collect reward ids for a player; `mail` turns them into items for that
 * player and sends nothing when there are none.
 */
import { FORECAST_SLOTS, WudaohuiMail } from '@/core/const/contest/wudaohui';
import { GameConst } from '@/core/const/GameConst';
import { TitleId } from '@/core/const/lineup/attire';
import { winnerOf } from '@/services/wudaohui/winnerOf';
import { prizes } from '../activities/prizes';
import type { Role } from '../kit/Role';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { giveTitle } from '../ledger/lineup/titles';
import { sendMail } from '../ledger/social/mail';
import { editionOf, standingsBy } from './edition';

/** By the number of flowers that each takes. */
type FlowerGifts = { values(): { cfgData: { id: number; reward: number } }[] };
/**
 * `max` is the best rank of a band and `min` its worst, so the numbers run from `max` up to `min`:
 * 5 and 8 cover the ranks 5 to 8.
 */
type Bands = { values(): { cfgData: { max: number; min: number; reward: number } }[] };

const tablesOf = ({ turn }: Server) => turn.world.tables.wudaohuiContainer;

/** The ranks of the qualifying, and each right guess at its best eight. */
export function payQualifying(server: Server): void {
  const standings = standingsBy(server, 'score');
  payRanks(server, WudaohuiMail.Qualifying, tablesOf(server).yuxuanMap, standings);
  for (const [uid, { idol8Dict }] of Object.entries(editionOf(server).forecasts)) {
    const hits = standings.slice(0, FORECAST_SLOTS).filter(best => best.uid in idol8Dict);
    // One reward per hit: three right guesses bring it three times, and none brings no mail.
    const rewards = hits.map(() => GameConst.wudaohui_forecast_reward);
    mail(server, uid, WudaohuiMail.Top8Forecast, hits.length, rewards);
  }
}

/** What waits for the final: placings, popularity, points, the champion's forecast and both titles. */
export function payEdition(server: Server): void {
  const { entrants, forecasts, kingUid } = editionOf(server);
  const { taotaiMap, popularRewardMap, scoreMap } = tablesOf(server);
  const king = server.turn.role(kingUid)!;
  const darlings = standingsBy(server, 'hot');
  payRanks(server, WudaohuiMail.Knockout, taotaiMap, placingsOf(server));
  payRanks(server, WudaohuiMail.Popularity, popularRewardMap, darlings);
  for (const { uid, score } of entrants) {
    // An entry's id is the score it asks for, and the entries add up: 460 points earn each one
    // whose id is at most 460.
    const rewards = scoreMap.values().flatMap(({ cfgData }) => (cfgData.id <= score ? cfgData.reward : []));
    mail(server, uid, WudaohuiMail.Score, score, rewards);
  }
  for (const [uid, { idolKing }] of Object.entries(forecasts)) {
    if (idolKing === kingUid)
      mail(server, uid, WudaohuiMail.KingForecast, king.nick, [GameConst.wudaohui_forecast_reward2]);
  }
  giveTitle(king, TitleId.Champion);
  // There is a first one here, because the champion gained popularity with each game he won.
  giveTitle(server.turn.role(darlings[0].uid)!, TitleId.Darling);
}

/** What flowers have earned and their giver hasn't claimed in time. */
export function payFlowers(role: Role, gifts: FlowerGifts, given: number, gotIds: number[]): void {
  // `partOf` and `beginDay` reset the count and the claimed ids right afterwards, so that the same
  // flowers aren't paid again.
  const rewards = prizes(gifts.values(), gotIds, ({ id }) => id <= given).takeDue();
  mail(role, role.uid, WudaohuiMail.Flowers, given, rewards);
}

/** All who fell in one round share the best rank that was left. */
function placingsOf(server: Server) {
  const { rounds, kingUid } = editionOf(server);
  // Losers among 8 matches get rank 9, among 4 rank 5, among 2 rank 3, and in the final 2. Every
  // match must be decided by now, as an open one would count its attacker as fallen.
  const fallen = rounds.flatMap(({ maths }) =>
    maths.map(match => ({
      uid: winnerOf(match) === match.attUid ? match.defUid : match.attUid,
      rank: maths.length + 1,
    })),
  );
  return [{ uid: kingUid, rank: 1 }, ...fallen];
}

function payRanks(
  server: Server,
  id: WudaohuiMail,
  bands: Bands,
  ranks: { uid: string; rank: number }[],
): void {
  for (const { uid, rank } of ranks) {
    const band = bands.values().find(({ cfgData: { max, min } }) => max <= rank && rank <= min);
    if (band) mail(server, uid, id, rank, [band.cfgData.reward]);
  }
}

function mail(
  { turn }: Server,
  uid: string,
  id: WudaohuiMail,
  param: string | number,
  rewards: number[],
): void {
  const role = turn.role(uid)!;
  const awards = rewards.flatMap(reward => rewardItems(role, reward));
  if (awards.length > 0) sendMail(role, { id, params: [param], awards });
}
