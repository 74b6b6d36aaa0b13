/*
 * Adds one centred text column to the shared ranking row and attaches a script.
 */
import { PaperText, RankRow } from '@content/kit';

export default (
  <RankRow script="game/module/boss/SectBossHurtItemScript">
    <PaperText id="labelJoin" width={110} x={336} centerY={0} align="center" />
  </RankRow>
);
