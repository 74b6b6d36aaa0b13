import {
  Box,
  HBox,
  ink,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  Portrait,
  type PropsOf,
  RewardGrid,
  Script,
} from '@content/kit';

type BoxProps = PropsOf<typeof Box>;

export const QUALITY_ROW = [PAGE_WIDTH, 132] as const;
export const CAR_ROW = [PAGE_WIDTH, 176] as const;
export const LOG_ROW = [600, 150] as const;

export const escortScript = (name: string) => `game/module/escort/${name}Script`;
export const escortPicture = (name: string) => `atlas/zongmen/${name}.png`;

/** The wheels of a car that a script puts there, with `clip = node(MovieClipScript)`. */
export const Car = (box: BoxProps) => (
  <Box id="clip" size={[0, 0]} {...box}>
    <Script of="framework/avatar/MovieClipScript" loop />
  </Box>
);

/** The three goods of a load, without their names. */
export const Load = ({ cell = 84, ...grid }: PropsOf<typeof RewardGrid>) => (
  <RewardGrid
    id="rewards"
    line="horizontal"
    cell={cell}
    gap={[10, 0]}
    showName={false}
    size={[3 * cell + 24, cell]}
    {...grid}
  />
);

/** On paper: a car's owner and name. Its children hold the `Load`. */
export const CarFace = ({ children, ...box }: BoxProps) => (
  <Box id="face" script={escortScript('sub/EscortCarFace')} {...box}>
    <Portrait id="imageHead" at={[18, 14]} />
    <PaperText id="labelCar" bold at={[12, 130, 124, 32]} align="center" />
    <PaperText id="labelName" fontSize={26} bold at={[150, 18, 190, 38]} valign="middle" shrink />
    <HBox right={24} y={20} height={34} gap={4} align="center">
      <PaperNote text="战力：" fontSize={22} />
      <PaperText id="labelPower" bold color={ink.accentOnPaper} />
    </HBox>
    {children}
  </Box>
);
