/*
 * Declares when the god weapon dots light, leaving the tests themselves to the service. The first
 * family judges each weapon as a whole, by its skills or its own upgrade; the other checks follow
 * the weapon on the shown tab, so their answers shift when the tab changes.
 */
import { GodWeaponEventNames } from '@/core/events/lineup/GodWeaponEventNames';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { SKILL_PLACES } from './rules';

const weapons = () => ServiceCenter.godWeaponService;
/**
 * Tabs count from 0 and weapon ids from 1: tab 2 shows weapon 3, and no tab yet means weapon 1.
 */
const shown = () => (weapons().getTabSelect() ?? 0) + 1;

declareRedDots({
  checks: {
    ...family(
      100291,
      [1, 2, 3],
      (_, id) =>
        SKILL_PLACES.some(place => weapons().checkSkillItem(id, place)) || weapons().checkUpgradeBtnRed(id),
    ),
    ...family(100294, SKILL_PLACES, (_, place) => weapons().checkSkillItem(shown(), place)),
    100298: () => weapons().checkUpgradeBtnRed(shown()),
  },
  changes: [
    {
      source: 'godWeaponService',
      event: GodWeaponEventNames.WeaponTabSelectChange,
      kind: Kind.GodWeaponTabChange,
    },
  ],
});
