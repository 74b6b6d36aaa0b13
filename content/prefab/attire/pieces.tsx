import { Box, CostLine, HBox, Image, ink, PAGE_WIDTH, type PropsOf, piece, Row, Text } from '@content/kit';

type BoxProps = PropsOf<typeof Box>;

export const LOOK_CELL = [146, 164] as const;
export const TITLE_CELL = [300, 72] as const;

export const Selection = () => (
  <Image id="imageSelect" skin={piece('frame-select')} inset={-6} touch="none" visible={false} />
);

export const WornMark = (image: PropsOf<typeof Image>) => (
  <Image id="imageWorn" skin="atlas/zhuangban/tb_cdz.png" {...image} />
);

/** A dot that its cell or button lights by itself. */
export const OwnDot = (image: PropsOf<typeof Image>) => (
  <Image
    id="imageRed"
    skin="atlas/common/tb_reddot.png"
    size={[28, 28]}
    right={-4}
    top={-4}
    visible={false}
    {...image}
  />
);

/** A card in the row of looks or suits. */
export const CardCell = ({ children, ...box }: BoxProps) => (
  <Box size={LOOK_CELL} {...box}>
    <Row inset={0} />
    {children}
    <Selection />
    <OwnDot />
  </Box>
);

/** The item that activates something, and a link to its source; a script binds it with `node(ActivationCostScript)`. */
export const ActivationCost = ({ width = PAGE_WIDTH, ...box }: BoxProps) => (
  <Box size={[width, 44]} script="game/module/attire/ActivationCostScript" {...box}>
    <Image skin={piece('pill')} inset={[2, 0, 2, 0]} />
    <CostLine id="activationCount" withOwned onLacquer width={150} x={6} y={2} />
    <HBox id="boxSource" inset={[0, 20, 0, 150]} align="center" justify="end" touch="catch">
      <Text text="来源：" fontSize={20} color={ink.quietOnLacquer} />
      <Text id="labelSource" fontSize={20} color={ink.goodOnLacquer} underline />
    </HBox>
  </Box>
);

/** The two prices of a look's next level, "costs". */
export const EitherCost = (box: BoxProps) => (
  <Box size={[480, 44]} {...box}>
    <Image skin={piece('pill')} inset={[2, 0, 2, 0]} />
    <Text text="消耗" fontSize={22} color={ink.quietOnLacquer} x={24} centerY={0} />
    <CostLine id="costs" withOwned onLacquer width={170} at={[76, 2]} />
    <Text text="或" fontSize={22} color={ink.heading} x={254} centerY={0} />
    <CostLine id="costs" withOwned onLacquer width={180} at={[284, 2]} />
  </Box>
);
