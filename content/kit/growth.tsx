import { Script } from './element';
import { Box, HBox, Image, type PropsOf } from './elements';
import { Glass, Paper } from './frames';
import { SkillIcon } from './heroes';
import { CostLine } from './items';
import { ink, PAGE_WIDTH, piece } from './look';
import { PaperText, RimText } from './texts';
import { CheckBox, ProgressBar, RedDot } from './widgets';

type BoxProps = PropsOf<typeof Box>;

const LINE = 48;
const MARGIN = 12;

/** A label as high as its line, which shrinks what is too long. */
const Cell = ({ x, width, ...label }: { x: number; width: number } & PropsOf<typeof PaperText>) => (
  <PaperText at={[x, 0, width, LINE]} valign="middle" shrink {...label} />
);

function PropertyLine({ width, next, ...box }: { width: number; next: boolean } & BoxProps) {
  const [keyEnd, nowEnd, nextStart, nextEnd] = [0.29, 0.52, 0.63, 0.81].map(share => share * width);
  return (
    <Box id="lines" size={[width, LINE]} script="game/module/kit/PropertyLineScript" {...box}>
      <Image id="imageSign" at={[12, 8, 32, 32]} />
      <Cell id="labelKey" x={54} width={(next ? keyEnd : width * 0.56) - 54} color={ink.quietOnPaper} />
      {next ? (
        <Cell id="labelNow" x={keyEnd} width={nowEnd - keyEnd} align="center" bold />
      ) : (
        <Cell id="labelNow" x={width * 0.56} width={width * 0.44 - 16} align="right" bold />
      )}
      <Box id="boxNext" inset={0} active={next}>
        <Image skin={piece('arrow-next')} x={(nowEnd + nextStart) / 2 - 25} centerY={0} />
        <Cell id="labelNext" x={nextStart} width={nextEnd - nextStart} align="center" bold />
        <Image id="imageTrend" at={[nextEnd + 4, 12, 20, 24]} />
        <Cell id="labelGain" x={nextEnd + 28} width={width - nextEnd - 30} fontSize={22} />
      </Box>
    </Box>
  );
}

interface PropertyRowsProps extends BoxProps {
  /** Lines in each column; the sheet is 48 high for each, and 24. */
  rows?: number;
  columns?: number;
  /** False shows only what there is now. */
  next?: boolean;
}

/** A sheet of properties, now and after the next step; a script binds it with `node(PropertyRowsScript)`. */
export function PropertyRows(props: PropertyRowsProps) {
  const { rows = 3, columns = 1, next = columns === 1, width = PAGE_WIDTH, children, ...box } = props;
  const each = (width - 2 * MARGIN) / columns;
  const topOf = (row: number) => MARGIN + row * LINE;
  return (
    <Box width={width} height={topOf(rows) + MARGIN} {...box}>
      <Script of="game/module/kit/PropertyRowsScript" />
      <Paper inset={0} />
      {Array.from({ length: Math.ceil(rows / 2) }, (_, half) => (
        <Image skin={piece('stripe')} at={[MARGIN, topOf(2 * half), each * columns, LINE]} />
      ))}
      {Array.from({ length: rows * columns }, (_, index) => (
        <PropertyLine
          width={each}
          next={next}
          at={[MARGIN + (index % columns) * each, topOf(Math.floor(index / columns))]}
        />
      ))}
      {children}
    </Box>
  );
}

/** What a step costs, above the great button; `id` names the `CostLine`. */
export const CostPill = ({ id, withOwned, ...box }: { withOwned?: boolean } & BoxProps) => (
  <Box size={[320, 40]} {...box}>
    <Image skin={piece('pill')} inset={0} />
    <CostLine id={id} withOwned={withOwned} onLacquer inset={0} />
  </Box>
);

const AUTO_BUY_WIDTH = 184;

/** Has ingots pay for missing goods, with the price over the tick or behind it; a script binds it with `node(AutoBuyScript)`. */
export const AutoBuy = ({ inLine, ...box }: { inLine?: boolean } & BoxProps) => (
  <Box size={[AUTO_BUY_WIDTH, 80]} script="game/module/kit/AutoBuyScript" {...box}>
    <HBox
      at={inLine ? [AUTO_BUY_WIDTH, 41] : [0, 0]}
      size={[AUTO_BUY_WIDTH, 30]}
      justify={inLine ? 'start' : 'center'}
      gap={8}
      align="center"
    >
      <RimText id="labelMost" text="最多" fontSize={20} stroke={0} color={ink.onLacquer} />
      {(
        [
          ['Ingots', 2],
          ['Diamonds', 3],
        ] as const
      ).map(([currency, picture]) => (
        <HBox id={`box${currency}`} height={30} gap={2} align="center">
          <Image skin={`atlas/main/tb_huobi${picture}.png`} size={[28, 28]} />
          <RimText id={`label${currency}`} fontSize={22} stroke={0} color={ink.heading} />
        </HBox>
      ))}
    </HBox>
    <CheckBox id="checkAutoBuy" caption="元宝自动购买" y={32} />
  </Box>
);

/** The six skills that grades unlock; a script binds them with `skills = nodes(GradeSkillScript)`. */
export const GradeSkills = (glass: PropsOf<typeof Glass>) => (
  <Glass size={[PAGE_WIDTH, 112]} {...glass}>
    {Array.from({ length: 6 }, (_, index) => (
      <SkillIcon
        id="skills"
        size={[88, 88]}
        at={[19 + index * 106, 12]}
        script="game/module/kit/GradeSkillScript"
      >
        <Box id="boxLocked" inset={5} fill="#0B171CA6">
          <Image skin={piece('lock')} centerX={0} y={12} />
        </Box>
        <RimText id="labelOpen" fontSize={18} centerX={0} bottom={8} />
      </SkillIcon>
    ))}
  </Glass>
);

/** What the player has of one item; a tap tells where more is found. A script binds it with `node(PurseScript)`. */
export const Purse = ({ link, ...box }: { link?: string } & BoxProps) => (
  <Box width={200} height={44} script="game/module/kit/PurseScript" {...box}>
    <Image skin={piece('pill')} inset={[4, 0, 4, 0]} />
    <Image id="imageIcon" at={[2, 0, 44, 44]} />
    <HBox inset={[0, link ? 14 : 4, 0, 0]} justify="end" align="center">
      {link ? (
        <RimText id="labelLink" text={link} fontSize={18} stroke={0} color={ink.goodOnLacquer} underline />
      ) : (
        <Image skin={piece('btn-add')} size={[32, 32]} />
      )}
    </HBox>
    <RimText id="labelCount" stroke={0} inset={[0, link ? 92 : 40, 0, 48]} valign="middle" shrink />
  </Box>
);

const CHEST = 64;

/** A bar with up to `chests` rewards along it, for lacquer; a script binds it with `node(RewardTrackScript)`. */
export const RewardTrack = ({ chests = 5, width = 608, ...box }: { chests?: number } & BoxProps) => (
  <Box width={width} height={88} script="game/module/kit/RewardTrackScript" {...box}>
    <ProgressBar id="bar" width={width - CHEST / 2} y={46} />
    {Array.from({ length: chests }, () => (
      <Box id="chests" size={[CHEST, 88]} script="game/module/kit/ChestScript">
        <Image id="imageGlow" skin={piece('fx-glow')} at={[-26, -26, 116, 116]} touch="none" />
        <Image id="imageChest" size={[CHEST, 66]} />
        <RedDot id="imageRed" right={-6} top={-4} />
        <RimText id="labelNeed" fontSize={20} centerX={0} bottom={0} />
      </Box>
    ))}
  </Box>
);
