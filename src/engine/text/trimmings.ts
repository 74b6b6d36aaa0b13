import { Sprite, type StrokeStyle, Texture } from 'pixi.js';

/** The rim around letters. The renderer centres it on their edge, where half of it would hide under them. */
export function rimOf(width: number, color: string): StrokeStyle | undefined {
  return width ? { color, width: width * 2, join: 'round' } : undefined;
}

/** The line under a stretch of text whose letters are centred on the height `middle`. */
export function underlineOf(
  text: { x: number; middle: number; width: number },
  size: number,
  tint: string,
): Sprite {
  const { x, middle, width } = text;
  const height = Math.max(1.5, size / 14);
  return new Sprite({
    texture: Texture.WHITE,
    x,
    y: middle + size * 0.55,
    width,
    height,
    tint,
    roundPixels: true,
  });
}
