import { MainCopyEvents } from '@/core/events/MainCopyEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [{ source: 'mainCopyService', event: MainCopyEvents.UpdateChapter, kind: Kind.MainCopyChange }],
});
