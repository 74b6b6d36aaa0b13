/** The rectangle that a drawing fills. */
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/**
 * Inside out on purpose: the first point added replaces all four sides, and a union with it gives
 * back the other box.
 */
export const emptyBox = (): Box => ({ left: 1e9, top: 1e9, right: -1e9, bottom: -1e9 });

export const isEmpty = (box: Box) => box.right < box.left;

export const overlap = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

export const union = (one: Box, other: Box): Box => ({
  left: Math.min(one.left, other.left),
  top: Math.min(one.top, other.top),
  right: Math.max(one.right, other.right),
  bottom: Math.max(one.bottom, other.bottom),
});

/** Widens the box by what the path covers, with so much room for its outline. Paths use M, L, C, Q, A and Z. */
export function cover(path: string, box: Box, room: number): void {
  // A minus sign starts a new number, so "5-3" gives 5 and -3, and a small value such as 1e-7
  // stays whole.
  const tokens = path.match(/[A-Za-z]|-?\d*\.?\d+(?:e-?\d+)?/g)!;
  let [i, command, x, y] = [0, '', 0, 0];
  const add = (px: number, py: number) => {
    box.left = Math.min(box.left, px - room);
    box.top = Math.min(box.top, py - room);
    box.right = Math.max(box.right, px + room);
    box.bottom = Math.max(box.bottom, py + room);
  };
  const number = () => Number(tokens[i++]);
  const numbers = (count: number) => Array.from({ length: count }, number);
  while (i < tokens.length) {
    // Numbers begin with a digit, a dot or a minus, which all sort before 'A'. Without a new
    // letter the last command goes on, so "L1 2 3 4" is two lines.
    if (tokens[i]! >= 'A') command = tokens[i++]!;
    if (command === 'Z') continue;
    if (command === 'A') {
      const [rx, ry, , , , endX, endY] = numbers(7) as [
        number,
        number,
        number,
        number,
        number,
        number,
        number,
      ];
      // Takes the middle between both ends as the centre, which is exact for the half turns that
      // ellipse() writes: from 5 to 15 with radius 5 the centre is 10, and the box spans 5 to 15.
      const [middleX, middleY] = [(x + endX) / 2, (y + endY) / 2];
      add(middleX - rx, middleY - ry);
      add(middleX + rx, middleY + ry);
      [x, y] = [endX, endY];
    } else if (command === 'C') {
      const [ax, ay, bx, by, endX, endY] = numbers(6) as [number, number, number, number, number, number];
      // Nine places on the curve itself, both ends included; the handles may lie well outside it
      // and would make the box too large.
      for (let step = 0; step <= 8; step++) {
        const [u, t] = [1 - step / 8, step / 8];
        const at = (from: number, a: number, b: number, to: number) =>
          u * u * u * from + 3 * u * u * t * a + 3 * u * t * t * b + t * t * t * to;
        add(at(x, ax, bx, endX), at(y, ay, by, endY));
      }
      [x, y] = [endX, endY];
    } else if (command === 'Q') {
      const [ax, ay, endX, endY] = numbers(4) as [number, number, number, number];
      // The curve half-way along: from 0 to 0 with its handle at 10 it reaches 5, not 10.
      add((x + 2 * ax + endX) / 4, (y + 2 * ay + endY) / 4);
      add(endX, endY);
      [x, y] = [endX, endY];
    } else {
      [x, y] = [number(), number()];
      add(x, y);
    }
  }
}
