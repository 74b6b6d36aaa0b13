/**
 * Texts for partners, seats and talents. The reset and rebirth prompts spell out what is refunded,
 * so they have to follow any change to those refunds.
 */
export const texts = {
  'common.unonlineHero': '该阵位还没有上阵伙伴',
  'common.vipopendes': 'VIP{p0}开启',
  'common.cd': '冷却时间',
  'common.round': '回合',
  'general.des001': '有伙伴可以上阵，请前往伙伴界面',
  'general.des002': '暂无可上阵的伙伴，可通过召唤获得',
  'general.TalentAlert': '是否花费{p0}元宝重置天赋？已使用的天赋晶石将全部返还。',
  'hero.rebronDes': '重生后伙伴回到1级，升级所用的灵元全部返还，品质与星级不变。是否重生？',
  'talent.levelUnGet': '角色等级需达到',
  'talent.nqxh': '怒气消耗',
  'talent.unactivite': '前置天赋尚未学习',
  'general.seatOpen': '{p0}开启',
};
