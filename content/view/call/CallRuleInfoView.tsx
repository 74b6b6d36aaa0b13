/*
 * Explains the summoning rules in a popup that grows with its content: rich text on a sheet, then
 * the odds of both kinds of summon side by side.
 */
import { Box, GrowingPopup, HBox, ink, Markup, PaperText, Sheet } from '@content/kit';

/**
 * Appended after the captions of both columns, so each column has three partner rows and then
 * these two.
 */
const FRAGMENTS = ['SSR碎片×2', 'SSR碎片×5'];

/**
 * The figures of a column all carry the same `id` and start without text, so whoever fills them
 * must keep to the order of the rows.
 */
const Odds = ({ title, id, captions }: { title: string; id: string; captions: string[] }) => (
  <Sheet width={272}>
    <PaperText text={title} fontSize={26} bold color={ink.accentOnPaper} />
    {[...captions, ...FRAGMENTS].map(caption => (
      <Box size={[224, 30]}>
        <PaperText text={caption} />
        <PaperText id={id} bold right={0} />
      </Box>
    ))}
  </Sheet>
);

/**
 * Two columns of 272 and the gap of 10 make 554, the width of the sheet above.
 */
export default (
  <GrowingPopup
    id="CallRuleInfoView"
    script="game/module/call/CallRuleInfoScript"
    title="召唤规则"
    width={594}
  >
    <Sheet width={554}>
      <Markup id="richText" width={506} leading={7} color={ink.onPaper} />
    </Sheet>
    <HBox gap={10}>
      <Odds title="友情召唤" id="labelsFriendly" captions={['N伙伴', 'R伙伴', 'SR伙伴']} />
      <Odds title="高级召唤" id="labelsSenior" captions={['R伙伴', 'SR伙伴', 'SSR伙伴']} />
    </HBox>
  </GrowingPopup>
);
