import type { Containers } from '@/config/Containers';
import { BattleCamp, BattleResult } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import type { msgBattle } from '@/generated/messages';

interface Replayed {
  unit: msgBattle.Unit;
  hp: number;
  speed: number;
  dist: number;
  isDead: boolean;
  buffs: Set<number>;
}

const MOVES_TO_TARGET = 1;
/** In frames. */
const LONGEST_RUN = 120;

/**
 * Replays a record, as it came over the wire, by the screen's rules. `faults` is empty when it plays to its end and
 * tells no lie; `lives` are what the bars show then, by uid.
 */
export function replayRecord(tables: Containers, battle: msgBattle.Battle) {
  const { battleContainer: rows, materialContainer: items } = tables;
  const faults: string[] = [];
  const units = new Map<number, Replayed>();
  const buffUids = new Set<number>();
  let where = 'units';
  const demand = (holds: unknown, fault: string) => holds || faults.push(`${where}: ${fault}`);

  for (const unit of battle.units) {
    const { uid, cid, place, camp, speed } = unit;
    const row = unit.itemType === MaterialType.Pet ? items.getPetInfoById(cid) : items.getHeroDefine(cid);
    demand(row, `${uid} has no row`);
    demand(!units.has(uid), `${uid} stands twice`);
    demand(![...units.values()].some(other => other.unit.place === place), `place ${place} is taken twice`);
    demand(Math.ceil(place / 10) === camp + 1, `place ${place} is not of camp ${camp}`);
    const hp = Object.hasOwn(unit, 'hp') ? unit.hp : unit.hpmax;
    units.set(uid, { unit, hp, speed, dist: 0, isDead: false, buffs: new Set() });
  }

  const known = (uid: number) => {
    demand(units.has(uid), `there is no unit ${uid}`);
    return units.get(uid);
  };

  function run(): void {
    const all = [...units.values()];
    const left = all.map(({ dist, speed }) => (dist >= battle.runway ? 0 : (battle.runway - dist) / speed));
    const frames = Math.ceil(Math.min(...left));
    if (demand(frames < Infinity, 'nobody can run') !== true) return;
    demand(frames <= LONGEST_RUN, `the run takes ${frames} frames`);
    for (const one of all) one.dist = Math.min(battle.runway, one.dist + frames * one.speed);
    demand(!all.some(one => one.isDead && one.dist > 0), 'the dead run');
  }

  function apply(activte: msgBattle.Activte): void {
    const { uid, effectId, hurt, cure } = activte;
    const one = known(uid);
    if (!one) return;
    demand(!one.isDead, `${uid} is dead and touched`);
    demand(!effectId || rows.getSkillEffectDefine(effectId), `effect ${effectId} has no row`);
    demand(hurt >= 0 && cure >= 0 && one.hp + cure <= one.unit.hpmax, `${uid} gains more life than it lacks`);
    one.hp = Math.max(0, one.hp - hurt) + cure;
    one.isDead = activte.isDead;
    for (const buff of activte.addBuffs) {
      demand(!buffUids.has(buff), `buff ${buff} is not new`);
      demand(rows.getSkillEffectDefine(effectId)?.buffIds.length, `buff ${buff} has no sign`);
      buffUids.add(buff);
      one.buffs.add(buff);
    }
    for (const buff of activte.dedBuffs) demand(one.buffs.delete(buff), `buff ${buff} is not on ${uid}`);
    if (Object.hasOwn(activte, 'speed')) one.speed = activte.speed;
    if (Object.hasOwn(activte, 'dist')) one.dist = activte.dist;
  }

  function play({ uid, skillId, defUids, activtes }: msgBattle.Attack): void {
    demand(!known(uid)?.isDead, `${uid} is dead and acts`);
    for (const target of defUids) known(target);
    const skill = rows.getSkillDefine(skillId)?.cfgData;
    demand(!skillId || skill, `skill ${skillId} has no row`);
    const kinds = activtes.map(({ effectId }) => rows.getSkillEffectDefine(effectId)?.type);
    const strikes = GameConst.skill_hit_action.some(kind => kinds.includes(kind));
    demand(skill?.move !== MOVES_TO_TARGET || strikes, `skill ${skillId} runs up to nobody`);
    for (const activte of activtes) apply(activte);
    for (const [uid, { hp, isDead, buffs }] of units) {
      demand(isDead === (hp === 0), `${uid} has ${hp} life and is ${isDead ? 'dead' : 'alive'}`);
      demand(!isDead || buffs.size === 0, `${uid} is dead and keeps a buff`);
    }
  }

  for (const [index, { propertys, attacks }] of battle.rounds.entries()) {
    where = `round ${index + 1}`;
    run();
    for (const { uid, speed, dist } of propertys) {
      const one = known(uid);
      demand(!one || one.dist === dist, `${uid} jumps on the run bar from ${one?.dist} to ${dist}`);
      if (one) Object.assign(one, { speed, dist });
    }
    for (const attack of attacks) play(attack);
  }

  where = 'end';
  run();
  const stands = (camp: BattleCamp) => [...units.values()].some(one => one.unit.camp === camp && !one.isDead);
  const isWon = stands(BattleCamp.Attacker) && !stands(BattleCamp.Definder);
  demand(isWon === (battle.result === BattleResult.Win), 'the result does not fit the survivors');
  return { faults, lives: new Map([...units].map(([uid, { hp }]) => [uid, hp])) };
}
