import { ResourceId } from '../items';
export const HUNT_RULE = 1023;
export const FEAST_RULE = 1026;
export const FORTUNE_RULE = 1027;

/** By hunt: the function that must be open besides the window's own, or 0. */
export const HUNT_GATES = [0, 0, 18];
export const HUNT_FUNCTION = 12;

/** What every draw of a treasure hunt earns for its shop. */
export const HUNT_POINTS = { id: ResourceId.HuntPoints, n: 10 };

/** The deed of one draw in this treasure hunt, from 1. */
export const huntDraw = (huntId: number) => 20_600 + huntId;

/** The activity in whose tasks fortune cats are earned. */
export const OPENING_FEAST = 22101;
