/** Sent on `TeamdungeonService`. */
export const TeamdungeonEvents = {
  TeamdungeonChange: 'TeamdungeonEvents.TeamdungeonChange',
  TeamdungeonQuerry: 'TeamdungeonEvents.TeamdungeonQuerry',
  TeamdungeonQuit: 'TeamdungeonEvents.TeamdungeonQuit',
  TeamdungeonBattle: 'TeamdungeonEvents.TeamdungeonBattle',
  TeamdungeonPassId: 'TeamdungeonEvents.TeamdungeonPassId',
  TeamdungeonKicked: 'TeamdungeonEvents.TeamdungeonKiceked',
} as const;
