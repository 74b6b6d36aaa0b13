/** Sent on `MonsterAttackService`. */
export const MonsterAttackEventNames = {
  GongChangeNpcClick: 'MonsterAttackEventNames.GongChangeNpcClick',
  NotifyGongChengEnd: 'MonsterAttackEventNames.NotifyGongChengEnd',
  NotifyGongChengNest: 'MonsterAttackEventNames.NotifyGongChengNest',
  NotifyGongChengStat: 'MonsterAttackEventNames.NotifyGongChengStat',
} as const;
