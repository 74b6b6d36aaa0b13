/** Where the slots of the turntables lie, for their descriptions and for the pictures under them. */
type Point = [x: number, y: number];

export const SLOT = 96;

export const WHEEL = { x: 328, y: 296, radius: 188, height: 592 };

/** The middles of eight slots, clockwise from the top. */
export const WHEEL_SLOTS = Array.from({ length: 8 }, (_, index): Point => {
  const turn = (index * Math.PI) / 4;
  return [
    Math.round(WHEEL.x + WHEEL.radius * Math.sin(turn)),
    Math.round(WHEEL.y - WHEEL.radius * Math.cos(turn)),
  ];
});

/** The board of fourteen, at the foot of its stage. */
export const BOARD = { x: 14, width: 628, height: 516, bottom: 14 };

const STEP = 116;
const [COLUMNS, ROWS] = ['01234444321000', '00000123333321'];

/** The middles of its slots, clockwise from the upper left. */
export const boardSlots = (stageHeight: number) =>
  [...COLUMNS].map(
    (column, index): Point => [
      BOARD.x + BOARD.width / 2 + STEP * (Number(column) - 2),
      stageHeight - BOARD.bottom - BOARD.height / 2 + STEP * (Number(ROWS[index]) - 1.5),
    ],
  );

export const CARNIVAL_STAGE = 800;
export const FEAST_STAGE = 730;
