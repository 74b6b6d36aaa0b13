/*
 * Draws one row of the ladder from the holder's uid and the row's index. `updateItem` draws at
 * once with what the player service already holds, then asks for the holder's card and has the
 * base row drawn again when it arrives. `describe` turns the uid into the row's texts and head.
 */
import type { ItemRef } from '@/core/const/items';
import { onPaper } from '@/core/const/palette';
import { ArenaServiceEvents } from '@/core/events/contest/ArenaServiceEvents';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';
import { PODIUM_COLOURS, type Ranked, RankRowBase } from '../kit/RankRowBase';
import { headPictureOf } from '../main/heads';
import { MaterialListScript } from '../material/MaterialListScript';

const NOBODYS_HEAD = 'texture/icon/head/Head_nobody.png';

/**
 * A rank without a reward row gives an empty list, so callers can draw it without a check.
 */
export function dailyRewardOf(rank: number): ItemRef[] {
  return ServiceCenter.cfgService.arenaContainer.getRankRewardByRank(rank)?.rewards ?? [];
}

/** A rank of the ladder. Its data is the holder's uid, which is empty where nobody holds it. */
export class ArenaRankRewardItemScript extends RankRowBase<string> {
  rewards = node(MaterialListScript);

  override onAwake(): void {
    this.onClick(this.imageRow, () => {
      if (this.data)
        ServiceCenter.arenaService.dispatchEvent(ArenaServiceEvents.clickPlayerHeadEvent, {
          index: this.itemIndex,
        });
    });
  }

  override updateItem(): void {
    super.updateItem();
    this.labelName.color = this.data ? (PODIUM_COLOURS[this.itemIndex] ?? onPaper.accent) : onPaper.quiet;
    this.rewards.updataMaterials(dailyRewardOf(this.itemIndex + 1));
    // `describe` reads the card from the player service, so the base is drawn again once the card
    // is there. Colour and rewards depend on uid and index alone and stay.
    askPlayer(this.node, this.data, { nick: true, leadid: true, head: true, power: true }, () =>
      super.updateItem(),
    );
  }

  protected describe(uid: string): Ranked {
    const place = { rank: this.itemIndex + 1, value: '' };
    const player = uid ? ServiceCenter.playerService.getPlayer(uid) : undefined;
    // A uid whose card is still on its way gets a blank name, so the row isn't taken for a vacant
    // one.
    if (!player) return { ...place, name: uid ? '' : LANG('arena.vacant'), head: NOBODYS_HEAD };
    return {
      ...place,
      name: player.nick,
      note: `${LANG('common.power')} ${player.power}`,
      head: headPictureOf(player),
    };
  }
}
