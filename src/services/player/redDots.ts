/*
 * Ties the player's dots to `playerService`: what lights them, and which of its events queue them
 * for another look.
 */
import { PlayerServiceEvent, type PropertyChange } from '@/core/events/PlayerServiceEvent';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

const source = 'playerService';

// The checks reach for the service only when they run, so loading this module needs no service
// yet.
declareRedDots({
  checks: {
    100203: () => ServiceCenter.playerService.checkTianfuRed(),
    102230: () => ServiceCenter.playerService.checkZhuanShengRed(),
    102231: () => ServiceCenter.playerService.checkExpRefineRed(),
    // Compared with `false` itself: without a `zhizun` record the value is undefined and the dot
    // stays off.
    210001: () => ServiceCenter.playerService.userInfo.zhizun?.claimed === false,
    210002: () => ServiceCenter.playerService.isForeverCanRecieve(),
    210003: () => ServiceCenter.playerService.checkSystemOpenRed(),
  },
  changes: [
    { source, event: PlayerServiceEvent.PropertyChange, kind: Kind.PropertyChange },
    {
      source,
      event: PlayerServiceEvent.PropertyChange,
      kind: Kind.UserLevelChange,
      // A change of `level` raises both kinds, any other key just the first.
      when: ({ key }: PropertyChange) => key === 'level',
    },
    { source, event: PlayerServiceEvent.SystemOpenRecived, kind: Kind.FunctionOpenRecivedChange },
  ],
});
