/** Sent on `BattleListService`. */
export const BattleListServiceEvents = {
  EventListSelectedChange: 'BattleListServiceEvents.EventListSelectedChange',
  BattleListInfoChangedEvent: 'BattleListServiceEvents.BattleListInfoChangedEvent',
  EventBattleEquipPutOn: 'BattleListServiceEvents.EventBattleEquipPutOn',
  EventBattleHeroPutOn: 'BattleListServiceEvents.EventBattleHeroPutOn',
  EventBattleSeatVein: 'BattleListServiceEvents.EventBattleSeatVein',
  XinfaSkillLevelEvent: 'BattleListServiceEvents.XinfaSkillLevelEvent',
  GenerJingmaiTypeChangedEvent: 'BattleListServiceEvents.GenerJingmaiTypeChangedEvent',
  GenerXinfaIdxChangedEvent: 'BattleListServiceEvents.GenerXinfaIdxChangedEvent',
  GenerLingxiaoNotActive: 'BattleListServiceEvents.GenerLingxiaoNotActive',
  GeneralLeiMingNotActive: 'BattleListServiceEvents.GeneralLeiMingNotActive',
  SeatMedicineUpdate: 'BattleListServiceEvents.SeatMedicineUpdate',
} as const;
