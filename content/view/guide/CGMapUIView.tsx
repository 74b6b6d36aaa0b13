/*
 * Puts up a bare screen that carries nothing but its script.
 */
import { Screen } from '@content/kit';

export default <Screen script="game/module/guide/CGMapUIScript" />;
