/*
 * Fills a row of the leaderboard in two steps: rank and score come with the data, while name and
 * title are asked for by uid and written when the answer arrives.
 */
import { Image, node } from '@/engine';
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';
import { type Ranked, RankRowBase } from '../kit/RankRowBase';

/** A place in a race; name and title follow when the player service knows them. */
export class CompetitionRankItem extends RankRowBase<msgRank.Rank> {
  imgTitle = node(Image);

  protected describe({ rank, score }: msgRank.Rank): Ranked {
    return { rank, name: '', value: score };
  }

  override updateItem(): void {
    super.updateItem();
    // A row can be given another player, whose answer may take a while; the title of the one
    // before would stay until then.
    this.imgTitle.skin = '';
    askPlayer(this.node, this.data.uid, { nick: true, label: true }, ({ nick, label }) => {
      this.labelName.text = nick;
      this.imgTitle.skin = ServiceCenter.cfgService.userContainer.getLabelDefine(label)?.titlePath ?? '';
    });
  }
}
