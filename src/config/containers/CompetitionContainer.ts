/*
 * Hands out three competition tables whole and cuts the rank and target rows of one competition
 * into maps keyed by row id.
 */
import { CfgContainer } from '../CfgContainer';
import { CompetitionDefine, CompetitionRankDefine, CompetitionTargetDefine } from '../rows/competition';

/** Timed competitions. */
export class CompetitionContainer extends CfgContainer {
  readonly competitionMap = this.table('cfgCompetition', CompetitionDefine);
  readonly getCompetitionMap = () => this.competitionMap;

  readonly competitionRankMap = this.table('cfgCompetitionRank', CompetitionRankDefine);
  readonly getCompetitionRankMap = () => this.competitionRankMap;

  readonly competitionTargetMap = this.table('cfgCompetitionTarget', CompetitionTargetDefine);
  readonly getCompetitionTarget = () => this.competitionTargetMap;

  getRankById(compId: number): Map<number, CompetitionRankDefine> {
    // Each call builds a new Map, so adding or deleting entries leaves the table alone; a
    // competition without rows gives an empty Map, not `undefined`.
    return new Map(this.competitionRankMap.where({ compId }).map(row => [row.id, row]));
  }

  getTargetById(compId: number): Map<number, CompetitionTargetDefine> {
    return new Map(this.competitionTargetMap.where({ compId }).map(row => [row.id, row]));
  }
}
