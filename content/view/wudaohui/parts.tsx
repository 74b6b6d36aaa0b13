/** What several of the tournament's pages and windows are made of. */
import {
  Box,
  Countdown,
  DarkButton,
  footOf,
  Glass,
  HBox,
  IconButton,
  Image,
  ItemIcon,
  ink,
  Nested,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  Popup,
  Portrait,
  type PropsOf,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  Row,
  Script,
  SkillIcon,
  Stage,
  Text,
  TopBanner,
} from '@content/kit';
import PlayerShow from '@content/prefab/common/CommonPlayerShowPrefab';
import { CHAMPION_HEIGHT } from './places';

/**
 * Buff and FlowerPrize spread these over their own defaults, so whatever the caller passes wins,
 * be it place, size or script. Throne takes only `prize` and `children` from its props.
 */
type BoxProps = PropsOf<typeof Box>;

/** Below the tabs of the tournament's page. */
export const SUB_PAGE_HEIGHT = 948;

/**
 * 'sub/WudaohuiBuffScript' becomes 'game/module/wudaohui/sub/WudaohuiBuffScript'. The name is a
 * plain string, so the compiler does not notice a misspelt one.
 */
export const scriptOf = (name: string) => `game/module/wudaohui/${name}`;

/** A caption and its value; `id` names the value. */
export const Figure = ({ id, caption, children, ...row }: { caption: string } & PropsOf<typeof HBox>) => (
  <HBox height={44} gap={4} align="center" {...row}>
    <Text text={caption} color={ink.quietOnLacquer} />
    <Text id={id} fontSize={26} bold color={ink.heading} />
    {children}
  </HBox>
);

/** The level of a popularity's buff; a tap explains it. */
export const Buff = (box: BoxProps) => (
  <SkillIcon id="buff" size={[68, 68]} script={scriptOf('sub/WudaohuiBuffScript')} {...box}>
    <RimText id="labelLevel" fontSize={18} centerX={0} bottom={2} />
  </SkillIcon>
);

/** A reward for flowers, which a tap claims while it glows. */
export const FlowerPrize = (box: BoxProps) => (
  <Box id="prize" size={[84, 84]} script={scriptOf('sub/WudaohuiFlowerPrizeScript')} {...box}>
    <Image id="imageGlow" skin={piece('fx-glow')} inset={-40} touch="none" />
    <ItemIcon id="item" size={[84, 84]} showName={false} tooltip={false} touch="none" />
    <RedDot id="imageReady" />
  </Box>
);

/**
 * It takes no props: its parent decides the height on which it is centred, and it keeps 22 from
 * the parent's right edge.
 */
export const ReplayButton = () => (
  <IconButton id="btnReplay" skin="atlas/jjc/tb_playback.png" size={[64, 66]} right={22} centerY={0} />
);

/** The champion on his stage, and under it a reward. */
export const Throne = ({ prize, children }: { prize: string } & BoxProps) => (
  <>
    <Stage
      id="throne"
      picture="bg_wdh1.jpg"
      height={CHAMPION_HEIGHT}
      script={scriptOf('sub/WudaohuiThroneScript')}
    >
      <Image id="imageVacant" skin="atlas/jjc/pic_vacant.png" centerX={0} y={footOf(CHAMPION_HEIGHT) - 270} />
      <Nested of={PlayerShow} id="playerShow" at={[PAGE_WIDTH / 2, footOf(CHAMPION_HEIGHT)]} />
      <Image skin="atlas/jjc/wz_guanjun.png" centerX={0} y={30} />
      <RimText id="labelKing" fontSize={34} stroke={3} color={ink.title} centerX={0} y={570} />
      {children}
    </Stage>
    <Glass at={[0, CHAMPION_HEIGHT + 12, PAGE_WIDTH, 252]}>
      <Text text={prize} fontSize={28} bold color={ink.heading} centerX={0} y={26} />
      <RewardGrid id="rewards" onLacquer line="horizontal" middle at={[28, 84, 600, 124]} />
    </Glass>
  </>
);

/**
 * The parts of a slot stand at fixed heights inside this, the lowest being the server's name at
 * 174, so a smaller value needs those moved too.
 */
const SLOT_HEIGHT = 216;
/**
 * Kept between neighbours in a row and between rows alike.
 */
const SLOT_GAP = 8;
/**
 * Fewer slots than this share the whole width and grow wider; more begin a new row.
 */
const SLOTS_A_ROW = 4;
/**
 * Keeps a label 8 from both edges of its slot. The text for an empty slot at 154 lies between the
 * name at 144 and the server at 174, so the two states must not show together.
 */
const LINE = { left: 8, right: 8, align: 'center', shrink: true } as const;

/** A place to fill with a player: a stranger's shadow, or his head and names. */
const ForecastSlot = ({ number, ...row }: { number: number } & PropsOf<typeof Row>) => (
  <Row id="slots" height={SLOT_HEIGHT} {...row}>
    <Script of={scriptOf('sub/WudaohuiForecastSlotScript')} />
    <Portrait id="imageHead" centerX={0} y={16} />
    <Image skin={`atlas/jjc/tb_wd_num${number}.png`} centerX={-54} y={8} />
    <IconButton id="btnOperate" size={[48, 48]} centerX={48} y={106} />
    <PaperText id="labelEmpty" text="尚未选择" fontSize={22} color={ink.quietOnPaper} y={154} {...LINE} />
    <PaperText id="labelName" fontSize={22} bold y={144} {...LINE} />
    <PaperNote id="labelServer" fontSize={18} y={174} {...LINE} />
  </Row>
);

/**
 * The banner's height, from which the place of the first row of slots and the height of the window
 * are also reckoned.
 */
const FORECAST_HEAD = 220;

interface ForecastProps {
  title: string;
  /**
   * The short name, without the module's folder: it goes through `scriptOf`.
   */
  script: string;
  /**
   * Spread last over the banner's defaults, so it can bring its own size or colour along with the
   * text.
   */
  question: PropsOf<typeof RimText>;
  promise: string;
  /**
   * Slots are numbered from 1, and each number picks a picture such as tb_wd_num1.png, so there
   * must be a picture for every slot.
   */
  slots: number;
}

/** The window of a forecast, with so many slots. */
export function ForecastWindow({ title, script, question, promise, slots }: ForecastProps) {
  // A row begun counts as a whole one: 4 slots make one row, 5 and 8 both make two.
  const rows = Math.ceil(slots / SLOTS_A_ROW);
  // From the left edge of one slot to that of the next. One gap is added to the width because the
  // last slot in a row needs none behind it: four slots of `step - SLOT_GAP` and three gaps fill
  // PAGE_WIDTH exactly.
  const step = (PAGE_WIDTH + SLOT_GAP) / Math.min(slots, SLOTS_A_ROW);
  // The top of the first row: 58 + 220 + 12 = 290. With 8 slots the window is 290 + 2 * 224 + 104
  // = 842 high, the last 104 being room for the close button.
  const foot = 58 + FORECAST_HEAD + 12;
  return (
    <Popup title={title} size={[692, foot + rows * (SLOT_HEIGHT + SLOT_GAP) + 104]} script={scriptOf(script)}>
      <TopBanner picture="bg_jjc_rank.jpg" height={FORECAST_HEAD} x={18} y={58}>
        <RimText fontSize={28} color={ink.title} at={[26, 20]} leading={4} wrap {...question} />
        <HBox at={[26, 98]} height={68} gap={6} align="center">
          <RimText text={promise} />
          <ItemIcon id="prize" size={[68, 68]} showName={false} />
        </HBox>
        <Box at={[20, 174, 260, 36]}>
          <Image skin={piece('pill')} inset={0} />
          <Countdown id="deadline" fontSize={20} stroke={0} centered />
        </Box>
      </TopBanner>
      {Array.from({ length: slots }, (_, index) => (
        <ForecastSlot
          number={index + 1}
          x={18 + (index % SLOTS_A_ROW) * step}
          y={foot + Math.floor(index / SLOTS_A_ROW) * (SLOT_HEIGHT + SLOT_GAP)}
          width={step - SLOT_GAP}
        />
      ))}
      <DarkButton id="btnBack" caption="关闭" centerX={0} bottom={24} />
    </Popup>
  );
}
