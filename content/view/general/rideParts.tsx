import {
  Box,
  footOf,
  Image,
  ink,
  Nested,
  PAGE_WIDTH,
  type PropsOf,
  piece,
  RimText,
  Stage,
} from '@content/kit';
import Figure from '@content/prefab/rank/SystemRankShowPrefab';

/** The mount or the wings, "figure", on the pedestal. */
export const RideStage = ({ children, ...stage }: { height: number } & PropsOf<typeof Stage>) => (
  <Stage power {...stage}>
    <Nested of={Figure} id="figure" at={[PAGE_WIDTH / 2, footOf(stage.height)]} />
    {children}
  </Stage>
);

/** A hanging board with a skin's name, "labelSkinName", one character under the other. */
export const NameBoard = (box: PropsOf<typeof Box>) => (
  <Box size={[64, 180]} {...box}>
    <Image skin={piece('panel-glass')} inset={0} />
    <RimText id="labelSkinName" fontSize={30} color={ink.heading} leading={4} align="center" centered />
  </Box>
);
