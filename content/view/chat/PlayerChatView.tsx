/*
 * Shows a private chat in a window, with `Conversation` inset by 58 on top to clear the title.
 */
import { Window } from '@content/kit';
import { Conversation } from './pieces';

export default (
  <Window title="私聊" height={940} script="game/module/chat/PlayerChatScript">
    <Conversation inset={[58, 18, 18, 18]} note="传音入密，只有你们二人听得见。" prompt="请输入" />
  </Window>
);
