export interface Point {
  x: number;
  y: number;
}

export interface Rect extends Point {
  width: number;
  height: number;
}

// biome-ignore lint/suspicious/noApproximativeNumericConstant: degrees are converted with this short value
const ROUGH_PI = 3.1415926;

/** Ranges, chances, angles and shapes. Angles are degrees unless a name says radians; normalised, they lie in [0, 360). */
export class MathUtil {
  static readonly BYTE_TO_M = 1 / 1048576;
  static readonly BYTE_TO_K = 1 / 1024;

  static computeAverage(list?: readonly number[] | null): number {
    if (!list?.length) return 0;
    return list.reduce((sum, value) => sum + value, 0) / list.length;
  }

  /** The whole part, cut toward zero. */
  static parseInt(value: number): number {
    return Math.trunc(value) || 0;
  }

  /** The bounds may come in either order. */
  static clamp(value: number, a: number, b: number): number {
    return Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b));
  }

  /** The bounds may come in either order. */
  static between(value: number, a: number, b: number, inclusive = false): boolean {
    if (inclusive && (value === a || value === b)) return true;
    return value > Math.min(a, b) && value < Math.max(a, b);
  }

  static compare(a: number, b: number): number {
    return a - b;
  }

  static getSide(value: number): number {
    return Math.sign(value) || 0;
  }

  static fmod(a: number, b: number): number {
    if (b === 0) return 0;
    const rest = a - Math.floor(a / b) * b;
    return a * b < 0 ? rest - b : rest;
  }

  /** In which of `count` equal sections of `total` the value lies, from 1, with its fraction. */
  static getSection(value: number, total: number, count: number): number {
    return MathUtil.clamp(value / (total / count) + 1, 1, count);
  }

  static to64From32(low: number, high: number): number {
    return high * 2 ** 32 + low;
  }

  static testFlag(value: number, flag: number): boolean {
    return (value & flag) !== 0;
  }

  static unionFlag(value: number, flag: number): number {
    return value | flag;
  }

  /** `max` is left out. */
  static randRange(min: number, max: number): number {
    return min + Math.random() * (max - min);
  }

  /** Both ends are included. */
  static randRange_Int(min: number, max: number): number {
    return Math.floor(MathUtil.randRange(min, max + 1));
  }

  static randRange_Array<T>(array: readonly T[]): T | null {
    return array.length === 0 ? null : array[MathUtil.randRange_Int(0, array.length - 1)];
  }

  static getChance(percent: number): boolean {
    return 100 * Math.random() < percent;
  }

  /** A linear congruential sequence: the same for the same seed. */
  static makeFakeRandomArr(
    seed: number,
    count = 6,
    { modulus = 65536, multiplier = 13, increment = 17 } = {},
  ): number[] {
    let value = seed;
    return Array.from({ length: count }, () => {
      value = (multiplier * value + increment) % modulus;
      return value;
    });
  }

  /** The direction from the first point to the second; with two arguments, of the vector (y, x). */
  static getRandian(x1: number, y1: number, x2?: number | null, y2 = 0): number {
    return x2 == null ? Math.atan2(x1, y1) : MathUtil.getLineRadians(x1, y1, x2, y2);
  }

  /** `getRandian` in degrees, not normalised. */
  static getAngle(x1: number, y1: number, x2?: number | null, y2 = 0): number {
    return (MathUtil.getRandian(x1, y1, x2, y2) * 180) / Math.PI;
  }

  static getLineRadians(x1: number, y1: number, x2: number, y2: number): number {
    return Math.atan2(y2 - y1, x2 - x1);
  }

  static getLineDegree(x1: number, y1: number, x2: number, y2: number): number {
    return MathUtil.toDegree(MathUtil.getLineRadians(x1, y1, x2, y2));
  }

  /** Normalised. */
  static toDegree(radians: number): number {
    return MathUtil.clampDegrees((radians * 180) / ROUGH_PI);
  }

  static toRadian(degrees: number): number {
    return (degrees * ROUGH_PI) / 180;
  }

  static clampDegrees(degrees: number): number {
    return wrap(degrees, 360);
  }

  static Cleap0_360(degrees: number): number {
    return wrap(degrees, 360);
  }

  static clampRadians(radians: number): number {
    return wrap(radians, 2 * Math.PI);
  }

  /** 1 when the angle faces right, −1 when left. */
  static getLeftOrRightFace(degrees: number): number {
    return MathUtil.between(MathUtil.clampDegrees(degrees), 90, 270) ? -1 : 1;
  }

  /** The sector of `step` degrees that holds the angle, from 1. */
  static findAngleIndex(degrees: number, step: number): number {
    return Math.floor(MathUtil.clampDegrees(degrees) / step) + 1;
  }

  /** Which of `count` faces looks along the angle, from 1, with its fraction. */
  static getFace(degrees: number, count: number): number {
    const step = 360 / count;
    const face = MathUtil.clampDegrees(degrees + step / 2) / step + 1;
    return face > count ? face - count : face;
  }

  static getAngleByFace8(face: number): number {
    return face >= 0 && face <= 8 ? 45 * (face - 1) : 0;
  }

  /** The shorter turn, scaled. */
  static getRotationEaseAmount(difference: number, factor: number): number {
    if (difference > 180) return (difference - 360) * factor;
    if (difference < -180) return (difference + 360) * factor;
    return difference * factor;
  }

  /** The point turned about a centre, relative to that centre. */
  static rotatingLoc(x: number, y: number, radians: number, centreX = 0, centreY = 0): Point {
    const [dx, dy] = [x - centreX, y - centreY];
    const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
    return { x: dx * cos - dy * sin, y: dx * sin + dy * cos };
  }

  static getSquareDistance(x1: number, y1: number, x2: number, y2: number): number {
    return (x2 - x1) ** 2 + (y2 - y1) ** 2;
  }

  static getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.sqrt(MathUtil.getSquareDistance(x1, y1, x2, y2));
  }

  static readonly sqrt_square = MathUtil.getSquareDistance;
  static readonly sqrt = MathUtil.getDistance;

  static intersectRectCircle(rect: Rect, centreX: number, centreY: number, radius: number): boolean {
    const nearestX = MathUtil.clamp(centreX, rect.x, rect.x + rect.width);
    const nearestY = MathUtil.clamp(centreY, rect.y, rect.y + rect.height);
    return MathUtil.getSquareDistance(centreX, centreY, nearestX, nearestY) <= radius ** 2;
  }

  static intersectCircle(x1: number, y1: number, r1: number, x2: number, y2: number, r2: number): boolean {
    return MathUtil.getSquareDistance(x1, y1, x2, y2) <= (r1 + r2) ** 2;
  }

  /** Edges that only touch don't count. */
  static intersectRect(a: Rect, b: Rect): boolean {
    const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
    const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
    return width > 0 && height > 0;
  }

  /** The line through two points as a function: mode 0 gives y for x, mode 1 gives x for y. */
  static getLineFunc(p1: Point, p2: Point, mode: 0 | 1 = 0): (value: number) => number {
    const [given, wanted] = mode === 0 ? (['x', 'y'] as const) : (['y', 'x'] as const);
    if (p1[given] === p2[given]) throw new Error(`no single ${wanted} belongs to a ${given} of this line`);
    const slope = (p2[wanted] - p1[wanted]) / (p2[given] - p1[given]);
    const intercept = p1[wanted] - slope * p1[given];
    return value => slope * value + intercept;
  }
}

function wrap(angle: number, turn: number): number {
  const rest = angle % turn;
  return rest < 0 ? (rest + turn) % turn : Math.abs(rest);
}
