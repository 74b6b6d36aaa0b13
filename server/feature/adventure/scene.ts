/*
 * Handles entering, leaving, moving and challenging on maps, and passes changes of looks and power
 * on to those around. The scenes themselves are kept by scenes(role.turn); the requests, GM
 * commands and hooks here find the role's scene through inScene and change it there. Logout and a
 * kick end in the same leave, and the tick keeps the scenes going.
 */
import { msgScene } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { gmNumbers } from '../../ledger/gmNumbers';
import { onLooksChange } from '../../ledger/lineup/looks';
import { addShare, powerOfRole } from '../../ledger/power';
import { figureOf } from '../../scene/figureOf';
import type { PlayerUnit, Scene } from '../../scene/Scene';
import { scenes } from '../../scene/Scenes';

/** Maps, and who walks on them. */
export default feature({
  requests: [
    answer(msgScene.CSSceneEnter, (role, { sceneId }) => {
      // mapOf refuses an unknown id before enter is called, so the role then stays where it is.
      const scene = scenes(role.turn).enter(role, mapOf(role, sceneId));
      return { secneUid: scene.uid, players: [...scene.players.values()], npcs: scene.npcs };
    }),

    answer(msgScene.CSSceneLeave, leave),

    // The client doesn't wait for an answer, so a move that can't be is undone on its screen and seen by nobody.
    answer(msgScene.CSSceneMove, (role, { pos: { x, y } }) => {
      inScene(role, (scene, player) => {
        const { unitUid, pos } = player;
        // The server's own pos is the start of the check, and in the notice it is the place to go
        // back to.
        if (scene.canReach(pos, { x, y })) scene.move(player, { x, y });
        else role.push(msgScene.SCSceneJumpNotice, { secneUid: scene.uid, unitUid, pos });
      });
    }),

    answer(msgScene.CSScenePK, (role, { uid }) => {
      // One's own uid becomes undefined and is refused like an unknown one.
      const foe = uid === role.uid ? undefined : role.turn.role(uid);
      // inScene is false when the role is in no scene; challenge refuses by itself when the map or
      // the foe doesn't fit.
      if (!foe || !inScene(role, (scene, player) => challenge(scene, player, uid)))
        refuse(ResultCode.NotFound);
      return { battle: fight(role.tables, fightersOf(role), fightersOf(foe)).battle };
    }),
  ],

  gm: {
    map: {
      param: '',
      desc: '进入地图：ID；留空则列出所有地图',
      run(role, param) {
        const maps = role.tables.battleContainer.mapMap.values().map(row => row.cfgData);
        if (param === '') return maps.map(({ id, name }) => `${id} ${name}`).join('，');
        const { id, name } = mapOf(role, gmNumbers(param)[0]).cfgData;
        // Moves nobody: it hands back the id, and entering is left to CSSceneEnter.
        return { result: `前往 ${name}`, sceneId: id };
      },
    },
    jump: {
      param: '24 24',
      desc: '瞬移到当前地图的格子：列 行',
      run(role, param) {
        const [x, y] = gmNumbers(param, 2);
        const hasJumped = inScene(role, (scene, player) => {
          // Refused from within, so an unreachable cell gives BadRequest and being in no scene
          // gives NotFound below.
          if (!scene.canReach(player.pos, { x, y })) refuse(ResultCode.BadRequest);
          scene.jump(player, { x, y });
        });
        return hasJumped ? `已瞬移到 ${x}, ${y}` : refuse(ResultCode.NotFound);
      },
    },
    kick: {
      param: '',
      desc: '把自己踢出当前地图',
      run(role) {
        // Has to come before leave, since the notice needs the uid of the scene that is being
        // left.
        const isKicked = inScene(role, scene =>
          role.push(msgScene.SCSceneKickNotice, { secneUid: scene.uid }),
        );
        leave(role);
        return isKicked ? '已踢出' : refuse(ResultCode.NotFound);
      },
    },
  },

  onLogout: leave,
  onTick: turn => scenes(turn).tick(turn),
});

// Looks change outside the scenes, so this hook brings the new figure in. For a role in no scene
// it does nothing.
onLooksChange(role => inScene(role, (scene, player) => scene.redress(player, figureOf(role))));

addShare({
  onRecomputed: role => inScene(role, (scene, player) => scene.setPower(player, powerOfRole(role))),
});

/**
 * Runs the work on the role's scene and its unit there. Returns false, without running it, when
 * the role is in none.
 */
function inScene(role: Role, work: (scene: Scene, player: PlayerUnit) => void): boolean {
  return scenes(role.turn).withPerson(role, work);
}

/**
 * The map must allow fights with pk 1, and the foe has to be in this very scene; a player who is
 * elsewhere is NotFound.
 */
function challenge(scene: Scene, player: PlayerUnit, uid: string): void {
  if (scene.map.cfgData.pk !== 1) refuse(ResultCode.ConditionNotMet);
  scene.fight(player, scene.players.get(uid) ?? refuse(ResultCode.NotFound));
}

function leave(role: Role): void {
  scenes(role.turn).leave(role);
}

function mapOf(role: Role, id: number) {
  return role.tables.battleContainer.getMapDefine(id) ?? refuse(ResultCode.NotFound);
}
