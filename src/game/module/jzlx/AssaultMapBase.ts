/*
 * Holds what the wave battles of sects have in common. A subclass supplies the war's state, its
 * number of waves and the query for members, and refresh writes that state into the labels and the
 * field ranks. Two images open the same rank view: the sects come from the state at hand, the
 * members from a query made at the click.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { FieldRanksScript } from '../kit/FieldRanksScript';
import type { FightRankArgs } from './JZLXRankInfoScript';
import { WarMapBase } from './WarMapBase';

/** Base of the two screens on which sects compete through waves of guards: a city's and the Lingxiao hall's. */
export abstract class AssaultMapBase<Args extends object = object> extends WarMapBase<Args> {
  ranks = node(FieldRanksScript);
  imageSectRank = node(Node);
  imageMemberRank = node(Node);
  labSectBattleNum = node(Label);
  labSectScore = node(Label);
  labMayScore = node(Label);
  labMonsterNum = node(Label);

  protected abstract get war(): msgJuezhanlingxiao.CityWar | msgJuezhanlingxiao.OccupyWar;
  protected abstract get waves(): number;
  protected abstract askMembers(): Promise<{ leaderboard: FightRankArgs['data'] } | undefined>;

  override onEnable(): void {
    const showRanks = (args: FightRankArgs) => this.showHere(LocationIds.JZLX.JZLXRankInfoView, args);
    this.onClick(this.imageSectRank, () => showRanks({ isSect: true, data: this.war.sectLeaderboard }));
    this.onClick(this.imageMemberRank, async () => {
      // Without a reply the click opens nothing.
      const reply = await this.whileEnabled(this.askMembers());
      if (reply) showRanks({ isSect: false, data: reply.leaderboard });
    });
    super.onEnable();
  }

  protected refresh(): void {
    const { sectLeaderboard, sectJoin, sectScore, score, round, monsterNum } = this.war;
    // Here rank is the index in the list, so it starts at 0 and relies on the order in which the
    // sects arrive.
    const sects = sectLeaderboard.map(({ sectName, score }, rank) => ({ rank, nick: sectName, hurt: score }));
    // A score of 0 is shown as an empty text.
    this.ranks.show(sects, points => String(points || ''));
    this.labSectBattleNum.text = LANG('jzlx.citybattlenum', sectJoin);
    this.labSectScore.text = LANG('jzlx.sectscore', sectScore);
    this.labMayScore.text = LANG('jzlx.mayscore', score);
    this.labMonsterNum.text = LANG('jzlx.rounddes', round, this.waves);
    this.labSubMonsterNum.text = monsterNum;
  }
}
