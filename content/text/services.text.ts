/**
 * Quality names by number, from 1 for white to 6 for red.
 */
export const texts = {
  quades_1: '白色',
  quades_2: '绿色',
  quades_3: '蓝色',
  quades_4: '紫色',
  quades_5: '橙色',
  quades_6: '红色',
  'activity.actescort': '镖局每日6点开始营业，请稍后',
};
