import type { msgTeamdungeon } from '@/generated/messages';
import { eventName } from '../../GameEvent';

/** Sent on `TeamdungeonService`. */
export const TeamdungeonEvents = {
  TeamdungeonChange: 'TeamdungeonEvents.TeamdungeonChange',
  TeamdungeonQuerry: 'TeamdungeonEvents.TeamdungeonQuerry',
  TeamdungeonBattle: eventName<msgTeamdungeon.SCTeamdungeonBattlePush>('TeamdungeonEvents.TeamdungeonBattle'),
  TeamdungeonKicked: 'TeamdungeonEvents.TeamdungeonKiceked',
} as const;
