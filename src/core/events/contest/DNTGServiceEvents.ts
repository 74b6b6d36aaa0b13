import { eventName } from '../../GameEvent';
import type { NpcClick } from '../adventure/MapEventNames';

/** Sent on `DNTGService`. */
export const DNTGServiceEvents = {
  DaNaoTianGongNpcClick: eventName<NpcClick>('DNTGServiceEvents.DaNaoTianGongNpcClick'),
  ChangedTianGongInfoEvent: eventName<{ isSwitch: boolean; isAdd: boolean }>(
    'DNTGServiceEvents.ChangedTianGongInfoEvent',
  ),
  ChangedMonsterRefreshTime: 'DNTGServiceEvents.ChangedMonsterRefreshTime',
  NoticyTiangongResultEvent: 'DNTGServiceEvents.NoticyTiangongResultEvent',
  TingongScoreChangeEvent: 'DNTGServiceEvents.TingongScoreChangeEvent',
} as const;
