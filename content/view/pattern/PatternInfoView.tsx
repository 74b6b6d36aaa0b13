/*
 * Shows a pattern on a card: its main property, the secondary ones, the skill of its suit, and
 * buttons to strengthen it, put it on or take it off.
 */
import {
  Box,
  Card,
  DarkButton,
  Fact,
  GoldButton,
  Heading,
  Text,
  VBox,
  CARD_TEXT_WIDTH as width,
} from '@content/kit';
import { PatternCell } from '@content/prefab/pattern/cells';

/**
 * `btnPutOn` and `btnTakeOff` have the same place, so only one of them can show at a time without
 * covering the other.
 */
export default (
  <Card
    id="PatternInfoView"
    script="game/module/general/pattern/PatternInfoScript"
    picture={<PatternCell centered />}
    facts={<Fact id="labelMain" caption="基础属性：" />}
    closable
  >
    <VBox id="boxSeconds" width={width} gap={12}>
      <Heading text="副属性" width={width} />
      <Text id="labelSeconds" leading={10} />
    </VBox>
    <Heading text="套装技能" width={width} />
    <Text id="labelSuit" width={width} leading={6} wrap />
    <Box size={[width, 86]}>
      <DarkButton id="btnStrengthen" caption="强化" centerX={-110} bottom={-4} />
      <GoldButton id="btnPutOn" caption="佩戴" centerX={110} bottom={-4} />
      <DarkButton id="btnTakeOff" caption="卸下" centerX={110} bottom={-4} />
    </Box>
  </Card>
);
