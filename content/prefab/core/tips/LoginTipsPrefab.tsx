/*
 * The shared floating tip with the login band and the plain tips script.
 */
import { Tip } from './tip';

export default <Tip band="atlas/login/p9g_l_piaozidi.png" script="game/module/core/tips/TipsScript" />;
