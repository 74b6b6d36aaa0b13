/*
 * Declares check 100002, true once the chapter is passed and the player's level suffices for the
 * next, and ties `UpdateChapter` to `MainCopyChange`.
 */
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 100002: () => ServiceCenter.mainCopyService.isNewChapterOpen() },
  changes: [{ source: 'mainCopyService', event: MainCopyEvents.UpdateChapter, kind: Kind.MainCopyChange }],
});
