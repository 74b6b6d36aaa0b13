/*
 * A defending member's row, built by playerRow from the script's name alone.
 */
import { playerRow } from './rows';

export default playerRow('JZLXDefMemberListItemScript');
