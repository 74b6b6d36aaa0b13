/*
 * Keeps a numbered list of ghosts for each player and mirrors it on his story scene, where he can
 * fight one or pay to raise it to full star. The list in haunt leads: stirUp fills or empties it,
 * and placeGhosts then makes the NPCs match. Requests name an NPC, which askedGhost turns back
 * into the ghost's number. Any change must go to the list first and the scene second. Requests
 * return the new list in their reply, while ticks and story fights go through follow, which pushes
 * it.
 */
import { ActType, FULL_STAR, GHOST_FUNCTION } from '@/core/const/activity/activity';
import { PreyNpc } from '@/core/const/adventure/map';
import { BattleResult } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgHunts } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { exchangeTokens } from '../../activities/exchange';
import { holdsSoaringCard } from '../../activities/soaringPass';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { isFunctionOpen } from '../../ledger/functions';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { pay } from '../../ledger/pay';
import { powerOfRole } from '../../ledger/power';
import { spendTimes, timesLeft } from '../../ledger/times';
import { cards } from '../../ledger/trade/cards';
import type { Scene } from '../../scene/Scene';
import { onSceneEntered } from '../../scene/Scenes';
import { isStoryScene, roadsideOf, storySceneOf } from '../../story/storyScene';

const MOST_GHOSTS = 3;
/** A ghost and its two servants have this share of the hunter's power. */
const MIGHT = { base: 0.3, perStar: 0.05 };

const ghostHunts = new ActivityKind(ActType.ActType2);

/** The ghosts' stars, by the number with which each appeared. */
const haunt = roleState('ghosts', () => ({ stars: {} as Record<number, number>, appeared: 0 }));
/**
 * Ties a scene's NPC object to its ghost's number. The keys are held weakly, so an NPC that is
 * dropped along with its scene takes its entry with it.
 */
const keys = new WeakMap<object, number>();

const rowOf = (role: Role, star: number) => role.tables.activityContainer.getGrabGhostDefine(star)!;

/** Ghosts on the story map, one after another for as long as the day's hunts last. */
export default feature({
  activities: [ghostHunts],

  requests: [
    answer(msgHunts.CSHuntsQuery, role => ({ huntsDict: haunt(role).stars })),

    answer(msgHunts.CSHuntsRefresh, (role, { npcUid }) => {
      const { stars } = haunt(role);
      const key = askedGhost(role, npcUid);
      // Refused before the payment, so a ghost already at full star costs nothing.
      if (stars[key] === FULL_STAR) refuse(ResultCode.AtTheLimit);
      pay(role, [GameConst.grabGhost_refresh_cost].flat());
      stars[key] = FULL_STAR;
      showGhosts(role);
      return { huntsDict: stars, huntsId: FULL_STAR };
    }),

    answer(msgHunts.CSHuntsBattle, (role, { npcUid }) => {
      const { stars } = haunt(role);
      const key = askedGhost(role, npcUid);
      // Kept aside because a win deletes the entry, and the pack and the spoils both depend on the
      // star.
      const star = stars[key];
      // Spent before the fight, so a lost battle uses up a hunt as well.
      spendTimes(role, TimesId.Hunts);
      const { battle } = fight(role.tables, fightersOf(role), packOf(role, star));
      const isWon = battle.result === BattleResult.Win;
      const spoils = [...rowOf(role, star).rewardsAt(levelOf(role)), ...exchangeTokens(role, star)];
      if (isWon) delete stars[key];
      // Must follow both the spending and the deletion: it counts the hunts that are left and
      // fills the gap a beaten ghost leaves. After a loss the same ghost stays on the list, unless
      // that was the last hunt.
      stirUp(role);
      showGhosts(role);
      return { battle, awards: isWon ? grant(role, spoils) : [], huntsDict: stars };
    }),
  ],

  onLogin: stirUp,

  onProgress(role, { kind }) {
    if (kind === TaskType.StoryFight) follow(role);
  },

  // The gate, the counter and the cards all change without a word to the ghosts.
  onTick(turn) {
    for (const role of turn.onlinePlayers()) follow(role);
  },
});

onSceneEntered((role, scene) => isStoryScene(role, scene) && placeGhosts(role, scene));

/**
 * Finds the ghost behind an NPC id on the player's current story scene. The hunt requests are
 * registered with the plain answer, so the check for an open activity is made here. Numbers start
 * at 1, which lets a missing key be told by its being falsy. An NPC that is no ghost, or whose
 * ghost has left the list, gives NotFound.
 */
function askedGhost(role: Role, npcUid: number): number {
  if (ghostHunts.openIds(role).length === 0) refuse(ResultCode.ActivityClosed);
  const npc = storySceneOf(role)?.npcs.find(other => other.npcUid === npcUid);
  const key = npc && keys.get(npc);
  return key && haunt(role).stars[key] ? key : refuse(ResultCode.NotFound);
}

/**
 * The leader looks as its star demands, and the servants are always those of star 1. Power grows
 * with the star: at star 2 it is 0.3 + 0.05 * 2, or 40% of the player's.
 */
function packOf(role: Role, star: number) {
  const servant = rowOf(role, 1).cfgData.role;
  return monstersOf(role.tables, {
    monsters: [rowOf(role, star).cfgData.role, servant, servant],
    power: powerOfRole(role) * (MIGHT.base + MIGHT.perStar * star),
    hasBoss: true,
  });
}

/** Fills the list up, and empties it while there is no hunting. Either card makes every ghost one of full star. */
function stirUp(role: Role): void {
  const state = haunt(role);
  const { stars } = state;
  const isOpen = isFunctionOpen(role, GHOST_FUNCTION) && ghostHunts.openIds(role).length > 0;
  const left = isOpen ? timesLeft(role, TimesId.Hunts) : 0;
  const rows = role.tables.activityContainer.grabGhostMap;
  // Tops up to the smaller of three and the hunts left: with two left and an empty list, two
  // appear. The weight falls as the star rises, from FULL_STAR lots for star 1 down to a single
  // lot for full star. Numbers are not used again, so a new ghost is never taken for an old one.
  while (Object.keys(stars).length < Math.min(MOST_GHOSTS, left))
    stars[++state.appeared] = pickByLots(rows.values(), row => FULL_STAR + 1 - row.cfgData.id).cfgData.id;
  // Runs after the filling, so that newcomers are raised by a card too. Object.keys gives a copy,
  // which makes deleting inside the loop harmless.
  for (const key of Object.keys(stars).map(Number)) {
    if (left === 0) delete stars[key];
    else if (cards(role).zhizun || holdsSoaringCard(role)) stars[key] = FULL_STAR;
  }
}

/** Stirs ghosts up outside the player's own hunts, and tells him where that changed anything. */
function follow(role: Role): void {
  const { stars } = haunt(role);
  // stirUp changes this very object in place, so only a copy of its contents can show a
  // difference.
  const before = JSON.stringify(stars);
  stirUp(role);
  if (JSON.stringify(stars) === before) return;
  showGhosts(role);
  role.push(msgHunts.SCHuntsChange, { huntsDict: stars });
}

function showGhosts(role: Role): void {
  const scene = storySceneOf(role);
  if (scene) placeGhosts(role, scene);
  scene?.flush(role.turn);
}

/** Brings the scene in line with the list. */
function placeGhosts(role: Role, scene: Scene): void {
  const { stars } = haunt(role);
  const standing = scene.npcs.filter(npc => npc.npcCid === PreyNpc.Ghost);
  // Removes ghosts whose number is gone from the list, and also any without an entry in keys,
  // since looking those up gives undefined.
  for (const npc of standing) if (!stars[keys.get(npc)!]) scene.removeNpc(npc);
  for (const key of Object.keys(stars).map(Number)) {
    const look = { huntsId: stars[key], heroCid: rowOf(role, stars[key]).cfgData.role };
    const npc = standing.find(other => keys.get(other) === key);
    // A ghost missing from the scene is added and its number noted in keys; one whose star has
    // changed gets its new look without being replaced.
    if (!npc) keys.set(scene.addNpc(PreyNpc.Ghost, roadsideOf(scene, key), { ...look, uid: role.uid }), key);
    else if (npc.huntsId !== look.huntsId) scene.changeNpc(npc, look);
  }
}
