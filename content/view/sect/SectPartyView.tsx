/*
 * Lays out the banquet window: a banner with the day's progress bar and its chests, three dishes
 * to eat, and a log of guests. The tree is static; the texts without words here and the chest
 * pictures are left to the scripts named on the window, the dishes and the chests. A dish number
 * picks the id, the picture and the script's `dishId` together, so the three stay in step whatever
 * the order on screen.
 */
import {
  Box,
  CostLine,
  GoldButton,
  Image,
  ink,
  PAGE_WIDTH,
  Paper,
  ProgressBar,
  piece,
  RimText,
  Script,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';
import { Line, LOG_ROW, QuietLine, sectPicture, sectScript } from './pieces';

/** From the cheapest to the dearest. */
const DISHES = [1, 3, 2];
/**
 * Keys are the ids of the value labels and values are the captions beside them. The order of the
 * entries is the order of the rows, 34 apart: 198, 232 and 266.
 */
const GAINS = { labelWealth: '宗门资金', labelDevote: '门贡', labelScore: '宴会值' };

/**
 * Caption and value share a row, the caption from the left and the number aligned to the right
 * edge at 190. The third row ends at 298, just above the cost at 306, so a fourth gain would run
 * into it.
 */
const Dish = ({ dishId, x }: { dishId: number; x: number }) => (
  <Paper id={`dish${dishId}`} at={[x, 350, 212, 440]}>
    <Script of={sectScript('sub/SectPartyItemScript')} dishId={dishId} />
    <Line id="labelName" fontSize={28} bold align="center" at={[10, 16, 192, 40]} />
    <Image skin={sectPicture(`pic_pantao${dishId}`)} size={[140, 130]} centerX={0} y={58} />
    {Object.entries(GAINS).map(([id, caption], index) => [
      <QuietLine text={caption} at={[22, 198 + 34 * index, 96, 32]} />,
      <Line
        id={id}
        fontSize={22}
        bold
        color={ink.goodOnPaper}
        align="right"
        at={[114, 198 + 34 * index, 76, 32]}
      />,
    ])}
    <CostLine id="cost" at={[6, 306, 200, 40]} />
    <GoldButton id="btnEat" caption="食用" centerX={0} bottom={16} />
  </Paper>
);

/**
 * Dishes are 212 wide and 222 apart, so they start at 18, 240 and 462 with 10 between them. The
 * three chests share one id and get no position here; nothing in this tree but their order tells
 * them apart.
 */
export default (
  <Window title="蟠桃会" script={sectScript('SectPartyScript')}>
    <TopBanner at={[18, 58]} picture="bg_pantaoyan.png" height={280} title="瑶池盛宴" note="" foot>
      <RimText id="labelProgress" color={ink.heading} at={[28, 122]} />
      <Box at={[24, 168, 608, 104]}>
        <ProgressBar id="bar" width={570} y={50} />
        {[0, 1, 2].map(() => (
          <Box id="boxes" size={[72, 104]} script={sectScript('sub/SectChestScript')}>
            <Image id="imageGlow" skin={piece('fx-glow')} at={[-30, -26, 132, 132]} touch="none" />
            <Image id="imageChest" at={[0, 4, 72, 72]} />
            <RimText id="labelNeed" centerX={0} bottom={0} />
          </Box>
        ))}
      </Box>
    </TopBanner>
    {DISHES.map((dishId, index) => (
      <Dish dishId={dishId} x={18 + 222 * index} />
    ))}
    <Paper at={[18, 802, PAGE_WIDTH, 354]}>
      <VirtualList
        id="logs"
        item="prefab/sect/SectPartyLogItem"
        cell={LOG_ROW}
        gap={[0, 0]}
        select="none"
        inset={16}
        empty="今日还没有人赴宴"
        onPaper
      />
    </Paper>
  </Window>
);
