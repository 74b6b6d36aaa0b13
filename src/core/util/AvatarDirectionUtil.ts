import { MathUtil } from './MathUtil';

export enum AvatarAction {
  Stand,
  Move,
  Attack,
  Skill,
  Hit,
  Down,
}

export enum Facing {
  UpRight,
  DownRight,
  DownLeft,
  UpLeft,
}

/** The action names of avatar skeletons. They have a front (1) and a back (2); the other two facings are mirrored. */
export class AvatarDirectionUtil {
  static readonly actionPrefix = ['stand', 'move', 'catt', 'satt', 'hit', 'down'] as const;
  static readonly directionValues = [2, 1, 1, 2] as const;
  static readonly widthDirection = [-1, 1, -1, 1] as const;
  static readonly directionRadians = [0, -1, -2, -3, 4, 3, 2, 1].map(eighths => (eighths * Math.PI) / 4);

  /** The facing along a vector on the screen, where y grows downward. */
  static getDirection(x: number, y: number): Facing {
    const angle = MathUtil.getAngle(y, x);
    if (angle > 90) return Facing.DownLeft;
    if (angle >= 0) return Facing.DownRight;
    return angle > -90 ? Facing.UpRight : Facing.UpLeft;
  }

  static getMapAvatarMovieName(action: AvatarAction, facing: Facing): string {
    return `${AvatarDirectionUtil.actionPrefix[action]}_${AvatarDirectionUtil.directionValues[facing]}`;
  }

  static getBattleAvatarMovieName(action: AvatarAction): string {
    return AvatarDirectionUtil.actionPrefix[action];
  }

  static getAvatarEffectMovieName(facing?: Facing | null): string {
    return facing == null ? 'mc' : `mc_${AvatarDirectionUtil.directionValues[facing]}`;
  }

  static getSkillMovieName2(action: AvatarAction, x: number, y: number): string {
    return AvatarDirectionUtil.getMapAvatarMovieName(action, AvatarDirectionUtil.getDirection(x, y));
  }

  /** The horizontal scale of a facing. */
  static getFlipModulus(facing: Facing): number {
    return AvatarDirectionUtil.widthDirection[facing];
  }

  /** The angle of one of eight directions. */
  static getRadian(direction: number): number {
    return AvatarDirectionUtil.directionRadians[direction];
  }

  static reverseDirection(direction: number): number {
    return direction >= 4 ? direction - 4 : direction + 4;
  }
}
