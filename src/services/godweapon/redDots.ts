import { GodWeaponEventNames } from '@/core/events/GodWeaponEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'godWeaponService',
      event: GodWeaponEventNames.WeaponTabSelectChange,
      kind: Kind.GodWeaponTabChange,
    },
  ],
});
