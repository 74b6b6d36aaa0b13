/** A cell of 64 pixels: column and row. */
export interface Cell {
  x: number;
  y: number;
}

export const cellSize = 64;

export const centreOf = ({ x, y }: Cell) => [(x + 0.5) * cellSize, (y + 0.5) * cellSize] as const;

const cells = (...pairs: [x: number, y: number][]): Cell[] => pairs.map(([x, y]) => ({ x, y }));

/** Resource ids of the drawn maps. */
export const mapRes = {
  city: 10000,
  bamboo: 1,
  peach: 2,
  snow: 3,
  desert: 4,
  marsh: 5,
  seaPalace: 6,
  heaven: 7,
  maple: 8,
} as const;

/** The same for the grounds of the copies, which are fields too. */
export const copyRes = {
  quarry: 101,
  dreamland: 102,
  coralPalace: 103,
  kelpPalace: 104,
  kingsPalace: 105,
  pilgrimsWay: 106,
} as const;

export const towerRes = { skyTerrace: 221, starTerrace: 231 } as const;
/** And for the fields of the bosses. */
export const bossRes = { scorchedVale: 711, underworld: 712, skyTerrace: 713, stormTerrace: 714 } as const;

export const islandRes = {
  goldenShore: 241,
  greenIslet: 242,
  sunsetReef: 243,
  iceCliff: 244,
  northernDeep: 245,
} as const;
/** And for those of the timed events. */
export const eventRes = { peachGarden: 841, jadeCourt: 842, cityGate: 831, sectAltar: 719 } as const;

/** Free cells of the main city, all reachable from each other. */
export const cityPlaces = {
  spawn: { x: 24, y: 24 },
  npcs: {
    summon: { x: 21, y: 22 },
    copies: { x: 27, y: 22 },
    sect: { x: 21, y: 27 },
    towers: { x: 10, y: 17 },
    arena: { x: 37, y: 16 },
    events: { x: 27, y: 27 },
    island: { x: 16, y: 32 },
    market: { x: 38, y: 23 },
  },
  /** Where scenery that moves looks well. */
  scenery: cells([8, 17], [39, 14], [24, 42], [15, 20], [33, 20], [6, 33], [35, 36]),
  /** Where creatures to capture appear. */
  captures: cells([12, 24], [19, 33], [30, 34], [42, 24], [24, 32], [9, 20], [40, 14], [36, 34]),
  /** Where other players stand and stroll, the nearest to the square first. */
  strolls: cells(
    [22, 25],
    [26, 24],
    [25, 28],
    [23, 30],
    [19, 24],
    [29, 25],
    [24, 34],
    [15, 24],
    [34, 24],
    [40, 25],
    [24, 41],
    [17, 33],
    [9, 23],
    [32, 33],
    [41, 15],
    [12, 33],
  ),
};

/** Every field has these clearings, joined by trails. */
export const fieldPlaces = {
  /** The middle of the great clearing: a whole phone screen of open ground, for battles and bosses. */
  centre: { x: 20, y: 21 },
  spawn: { x: 20, y: 25 },
  /** The small clearings in the order of a round walk. */
  round: cells([20, 34], [9, 30], [8, 16], [20, 10], [32, 16], [31, 30]),
  /** Free cells around the middle, for monsters, guards and exits. */
  posts: cells([20, 17], [17, 19], [23, 19], [17, 23], [23, 23], [18, 16], [22, 16], [16, 21], [24, 21]),
};

/** From here the foes of an event are seen below the screen's panels. */
export const AMONG_THE_POSTS: Cell = { x: 22, y: 21 };
