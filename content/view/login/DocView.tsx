/*
 * The user agreement, shown in the shared reading popup.
 */
import { Reading } from './pieces';

export default <Reading title="用户协议" script="game/login/script/DocViewScript" />;
