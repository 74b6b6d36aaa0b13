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
} from '@content/kit';
import PlayerShow from '@content/prefab/common/CommonPlayerShowPrefab';
import { CHAMPION_HEIGHT } from './places';

type BoxProps = PropsOf<typeof Box>;

/** Below the tabs of the tournament's page. */
export const SUB_PAGE_HEIGHT = 948;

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

const SLOT_HEIGHT = 78;

interface ForecastProps {
  title: string;
  script: string;
  question: string;
  promise: string;
  slots: number;
}

/** The window of a forecast, with so many slots. */
export const ForecastWindow = ({ title, script, question, promise, slots }: ForecastProps) => (
  <Popup title={title} size={[620, 380 + slots * SLOT_HEIGHT]} script={scriptOf(script)}>
    <Text text={question} fontSize={26} bold centerX={0} y={68} />
    <HBox left={0} right={0} y={116} height={84} gap={8} align="center" justify="center">
      <Text text={promise} color={ink.heading} />
      <ItemIcon id="prize" size={[84, 84]} showName={false} />
    </HBox>
    {Array.from({ length: slots }, (_, index) => (
      <Row id="slots" at={[24, 216 + index * SLOT_HEIGHT, 572, SLOT_HEIGHT - 2]}>
        <Script of={scriptOf('sub/WudaohuiForecastSlotScript')} />
        <Image skin={`atlas/jjc/tb_wd_num${index + 1}.png`} x={24} centerY={-2} />
        <PaperText id="labelEmpty" text="尚未选择" color={ink.quietOnPaper} x={90} centerY={-2} />
        <PaperText id="labelName" fontSize={26} bold x={90} centerY={-2} />
        <PaperNote id="labelServer" right={96} centerY={-2} />
        <IconButton id="btnOperate" size={[52, 52]} right={22} centerY={-2} />
      </Row>
    ))}
    <Countdown id="deadline" centerX={0} bottom={116} />
    <DarkButton id="btnBack" caption="关闭" centerX={0} bottom={28} />
  </Popup>
);
