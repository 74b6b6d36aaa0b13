/**
 * Sect boss results by rank, or the notice that too few took part.
 */
export const texts = {
  'sectboss.rankdes1': '宗门伤害排名第{p0}，共{p1}人参与',
  'sectboss.sectrewarddes1': '恭喜您的宗门获得了第{p0}，奖励已进入行会拍卖，',
  'sectboss.sectrewarddes2': '由于本次宗门参与人数少于{p0}人，没有获得奖励，请再接再厉',
};
