import type { NpcDefine } from '@/config/rows/map';
import { NpcType, type SceneElementStatus, SceneElementType } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { Facing } from '@/core/util/AvatarDirectionUtil';
import type { Point } from '@/core/util/MathUtil';
import { Outfit } from '@/game/avatar/Outfit';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgScene } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface PetLook {
  ownerUid: string;
  petId: number;
  grow: number;
  name: string;
  avatarId: number;
  logicPos: Point;
}

/** The body of whoever wears nothing else. */
const PLAIN_FIGURE = 3001;

/** Pixels a second by which a pet outruns its owner, so that it catches up. */
const PET_HASTE = 30;

/** Who stands on the map, where, and in which look: a player, an NPC or a pet. One of the three `parse` methods fills it. */
export class SceneElementVo extends Outfit {
  type = SceneElementType.Player;
  /** Its key on the map. A pet has its owner's. */
  uid = '';
  /** The id of its row as text; a player's uid. */
  cid = '';
  /** The unit id by which notices name it; configured NPCs and pets have none. */
  id?: number;
  name = '';
  /** Players of another camp than the own role's are enemies. */
  camp = 0;
  /** The cell on which it appears. */
  logicPos: Point = { x: 0, y: 0 };
  direction = Facing.DownRight;
  scale = 1;

  avatarId = PLAIN_FIGURE;

  titleId?: number;
  label?: number;
  power?: number;
  /** Of the name of a hero NPC or a pet. */
  color?: string;
  qual = 0;
  status?: SceneElementStatus;

  /** A player's record, or that of the player whom an NPC shows. */
  cfgData?: msgScene.Player;
  customData?: msgScene.Npc;
  cfgNpc?: NpcDefine;

  /** Pixels a second. */
  get moveSpeed(): number {
    const inCity = LocationUtil.shared.getLocationView(LocationIds.MainCity.MainCityMapView) !== undefined;
    const speed = inCity ? GameConst.common_user_move_maincity : GameConst.common_user_move;
    return this.type === SceneElementType.Pet ? speed + PET_HASTE : speed;
  }

  parsePlayer(player: msgScene.Player): this {
    this.type = SceneElementType.Player;
    this.uid = player.uid;
    this.cid = player.uid;
    this.id = player.unitUid;
    this.#resemble(player);
    return this;
  }

  /** Only the NPCs that the server places have a record. */
  parseNpc(row: NpcDefine, npc?: msgScene.Npc): this {
    const { name = '', scale = 0, heroId, avatar, direction } = row.cfgData;
    this.type = SceneElementType.NPC;
    this.cfgNpc = row;
    this.customData = npc;
    this.name = name;
    if (scale > 0) this.scale = scale;
    this.direction = direction ?? this.direction;
    this.#identifyNpc(row, npc);

    const hero = ServiceCenter.cfgService.materialContainer.getHeroDefine(npc?.heroCid || heroId)?.cfgData;
    if (npc?.ghost) {
      this.#resemble(npc.ghost);
    } else if (hero) {
      this.avatarId = hero.avatarId;
      this.name = hero.name;
      this.qual = hero.qual;
      this.color = MaterialUtil.getColorByQuality(hero.qual);
    } else {
      this.avatarId = avatar ?? this.avatarId;
    }
    return this;
  }

  parsePet({ ownerUid, petId, grow, name, avatarId, logicPos }: PetLook): this {
    const qual = ServiceCenter.cfgService.materialContainer.getPetInfoById(petId)?.cfgData.qual ?? 0;
    this.type = SceneElementType.Pet;
    this.uid = ownerUid;
    this.cid = String(petId);
    // The growth colours of windows are made for paper, and too dark on a map.
    this.color = MaterialUtil.getColorByQuality(grow > 0 ? PetUtil.getGrowKey(grow) : qual);
    this.name = name;
    this.avatarId = avatarId;
    this.logicPos = { x: logicPos.x, y: logicPos.y };
    return this;
  }

  updateStatus(status: SceneElementStatus): void {
    this.status = status;
  }

  isPlayer(): boolean {
    return this.type === SceneElementType.Player;
  }
  isNpc(): boolean {
    return this.type === SceneElementType.NPC;
  }
  isBaseNpc(): boolean {
    return this.cfgNpc?.cfgData.type === NpcType.Base;
  }
  isExit(): boolean {
    return this.cfgNpc?.cfgData.type === NpcType.Exit;
  }
  isEffect(): boolean {
    return this.cfgNpc?.cfgData.type === NpcType.Effect;
  }
  isWuDaoHuiNpc(): boolean {
    return this.cfgNpc?.cfgData.type === NpcType.WuDaoHui;
  }

  #identifyNpc(row: NpcDefine, npc: msgScene.Npc | undefined): void {
    if (npc) {
      this.uid = String(npc.npcUid);
      this.cid = String(npc.npcCid);
      this.id = npc.unitUid;
      this.status = npc.status;
    } else if (this.isBaseNpc() || this.isEffect() || this.isWuDaoHuiNpc()) {
      this.uid = `base_${row.cfgData.id}`;
      this.cid = String(row.cfgData.id);
    } else {
      console.warn('传送阵配置有误！');
    }
  }

  /** Takes all of a player but their identity. */
  #resemble(player: msgScene.Player): void {
    this.cfgData = player;
    this.name = player.nick;
    this.camp = player.camp;
    this.titleId = player.titleId;
    this.label = player.label;
    this.power = player.power;
    this.status = player.status;
    if (player.pos) this.logicPos = { x: player.pos.x, y: player.pos.y };
    this.avatarId =
      ServiceCenter.cfgService.userContainer.getUserClothesDefine(player.armourSkin)?.cfgData.res ??
      PLAIN_FIGURE;
    this.wear(player);
  }
}
