/*
 * Results and damage goals of the monster siege. The palette differs by background: paper colours
 * for the closing report, lacquer colours for the others.
 */
import { onLacquer, onPaper, tinted } from '@/core/const/palette';

export const texts = {
  'gongcheng.activityEnd': `在本次怪物攻城玩法中,你累计造成了${tinted('{p0}', onPaper.good)}伤害，排名第${tinted('{p1}', onPaper.good)}名`,
  'gongcheng.failDes': `你对${tinted('{p0}', onLacquer.bad)}造成${tinted('{p1}', onLacquer.good)}伤害`,
  'gongcheng.round': '第{p0}波怪物',
  'gongcheng.shanghai1': `伤害达到${tinted('{p0}', onLacquer.good)}时效果提升`,
  'gongcheng.shanghai2': '已达最大提升效果',
};
