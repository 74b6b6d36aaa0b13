/*
 * Draws one row of a rank list twice: at once with what is known of the player, and again when the
 * query answers. The base class lays out what describe returns; #draw then adds the row of the own
 * player, the title and the colours of the podium.
 */
import { onPaper } from '@/core/const/palette';
import { RankType } from '@/core/const/social/social';
import { LANG } from '@/core/text/LANG';
import { Image, node } from '@/engine';
import type { msgRank } from '@/generated/messages';
import type { PlayerFlags } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PODIUM_COLOURS, type Ranked, RankRowBase } from '../kit/RankRowBase';

/** A place of the rank window. The name follows as soon as the player service knows it. */
export class SystemRankItemScript extends RankRowBase<msgRank.Rank> {
  imageTitle = node(Image);

  protected readonly asked: PlayerFlags = { nick: true, label: true };

  override updateItem(): void {
    const entry = this.data;
    this.#draw();
    ServiceCenter.playerService.queryPlayer(entry.uid, this.asked, () => {
      // A row can be given another entry before the answer comes, and must not be redrawn for the
      // old one.
      if (!this.destroyed && this.data === entry) this.#draw();
    });
  }

  protected describe({ uid, rank, score }: msgRank.Rank): Ranked {
    // The name stays empty until the player is known, and the second drawing fills it in.
    return { rank, name: ServiceCenter.playerService.getPlayer(uid)?.nick ?? '', value: scoreText(score) };
  }

  #draw(): void {
    // Goes first, so that the skin and colours set below are not overwritten by the base class.
    super.updateItem();
    const { playerService, cfgService } = ServiceCenter;
    const { uid, rank } = this.data;
    if (uid === playerService.userInfo.uid) this.imageRow.skin = 'atlas/common/p9g_y3.png';
    // A player without a title gets an empty skin, which clears the title of an earlier entry.
    this.imageTitle.skin =
      cfgService.userContainer.getLabelDefine(playerService.getPlayer(uid)?.label)?.titlePath ?? '';
    // Rank 1 takes PODIUM_COLOURS[0]; ranks past the end of the list fall back to the normal text
    // colour.
    for (const label of [this.labelName, this.labelValue])
      label.color = PODIUM_COLOURS[rank - 1] ?? onPaper.text;
  }
}

/**
 * The wording depends on the list the rank service has open, not on the entry. Lists other than
 * these two show the bare number.
 */
function scoreText(score: number): string | number {
  const { rankId } = ServiceCenter.rankService;
  if (rankId === RankType.Immortal) return LANG('common.dijiceng', score);
  return rankId === RankType.Level ? score + LANG('common.level') : score;
}
