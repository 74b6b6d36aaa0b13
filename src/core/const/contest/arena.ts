/** The function that opens the arena. */
export const ARENA_FUNCTION = 7000011;

/** The NPC of the main city who opens it. */
export const ARENA_TRAINER = 107;

/** The ground of its duels. */
export const ARENA_MAP = 24001;

/** Only those up to this rank may challenge the first. */
export const FIRST_RANK_CHALLENGERS = 10;

/** The first of the ladder and five more stand on the arena's page. */
export const ARENA_SLOTS = 6;

export enum ArenaReward {
  Win = 19000001,
  Loss = 19000002,
}

export enum ArenaMail {
  Rank = 700001000,
}
