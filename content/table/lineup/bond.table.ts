import { MaterialType } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { PARTNERS } from './heroIds';

type Name = (typeof PARTNERS)[number]['name'];

/** By label. The first are those of mortals and come early; the others ask for the rarest. */
const BONDS: [name: string, ...partners: Name[]][][] = [
  [
    ['两小无猜', '石敢当', '小铃儿'],
    ['渔樵耕读', '阿牛', '采菱', '宋小乙'],
    ['江湖儿女', '凌沧海', '燕飞飞'],
    ['山中精怪', '花想容', '胡灵儿', '玄机子'],
    ['杏林春暖', '叶知秋', '紫萝'],
    ['铁马冰河', '铁无咎', '岳长松', '秦红玉'],
    ['笛箫和鸣', '柳含烟', '慕容辞'],
  ],
  [
    ['刀枪无眼', '厉千锋', '金小蛮', '敖烈'],
    ['月下飞雪', '夜无霜', '白素雪'],
    ['洞彻天机', '墨千机', '太虚真人', '九天玄女'],
    ['龙凤呈祥', '敖烈', '凤九歌'],
    ['三界至尊', '轩辕昭', '洛神音', '幽冥君'],
  ],
];

/** What a partner brings to a bond, by its quality. */
const WORTH: Record<number, number> = { 2: 0.5, 3: 1.5, 4: 4, 5: 10 };

export default defineTables({
  cfgJiBan: BONDS.flatMap((bonds, tab) =>
    bonds.map(([name, ...names], index) => {
      const partners = names.map(wanted => PARTNERS.find(partner => partner.name === wanted)!);
      const worth = partners.reduce((sum, { qual }) => sum + WORTH[qual], 0);
      return {
        id: 100 * (tab + 1) + index + 1,
        name,
        label: tab + 1,
        hero: partners.map(({ id }) => ({ t: MaterialType.Hero, id, n: 1 })),
        hpmax: Math.round(358 * worth),
        att: Math.round(75 * worth),
        def: Math.round(37 * worth),
      };
    }),
  ),
});
