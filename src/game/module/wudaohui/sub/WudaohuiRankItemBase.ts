/*
 * Draws a ranking row at once with what the player service already knows, and again when askPlayer
 * calls back, because describe reads name and server from that service afresh.
 */
import type { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../../kit/askPlayer';
import { type Ranked, RankRowBase } from '../../kit/RankRowBase';

/** A participant's place; his name and server follow as soon as they are known. */
export class WudaohuiRankItemBase extends RankRowBase<msgWudaohui.Rank> {
  override updateItem(): void {
    super.updateItem();
    // The callback runs the base class's version; calling this one would ask again each time.
    askPlayer(this.node, this.data.uid, { nick: true, serverName: true }, () => super.updateItem());
  }

  protected describe({ uid, rank, score }: msgWudaohui.Rank): Ranked {
    const player = ServiceCenter.playerService.getPlayer(uid);
    return { rank, name: player?.nick ?? '', note: player?.serviceName, value: score };
  }
}
