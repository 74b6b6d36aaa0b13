/*
 * Asks how much spare experience to refine into a pill: the product on top, a counter in the
 * middle, the cost and the two answers below. Amounts are not written here;
 * GeneralExpRefiningScript has the ids to fill them.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  Paper,
  PaperNote,
  Popup,
  piece,
  Text,
} from '@content/kit';

/**
 * The counter row fills its 480 exactly with gaps of 8: less 0 to 96, input 104 to 256, more 264
 * to 360, most 368 to 480. Widening one part means moving those after it.
 */
export default (
  <Popup
    id="GeneralExpRefining"
    script="game/module/general/equip/GeneralExpRefiningScript"
    title="经验炼制"
    height={580}
  >
    <Paper at={[20, 60, 560, 230]}>
      <ItemIcon
        id="product"
        size={[112, 112]}
        centerX={0}
        y={18}
        nameSize={26}
        nameRoom={190}
        showCount={false}
      />
      <PaperNote text="到达等级上限后，多余的经验可以炼成丹药" fontSize={22} centerX={0} bottom={18} />
    </Paper>
    <Box at={[60, 308, 480, 70]}>
      <DarkButton id="btnLess" caption="-" width={96} />
      <Image skin={piece('panel-input')} at={[104, 2, 152, 62]}>
        <Text id="labelCount" fontSize={30} bold inset={8} align="center" valign="middle" shrink />
      </Image>
      <DarkButton id="btnMore" caption="+" width={96} x={264} />
      <DarkButton id="btnMost" caption="最大" width={112} x={368} />
    </Box>
    <HBox at={[20, 396, 560, 44]} gap={8} align="center" justify="center">
      <Text text="消耗经验:" color={ink.quietOnLacquer} />
      <Text id="labelCost" fontSize={28} bold />
    </HBox>
    <DarkButton id="btnCancel" caption="取消" x={96} bottom={36} />
    <GoldButton id="btnOk" caption="确定" right={96} bottom={36} />
  </Popup>
);
