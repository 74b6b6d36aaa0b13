/*
 * Binds the standard claim row to the fund's row script.
 */
import { ClaimRow } from '@content/kit';

export default <ClaimRow script="game/module/activity/fund/HundredFundItemScript" />;
