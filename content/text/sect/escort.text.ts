/*
 * Texts for escorting: robberies, calls for help, opening hours and timers.
 */
import { onPaper, tinted } from '@/core/const/palette';

/**
 * The second argument is the colour, here itself a placeholder. Both robbery messages therefore
 * need three values in this order: the other player's name, the colour and the star count.
 */
const car = tinted('{p2}星镖车', '{p1}');
const named = (words: string) => tinted(words, onPaper.name);

export const texts = {
  'escort.berob2': `${named('{p0}')}掠夺了你的${car}`,
  'escort.discount': '({p0}折)',
  'escort.escorthelpdes': `我的镖车被${named('{p0}')}的${named('{p1}')}劫了，请各位同门出手相助！`,
  'escort.escorttips': '每日护送次数有限，确定不用最好的镖车出发吗？满星镖车不会被劫。',
  'escort.husongtime': '护送时间',
  'escort.opentime': '镖局每日6点-24点营业',
  'escort.rewardtips': '护送未结束',
  'escort.rob2': `我掠夺了${named('{p0}')}的${car}`,
  'escort.starcardec': '星镖车',
  'escort.subtimedes': '{p0}后结束',
  'activity.actescort': '镖局每日6点开始营业，请稍后',
};
