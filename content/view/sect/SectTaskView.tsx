/*
 * Lays out the sect's task window: four task cards in a column, with the count, the rules, the
 * refresh price and the refresh button below. Each card runs its own copy of the item script,
 * while the window's script has charge of the whole.
 */
import {
  Box,
  CostPill,
  Countdown,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  ProgressBar,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  RuleButton,
  Text,
  Window,
} from '@content/kit';
import { SectRule } from '@/core/const/sect/sect';
import { sectPicture, sectScript } from './pieces';

/**
 * Later children lie over earlier ones, so the shade covers the picture and the texts come after
 * both. `boxDuration` and `boxAccepted` take the same ground right of the rewards, so showing both
 * would print one over the other. The countdown's offset of 18 puts its middle at 34 + 18 = 52,
 * which is the middle of the bar: 38 + 14.
 */
const Task = ({ y }: { y: number }) => (
  <Box id="tasks" at={[18, y, PAGE_WIDTH, 220]} script={sectScript('sub/SectTaskItemScript')}>
    <Image id="imagePicture" inset={0} />
    <Image skin={piece('shade-left')} at={[0, 0, 440, 220]} />
    <Image skin={piece('picture-frame')} inset={-1} touch="none" />
    <RimText id="labelTitle" fontSize={34} stroke={3} color={ink.title} at={[24, 16]} />
    <HBox at={[22, 66, 240, 32]}>
      {Array.from({ length: 7 }, () => (
        <Image id="stars" skin={piece('tb_star1')} size={[30, 30]} />
      ))}
    </HBox>
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={84}
      gap={[12, 0]}
      showName={false}
      at={[24, 114, 196, 84]}
    />
    <Box id="boxDuration" at={[226, 164, 160, 32]}>
      <Image skin={sectPicture('pic_clock')} size={[32, 32]} />
      <RimText id="labelDuration" x={36} centerY={0} />
    </Box>
    <Box id="boxAccepted" at={[226, 130, 184, 68]}>
      <RimText id="labelState" />
      <ProgressBar id="bar" width={184} height={28} y={38} />
      <Countdown id="countdown" fontSize={18} color={ink.onLacquer} centerX={0} centerY={18} />
    </Box>
    <GoldButton id="btnTask" caption="接取" at={[432, 144]}>
      <RedDot id="imageRed" right={0} top={-6} />
    </GoldButton>
  </Box>
);

/**
 * Cards are 220 high and 232 apart, so they start at 62, 294, 526 and 758 and the last ends at
 * 978, clear of the cost at 1014.
 */
export default (
  <Window title="宗门任务" script={sectScript('SectTaskScript')}>
    {[0, 1, 2, 3].map(slot => (
      <Task y={62 + 232 * slot} />
    ))}
    <Text id="labelCount" fontSize={22} color={ink.heading} right={30} y={1094} />
    <RuleButton ruleId={SectRule.Tasks} caption="规则说明" at={[80, 1096]} />
    <CostPill id="cost" width={240} centerX={0} y={1014} />
    <DarkButton id="btnRefresh" caption="刷新" width={240} centerX={0} y={1070} />
  </Window>
);
