/*
 * Binds the shared purchase popup to this shop's script.
 */
import { BuyPopup } from '../../common/buying';

export default <BuyPopup script="game/module/activity/tehuilibao/Act45ShopBuyScript" />;
