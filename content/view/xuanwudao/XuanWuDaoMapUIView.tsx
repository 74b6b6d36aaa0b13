import { Box, CheckBox, Glass, HBox, IconButton, ink, piece, Screen, Text } from '@content/kit';

/** The main screen's quick buttons reach this far into the box. */
const QUICK_BUTTON_ROOM = 36;

const line = { x: 20, height: 44, gap: 4, align: 'center' } as const;
const value = { bold: true, color: ink.goodOnLacquer };

export default (
  <Screen script="game/module/xuanwudao/XuanWuDaoMapUIScript">
    <Box id="boxBottom" size={[290, 156 + QUICK_BUTTON_ROOM]} centerX={0} bottom={380} touch="through">
      <Glass size={[290, 156]}>
        <HBox y={8} {...line}>
          <Text id="labelCostName" text="免费捕捉：" />
          <Text id="labelCost" {...value} />
        </HBox>
        <IconButton id="btnAdd" skin={piece('btn-add')} at={[254, 32, 44, 44]} />
        <HBox y={52} {...line}>
          <Text text="战斗奖励：" />
          <Text id="labelFights" {...value} />
        </HBox>
        <CheckBox id="checkAutoBuy" caption="自动购买天罗地网" at={[20, 98]} />
      </Glass>
    </Box>
  </Screen>
);
