/*
 * Stages fights on request and returns their records without granting or spending anything. The
 * client's test battle and the console's empty command show robots against monsters, while a
 * console command with numbers sets the role's own line-up against monsters of a chosen strength.
 * Both ways build the enemy in `someMonsters`, and a seed drives both that choice and the fight.
 */
import { HeroKind } from '@/config/rows/hero';
import { powerOf } from '@/config/rows/properties';
import { msgTestbattle } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import type { Battle } from '../../battle/Fighter';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick, seededRandom } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { gmNumbers } from '../../ledger/gmNumbers';
import { powerOfRole } from '../../ledger/power';

/** The robots that meet in a show fight are drawn from so many of the strongest. */
const CHAMPIONS = 8;

/** Fights that change nothing, to be looked at. */
export default feature({
  requests: [
    answer(msgTestbattle.CSTestbattle, role => ({ battle: showFight(role, String(Math.random())) })),
  ],

  gm: {
    battle: {
      param: '5 100 1',
      desc: '与怪物试战：怪物数量 战力百分比 种子；留空则观看十对十的演示',
      run(role, param) {
        if (param === '') return { result: '演示战斗', battle: showFight(role, 'show') };
        // A count alone means full power and a random seed. Giving the seed repeats both the
        // monsters and the fight, as long as the line-up stays the same.
        const [count, percent = 100, seed = Math.random()] = gmNumbers(param);
        if (count < 1 || count > 10 || percent < 1 || percent > 100_000) refuse(ResultCode.BadRequest);
        // The percentage is of the role's power: 50 with a power of 20,000 makes monsters of
        // 10,000 in all.
        const monsters = someMonsters(
          role,
          count,
          (powerOfRole(role) * percent) / 100,
          seededRandom(`${seed}`),
        );
        const { battle, isWon } = fight(role.tables, fightersOf(role), monsters, { seed: `${seed}` });
        return { result: `${isWon ? '胜' : '负'}，共${battle.rounds?.length}回合`, battle };
      },
    },
  },
});

/** Ten of the champions and their companies against a boss and its nine. */
function showFight(role: Role, seed: string): Battle {
  // The choice of robots and that of monsters draw from this one generator in turn, so changing
  // the order of the draws changes what a seed shows.
  const random = seededRandom(seed);
  const robots = role.turn.robots(role.sid).slice(0, CHAMPIONS);
  const start = Math.floor(random() * (CHAMPIONS - 3));
  // Three neighbours in the ranking bring their companies, cut to ten: three full fives would be
  // fifteen.
  const champions = robots
    .slice(start, start + 3)
    .flatMap(fightersOf)
    .slice(0, 10);
  // Counts just the ten who fight, so the monsters match them and not the whole companies.
  const power = champions.reduce((sum, { prop }) => sum + powerOf(prop), 0);
  return fight(role.tables, champions, someMonsters(role, 10, power, random), { seed }).battle;
}

function someMonsters({ tables }: Role, count: number, power: number, random: () => number) {
  const kinds = tables.materialContainer.heroMap.where({ stype: HeroKind.Monster });
  // Each place is drawn on its own, so a kind may appear more than once.
  const monsters = Array.from({ length: count }, () => pick(kinds, random).cfgData.id);
  return monstersOf(tables, { monsters, power, hasBoss: true });
}
