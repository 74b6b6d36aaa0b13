/*
 * Supplies an empty screen for the catch script to work on.
 */
import { Screen } from '@content/kit';

export default <Screen script="game/module/battle/CoreCatchUIScript" />;
