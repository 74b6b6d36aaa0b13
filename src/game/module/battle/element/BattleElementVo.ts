import type { HeroDefine } from '@/config/rows/hero';
import type { PetDefine } from '@/config/rows/pet';
import { AvatarType } from '@/core/const/adventure/map';
import { BattleCamp, BattleElementType } from '@/core/const/battle/battle';
import { MaterialType } from '@/core/const/items';
import { LongUtil } from '@/core/util/LongUtil';
import { Outfit } from '@/game/avatar/Outfit';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Shown for a unit that the tables don't know. */
const PLAIN_FIGURE = 2003;

/** One unit of a battle: how it looks, and its state while the record is played. */
export class BattleElementVo extends Outfit {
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

  place: number;
  hpMax: number;
  hp: number;
  energy: number;
  /** What `runValue` gains in a frame. */
  runSpeed: number;
  runValue = 0;
  isDead = false;

  private constructor(readonly unit: msgBattle.Unit) {
    super();
    this.uid = unit.uid;
    this.cid = unit.cid;
    this.camp = unit.camp;
    this.place = unit.place;
    this.scale = unit.scale > 0 ? unit.scale : 1;
    this.hpMax = LongUtil.getLong64(unit.hpmax);
    this.hp = Object.hasOwn(unit, 'hp') ? LongUtil.getLong64(unit.hp) : this.hpMax;
    this.energy = unit.energy;
    this.runSpeed = unit.speed;

    const clothes = ServiceCenter.cfgService.userContainer.getUserClothesDefine(unit.armourSkin)?.cfgData;
    this.avatarId = clothes?.res ?? this.getCfgDefine()?.cfgData.avatarId ?? PLAIN_FIGURE;
    this.wear(unit);
  }

  get isAttacker(): boolean {
    return this.camp === BattleCamp.Attacker;
  }

  getAvatarType(): AvatarType {
    return this.isAttacker ? AvatarType.BattleAtt : AvatarType.BattleDef;
  }

  getCfgDefine(): HeroDefine | PetDefine | undefined {
    const { materialContainer } = ServiceCenter.cfgService;
    return this.unit.itemType === MaterialType.Pet
      ? materialContainer.getPetInfoById(this.cid)
      : materialContainer.getHeroDefine(this.cid);
  }
}
