/*
 * Texts for recharge cards and the benefits each of them lists.
 */
import { onPaper, tinted } from '@/core/const/palette';

/**
 * Benefits and prizes get separate colours, so the helper chosen decides how a phrase reads on the
 * card.
 */
const gain = (words: string) => tinted(words, onPaper.good);
const prize = (words: string) => tinted(words, onPaper.accent);

/**
 * The yhzf and zhizun lines state amounts and multipliers as fixed words; only the daily ingot
 * lines take numbers from outside. Changed benefits have to be edited here by hand.
 */
export const texts = {
  'act34.canrecieve': '点击领取',
  'recharge.golddec': '元宝礼包',
  'recharge.goldreceivedec1': '每天{p0}元宝，持续7天',
  'recharge.goldreceivedec2': '每天{p0}元宝，剩余{p1}天',
  'yhzf.one': `捉妖每天${gain('免费次数翻倍')}`,
  'yhzf.two': `抓宠每天${gain('免费次数翻倍')}`,
  'yhzf.three': `经验副本${gain('每日次数+1')}`,
  'yhzf.four': `获得特殊称号${prize('“永恒的祝福”')}`,
  'yhzf.five': `在等级礼包中，可领取专属额外奖励共计${prize('11100钻石')}`,
  'zhizun.one': `购买立送${prize('钻石*1280')};每日领取${prize('元宝*300')}`,
  'zhizun.two': `抓鬼怪物${gain('固定满星')}`,
  'zhizun.three': `龙宫寻宝每日次数${gain('+1')}`,
  'zhizun.four': `野战与BOSS金券${gain('5倍')}掉落`,
  'zhizun.five': '神域BOSS特权',
  'zhizun.six': '主线副本经验、金币、灵元加成50%',
};
