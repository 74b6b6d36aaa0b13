import { CopyNpc } from '@/core/const/adventure/copy';
import { NpcType } from '@/core/const/adventure/map';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { ingots, props, range, resource, rounded } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { field } from './map.table';

const MAP = 15001;
const STAGES = 20;
/** The level that opens each layer, and last the one at which the highest is outgrown. */
const LEVELS = [20, 50, 90, 125, 155, 185, 220];
/** Of the power that is expected at a stage's level: the first stage is a stroll, the last a boss fight. */
const MIGHT = { first: 0.25, last: 0.8 };
/** A stage pays as so many idle fights, so that a whole run is worth an hour and more. */
const WORTH = { exp: 14, heroExp: 30 };

const FOLK: MonsterName[] = ['提灯鬼', '野狐精', '山魈', '碧毒蛛', '石灵', '青鳞蛇妖', '泼猴'];
/** They hold every fifth stage. */
const LORDS: MonsterName[] = ['盘丝蛛后', '业火判官', '九尾妖后', '幽冥蛇皇'];

const rewards = new Rewards(LocationIds.ExpCopy.ExpCopyMapUIView);

function stageOf(layer: number, n: number) {
  const way = (n - 1) / (STAGES - 1);
  const level = LEVELS[layer - 1] + way * (LEVELS[layer] - LEVELS[layer - 1]);
  const qual = 2 + Math.floor(layer / 3);
  const folk = range(0, 1 + Math.round(way)).map(place => FOLK[(layer + n + 3 * place) % FOLK.length]);
  const lord = n % 5 === 0 ? [monsterId(LORDS[n / 5 - 1], qual + 1)] : [];
  return {
    id: layer * 100 + n,
    monsters: [...lord, ...folk.map(name => monsterId(name, qual))],
    power: rounded((MIGHT.first + way * (MIGHT.last - MIGHT.first)) * powerAt(level)),
    reward: rewards.add(
      resource(ResourceId.Exp, incomeAt(level, WORTH.exp).exp),
      resource(ResourceId.HeroExp, incomeAt(level, WORTH.heroExp).heroExp),
      ...(n === STAGES ? [props(ResourceId.ExpRefine, 1)] : []),
    ),
  };
}

const layers = range(1, LEVELS.length - 1).map(id => range(1, STAGES).map(n => stageOf(id, n)));

export default defineTables({
  cfgExpDungeon: layers.map((stages, index) => ({
    id: index + 1,
    name: `第${index + 1}层`,
    map: MAP,
    level: LEVELS[index],
    stage: stages.map(({ id }) => id),
    doublecost: [ingots(400)],
  })),
  cfgExpStage: layers.flat(),
  cfgReward: rewards.rows,
  cfgMap: [field(MAP, '太虚幻境', 'dreamland')],
  cfgNpc: [
    { id: CopyNpc.ExpFoe, type: NpcType.Placed, direction: 1, openParam: { evt: SceneEventKey.ExpCopy } },
  ],
});
