/*
 * Turns a table of heaps into product pictures. Each heap is a list of parts, drawn in turn and
 * finished with the same sparkle in the upper right corner.
 */
import { solid, sparkle } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import { type Picture, picture } from '../../picture';

export const about = 'The products of the recharge window, from one diamond to a chest of them';

/**
 * The last three values are spread straight into the drawing call, so their order must stay x, y,
 * size.
 */
type Part = [glyph: string, stuff: Stuff, x: number, y: number, size: number];

const diamond = (x: number, y: number, size: number): Part => ['cut-diamond', 'water', x, y, size];
const ingot = (x: number, y: number, size: number): Part => ['ingot', 'gold', x, y, size];

/**
 * A key becomes part of the file name. Later parts cover earlier ones: in zuanshi6 the chest comes
 * first and the three diamonds lie before it.
 */
const HEAPS: Record<string, Part[]> = {
  zuanshi1: [diamond(56, 52, 56)],
  zuanshi2: [diamond(70, 46, 54), diamond(44, 60, 58)],
  zuanshi3: [diamond(56, 34, 50), diamond(78, 66, 48), diamond(36, 66, 52)],
  zuanshi4: [['swap-bag', 'ruby', 52, 48, 84], diamond(84, 74, 42)],
  zuanshi5: [['locked-chest', 'bronze', 56, 46, 84], diamond(26, 76, 38), diamond(88, 76, 38)],
  zuanshi6: [
    ['open-treasure-chest', 'gold', 56, 48, 88],
    diamond(22, 78, 36),
    diamond(90, 78, 36),
    diamond(56, 76, 42),
  ],
  yuanbao: [ingot(56, 34, 54), ingot(80, 66, 54), ingot(34, 66, 58)],
};

export const pictures: Picture[] = Object.entries(HEAPS).map(([name, parts]) =>
  picture(
    `atlas/chongzhi/tb_${name}.png`,
    [112, 100],
    () =>
      parts.map(([glyph, stuff, ...place]) => solid({ glyph, stuff }, ...place)).join('') +
      sparkle(94, 16, 9),
  ),
);
