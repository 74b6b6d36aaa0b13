/*
 * Plays whole fights from fixed seeds and checks both the outcome and the record that is sent to
 * the screen. Line-ups come from test players, robots, random monsters or plain dummies. The broad
 * test replays each encoded record and compares the lives it ends with to those the simulator
 * reports; the narrower ones pin down boosts, skills, states, lives carried over and places. Since
 * the seeds are fixed, a failure can be repeated.
 */
import { describe, expect, test } from 'vitest';
import { HeroKind } from '@/config/rows/hero';
import { type Boosts, SkillEffectId, SkillKind } from '@/config/rows/skillRules';
import { msgBattle } from '@/generated/messages';
import { LARGEST_FRAME } from '@/net/frames';
import { pick, seededRandom } from '../kit/random';
import { readTables } from '../kit/tables';
import { openTestWorld } from '../testing/openTestWorld';
import { replayRecord } from '../testing/replayRecord';
import { TestClient } from '../testing/TestClient';
import { type Battle, boosted, type Fighter } from './Fighter';
import { fight } from './fight';
import { fightersOf, monstersOf } from './fighters';

const tables = readTables();
const monsterIds = tables.materialContainer.heroMap
  .where({ stype: HeroKind.Monster })
  .map(row => row.cfgData.id);
const skills = tables.battleContainer.skillMap.values().map(row => row.cfgData);
const KNACKS = ['dodge', 'pierce', 'combo', 'counter', 'leech', 'regen', 'revive', 'energy', 'speed'];

type Random = () => number;

/**
 * Makes from 1 to `most` things, both included.
 */
const some = <T>(most: number, random: Random, make: () => T) =>
  Array.from({ length: 1 + Math.floor(random() * most) }, make);
const pack = (most: number, power: number, random: Random, hasBoss = false) =>
  monstersOf(tables, { monsters: some(most, random, () => pick(monsterIds, random)), power, hasBoss });

/** Anybody with any skills and knacks, some already hurt. */
const motley = (random: Random) =>
  pack(10, 50_000, random).map(fighter => ({
    ...fighter,
    skills: some(4, random, () => pick(skills, random).id),
    boosts: some(3, random, () => ({ [pick(KNACKS, random)]: 50 * random() })),
    life: Math.min(1, 2 * random()),
  }));

/**
 * Two of these are equals. An attacker at place 3 has uid 3 and a defender there uid 13, which the
 * tests below look for. As neither is a monster, the pvp rates count between them.
 */
const dummy = (more: Partial<Fighter> = {}): Fighter => ({
  unit: { cid: monsterIds[0] },
  kind: 'partner',
  place: 3,
  prop: { hpmax: 2000, att: 100, def: 50, speed: 100 },
  skills: [],
  ...more,
});
const overWire = (battle: Battle) => msgBattle.Battle.encode(msgBattle.Battle.create(battle));
/**
 * Goes through encoding and decoding, so the tests see what survives the wire and not the
 * simulator's own objects.
 */
const attacksOf = (battle: Battle) =>
  msgBattle.Battle.decode(overWire(battle)).rounds.flatMap(round => round.attacks);
/**
 * The share of 200 fights that the attackers win, the same on every run because the seeds are 0 to
 * 199.
 */
const winsOf = (attackers: Fighter[], defenders: Fighter[]) =>
  Array.from({ length: 200 }, (_, seed) => fight(tables, attackers, defenders, { seed: `${seed}` })).filter(
    ({ isWon }) => isWon,
  ).length / 200;

describe('a thousand fights play to their end, fit a frame and leave the lives that the outcome tells', () => {
  // Powers of the random number favour weak monsters: with the cube, half the packs stay below
  // 12,500 of 100,000. In the last kind a boost of 1e6 percent multiplies life by 10,001, which
  // pushes fights towards the limits on rounds and effects.
  const KINDS: Record<string, (random: Random, roles: Fighter[][]) => Fighter[][]> = {
    'against monsters': (random, roles) => [pick(roles, random), pack(3, 100_000 * random() ** 3, random)],
    'against bosses': (random, roles) => [pick(roles, random), pack(10, 1e6 * random() ** 2, random, true)],
    'of players and robots': (random, roles) => [pick(roles, random), pick(roles, random)],
    'of teams': (random, roles) => [0, 1].map(() => some(3, random, () => pick(roles, random)).flat()),
    'with any skills': random => [motley(random), motley(random)],
    'that nobody can win': random => [0, 1].map(() => boosted(motley(random), { hpmax: 1e6, energy: 100 })),
  };

  test.each(Object.keys(KINDS))('%s', { timeout: 120_000 }, async kind => {
    const world = await openTestWorld();
    const players = await Promise.all(['new', 'lv30', 'rich'].map(name => TestClient.enter(world, name)));
    const roles = world.turn(turn => {
      const people = players.map(({ role }) => turn.role(role.uid)!);
      // Takes the robots at index 0, 5, 10 and so on, which samples the whole range of strength at
      // a fifth of the cost.
      return [...people, ...turn.robots(people[0].sid).filter((_, rank) => rank % 5 === 0)].map(fightersOf);
    });

    for (let count = 0; count < 1000; count++) {
      // One string seeds both the line-ups and the fight, and as the message of the checks below
      // it names the fight to repeat.
      const seed = `${kind} ${count}`;
      const [attackers, defenders] = KINDS[kind](seededRandom(seed), roles);
      const outcome = fight(tables, attackers, defenders, { seed });
      const bytes = overWire(outcome.battle);
      const battle = msgBattle.Battle.decode(bytes);
      const { faults, lives } = replayRecord(tables, battle);
      expect(faults, seed).toEqual([]);
      expect(bytes.length, seed).toBeLessThan(LARGEST_FRAME - 4000);
      // The units hold only those who got a place, attackers first. Here the first ten of each
      // side fill its places and the rest only watch, so the cut keeps both lists parallel.
      const told = [outcome.attackers, outcome.defenders].flatMap(side => side.fighters.slice(0, 10));
      expect(battle.units.map(({ uid, hpmax }) => lives.get(uid)! / hpmax)).toEqual(
        told.map(({ life }) => life),
      );
    }
  });
});

test('the same seed gives the same fight, and another seed another', () => {
  const [ours, theirs] = [motley(seededRandom('a')), motley(seededRandom('b'))];
  const [first, again, other] = ['1', '1', '2'].map(seed => fight(tables, ours, theirs, { seed }));
  expect(again).toEqual(first);
  // Compares only the battle, since the outcome around it could agree by chance.
  expect(other.battle).not.toEqual(first.battle);
});

test.each<Boosts>([
  { hpmax: 40 },
  { att: 30 },
  { def: 150 },
  { speed: 40 },
  { crit: 80 },
  { crit2: 50 },
  { hurt: 40 },
  { ahurt: 30 },
  { pvphurt: 40 },
  { dodge: 40 },
  { pierce: 100 },
  { combo: 60 },
  { counter: 60 },
  { leech: 40 },
  { regen: 2 },
  { revive: 40 },
])('%o decides a fight of equals, on either side', boosts => {
  // Between equal speeds the attacker has the first turn, and he loses when the rounds run out.
  // Trying the boost on both sides shows that it outweighs this.
  expect(winsOf(boosted([dummy()], boosts), [dummy()])).toBeGreaterThan(0.9);
  expect(winsOf([dummy()], boosted([dummy()], boosts))).toBeLessThan(0.1);
});

test('every active skill is cast and does all that its description tells', () => {
  for (const { id, name, deeds } of skills.filter(
    skill => skill.type === SkillKind.Active && skill.level === 1,
  )) {
    // A state may fail to take hold in a single cast, so the casts of 20 fights are pooled. The
    // caster starts at 1200 of 2000 life because healing at full life writes nothing into the
    // record.
    const casts = Array.from({ length: 20 }, (_, seed) => {
      const { battle } = fight(tables, [dummy({ skills: [id], life: 0.6 })], [dummy()], { seed: `${seed}` });
      return attacksOf(battle).filter(({ skillId }) => skillId === id);
    });
    const effects = casts.flat().flatMap(({ activtes }) => activtes.map(({ effectId }) => effectId));
    // Order and further effects, such as a leech, do not matter; each effect of the deeds must
    // show up at least once.
    expect(effects, name).toEqual(expect.arrayContaining(deeds!.map(({ effect }) => effect)));
  }
});

test('the stunned lose a turn, and a shield is used up before life', () => {
  const fightsWith = (name: string, effect: SkillEffectId) => {
    const { id } = skills.find(skill => skill.name === name)!;
    // A hit of 90,000 counts as 0.9, which multiplies the chance of a state on the foe by 1.9, as
    // the dummy has no resistance.
    const { battle } = fight(
      tables,
      [dummy({ skills: [id], prop: { ...dummy().prop, hit: 90_000 } })],
      [dummy()],
      {
        seed: 'states',
      },
    );
    const attacks = attacksOf(battle);
    // Keeps what follows the first attack that shows the effect. If none does, the index is -1 and
    // the whole list comes back, so the seed has to be one where the effect lands.
    return attacks.slice(
      attacks.findIndex(({ activtes }) => activtes.some(one => one.effectId === effect)) + 1,
    );
  };
  const foesTurns = fightsWith('五雷正法', SkillEffectId.Stun).filter(({ uid }) => uid === 13);
  // The first entry of the stunned foe carries no skill, and the next one does, so exactly one
  // turn is lost.
  expect(foesTurns.slice(0, 2).map(({ skillId }) => skillId > 0)).toEqual([false, true]);

  const blows = fightsWith('玄晶甲', SkillEffectId.Shield).flatMap(({ activtes }) => activtes);
  const first = blows.find(({ uid, effectId }) => uid === 3 && effectId === SkillEffectId.Strike)!;
  // `hurt` is what is left of the blow after the shield, so 0 means that no life was touched.
  expect([first.hurt, first.shieldHurt > 0]).toEqual([0, true]);
});

test('life is carried from fight to fight, the dead stay out, and what was dealt adds up to what a boss had', () => {
  // With attack 1 against defence 50 its blows round up to the least damage, 1 point, so the party
  // survives every fight.
  let boss = [dummy({ prop: { hpmax: 5000, att: 1, def: 0, speed: 100 } })];
  const party = [dummy(), dummy({ place: 8, life: 0 })];
  let dealt = 0;
  let fights = 0;
  // Ends because each blow that lands takes at least 1 point and the boss brings his remaining
  // life along.
  for (; boss[0].life !== 0; fights++) {
    const outcome = fight(tables, party, boss, { seed: `${fights}`, rounds: 5 });
    // The party member without life gets no place, which leaves one unit on each side.
    expect(outcome.battle.units).toHaveLength(2);
    expect(outcome.isWon).toBe(outcome.defenders.fighters[0].life === 0);
    boss = outcome.defenders.fighters;
    dealt += outcome.attackers.dealt;
  }
  // Exact, because `dealt` counts the life really lost and not the excess of the last blow, and
  // the carried share rounds back to the same whole points.
  expect([dealt, fights > 3]).toEqual([5000, true]);
});

test('a skill that strengthens the whole side works only while its owner takes part', () => {
  const aura = skills.find(({ sideBoosts }) => sideBoosts?.att)!;
  // The damage of the first blow by the dummy at place 3. Seed and line-up stay the same within
  // each comparison, so only the neighbour's skills differ.
  const dealtBeside = (life: number, ids: number[]) =>
    attacksOf(
      fight(tables, [dummy(), dummy({ place: 8, life, skills: ids })], [dummy()], { seed: 'aura' }).battle,
    ).find(({ uid }) => uid === 3)!.activtes[0].hurt;
  expect(dealtBeside(1, [aura.id])).toBeGreaterThan(dealtBeside(1, []));
  expect(dealtBeside(0, [aura.id])).toBe(dealtBeside(0, []));
});

test('in a party, and around a boss, nobody stands in line with another and hides him', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  const lineUps = [
    client.act(fightersOf),
    monstersOf(tables, { monsters: monsterIds.slice(0, 5), power: 1000, hasBoss: true }),
  ];
  // These are the places that the fighters ask for; a fight grants them as long as they are still
  // free.
  for (const places of lineUps.map(fighters => fighters.map(({ place }) => place))) {
    expect(places.length).toBe(5);
    expect(places.filter(place => place > 5 && places.includes(place - 4))).toEqual([]);
  }
});
