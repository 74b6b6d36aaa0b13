/**
 * Labels for a spirit's skill and for sending it out or resting it.
 */
export const texts = {
  'spirit.skill': '精灵{p0}阶激活',
  'spirit.skillactived': '已激活',
  'spirit.putOn': '出战',
  'spirit.takeOff': '休息',
};
