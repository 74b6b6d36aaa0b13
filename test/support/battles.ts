/** Battles played in the running game, from records of the world or small ones written by hand. */
import { LEAD_IDS } from '@content/table/lineup/heroIds';
import { vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import type { BattleArgs } from '@/game/module/battle/BattleArgs';
import { BattleMainScript } from '@/game/module/battle/BattleMainScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgBattle, msgGm } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { NetManager } from '@/net/NetManager';
import type { Game } from './game';

const { BattleMain, CoreBattleUI } = LocationIds.Battle;
const LONGEST_BATTLE_MS = 600_000;

type Attack = Fields<msgBattle.Attack>;
type Unit = Fields<msgBattle.Unit>;

/** The console's fight: ten against ten, or "monsters, their power in percent, seed". */
export async function simulated(param = ''): Promise<msgBattle.Battle> {
  return (await NetManager.asyncRequest(msgGm.CSGmDo, { order: 'battle', param })).data.battle!;
}

/** Its uid is its place. */
export const unitAt = (place: number, more: Unit = {}): Unit => ({
  uid: place,
  place,
  camp: place > 10 ? 1 : 0,
  cid: LEAD_IDS[0],
  hpmax: 1000,
  speed: 100,
  ...more,
});

/** A won fight of 3 against 13, with one round for each list of attacks. */
export const duel = (rounds: Attack[][], more: Fields<msgBattle.Battle> = {}) =>
  msgBattle.Battle.create({
    units: [unitAt(3), unitAt(13)],
    rounds: rounds.map(attacks => ({ attacks })),
    runway: 300,
    result: 1,
    ...more,
  });

/** Opens a battle as features do. It stays open after its end. */
export async function showBattle(game: Game, battle: msgBattle.Battle, more: Partial<BattleArgs> = {}) {
  const ended = vi.fn();
  await game.open(CoreBattleUI, { battle, endHandler: ended, ...more });
  const scene = LocationUtil.shared.getLocationView(BattleMain)!.getComponent(BattleMainScript)!;

  /** Answers with the milliseconds that it took. */
  async function until(holds: () => unknown, frameMs = 1000 / 60): Promise<number> {
    let ms = 0;
    for (; !holds(); ms += frameMs) {
      if (ms > LONGEST_BATTLE_MS) throw new Error(`Waited in vain until ${holds}`);
      await game.pass(frameMs, frameMs);
    }
    return ms;
  }

  return {
    scene,
    ended,
    until,
    fighters: scene.field.elements,
    toEnd: (frameMs = 50) => until(() => ended.mock.calls.length > 0, frameMs),
    lives: () =>
      new Map(Object.values(scene.field.elements).map(one => [one.getBattleVo().uid, one.getBattleVo().hp])),
    close: () => LocationUtil.shared.removeLocationView(CoreBattleUI),
  };
}
