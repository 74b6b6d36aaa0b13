/** Sent on `MainCopyService`. */
export const MainCopyEvents = {
  ClamRewards: 'MainCopyEvents.ClamRewards',
  GrabChange: 'MainCopyEvents.GrabChange',
  UpdateChapter: 'MainCopyEvents.UpdateChapter',
  /** Asks the story map to start its first fight. */
  FirstBatte: 'MainCopyEvents.FirstBatte',
  /** Asks the story map to fight its boss. */
  BattleBoss: 'MainCopyEvents.BattleBoss',
  /** Presses the quick button that captures a hero. */
  GrabClick: 'MainCopyEvents.GrabClick',
  /** Presses the quick button of the ghost hunt. */
  GhostClick: 'MainCopyEvents.GhostClick',
} as const;
