/*
 * On import, registers the link of a call for help: a tap asks to seize the car back, provided
 * owner and time are there.
 */
import { ChatLinkType } from '@/core/const/social/social';
import { ServiceCenter } from '@/services/ServiceCenter';
import { onChatLink } from '../chat/chatLinks';

onChatLink(ChatLinkType.jiebiaohanren, ({ uid, logTime, robUid }) => {
  if (uid && logTime) ServiceCenter.escortService.escortSeize(uid, logTime, robUid);
});
