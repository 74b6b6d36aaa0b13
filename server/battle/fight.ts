import type { Containers } from '@/config/Containers';
import { BattleCamp, BattleResult } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { pick, seededRandom } from '../kit/random';
import { Combatant, skillsOf } from './Combatant';
import { BACK_ROW, type Battle, type Fighter, FRONT_ROW } from './Fighter';
import type { Field } from './Move';
import { doom, takeTurn } from './takeTurn';

export interface FightOptions {
  /** The same seed gives the same fight; without one, chance decides. */
  seed?: string;
  /** When they are used up, the attackers have lost. */
  rounds?: number;
  /** The defender then strikes them all down, so that the screen shows why. */
  hasDoom?: boolean;
}

/** One side after the fight. */
export interface Aftermath {
  /** As they came, each with the life it has left: ready for the next fight. */
  fighters: (Fighter & { life: number })[];
  /** The life that this side took from the other. */
  dealt: number;
}

export interface Outcome {
  battle: Battle;
  isWon: boolean;
  attackers: Aftermath;
  defenders: Aftermath;
}

export const MOST_ROUNDS = 60;
const MOST_TURNS_A_ROUND = 3;
/** With these the record still fits a frame. */
const MOST_EFFECTS = 1600;
/** The frames that the fastest fighter needs for the run bar. */
const FRAMES_A_LAP = 24;
const STARTING_ENERGIES = [400, 700, 700, 1000];

/** The one simulator of all modes. Each side needs somebody alive; beyond ten, the rest only watch. */
export function fight(
  tables: Containers,
  attackers: readonly Fighter[],
  defenders: readonly Fighter[],
  { seed = String(Math.random()), rounds: mostRounds = MOST_ROUNDS, hasDoom }: FightOptions = {},
): Outcome {
  const sides = [
    lineUp(tables, attackers, BattleCamp.Attacker),
    lineUp(tables, defenders, BattleCamp.Definder),
  ];
  const all = sides.flatMap(side => side.filter(one => one !== undefined));
  let buffCount = 0;
  const field: Field = {
    tables,
    random: seededRandom(seed),
    newBuffUid: () => ++buffCount,
    get living() {
      return all.filter(one => one.isAlive);
    },
  };
  const stands = (camp: BattleCamp) => field.living.some(one => one.camp === camp);
  const isOpen = () => stands(BattleCamp.Attacker) && stands(BattleCamp.Definder);
  if (!isOpen()) throw new Error('a fight needs somebody alive on each side');

  for (const one of all)
    one.gainEnergy(pick(STARTING_ENERGIES, field.random) + one.rate('energy') * GameConst.common_max_fire);
  const units = all.map(unitOf);
  const runway = FRAMES_A_LAP * Math.max(...all.map(one => one.speed));
  const rounds: NonNullable<Battle['rounds']>[number][] = [];
  let effects = 0;

  while (isOpen() && rounds.length < Math.min(mostRounds, MOST_ROUNDS) && effects < MOST_EFFECTS) {
    const arrived = race(field.living, runway).slice(0, MOST_TURNS_A_ROUND);
    const propertys = field.living.map(({ uid, speed, dist, energy }) => ({
      uid,
      speed,
      energy,
      dist: Math.min(dist, runway),
    }));
    const moves = arrived.flatMap(actor => (actor.isAlive && isOpen() ? takeTurn(field, actor) : []));
    if (hasDoom && isOpen() && rounds.length + 1 === mostRounds) moves.push(doom(field));
    for (const move of moves) effects += move.activtes.length;
    rounds.push({ propertys, attacks: moves.map(move => move.record) });
  }

  const isWon = !stands(BattleCamp.Definder);
  return {
    battle: { units, rounds, runway, result: isWon ? BattleResult.Win : BattleResult.Lose },
    isWon,
    attackers: aftermath(attackers, sides[0]),
    defenders: aftermath(defenders, sides[1]),
  };
}

/** Parallel to the fighters, with a gap for each who stays out. */
function lineUp(
  tables: Containers,
  fighters: readonly Fighter[],
  camp: BattleCamp,
): (Combatant | undefined)[] {
  const free = new Set([...FRONT_ROW, ...BACK_ROW]);
  const places = fighters.map(fighter => {
    const [place] = free.has(fighter.place) ? [fighter.place] : free;
    return (fighter.life ?? 1) > 0 && free.delete(place) ? place : undefined;
  });
  const skillIds = fighters.flatMap((fighter, index) => (places[index] ? fighter.skills : []));
  const sideBoosts = skillsOf(tables, skillIds).flatMap(skill => skill.sideBoosts ?? []);
  return places.map((place, index) =>
    place ? new Combatant(fighters[index], camp, place, sideBoosts, tables) : undefined,
  );
}

/** Runs until somebody arrives, frame by frame as the screen will. Returns those at the end, first come first. */
function race(runners: Combatant[], runway: number): Combatant[] {
  const framesLeft = (one: Combatant) => (runway - one.dist) / one.speed;
  const frames = Math.max(0, Math.ceil(Math.min(...runners.map(framesLeft))));
  for (const one of runners) one.dist += frames * one.speed;
  return runners.filter(one => one.dist >= runway).sort((a, b) => framesLeft(a) - framesLeft(b));
}

function unitOf({ fighter, uid, camp, hp, hpmax, speed, energy }: Combatant) {
  return { ...fighter.unit, uid, place: uid, camp, hpmax, hp: hp < hpmax ? hp : undefined, speed, energy };
}

function aftermath(fighters: readonly Fighter[], side: (Combatant | undefined)[]): Aftermath {
  return {
    fighters: fighters.map((fighter, index) => ({
      ...fighter,
      life: side[index]?.life ?? fighter.life ?? 1,
    })),
    dealt: side.reduce((sum, one) => sum + (one?.dealt ?? 0), 0),
  };
}
