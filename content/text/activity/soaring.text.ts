/*
 * Texts for soaring: the level display and the list of benefits, joined into one string with line
 * breaks.
 */
import { onPaper, tinted } from '@/core/const/palette';

const good = (words: string) => tinted(words, onPaper.good);

export const texts = {
  'soaring.level': '飞升等级：{p0}/{p1}',
  'fszl.fsl': [
    `立即获得${good('1000')}修炼点，解锁全部${good('进阶奖励')}`,
    `抓鬼必定遇到${good('满星')}鬼怪`,
    `主线经验、金币、灵元收益${good('+20%')}`,
  ].join('<br/>'),
};
