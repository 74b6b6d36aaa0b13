/*
 * Wide claim row shared by both daily rebate pages.
 */
import { ClaimRow } from '@content/kit';

export default <ClaimRow wide script="game/module/activity/rebates/GreatRechargeItem" />;
