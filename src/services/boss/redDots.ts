import { BossServiceEvents } from '@/core/events/BossServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'bossService',
      event: BossServiceEvents.BossActivationChangeEvent,
      kind: Kind.BossActivationChange,
    },
  ],
});
