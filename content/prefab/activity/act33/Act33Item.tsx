/*
 * The shared log line with its verb, tied to this activity's script.
 */
import { LogLine } from '@content/view/activity/draws';

export default <LogLine verb="获得了" script="game/module/activity/act33/Act33ItemScript" />;
