/** The monsters before the gates while the guard event runs. */
import { HeroKind } from '@/config/rows/hero';
import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import { GUARD } from '@/core/const/sect/sect';
import { eventOf } from '../activities/runs';
import type { Foe } from '../field/EventField';
import { pick, pickByLots } from '../kit/random';
import { runOf } from '../kit/schedule';
import { type Server, serverState } from '../kit/state';

export interface Invader {
  /**
   * Counted up per server and not reset by a new run, so a key left from an earlier run can't hit
   * a new monster.
   */
  key: number;
  /** Its hero row. */
  cid: number;
  grade: number;
  /** An index into the map's points. */
  post: number;
}

/** By grade. */
const LOTS: Record<number, number> = { 2: 8, 3: 6, 4: 3, 5: 1 };
/** The first monsters of the table are the rank and file. */
const KINDS = 5;

/**
 * With nextWaveAt at 0, a wave is due as soon as somebody asks during a run.
 */
const horde = serverState('sectGuardHorde', () => ({
  openTime: 0,
  nextWaveAt: 0,
  lastKey: 0,
  invaders: [] as Invader[],
}));

/** Those that stand now; a wave that is due fills their ranks. */
export function invadersOn(server: Server): readonly Invader[] {
  const run = runOf(server, eventOf(GUARD.activity));
  if (!run) return [];
  const state = horde(server);
  // A run is known by its opening time. A new one drops the monsters left from the last and makes
  // a wave due at once.
  if (state.openTime !== run.openTime)
    Object.assign(state, { openTime: run.openTime, nextWaveAt: 0, invaders: [] });
  if (server.turn.now >= state.nextWaveAt) {
    // Counted from this call, not from when the wave was due: however long nobody asked, there is
    // one refill and no backlog.
    state.nextWaveAt = server.turn.now + GameConst.crops_guare_refresh_time * 1000;
    // Each monster joins the list before the next is made, because newInvader looks there for
    // taken posts and standing purples.
    while (state.invaders.length < GameConst.crops_guare_monster_num) state.invaders.push(newInvader(server));
  }
  return state.invaders;
}

export function foesOn(server: Server): Foe[] {
  const posts = postsOf(server);
  return invadersOn(server).map(({ key, cid, post }) => ({
    key,
    npcCid: GUARD.npc,
    pos: posts[post],
    fields: { heroCid: cid },
  }));
}

export function slay(server: Server, key: number): void {
  // The gap stays until the next wave. A fresh array is set, so a list handed out earlier keeps
  // its monsters; an unknown key removes nothing.
  horde(server).invaders = horde(server).invaders.filter(invader => invader.key !== key);
}

function postsOf({ turn }: Server) {
  return turn.world.tables.battleContainer.getMapDefine(GUARD.map)!.cfgData.aiMove!;
}

function newInvader(server: Server): Invader {
  const state = horde(server);
  const purples = state.invaders.filter(({ grade }) => grade === Quality.Purple).length;
  const drawn = pickByLots(Object.keys(LOTS).map(Number), grade => LOTS[grade]);
  // The lots add up to 18, so grade 2 has 8 chances in 18, but the draw counts only once enough
  // purples stand. With a minimum of 2 and one standing, the next is purple whatever was drawn.
  const grade = purples < GameConst.crops_guare_purple_monster_mininum ? Quality.Purple : drawn;
  const monsters = server.turn.world.tables.materialContainer.heroMap.where({
    stype: HeroKind.Monster,
    qual: grade,
  });
  // No two monsters share a post, so the map needs at least as many points as a full wave has
  // monsters.
  const vacant = [...postsOf(server).keys()].filter(
    post => !state.invaders.some(other => other.post === post),
  );
  return { key: ++state.lastKey, cid: pick(monsters.slice(0, KINDS)).cfgData.id, grade, post: pick(vacant) };
}
