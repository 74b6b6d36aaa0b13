/*
 * The shared log line, worded for summoning instead of obtaining.
 */
import { LogLine } from '@content/view/activity/draws';

export default <LogLine verb="招来" script="game/module/activity/act36/Act36LogItemScript" />;
