import { HeroServiceEvents } from '@/core/events/HeroServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [{ source: 'heroService', event: HeroServiceEvents.HeroMaterialUpdate, kind: Kind.HeroChanged }],
});
