/*
 * The shared offer row, given nothing but its script.
 */
import { OfferRow } from '@content/kit';

export default <OfferRow script="game/module/activity/act35/Act35PackItemScript" />;
