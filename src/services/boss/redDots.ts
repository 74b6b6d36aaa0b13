/*
 * Ties red dot ids to the checks of BossService and names the events after which they may have
 * changed. The service is looked up inside each check, so it need not exist when this module
 * loads.
 */
import { BossType } from '@/core/const/contest/boss';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

const { BossActivationChangeEvent, BossChange, RefeshVipBossInfo } = BossServiceEvents;

declareRedDots({
  checks: {
    500102: () => ServiceCenter.bossService.checkVipBossRed(),
    500103: () => ServiceCenter.bossService.checkWorldBossRed(),
    500104: () => ServiceCenter.bossService.checkMingyuBossRed(),
    // Includes unseen shenyu ticks, which is why the family below lists only world and mingyu.
    500105: () => ServiceCenter.bossService.checkShenyuBossRed(),
    ...family(500106, [BossType.WorldBoss, BossType.MingYuBoss], (_, kind) =>
      ServiceCenter.bossService.checkBossReviveTipsRedState(kind),
    ),
  },
  // The last two keep the dots true when a boss falls or returns.
  changes: [BossActivationChangeEvent, BossChange, RefeshVipBossInfo].map(event => ({
    source: 'bossService',
    event,
    kind: Kind.BossActivationChange,
  })),
});
