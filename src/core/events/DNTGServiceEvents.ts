/** Sent on `DNTGService`. */
export const DNTGServiceEvents = {
  DaNaoTianGongNpcClick: 'DNTGServiceEvents.DaNaoTianGongNpcClick',
  ChangedTianGongInfoEvent: 'DNTGServiceEvents.ChangedTianGongInfoEvent',
  ChangedMonsterRefreshTime: 'DNTGServiceEvents.ChangedMonsterRefreshTime',
  NoticyTiangongResultEvent: 'DNTGServiceEvents.NoticyTiangongResultEvent',
  TingongScoreChangeEvent: 'DNTGServiceEvents.TingongScoreChangeEvent',
} as const;
