export const ARENA_HEIGHT = 920;

/** Where the six figures of the arena's page stand, the first of the ladder on top. */
export const ARENA_FEET = [
  [328, 226],
  [138, 440],
  [518, 440],
  [112, 780],
  [328, 730],
  [544, 780],
] as const;
