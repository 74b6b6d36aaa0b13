import type { Properties } from '@/config/rows/properties';
import { pillProperties } from '@/services/pill/pills';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';

/** Pill id to the number that the pets have taken. */
export const petPills = roleState('petPills', (): Record<number, number> => ({}));

/** What those give to whichever pet is deployed. */
export function petPillProperties(role: Role): Properties {
  return pillProperties(role.tables, petPills(role));
}
