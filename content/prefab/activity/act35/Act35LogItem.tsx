/*
 * The shared log line with this activity's verb and script.
 */
import { LogLine } from '@content/view/activity/draws';

export default <LogLine verb="获得" script="game/module/activity/act35/Act35LogItemScript" />;
