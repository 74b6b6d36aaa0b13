import { Quality } from '@/core/const/items';
import { coins, range } from './amounts';
import { defineTables } from './defineTables';
import { perLevel, type Weights } from './pieces';
import { MOUNT_PARTS, WING_PARTS } from './rides';

const TIERS = 20;
const TOP_LEVEL = 200;

const strengthenCosts = range(0, TOP_LEVEL - 1).map(id => ({
  id,
  cost: [coins(290 * (id + 1) + 10 * Math.round(946411 * (id / (TOP_LEVEL - 1)) ** 3))],
}));

const partRows = (parts: [name: string, weights: Weights][]) =>
  parts.map(([name, weights], index) => ({ id: index + 1, name, ...perLevel('Grow', weights, 1) }));

/** Two for each grade from 3 on: with one star, then with three. */
function tiers(owner: string, name: string, icon: number) {
  return range(1, TIERS).map(id => {
    const [level, star] = [2 + Math.ceil(id / 2), id % 2 ? 1 : 3];
    return {
      id,
      name,
      icon,
      pro: id / 200,
      nextid: id < TIERS ? id + 1 : 0,
      qual: Quality.Orange,
      level,
      star,
      des: `${owner}装备的全部属性提升${id / 2}%。`,
      des2: `四件装备均达到${level}阶橙色${star}星`,
    };
  });
}

/** The parts of the mount and the wings, and the skill that a fine set of pieces wakes. */
export default defineTables({
  cfgMountEquipStreng: partRows(MOUNT_PARTS),
  cfgWingEquipStreng: partRows(WING_PARTS),
  cfgMountEquipStrengCost: strengthenCosts,
  cfgWingEquipStrengCost: strengthenCosts,
  cfgMountEquipSkill: tiers('坐骑', '宝鞍神骏', 407),
  cfgWingEquipSkill: tiers('翅膀', '灵羽共鸣', 417),
});
