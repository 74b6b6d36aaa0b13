/*
 * Ties two red dots of the sect war to the checks of its service and lists the events after which
 * they are looked at again. The sect events belong here because both checks fail for a player
 * without a sect. The start of a war is listed twice, as it sets off two kinds of change.
 */
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    // Covers the own island and the raids.
    620000: () => ServiceCenter.jzlxService.checkJZLXRedState(),
    // Covers the Lingxiao hall, by signup or running fight.
    620001: () => ServiceCenter.jzlxService.checkLXCityRedState(),
  },
  changes: [
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoIslandChange, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoMassChange, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaobossChange, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoBegin, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoEnd, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoOccupyEnd, kind: Kind.JZLXChange },
    { source: 'jzlxService', event: JZLXServiceEvents.JuezhanlingxiaoOccupyChange, kind: Kind.JZLXChange },
    {
      source: 'jzlxService',
      event: JZLXServiceEvents.JuezhanlingxiaoBegin,
      kind: Kind.FunctionOpenRecivedChange,
    },
    { source: 'sectService', event: SectServiceEvents.SectApplyChangeEvent, kind: Kind.JZLXChange },
    { source: 'sectService', event: SectServiceEvents.SectOuitEvent, kind: Kind.JZLXChange },
  ],
});
