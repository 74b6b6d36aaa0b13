/*
 * Adapts a shared rank row to the result list, replacing the value and the head that the base
 * describes.
 */
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Ranked } from '../../kit/RankRowBase';
import { headPictureOf } from '../../main/heads';
import { SystemRankItemScript } from '../../rank/SystemRankItemScript';

/** A place in the result of the havoc in heaven. */
export class DNTGResultItemScript extends SystemRankItemScript {
  protected override readonly asked = { nick: true, leadid: true, head: true, label: true };

  protected override describe(entry: msgRank.Rank): Ranked {
    const player = ServiceCenter.playerService.getPlayer(entry.uid);
    // The spread comes first so that the score and head win over the base's. A player not found
    // leaves the head undefined.
    return { ...super.describe(entry), value: entry.score, head: player && headPictureOf(player) };
  }
}
