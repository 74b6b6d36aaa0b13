/*
 * Shows the public chat, with one `Conversation` shared by the four channel tabs.
 */
import { TabWindow } from '@content/kit';
import { Conversation } from './pieces';

export default (
  <TabWindow title="聊天" script="game/module/chat/ChatMainScript" tabs={['世界', '跨服', '宗门', '系统']}>
    <Conversation inset={0} note="" prompt="点击输入聊天内容" />
  </TabWindow>
);
