/*
 * Binds the standard offer row to its own script.
 */
import { OfferRow } from '@content/kit';

export default <OfferRow script="game/module/activity/packs/KaifuXGItemScript" />;
