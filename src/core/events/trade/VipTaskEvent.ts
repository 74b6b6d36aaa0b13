/** Sent on `VipTaskService`. */
export const VipTaskEvent = {
  VipTaskChange: 'VipTaskEvent.VipTaskChange',
  VipTaskClaim: 'VipTaskEvent.VipTaskClaim',
  VipLvChange: 'VipTaskEvent.VipLvChange',
} as const;
