/*
 * Builds the vein and xinfa pages on one common frame, `LinePage`, which has the stage, the
 * property rows, the step button and the sheet for a finished line. Each page passes its own
 * script, picture, red id and words, and puts its art on the stage as children. The vein page
 * turns a table of points into pixels, then draws links and dots from the same list, so both stay
 * on the figure. Scripts find these nodes by ids, many of them repeated.
 */
import {
  Box,
  CostPill,
  Glass,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  Lacquer,
  PAGE_WIDTH,
  Page,
  Power,
  PropertyRows,
  type PropsOf,
  piece,
  RedDot,
  RimText,
  RuleButton,
  Script,
  SkillIcon,
  Stage,
  Text,
} from '@content/kit';
import { FigurePart } from '@content/prefab/common/figurePart';
import { Effect } from '@content/prefab/equip/pieces';
import { range } from '@content/table/amounts';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { STEPS_A_GRADE } from '@/services/meridian/meridianRules';
import { VEIN_FIGURE_SIZE, VEIN_POINTS, VEIN_STAGE } from './veinPlaces';

/**
 * Whatever is not named here, such as `script`, passes on to the Page.
 */
interface LinePageProps extends PropsOf<typeof Box> {
  picture: string;
  /**
   * Differs because of the art: 394 on the xinfa page keeps the power above the band of stars at
   * 456.
   */
  powerY: number;
  /**
   * For the dot on the step button, not for the tab.
   */
  redId: number;
  /** Said at the top of the line. */
  topWords: string;
  /** Above the button, in place of the price. */
  advance?: string;
}

/** All that a `GeneralVeinBase` binds; the children lie on the stage. */
const LinePage = ({ picture, powerY, redId, topWords, advance, children, ...page }: LinePageProps) => (
  <Page {...page}>
    <Stage picture={picture} height={VEIN_STAGE.height}>
      <Lacquer at={[16, 16, 60, 224]}>
        <Text id="labelLine" fontSize={28} bold color={ink.title} leading={2} centered />
      </Lacquer>
      <Image id="imageGrade" right={20} y={18} />
      {children}
      <Power left={0} right={0} y={powerY} />
    </Stage>
    <Text id="labelHeading" fontSize={22} bold color={ink.heading} centerX={0} y={528} />
    <PropertyRows id="values" y={564} />
    <Box id="boxStep" at={[0, 744, PAGE_WIDTH, 148]}>
      <Box id="boxCost" size={[320, 40]} centerX={0}>
        <CostPill id="cost" />
      </Box>
      {advance !== undefined && (
        <Text id="labelAdvance" text={advance} color={ink.goodOnLacquer} centerX={0} y={6} />
      )}
      <GoldButton id="btnStep" plate="l" centerX={0} y={50}>
        <RedDot redId={redId} right={4} top={-6} />
      </GoldButton>
    </Box>
    <Box id="boxTop" at={[0, 740, PAGE_WIDTH, 156]}>
      <Image skin="atlas/general/tb_manjie.png" centerX={0} />
      <Text text={topWords} color={ink.heading} centerX={0} bottom={0} />
    </Box>
    <RuleButton ruleId={LocationIds.General.GeneralMeridiansView} at={[78, 840]} />
  </Page>
);

/**
 * Table values are shares of the figure's size, measured from its foot on the centre line: [0, 0]
 * becomes [PAGE_WIDTH / 2, VEIN_STAGE.foot]. The figure is scaled by the same VEIN_FIGURE_SIZE, so
 * a new size moves the points with it. `as const` keeps each result a pair instead of a plain
 * array of numbers.
 */
const POINTS = VEIN_POINTS.map(
  ([x, y]) =>
    [
      Math.round(PAGE_WIDTH / 2 + x * VEIN_FIGURE_SIZE),
      Math.round(VEIN_STAGE.foot + y * VEIN_FIGURE_SIZE),
    ] as const,
);

/**
 * Draws the line from the point before `to` up to `to`. It must be at least 1 and less than the
 * number of points; with 0 there is no point before it, and taking the pair apart would throw.
 */
function Link({ to }: { to: number }) {
  const [[x, y], [endX, endY]] = [POINTS[to - 1], POINTS[to]];
  const length = Math.round(Math.hypot(endX - x, endY - y));
  // Converts radians to degrees. From [100, 100] to [130, 140] the length is 50 and the angle 53;
  // since y grows downwards, that slopes down to the right.
  const angle = Math.round((Math.atan2(endY - y, endX - x) * 180) / Math.PI);
  // Anchored at the middle of its left end, so the bar turns about the starting point. The lit bar
  // lies inside and takes on the same length and angle.
  return (
    <Box fill={`${ink.onLacquer}66`} at={[x, y, length, 6]} anchor={[0, 0.5]} angle={angle}>
      <Box id="litLinks" fill={ink.heading} inset={0} />
    </Box>
  );
}

/**
 * Links come before points so that the dots cover the ends of the lines. A point is a box without
 * size, and both its pictures are shifted by -28 to lie exactly on each other. The marker gets no
 * place here.
 */
export const veinPage = (
  <LinePage
    script="game/module/general/equip/jingmai/GeneralVeinScript"
    picture="bg_jingmai.jpg"
    powerY={464}
    redId={100425}
    advance="本阶穴位已全部打通，可以进阶"
    topWords="周身经脉已尽数贯通"
  >
    <FigurePart
      id="boxModel"
      group={LoadGroup.AvataModelShow}
      at={[PAGE_WIDTH / 2, VEIN_STAGE.foot]}
      scale={VEIN_FIGURE_SIZE}
    />
    {range(1, STEPS_A_GRADE - 1).map(to => (
      <Link to={to} />
    ))}
    {POINTS.map(at => (
      <Box id="points" at={at} size={[0, 0]}>
        <Image skin="atlas/general/tb_xuewei0.png" at={[-28, -28]} />
        <Image id="litPoints" skin="atlas/general/tb_xuewei1.png" at={[-28, -28]} />
        <Effect id="flashes" file="tupo" scale={0.6} />
      </Box>
    ))}
    <Box id="marker" size={[0, 0]} scale={0.6}>
      <Script
        of="framework/avatar/MovieClipScript"
        skin="dragonbone/common/yuanxing.sk"
        group={LoadGroup.CommonEffect}
        loop
      />
    </Box>
  </LinePage>
);

/**
 * Both arrows share the id `btnTurn`, so their order, left before right, is what tells them apart
 * in a list.
 */
const Turn = ({ side, x, redId }: { side: string; x: number; redId: number }) => (
  <IconButton id="btnTurn" size={[72, 100]} at={[x, 280]}>
    <Glass size={[52, 76]} centered />
    <Image id="imageTurn" skin={piece(`arrow-${side}`)} centered />
    <RedDot redId={redId} right={0} top={2} />
  </IconButton>
);

/**
 * Passes no `advance`, so `labelAdvance` is not created here and code shared with the vein page
 * must cope without it. The stars follow STEPS_A_GRADE. The clip in `boxArt` is given an action
 * but no skin, unlike the marker on the vein page.
 */
export const xinfaPage = (
  <LinePage
    script="game/module/general/equip/jingmai/GeneralXinFaScript"
    picture="bg_xinfa.jpg"
    powerY={394}
    redId={100309}
    topWords="这门心法已臻大成"
  >
    <Box id="boxArt" at={[PAGE_WIDTH / 2, 214]} size={[0, 0]}>
      <Script of="framework/avatar/MovieClipScript" action="xinfa" loop />
    </Box>
    <Image skin={piece('band-tip')} size={[420, 48]} centerX={0} y={456}>
      <HBox inset={0} gap={2} align="center" justify="center">
        {range(1, STEPS_A_GRADE).map(() => (
          <Image id="stars" skin="atlas/common/tb_star1.png" size={[30, 30]} />
        ))}
      </HBox>
    </Image>
    <Turn side="left" x={46} redId={100606} />
    <Turn side="right" x={PAGE_WIDTH - 46} redId={100605} />
    <SkillIcon id="btnSkill" at={[548, 380, 88, 88]}>
      <RimText id="labelSkillLevel" fontSize={18} right={6} bottom={4} />
      <RimText id="labelSkillName" fontSize={20} centerX={0} bottom={-30} />
      <RedDot redId={100308} />
    </SkillIcon>
    <Effect id="effectRise" file="jihuo" />
  </LinePage>
);
