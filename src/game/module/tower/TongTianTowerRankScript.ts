/*
 * Fetches one leaderboard before its window opens, then fills the list and the player's own line
 * from that single reply. What prepare stores is what onEnable reads, so the query has to succeed
 * first. The rank id decides whether scores read as damage or as floors.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ScoreStyle } from './sub/TongTianTowerRankItemScript';

export interface TowerRankArgs {
  rankId: RankType.Immortal | RankType.Startower | RankType.Gongcheng;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Tower.TongTianTowerRankView]: TowerRankArgs;
  }
}

const PLACES = 50;

/** The first fifty of a tower or of the siege. An empty list is not shown. */
export class TongTianTowerRankScript extends ViewScriptBase<TowerRankArgs> {
  ranks = node(CustomListScript<msgRank.Rank>);
  labelRank = node(Label);
  labelCaption = node(Label);
  labelScore = node(Label);

  #list: msgRank.SCRankLeaderboard | undefined;

  protected override async prepare({ rankId }: TowerRankArgs): Promise<boolean> {
    this.#list = await ServiceCenter.rankService.queryRank(rankId, 1, PLACES);
    // A missing reply and a list without rows both give false, which is why onEnable may assert
    // that the list is there.
    return Boolean(this.#list?.ranks.length);
  }

  override onEnable(): void {
    const { ranks, mine } = this.#list!;
    const isDamage = this.args.rankId === RankType.Gongcheng;
    const scoreText = (score: number) => (isDamage ? score : LANG('common.dijiceng', score));
    this.labelCaption.text = isDamage ? LANG('rank.myHurt') : LANG('rank.myProgress');
    // A rank of 0 counts as unranked, because || skips zero as well as undefined.
    this.labelRank.text = mine?.rank || LANG('common.wu');
    this.labelScore.text = mine?.score ? scoreText(mine.score) : LANG('common.wu');
    // Set ahead of the rows, since a row reads the style when it words its score.
    this.ranks.setItemStyle(isDamage ? ScoreStyle.Damage : ScoreStyle.Floors);
    this.ranks.setParam(ranks);
  }
}
