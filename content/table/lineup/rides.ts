import { Quality } from '@/core/const/items';
import { FIRST_EQUIP_GRADE, type RideKind } from '@/services/mount/RideRules';
import { range } from '../amounts';
import type { Weights } from '../equipment/pieces';

/** Growth per strengthen level, which is also the share of each property in a piece. */
type Part = [name: string, weights: Weights];

export const MOUNT_PARTS: Part[] = [
  ['鞍具', { hpmax: 17.77, def: 2.8 }],
  ['皮鞭', { att: 7.29, def: 1.23 }],
  ['蹬具', { hpmax: 21.81, def: 1.57 }],
  ['缰绳', { hpmax: 14.27, att: 3.93 }],
];

export const WING_PARTS = ['翼骨', '翎羽', '翼环', '翼坠'].map(
  (name, index): Part => [name, MOUNT_PARTS[index][1]],
);

/** The grades of the mount and the wings: the experience that fills each, 0 at the top, and what one upgrade adds. */
export const GRADES = [
  [60, 1],
  [180, 2],
  [350, 3],
  [710, 5],
  [1770, 10],
  [4010, 20],
  [9160, 30],
  [15460, 40],
  [20610, 40],
  [27480, 50],
  [34350, 50],
  [0, 50],
].map(([max, streng]) => ({ max, streng }));

export const PIECE_GRADES = range(FIRST_EQUIP_GRADE, GRADES.length);

/** The forms in which a piece comes, and how many lots each has in a pouch. */
export const PIECE_FORMS = [
  [Quality.Green, 0, 6],
  [Quality.Blue, 0, 5],
  [Quality.Purple, 0, 4],
  [Quality.Orange, 1, 3],
  [Quality.Orange, 2, 2],
  [Quality.Orange, 3, 1],
  [Quality.Red, 1, 1],
  [Quality.Red, 2, 1],
  [Quality.Red, 3, 1],
].map(([qual, star, lots]) => ({ form: { qual, star }, lots }));

/** A box gives the pouch of a chosen grade, and that a piece by chance. */
export const rideBox = (ride: RideKind) => (ride === 'mount' ? 130310000 : 130310100);
export const ridePouch = (ride: RideKind, grade: number) => rideBox(ride) + grade;
