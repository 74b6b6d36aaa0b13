/*
 * Fills a row of the defenders' list: the base draws what describe returns, and the sect's name is
 * added after it. A player without a sect gets a blank, so that a reused row doesn't keep the
 * former name.
 */
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, node } from '@/engine';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Standing, StandingRowBase } from './JZLXSignupSimpleItemScript';

export interface Guard {
  rank: number;
  player: PlayerInfo;
}

export class JZLXDefMemberListItemScript extends StandingRowBase<Guard> {
  labelSectName = node(Label);

  override updateItem(): void {
    super.updateItem();
    this.labelSectName.text = this.data.player.sect?.name ?? '';
  }

  protected describe({ rank, player: { uid, nick, power } }: Guard): Standing {
    // Compared by uid, so another player with the same nick isn't marked as the own one.
    const isOwn = uid === ServiceCenter.playerService.userInfo.uid;
    return { rank, name: nick, value: NumberUtil.num2Str(power), isOwn };
  }
}
