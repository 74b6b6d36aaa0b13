/*
 * The shared floating tip with the common band and its own script.
 */
import { Tip } from './tip';

export default <Tip band="atlas/common/p9g_piaozidi.png" script="game/module/core/tips/TipsMaterialScript" />;
