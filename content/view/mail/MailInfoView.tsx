/*
 * Shows one mail: title, text and date on a sheet, and below it the attachments with the button
 * that claims them. The attachments and the button share boxAttached, so hiding that one box takes
 * both away.
 */
import {
  Box,
  GoldButton,
  GrowingPopup,
  ink,
  Markup,
  Panel,
  PaperNote,
  PaperText,
  Sheet,
  VBox,
  VirtualList,
} from '@content/kit';

const WIDTH = 628;
/**
 * Leaves 24 on each side of the sheet: 628 - 48 = 580.
 */
const TEXT_WIDTH = WIDTH - 48;

/**
 * Five cells of 116 fill the 580 of TEXT_WIDTH exactly, so a narrower sheet needs smaller cells or
 * fewer columns. The list is 132 high, one row of 126 and its gap of 6. A long text stays within
 * its Panel of 232.
 */
export default (
  <GrowingPopup title="邮件" width={WIDTH + 40} script="game/module/mail/MailInfoScript">
    <Sheet width={WIDTH}>
      <PaperText
        id="labelTitle"
        fontSize={30}
        bold
        size={[TEXT_WIDTH, 42]}
        align="center"
        valign="middle"
        shrink
      />
      <Box fill="#7D634559" size={[TEXT_WIDTH, 2]} />
      <Panel size={[TEXT_WIDTH, 232]}>
        <Markup id="textBody" width={TEXT_WIDTH} color={ink.onPaper} leading={10} />
      </Panel>
      <Box size={[TEXT_WIDTH, 28]}>
        <PaperNote text="有效期: 6天" left={0} centerY={0} />
        <PaperNote id="labelDate" right={0} centerY={0} />
      </Box>
    </Sheet>
    <VBox id="boxAttached" width={WIDTH} gap={16}>
      <Sheet width={WIDTH} room={[14, 24, 12]} gap={8}>
        <PaperText text="附件" bold color={ink.accentOnPaper} />
        <VirtualList
          id="rewardList"
          item="prefab/mail/MailRewardItem"
          sign="mailRewardItem"
          cell={[116, 126]}
          columns={5}
          gap={[0, 6]}
          select="none"
          size={[TEXT_WIDTH, 132]}
        />
      </Sheet>
      <Box size={[WIDTH, 70]}>
        <GoldButton id="btnClaim" caption="领取" width={220} centerX={0} />
      </Box>
    </VBox>
  </GrowingPopup>
);
