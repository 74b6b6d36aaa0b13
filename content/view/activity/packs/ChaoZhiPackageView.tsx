/*
 * Lays out two packs for sale under a timed banner. Pack draws the sheet, heading and rewards that
 * both have in common, and the caller passes in the button, since the lower one also shows a price
 * with a currency icon.
 */
import {
  DarkButton,
  FeastBanner,
  GoldButton,
  HBox,
  Image,
  ink,
  Label,
  PAGE_WIDTH,
  Paper,
  PaperText,
  RewardGrid,
  Window,
} from '@content/kit';
import type { Children } from '@content/kit/jsx-runtime';

/**
 * The text in half completes the ids: "Upper" gives labelUpper and rewardsUpper. It is a plain
 * string, so the compiler won't notice a spelling that the script doesn't look for.
 */
const Pack = ({ half, y, children }: { half: string; y: number; children?: Children }) => (
  <Paper at={[18, y, PAGE_WIDTH, 320]}>
    <PaperText id={`label${half}`} font="Brush" fontSize={40} color={ink.accentOnPaper} centerX={0} y={20} />
    <RewardGrid id={`rewards${half}`} line="horizontal" gap={[56, 0]} middle at={[0, 82, PAGE_WIDTH, 96]} />
    {children}
  </Paper>
);

/**
 * Spread into both buttons so that they sit at the same place in their sheets.
 */
const button = { width: 240, centerX: 0, bottom: 26 };

export default (
  <Window title="超值礼包" height={1060} script="game/module/activity/packs/ChaoZhiPackageView">
    <FeastBanner
      picture="banner_chaozhi.jpg"
      height={320}
      title="今日超值"
      note={'两份好礼，各限购一次，\n过了今天就没有了！'}
      timed
      at={[18, 58]}
    />
    <Pack half="Upper" y={390}>
      <GoldButton id="btnUpper" {...button} />
    </Pack>
    <Pack half="Lower" y={720}>
      <DarkButton id="btnLower" {...button}>
        <HBox id="boxPrice" inset={[0, 0, 6, 0]} gap={4} align="center" justify="center">
          <Image id="imagePrice" size={[40, 40]} />
          <Label id="labelPrice" fontSize={26} bold color={ink.title} />
        </HBox>
      </DarkButton>
    </Pack>
  </Window>
);
