/*
 * Describes competitions with their rank and target rewards, which both point back to their
 * competition through `compId`.
 */
import { row } from '../CfgDefine';
import { each, file, num, ref, text } from '../column';
import { rankRewardRow, rewardRow } from './common';
import { activityIcon, bigPhoto } from './paths';

export class CompetitionDefine extends row({
  id: num,
  ...each(['name', 'des', 'des2', 'rank'], text),
  res: file<string>(bigPhoto),
  icon: file<string>(activityIcon),
  gift: num,
}) {
  /**
   * The id is part of the picture's name, so competition 3 shows `bq_day3`.
   */
  get day(): string {
    return activityIcon(`bq_day${this.cfgData.id}`);
  }
}

/**
 * Stands above the classes below because their column lists are evaluated on loading.
 */
const compId = ref('cfgCompetition');

export class CompetitionRankDefine extends row(
  { ...rankRewardRow, compId },
  'id',
  'max',
  'min',
  'reward',
  'compId',
) {}

export class CompetitionTargetDefine extends row(
  { ...rewardRow, value: num, compId },
  'id',
  'value',
  'reward',
  'compId',
) {}
