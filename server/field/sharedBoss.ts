import { boosted } from '../battle/Fighter';
import { fight } from '../battle/fight';
import { fightersOf, monstersOf } from '../battle/fighters';
import type { Role } from '../kit/Role';

/** The life of a boss that many wear down. */
export interface SharedLife {
  hp: number;
  hpmax: number;
}

interface Strike {
  /** Its hero row. */
  monster: number;
  /** What it strikes with, whatever its life. */
  power: number;
  /** The percent by which the player's side is inspired. */
  inspired?: number;
  /** The percent by which its attack alone is raised. */
  fury?: number;
  /** How large the foe is shown. */
  scale?: number;
}

/** An attempt is short, since many follow. */
const ROUNDS = 12;
const STATURE = 1.5;

/** One fight against the boss, whose life falls by the damage. Whoever leaves it standing has lost. */
export function strikeBoss(
  role: Role,
  life: SharedLife,
  { monster, power, inspired = 0, fury = 0, scale = STATURE }: Strike,
) {
  const [boss] = monstersOf(role.tables, { monsters: [monster], power, hasBoss: true });
  const { battle, defenders } = fight(
    role.tables,
    boosted(fightersOf(role), { hpmax: inspired, att: inspired + fury, def: inspired }),
    [
      {
        ...boss,
        unit: { ...boss.unit, scale },
        prop: { ...boss.prop, hpmax: life.hpmax },
        life: life.hp / life.hpmax,
      },
    ],
    { rounds: ROUNDS, hasDoom: true },
  );
  const hurt = Math.max(0, life.hp - Math.round(defenders.fighters[0].life * life.hpmax));
  life.hp -= hurt;
  return { battle, hurt };
}
