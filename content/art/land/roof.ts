/*
 * Draws a curved tiled roof as SVG markup and holds the colour sets it can be painted with. A
 * caller picks a set, may fade it with hazy, and hands it to roof, which derives its measures from
 * eave, ridge and height. The shapes are joined from back to front: tiled face, tile lines, eave,
 * hips and ridge.
 */
import { gold3, mix } from '../pen/colours';
import { linear } from '../pen/paint';
import { brushLine, d, line, mirrored, path, repeat } from '../pen/svg';

/** What a house is made of. */
export const timber = {
  tileLight: '#6FB3A6',
  tile: '#2D6468',
  tileShade: '#1C4148',
  ridge: '#17363D',
  gold: gold3,
  wall: '#F0E2C2',
  wood: '#9A3F2C',
  darkWood: '#5E2620',
  beam: '#2B6F6A',
  stone: '#E4E2D0',
  stoneSide: '#A9B3A4',
  stoneShade: '#7C8C82',
};
/**
 * The sets below spread timber first, so a key added there reaches them all. Values must be
 * six-digit hex colours, since hazy sends each one through mix.
 */
export type Materials = typeof timber;

/** Gold tiles, for palaces. */
export const imperial: Materials = {
  ...timber,
  tileLight: '#F6DB8E',
  tile: '#D29A41',
  tileShade: '#8A5A20',
  ridge: '#6B4218',
  gold: '#FFF4CE',
};
/** Slate and plain wood, for the houses of townsfolk. */
export const homely: Materials = {
  ...timber,
  tileLight: '#93A9AE',
  tile: '#566E78',
  tileShade: '#34474F',
  ridge: '#27363D',
  gold: '#C9D4CF',
  wood: '#7A4B30',
  darkWood: '#4A2E22',
  beam: '#6B4430',
  wall: '#F7F0DC',
};

/** Tiles of midnight blue, for the tower that reaches the stars. */
export const midnight: Materials = { ...timber, tileLight: '#9CB4EC', tile: '#3C4C94', tileShade: '#20285A' };

/** The same materials seen through haze. */
export const hazy = (materials: Materials, haze: string, share: number) =>
  Object.fromEntries(
    Object.entries(materials).map(([name, colour]) => [name, mix(colour, haze, share)]),
  ) as Materials;

export interface Roof {
  /** Half widths at the eave and at the ridge. */
  eave: number;
  /**
   * With 0 the roof runs to a point and goes without ridge cap and gold line.
   */
  ridge: number;
  height: number;
}

/** Curved roof; the middle of its ridge is (0, 0). */
export function roof({ eave, ridge, height }: Roof, made: Materials = timber): string {
  const lift = Math.min(height * 0.28, 30);
  // Half width of the level part of the eave: eave 100 and height 60 give max(50, 28) = 50, so the
  // corners curve up over the outer 50.
  const flat = Math.max(eave / 2, eave - height * 1.2);
  const bend = ridge + (eave - ridge) * 0.22;
  const unit = Math.min(4.5, Math.max(1, height * 0.05));
  const turn = flat + (eave - flat) * 0.6;
  const hip = d`M${ridge} 0Q${bend} ${height * 0.78} ${eave} ${height - lift}`;
  // Has no M of its own: it carries on from the corner where hip ends, so the filled face and
  // eaveLine can share it.
  const edge = d`Q${turn} ${height + 1} ${flat} ${height}H${-flat}Q${-turn} ${height + 1} ${-eave} ${height - lift}`;
  const rows = Math.round(eave / (unit * 1.2 + 2.5));
  const tiles = repeat(rows - 1, i => {
    const side = ((i + 1) / rows) * 2 - 1;
    // 0 along the level part, then growing by the square towards the corner, so that tile lines
    // follow the raised eave. With eave 100 and flat 50, side 0.875 gives 0.75 ** 2 = 0.5625 of
    // the lift.
    const rise = Math.max(0, (Math.abs(side) * eave - flat) / (eave - flat)) ** 2;
    return d`M${side * ridge} 0Q${side * bend} ${height * 0.55} ${side * eave * 0.97} ${height - lift * rise}`;
  });
  const eaveLine = d`M${eave} ${height - lift}${edge}`;
  // Right half of the ridge cap; it starts at -1 to overlap its mirror image and leave no seam. A
  // ridge of unit * 4 or less has no room for it, hence the test below.
  const crest = d`M-1 ${-unit * 1.4}H${ridge - unit * 4}Q${ridge} ${-unit} ${ridge + unit * 2} ${-unit * 4}L${ridge + unit * 1.2} ${unit * 1.6}H-1Z`;
  return (
    path(
      d`${hip}${edge}Q${-bend} ${height * 0.78} ${-ridge} 0Z`,
      linear([made.tileLight, made.tile, made.tileShade]),
    ) +
    line(tiles, made.tileShade, unit * 0.7, { strokeOpacity: 0.55 }) +
    brushLine(eaveLine, made.tileShade, unit * 3.2) +
    brushLine(eaveLine, made.gold, unit * 1.1) +
    mirrored(brushLine(hip, made.ridge, unit * 2.4) + (ridge > unit * 4 ? path(crest, made.ridge) : '')) +
    (ridge > unit * 4 ? line(d`M${unit * 3 - ridge} 0H${ridge - unit * 3}`, made.gold, unit * 0.7) : '')
  );
}
