/**
 * Labels for meridians and for upgrading or breaking through in techniques.
 */
export const texts = {
  'tips.jingmai.1': '激活后可获得',
  'tips.jingmai.2': '经脉加成',
  'general.jinmai.congmai': '冲脉',
  'xinfa.upgradepro': '升级属性',
  'xinfa.breach': '突破',
};
