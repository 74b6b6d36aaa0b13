import { scenes, stage } from '@/engine';
import type { Point } from './MathUtil';

/** The screen in design pixels: the size of the scene that is open. */
export class ScreenUtil {
  static getSize(): { width: number; height: number } {
    const { width, height } = scenes.all.at(-1) ?? stage;
    return { width, height };
  }

  static getCenterPos(): Point {
    const { width, height } = ScreenUtil.getSize();
    return { x: width / 2, y: height / 2 };
  }
}
