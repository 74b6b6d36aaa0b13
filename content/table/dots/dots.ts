import type { RedBallChangeType } from '@/services/redball/RedBallChangeType';
import type { RawRows } from '../defineTables';

export { RedBallChangeType as On } from '@/services/redball/RedBallChangeType';

type Row = RawRows['cfgRedBall'];

/** So many ids in a row: the seats, parts or slots of one family. */
export const run = (first: number, count: number) => Array.from({ length: count }, (_, step) => first + step);

/** Dots that are looked at on the same changes; `items` narrows the changes of the bag. */
export const dots = (ids: number | number[], events: RedBallChangeType[], items?: number[]): Row[] =>
  [ids].flat().map(id => ({ id, events, eventsParam: items }));

/** Dots that stay dark, with all below them, while a function is closed. */
export const gated = (funId: number, rows: Row[]): Row[] => rows.map(row => ({ ...row, funId }));

/** A dot that is lit by those below it. */
export const over = (id: number, children: number[], events?: RedBallChangeType[]): Row[] => [
  { id, children, events },
];

/** Ids that views may name and that nothing lights. */
export const dark = (...ids: number[]): Row[] => ids.map(id => ({ id }));
