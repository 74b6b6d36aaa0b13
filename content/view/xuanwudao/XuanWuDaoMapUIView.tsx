/*
 * Lays a small glass panel over the map, with the cost of a catch, the rewarded fights and the
 * automatic purchase; its values are blank until run time.
 */
import { AutoBuy, Box, Glass, HBox, IconButton, ink, piece, Screen, Text } from '@content/kit';

const WIDTH = 334;
/** The main screen's quick buttons reach this far into the box. */
const QUICK_BUTTON_ROOM = 36;

/**
 * Has no `y`: it is spread after each row's own and would override it.
 */
const line = { x: 20, height: 44, gap: 4, align: 'center' } as const;
const value = { bold: true, color: ink.goodOnLacquer };

export default (
  <Screen script="game/module/xuanwudao/XuanWuDaoMapUIScript">
    <Box id="boxBottom" size={[WIDTH, 156 + QUICK_BUTTON_ROOM]} centerX={0} bottom={380} touch="through">
      <Glass size={[WIDTH, 156]}>
        <HBox y={8} {...line}>
          <Text id="labelCostName" text="免费捕捉：" />
          <Text id="labelCost" {...value} />
        </HBox>
        <IconButton id="btnAdd" skin={piece('btn-add')} at={[WIDTH - 36, 32, 44, 44]} />
        <HBox y={52} {...line}>
          <Text text="战斗奖励：" />
          <Text id="labelFights" {...value} />
        </HBox>
        <AutoBuy id="autoBuy" inLine at={[20, 66]} />
      </Glass>
    </Box>
  </Screen>
);
