import { defineTables } from '../defineTables';

const RANK_LENGTH = 5;

/** Five places on a slant, from the first one on. */
const rank = (firstId: number, x: number, y: number, way: 1 | -1) =>
  Array.from({ length: RANK_LENGTH }, (_, step) => ({
    id: firstId + step,
    pos: { x: x + 98 * step * way, y: y - 45 * step * way },
  }));

/** Measured from the middle of the screen. */
export default defineTables({
  cfgBattlePos: [
    ...rank(1, -88, 290, 1),
    ...rank(6, 5, 332, 1),
    ...rank(11, 173, -120, -1),
    ...rank(16, 77, -170, -1),
    // Where effects land that strike a whole camp: the attackers', the defenders'.
    { id: 101, pos: { x: 129.5, y: 135 } },
    { id: 102, pos: { x: -80.5, y: -97 } },
    // Where one stands to strike a whole camp: an attacker, a defender.
    { id: 103, pos: { x: 7, y: -14 } },
    { id: 104, pos: { x: 78, y: 184 } },
  ],
});
