import { HEROES } from '@content/art/figure/cast';
import { HeroKind } from '@/config/rows/hero';

export interface Form {
  qual: number;
  star: number;
}

/** The man's, then the woman's. */
export const LEAD_IDS = [1100000, 1100001];

/** Seven digits: 1, the kind, the quality, the family in three digits, the star. */
export function heroId(kind: HeroKind, family: number, { qual, star }: Form): number {
  return 1000000 + kind * 100000 + qual * 10000 + family * 10 + star;
}

export const fragmentId = (family: number) => 120500000 + family;

/** The quality in which each family of partners, from family 1 on, is first met. */
const FIRST_QUALITIES = [
  2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 4, 4, 5, 5, 5, 5, 2, 2, 2, 3, 3, 3, 4, 4, 4, 5, 5, 5, 5,
];

/** The partners as they are first met; `look` numbers their figure and head. */
export const PARTNERS = HEROES.map(({ id: look, name }, index) => {
  const family = index + 1;
  const qual = FIRST_QUALITIES[index];
  return { id: heroId(HeroKind.Partner, family, { qual, star: 0 }), family, name, qual, look };
});
