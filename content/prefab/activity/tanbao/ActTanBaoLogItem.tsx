/*
 * Binds the shared draw log line to its script and verb.
 */
import { LogLine } from '@content/view/activity/draws';

export default <LogLine verb="探得" script="game/module/activity/tanbao/ActTanBaoLogItemScript" />;
