import { AvatarPart, AvatarType, MountLookType } from '@/core/const/adventure/map';
import { ResPath } from '@/core/const/ResPath';
import { AvatarAction, AvatarDirectionUtil, Facing } from '@/core/util/AvatarDirectionUtil';

/** How the name of each part's template files begins. */
const FILE_STEMS: Record<AvatarPart, string> = {
  [AvatarPart.Body]: 'avatar/avatar_',
  [AvatarPart.Wind]: 'wing/wing_',
  [AvatarPart.MountHead]: 'mount/mount_head_',
  [AvatarPart.MountBody]: 'mount/mount_body_',
  [AvatarPart.Sprite]: 'avatar/avatar_',
  [AvatarPart.Weapon]: 'weapon/weapon_',
};

/** What one avatar shows; from that follow its template file and the movie within. */
export class AvatarInfo {
  static createMapDefault(): AvatarInfo {
    const info = new AvatarInfo();
    info.updateActionType(AvatarAction.Stand);
    info.setDirection(Facing.DownRight);
    return info;
  }

  static createBattleDefault(): AvatarInfo {
    const info = new AvatarInfo();
    info.updateAvatarType(AvatarType.BattleAtt);
    info.updateActionType(AvatarAction.Stand);
    return info;
  }

  /** With "thrust", a file that has "catt_thrust" plays that in place of "catt". */
  manner: string | undefined;

  #avatarId = 0;
  #actionType: AvatarAction | undefined;
  #direction: Facing | undefined;
  #avatarType = AvatarType.Map;
  #avatarPart = AvatarPart.Body;
  #mountLookType = MountLookType.None;
  #loop = true;
  #speedScale = 1;

  get avatarId(): number {
    return this.#avatarId;
  }
  get actionType(): AvatarAction | undefined {
    return this.#actionType;
  }
  get direction(): Facing | undefined {
    return this.#direction;
  }
  get avatarType(): AvatarType {
    return this.#avatarType;
  }
  get avatarPart(): AvatarPart {
    return this.#avatarPart;
  }
  get isLoop(): boolean {
    return this.#loop;
  }
  get speedScale(): number {
    return this.#speedScale;
  }

  /** The horizontal scale: two of the four facings are mirror images. */
  get flip(): number {
    return this.#direction === undefined ? 1 : AvatarDirectionUtil.getFlipModulus(this.#direction);
  }

  /** Answers whether anything changed, as do the four that follow. */
  updateAvatarId(id: number): boolean {
    const changed = id !== this.#avatarId;
    this.#avatarId = id;
    return changed;
  }

  updateAvatarType(type: AvatarType): boolean {
    const changed = type !== this.#avatarType;
    this.#avatarType = type;
    return changed;
  }

  updateActionType(action: AvatarAction): boolean {
    const changed = action !== this.#actionType;
    this.#actionType = action;
    return changed;
  }

  updateLoop(loop: boolean): boolean {
    const changed = loop !== this.#loop;
    this.#loop = loop;
    return changed;
  }

  updateDirection(facing: Facing | undefined): boolean {
    return facing !== this.#direction && this.setDirection(facing);
  }

  setDirection(facing: Facing | undefined): boolean {
    if (facing === undefined) {
      console.log('方向设置错误:', facing);
      return false;
    }
    this.#direction = facing;
    return true;
  }

  updateAvatarPart(part: AvatarPart): void {
    this.#avatarPart = part;
  }

  updateMountLookType(look: MountLookType): void {
    this.#mountLookType = look;
  }

  /** A rate of 0 is ignored. */
  updateSpeedScale(rate: number): void {
    if (rate !== 0) this.#speedScale = rate;
  }

  /** Part, loop and rate don't count. */
  equalTo(other: AvatarInfo | undefined): boolean {
    return (
      other !== undefined &&
      other.avatarId === this.#avatarId &&
      other.actionType === this.#actionType &&
      other.direction === this.#direction &&
      other.avatarType === this.#avatarType
    );
  }

  /** Picks the body that is drawn riding. */
  get mountResSuffix(): string {
    return this.#mountLookType === MountLookType.None ? '' : 'mount_';
  }

  /** Standing has files of its own, one seen from behind and one from the front. */
  get actionSuffix(): string {
    return this.#actionType === AvatarAction.Stand ? `stand_${this.#side}` : '';
  }

  get avatarRes(): string {
    const pose = this.#pose;
    const path = this.#pathOf(pose);
    // Wings have no walking file.
    if (!pose && this.#avatarPart === AvatarPart.Wind) console.error(path, this.#actionType);
    return path;
  }

  /** The file that a fighter loads ahead of its first attack; empty where there is none. */
  getBattlePreRes(): string {
    const part = this.#avatarPart;
    if (this.#isOnMap) return part === AvatarPart.Body || part === AvatarPart.Wind ? '' : this.avatarRes;
    return part === AvatarPart.Body || part === AvatarPart.Weapon ? this.#pathOf(this.#side) : this.avatarRes;
  }

  get avatarMovieNamed(): string {
    const action = this.#actionType ?? AvatarAction.Stand;
    const fileTellsFacing = action === AvatarAction.Stand && this.#avatarPart !== AvatarPart.Sprite;
    if (!this.#isOnMap || fileTellsFacing) return AvatarDirectionUtil.getBattleAvatarMovieName(action);
    return AvatarDirectionUtil.getMapAvatarMovieName(action, this.#direction ?? Facing.DownRight);
  }

  get #isOnMap(): boolean {
    return this.#avatarType === AvatarType.Map;
  }

  /** Attackers turn their backs to the viewer, and so does whoever faces up a map. */
  get #side(): 'atk_' | 'def_' {
    const fromBehind = this.#isOnMap ? facesUp(this.#direction) : this.#avatarType === AvatarType.BattleAtt;
    return fromBehind ? 'atk_' : 'def_';
  }

  get #pose(): string {
    const part = this.#avatarPart;
    if (part === AvatarPart.Sprite) return '';
    if (this.#isOnMap) return this.actionSuffix;
    if (part === AvatarPart.MountBody || part === AvatarPart.MountHead) return `stand_${this.#side}`;
    return this.actionSuffix || this.#side;
  }

  #pathOf(pose: string): string {
    const riding = this.#avatarPart === AvatarPart.Body ? this.mountResSuffix : '';
    return `${ResPath.DragonboneBase}${FILE_STEMS[this.#avatarPart]}${riding}${pose}${this.#avatarId}.sk`;
  }
}

export function facesUp(facing: Facing | undefined): boolean {
  return facing === Facing.UpRight || facing === Facing.UpLeft;
}

/** One part of a map figure, standing and facing down until it is told otherwise. */
export function mapAvatarInfo(part: AvatarPart, id: number, mountLook = MountLookType.None): AvatarInfo {
  const info = AvatarInfo.createMapDefault();
  info.updateAvatarId(id);
  info.updateAvatarPart(part);
  info.updateMountLookType(mountLook);
  return info;
}
