import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { PlayerFlags, PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A row that tells of a player whose card has yet to be asked for. */
export class PlayerRowBase<Data extends { uid: string }> extends ListItemBase<Data> {
  /** `draw` runs when the card is there, unless the row has passed to another player by then. */
  protected withPlayer(flags: PlayerFlags, draw: (player: PlayerInfo) => void): void {
    const { uid } = this.data;
    ServiceCenter.playerService.queryPlayer(uid, flags, player => {
      if (player && !this.destroyed && this.data.uid === uid) draw(player);
    });
  }
}
