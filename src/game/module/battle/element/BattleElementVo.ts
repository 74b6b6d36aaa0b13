import type { HeroDefine } from '@/config/rows/hero';
import type { PetDefine } from '@/config/rows/pet';
import { AvatarType, MountLookType } from '@/core/const/adventure/map';
import { BattleCamp, BattleElementType } from '@/core/const/battle/battle';
import { MaterialType } from '@/core/const/items';
import { LongUtil } from '@/core/util/LongUtil';
import type { Point } from '@/core/util/MathUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Shown for a unit that the tables don't know. */
const PLAIN_FIGURE = 2003;

/** One unit of a battle: how it looks, and its state while the record is played. */
export class BattleElementVo {
  static parse(unit: msgBattle.Unit): BattleElementVo {
    return new BattleElementVo(unit);
  }

  readonly uid: number;
  readonly cid: number;
  /** Names are not shown over fighters. */
  readonly name = '';
  readonly type = BattleElementType.Player;
  readonly camp: BattleCamp;
  readonly scale: number;
  /** Pixels a second, for a move that is given no time. */
  readonly moveSpeed = 200;

  readonly avatarId: number;
  /** Each of the four is 0 where the unit has none. */
  readonly wingAvatarId: number;
  readonly spriteAvatarId: number;
  readonly mountAvatarId: number;
  readonly weaponAvatarId: number;
  readonly weaponManner: string | undefined;
  readonly mountLookType: MountLookType;
  /** Where a rider wears them: as a defender, as an attacker. */
  readonly wingMountPos: readonly Point[];
  readonly weaponMountPos: readonly Point[];

  place: number;
  hpMax: number;
  hp: number;
  energy: number;
  /** What `runValue` gains in a frame. */
  runSpeed: number;
  runValue = 0;
  isDead = false;

  private constructor(readonly unit: msgBattle.Unit) {
    this.uid = unit.uid;
    this.cid = unit.cid;
    this.camp = unit.camp;
    this.place = unit.place;
    this.scale = unit.scale > 0 ? unit.scale : 1;
    this.hpMax = LongUtil.getLong64(unit.hpmax);
    this.hp = Object.hasOwn(unit, 'hp') ? LongUtil.getLong64(unit.hp) : this.hpMax;
    this.energy = unit.energy;
    this.runSpeed = unit.speed;

    const { userContainer, spiritContainer } = ServiceCenter.cfgService;
    const clothes = userContainer.getUserClothesDefine(unit.armourSkin)?.cfgData;
    const wing = userContainer.getWingSkinDefine(unit.wingSkin)?.cfgData;
    const mount = userContainer.getMountSkinDefine(unit.mountSkin)?.cfgData;
    const weapon = userContainer.getUserWeaponDefine(unit.weaponSkin)?.cfgData;
    this.avatarId = clothes?.res ?? this.getCfgDefine()?.cfgData.avatarId ?? PLAIN_FIGURE;
    this.wingAvatarId = wing?.res ?? 0;
    this.wingMountPos = wing?.mountPos ?? [];
    this.mountAvatarId = mount?.res ?? 0;
    this.mountLookType = mount?.avatarType ?? MountLookType.None;
    this.weaponAvatarId = weapon?.res ?? 0;
    this.weaponManner = weapon?.manner;
    this.weaponMountPos = weapon?.mountPos ?? [];
    this.spriteAvatarId = spiritContainer.getSpiritById(unit.spiritId)?.avatar ?? 0;
  }

  get isAttacker(): boolean {
    return this.camp === BattleCamp.Attacker;
  }

  getAvatarType(): AvatarType {
    return this.isAttacker ? AvatarType.BattleAtt : AvatarType.BattleDef;
  }

  hasMount(): boolean {
    return this.mountAvatarId > 0;
  }

  getCfgDefine(): HeroDefine | PetDefine | undefined {
    const { materialContainer } = ServiceCenter.cfgService;
    return this.unit.itemType === MaterialType.Pet
      ? materialContainer.getPetInfoById(this.cid)
      : materialContainer.getHeroDefine(this.cid);
  }
}
