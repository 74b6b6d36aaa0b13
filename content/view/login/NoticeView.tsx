/*
 * The game's notice, shown in the shared reading popup.
 */
import { Reading } from './pieces';

export default <Reading title="公告" script="game/login/script/NoticeViewScript" />;
