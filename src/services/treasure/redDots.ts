import { TreasureEventNames } from '@/core/events/TreasureEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'treasureService', event: TreasureEventNames.LongGongNotice, kind: Kind.TreasureInfoChange },
  ],
});
