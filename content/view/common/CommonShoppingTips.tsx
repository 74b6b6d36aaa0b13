/*
 * Opens the shared buying popup, adding nothing but its own script.
 */
import { BuyPopup } from './buying';

export default <BuyPopup script="game/module/common/CommonShoppingTipsScript" />;
