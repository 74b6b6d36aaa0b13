/*
 * Adds the aim's markup to the shared wide claim row.
 */
import { ClaimRow, Markup } from '@content/kit';

export default (
  <ClaimRow wide script="game/module/competition/CompetitionRewardItem">
    <Markup id="htmlAim" at={[24, 18]} width={300} scale={1.25} />
  </ClaimRow>
);
