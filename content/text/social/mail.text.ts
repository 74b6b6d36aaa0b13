export const texts = {
  'mail.read': '已读',
  'mail.unread': '未读',
  'mail.deleteDay': '{p0}天后删除',
  'mail.untitled': '新邮件',
  'mail.unreadable': '此邮件需要更新游戏后才能阅读，附件可照常领取。',
};
