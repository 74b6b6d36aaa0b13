/*
 * Adds a title picture to the shared ranking row.
 */
import { Image, RankRow } from '@content/kit';

export default (
  <RankRow script="game/module/competition/CompetitionRankItem">
    <Image id="imgTitle" x={318} centerY={0} />
  </RankRow>
);
