export const texts = {
  'mail.read': '已读',
  'mail.unread': '未读',
  'mail.deleteDay': '{p0}天后删除',
};
