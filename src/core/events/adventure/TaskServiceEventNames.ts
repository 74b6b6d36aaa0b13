/** Sent on `TaskService`. */
export const TaskServiceEventNames = {
  TargetTaskChange: 'TaskServiceEventNames.TargetTaskChange',
  OfferTaskChange: 'TaskServiceEventNames.OfferTaskChange',
  FunctionOpenTipsViewVisibleChange: 'TaskServiceEventNames.FunctionOpenTipsViewVisibleChange',
} as const;
