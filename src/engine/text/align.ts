export type Align = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'middle' | 'bottom';

/** The share of the free room that lies before what is aligned. */
export const SHARE = {
  left: 0,
  center: 0.5,
  right: 1,
  top: 0,
  middle: 0.5,
  bottom: 1,
  start: 0,
  end: 1,
} as const;
