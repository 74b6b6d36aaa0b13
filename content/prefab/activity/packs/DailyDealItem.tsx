/*
 * Lays out a daily deal row: an offer row with a badge and two lines of worth.
 */
import { Box, HBox, ink, OfferRow, PaperNote, PaperText, Text } from '@content/kit';

/**
 * Both lines use the id labelCounts, so their order decides which number is diamonds and which is
 * the gift's worth.
 */
const Worth = ({ caption, unit, y }: { caption: string; unit: string; y: number }) => (
  <HBox at={[286, y]} height={32} gap={3} align="center">
    <PaperNote text={caption} />
    <PaperText id="labelCounts" bold color={ink.accentOnPaper} />
    <PaperNote text={unit} />
  </HBox>
);

/**
 * The first-purchase badge and labelPeriod have the same rectangle.
 */
export default (
  <OfferRow script="game/module/activity/packs/DailyDealItem">
    <Box id="imageFirst" fill="#C8342A" at={[146, 19, 100, 28]}>
      <Text text="首购翻倍" fontSize={20} bold centered />
    </Box>
    <PaperNote id="labelPeriod" at={[146, 19, 100, 28]} valign="middle" />
    <Box id="boxWorth" inset={0} touch="none">
      <Worth caption="立得" unit="钻石" y={64} />
      <Worth caption="赠礼值" unit="元宝" y={98} />
    </Box>
  </OfferRow>
);
