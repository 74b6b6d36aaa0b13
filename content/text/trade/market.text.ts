/**
 * Auction texts; the bidding prompt takes the price in {p0} and the lot in {p1}.
 */
export const texts = {
  'common.all': '全部',
  'common.equip': '装备',
  'common.other': '其他',
  'market.buyself': '不可以对自己上架的拍品出价哟',
  'market.complete': '竞价{p0}次',
  'market.listed': '已上架拍卖行',
  'market.noprice': '无人竞价',
  'market.success': '竞拍成功\n商品已通过邮件发送',
  'market.tips': '是否花费{p0}元宝参与{p1}竞价？',
};
