/*
 * Turns a leaderboard entry into the texts and picture of a row. The entry itself holds only uid,
 * rank and score for this purpose; the rest comes from the player service.
 */
import { LANG } from '@/core/text/LANG';
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Ranked } from '../../kit/RankRowBase';
import { headPictureOf } from '../../main/heads';
import { SystemRankItemScript } from '../../rank/SystemRankItemScript';

/** The list's item style: what the scores count. */
export enum ScoreStyle {
  Floors,
  Damage,
}

const WAN = 10_000;
const YI = 100_000_000;

/** A place in a tower, or by damage in the siege. */
export class TongTianTowerRankItemScript extends SystemRankItemScript {
  protected override readonly asked = { nick: true, power: true, leadid: true, head: true, label: true };

  protected override describe({ uid, rank, score }: msgRank.Rank): Ranked {
    const player = ServiceCenter.playerService.getPlayer(uid);
    const isDamage = this.itemStyle === ScoreStyle.Damage;
    // Where the player is not known, the name is blank and the note and head stay undefined, but
    // rank and score still show.
    return {
      rank,
      name: player?.nick ?? '',
      note: player && LANG('tower.power', player.power),
      head: player && headPictureOf(player),
      value: isDamage ? `${LANG('common.hurt')}:${damageText(score)}` : LANG('common.dijiceng', score),
    };
  }
}

/** Always rounded down. */
export function damageText(damage: number): string {
  // Dividing by a hundredth of the unit keeps two decimals: 123,456,789 becomes 123, then 1.23.
  // Closing zeros drop out, so 110,000,000 gives 1.1.
  if (damage >= YI) return Math.floor(damage / (YI / 100)) / 100 + LANG('Number.yi');
  // Below 100,000 the number is written in full, so 99,999 stays as it is, while 123,456 becomes
  // 12.
  return damage >= 10 * WAN ? Math.floor(damage / WAN) + LANG('Number.wang') : String(damage);
}
