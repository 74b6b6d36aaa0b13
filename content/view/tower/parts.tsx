/** What the tabs of the towers have in common. */
import {
  Box,
  CheckBox,
  footOf,
  Glass,
  HBox,
  Heading,
  Image,
  ink,
  Model,
  PAGE_WIDTH,
  type PropsOf,
  piece,
  RewardGrid,
  RimText,
  Row,
  Stage,
  Text,
  VirtualList,
} from '@content/kit';

/**
 * Props a caller may hand to the shared parts. AdvisedPower, FloorCell, Strip and SweepTerms
 * spread them after their own defaults, so the caller's value wins. FloorStage takes nothing but
 * the children from them.
 */
type BoxProps = PropsOf<typeof Box>;

/**
 * The pieces below the stage have fixed places that assume this height: Rewards starts at 652,
 * which is 12 lower, and Strip at 836. A taller stage would run into them.
 */
export const STAGE_HEIGHT = 640;
/**
 * The place of the great button. Several buttons on one page may share it, with one shown at a
 * time.
 */
export const ACTION = { plate: 'l', centerX: 0, bottom: 6 } as const;
/**
 * The list panel is 168 wide with an inset of 6 on both sides, which leaves exactly 156 for a
 * cell. FloorCell takes its size from here as well, so the list and its items can't drift apart.
 */
const FLOOR_CELL = [156, 84] as const;
const INGOT = 'texture/icon/item/Icon_202.png';

/**
 * Sits at the bottom centre of its stage unless the caller moves it. The number is left to the
 * script through labelPower.
 */
export const AdvisedPower = (box: BoxProps) => (
  <Glass size={[280, 48]} centerX={0} bottom={16} {...box}>
    <HBox inset={0} gap={8} align="center" justify="center">
      <Text text="推荐战力" fontSize={22} />
      <Text id="labelPower" fontSize={26} bold color={ink.heading} />
    </HBox>
  </Glass>
);

/** The keeper of a floor on his pedestal, beside the list of all floors. */
export const FloorStage = ({ picture, item, children }: { picture: string; item: string } & BoxProps) => (
  <Stage picture={picture} height={STAGE_HEIGHT}>
    <Model at={[PAGE_WIDTH / 2, footOf(STAGE_HEIGHT)]} scale={0.86} />
    <RimText id="labelFloor" fontSize={44} stroke={4} color={ink.title} centerX={0} y={22} />
    <RimText id="labelBoss" fontSize={30} stroke={3} centerX={0} y={522} />
    <AdvisedPower />
    <Glass at={[8, 8, 168, STAGE_HEIGHT - 16]}>
      <VirtualList id="floors" item={item} cell={FLOOR_CELL} gap={[0, 6]} inset={6} />
    </Glass>
    {children}
  </Stage>
);

/**
 * The common body of a floor in the list. labelPassed and labelNext occupy the same spot, so at
 * most one may be visible. The children are drawn before imageFrame, which therefore stays on top
 * of them, and the frame takes no touch. The plates reach 3 below the cell, within the gap of 6
 * between floors.
 */
export const FloorCell = ({ children, ...box }: BoxProps) => (
  <Box size={FLOOR_CELL} {...box}>
    <Row inset={[0, 0, -3, 0]} />
    <Row id="imageSelect" state="ready" inset={[0, 0, -3, 0]}>
      <Box fill="#E8BA5A73" inset={[6, 6, 9, 6]} />
    </Row>
    <Image id="imageHead" at={[7, 13, 58, 58]} />
    <Text
      id="labelFloor"
      fontSize={21}
      bold
      color={ink.onPaper}
      at={[73, 12, 78, 30]}
      valign="middle"
      shrink
    />
    <Text id="labelPassed" text="已通关" fontSize={18} bold color={ink.goodOnPaper} at={[73, 46]} />
    <Text id="labelNext" text="可挑战" fontSize={18} bold color={ink.accentOnPaper} at={[73, 46]} />
    {children}
    <Image id="imageFrame" skin={piece('frame-select')} at={[0, 6, 72, 72]} touch="none" />
  </Box>
);

/**
 * With a title the heading is fixed and labelRewardTitle doesn't exist; without one, or with an
 * empty one, the label is there for the script. A script that writes the label must therefore
 * belong to a page that passes no title.
 */
export const Rewards = ({ title }: { title?: string }) => (
  <Box at={[0, 652, 656, 170]}>
    {title ? (
      <Heading text={title} at={[12, 0, 632, 32]} />
    ) : (
      <Text id="labelRewardTitle" fontSize={22} bold color={ink.heading} centerX={0} y={4} />
    )}
    <RewardGrid id="rewards" line="horizontal" gap={[24, 0]} middle onLacquer at={[0, 42, 656, 96]} />
  </Box>
);

/** The strip above the great button. */
export const Strip = (glass: BoxProps) => <Glass at={[0, 836, 656, 80]} {...glass} />;

/** What the next sweep costs, or why there is none. */
export const SweepTerms = (box: BoxProps) => (
  <Box height={40} centerY={0} {...box}>
    <Text id="labelSweepTip" fontSize={22} bold inset={0} align="center" valign="middle" shrink />
    <HBox id="boxCost" inset={0} gap={2} align="center" justify="center">
      <Image skin={INGOT} size={[40, 40]} />
      <Text id="labelCost" bold color={ink.heading} />
    </HBox>
  </Box>
);

/**
 * Stays hidden until something shows boxAuto. The words are in labelAuto beside the box and not in
 * its caption, so they can change apart from the tick. It sits at the lower right, next to the
 * centred great button.
 */
export const AutoChallenge = () => (
  <Box
    id="boxAuto"
    size={[180, 48]}
    right={4}
    bottom={26}
    visible={false}
    script="game/module/tower/sub/AutoChallengeScript"
  >
    <CheckBox id="checkAuto" caption="" />
    <Text id="labelAuto" fontSize={18} x={44} centerY={0} />
  </Box>
);
