/*
 * Ties red dots to the checks that light them and to the events that call for a new look. Most
 * dots ask whether an activity behind an entrance is red; the others have a check of their own.
 */
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

/**
 * Looks the service up at each check, not while this module loads.
 */
const activities = () => ServiceCenter.activityService;

/** The dots that are lit while some activity behind an entrance is red. */
const ENTRANCE_OF_DOT = {
  300401: 70105,
  300600: 70107,
  300800: 70200,
  300900: 70101,
  310001: 70126,
  310002: 70127,
  310003: 70109,
  310004: 70129,
  310005: 70130,
  310006: 70132,
  310007: 70133,
  310008: 70134,
  640000: 70120,
  650000: 70122,
  660000: 70123,
  680000: 70124,
  680001: 70124,
  680200: 70125,
  690000: 70128,
};

/**
 * Two dots may share an entrance: 680000 and 680001 both ask about 70124, so they light together.
 */
const entranceChecks = Object.entries(ENTRANCE_OF_DOT).map(([dot, entrance]) => [
  dot,
  () => activities().checkActivityRedStateByActEnterId(entrance),
]);

declareRedDots({
  checks: {
    ...Object.fromEntries(entranceChecks),
    300700: () => activities().checkAct12Red(),
    // The rule for ActType44 asks the same question, so both dots agree.
    690200: () => activities().activityAct44Login(),
    700106: () => activities().checkDNTGAndMonsterRed(),
  },
  changes: [
    {
      source: 'activityService',
      event: ActivityServiceEvents.ActivityInfoChangeEvent,
      kind: Kind.ActivityChange,
    },
    {
      source: 'activityService',
      event: ActivityServiceEvents.ActivityInfoRefreshEvent,
      kind: Kind.ActivityChange,
    },
    { source: 'activityService', event: ActivityServiceEvents.SoaringPsxk, kind: Kind.SoaringPsxkClick },
    { source: 'activityService', event: ActivityServiceEvents.Activity44Click, kind: Kind.Act44Click },
  ],
});
