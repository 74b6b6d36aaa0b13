/*
 * Shows a window with a picture of the islands, a button for each entry of the ISLANDS table, and
 * a bar of the player's catches and fights below. The table decides which islands appear and
 * where, while the named scripts bring the buttons and labels to life.
 */
import {
  Box,
  Glass,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  piece,
  RimText,
  RuleButton,
  Stage,
  Text,
  Window,
} from '@content/kit';
import { ISLANDS } from '@content/table/adventure/islands';
import { ISLAND_RULE } from '@/core/const/adventure/xuanwudao';

/**
 * `boxFree` and `boxCost` use this at the same x, so they cover each other and only one may show
 * at a time.
 */
const line = { gap: 6, align: 'center', centerY: 0 } as const;
const value = { bold: true, color: ink.goodOnLacquer };

/**
 * The table's point lies on the button's vertical axis, 10 below its middle: an island at 300, 400
 * gets a box from 175, 290 to 425, 490.
 */
const island = ({ name, at: [x, y] }: (typeof ISLANDS)[number]) => (
  <Box id="islands" at={[x - 125, y - 110, 250, 200]} script="game/module/xuanwudao/IslandButtonScript">
    <Image skin={piece('btn-dark-m')} size={[176, 70]} centerX={0} bottom={-6}>
      <RimText text={name} fontSize={28} stroke={0} color={ink.title} centerX={0} centerY={-3} />
    </Image>
    <Glass id="imageLock" size={[168, 48]} centerX={0} y={74}>
      <Image skin={piece('lock')} x={14} centerY={0} />
      <Text
        id="labelLock"
        fontSize={22}
        bold
        color={ink.badOnLacquer}
        at={[44, 0, 116, 48]}
        align="center"
        valign="middle"
        shrink
      />
    </Glass>
  </Box>
);

export default (
  <Window title="玄武岛" script="game/module/xuanwudao/XuanWuDaoScript">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <Stage picture="bg_xuanwu.jpg" height={1000}>
        {ISLANDS.map(island)}
        <RuleButton ruleId={ISLAND_RULE} caption="玩法说明" at={[594, 64]} />
      </Stage>
      <Glass left={0} right={0} bottom={4} height={84}>
        <HBox id="boxFree" x={28} {...line}>
          <Text text="免费捕捉：" />
          <Text id="labelFree" {...value} />
        </HBox>
        <HBox id="boxCost" x={28} {...line}>
          <Image id="imageNet" size={[52, 52]} />
          <Text id="labelNets" {...value} />
        </HBox>
        <HBox right={28} {...line}>
          <Text text="战斗奖励：" />
          <Text id="labelFights" {...value} />
        </HBox>
      </Glass>
    </Box>
  </Window>
);
