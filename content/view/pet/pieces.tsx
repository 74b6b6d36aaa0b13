/*
 * Holds the building blocks shared by the pet popups: a framed head, a list to pick from and a
 * training window. Each takes the props of the box or popup it wraps and spreads them after its
 * own defaults, so a caller can replace a size or title without touching this code. The ids inside
 * are fixed, and scripts attached to these popups depend on them.
 */
import {
  Box,
  CostLine,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  Paper,
  PaperText,
  Popup,
  type PropsOf,
  piece,
  RimText,
  Text,
  VirtualList,
} from '@content/kit';

/**
 * Taken from Popup itself, so a new popup prop is accepted here at once. Picker and TrainingPopup
 * pull out their own props first and pass on the rest; item, empty and caption therefore never
 * reach Popup.
 */
type PopupProps = PropsOf<typeof Popup>;

/** A pet's head, "imageIcon", in "imageFrame". */
export const PetFace = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={[96, 96]} {...box}>
    <Image skin={piece('frame-0')} inset={0} />
    <Image id="imageIcon" inset={5} />
    <Image id="imageFrame" inset={0} />
    {children}
  </Box>
);

/** A column of rows, "candidates", from which one is picked. */
export const Picker = ({ item, empty, ...popup }: { item: string; empty: string } & PopupProps) => (
  <Popup size={[620, 800]} {...popup}>
    <VirtualList
      id="candidates"
      item={item}
      cell={[580, 124]}
      select="none"
      inset={[60, 20, 104, 20]}
      empty={empty}
    />
    <DarkButton id="btnBack" caption="返 回" centerX={0} bottom={22} />
  </Popup>
);

/** The window of root bone, and that of comprehension. */
export const TrainingPopup = ({ caption, ...popup }: { caption: string } & PopupProps) => (
  <Popup title="宠物培养" size={[600, 520]} {...popup}>
    <HBox left={0} right={0} y={66} height={48} gap={10} align="center" justify="center">
      <Text text={caption} fontSize={26} />
      <Text id="labelValue" bold fontSize={34} color={ink.heading} />
    </HBox>
    <Paper at={[24, 126, 552, 266]}>
      <ItemIcon id="itemIcon" showCount={false} centerX={0} y={20} nameRoom={40} nameSize={22} />
      <CostLine id="costLine" centerX={0} y={146} />
      <PaperText
        id="labelAbout"
        fontSize={20}
        color={ink.quietOnPaper}
        at={[30, 194]}
        width={492}
        align="center"
        leading={6}
        wrap
      />
    </Paper>
    <GoldButton id="btnUse" plate="l" caption="使用" centerX={0} bottom={24} />
    <RimText
      id="labelSources"
      text="获取途径"
      stroke={0}
      color={ink.goodOnLacquer}
      underline
      at={[450, 424, 120, 56]}
      align="center"
      valign="middle"
    />
  </Popup>
);
