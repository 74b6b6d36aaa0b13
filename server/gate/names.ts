/*
 * Puts together random Chinese names for roles, a surname and two signs that suit the gender.
 */
import { Gender } from '@/core/const/login';
import { pick } from '../kit/random';

const SURNAMES = [
  ...'云叶苏沈楚顾萧林陆洛白柳江谢秦宁温唐纪凌莫夏裴燕',
  ...['慕容', '上官', '南宫', '司徒', '东方', '百里', '独孤', '闻人'],
];
/**
 * With 32 surnames and 16 signs for each place, a gender has 32 × 16 × 16 = 8192 names, so callers
 * must expect repeats.
 */
const GIVEN_NAMES: Record<Gender, [first: string, second: string]> = {
  [Gender.Male]: ['长无子景承逸玄青凌惊问归千寒怀孤', '风尘渊川舟霄岳锋辰歌衡松鹤野澜山'],
  [Gender.Female]: ['若清月灵紫初晚听雪芷梦素云映念微', '瑶璃烟霜萱溪鸢棠音荷晴薇岚雨笙绫'],
};

/** A name for a role; `random` gives numbers from 0 up to 1. */
export function randomName(gender: Gender, random: () => number = Math.random): string {
  const [first, second] = GIVEN_NAMES[gender];
  return pick(SURNAMES, random) + pick(first, random) + pick(second, random);
}
