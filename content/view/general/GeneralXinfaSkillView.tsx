/*
 * Shows a xinfa skill on a card: its present effect, a line for when it is still locked, and the
 * next level with its price.
 */
import {
  Box,
  Card,
  CostPill,
  GoldButton,
  Heading,
  ink,
  Markup,
  RedDot,
  SkillIcon,
  Text,
  VBox,
  CARD_TEXT_WIDTH as width,
} from '@content/kit';

/**
 * `boxNext` holds the next effect, the price and the button, so one switch removes them all. The
 * price has no vertical place and the button sits at the bottom of a box 124 high, which keeps
 * them apart.
 */
export default (
  <Card
    id="GeneralXinfaSkillView"
    script="game/module/general/equip/jingmai/GeneralXinFaSkillScript"
    picture={<SkillIcon size={[104, 104]} centered />}
    facts={<Text id="labelLevel" bold />}
  >
    <Heading text="技能效果" width={width} />
    <Markup id="textNow" width={width} />
    <Text id="labelTitle" fontSize={22} bold color={ink.heading} />
    <Text id="labelLocked" text="激活这门心法即可获得" />
    <VBox id="boxNext" width={width} gap={12}>
      <Markup id="textNext" width={width} color={ink.goodOnLacquer} />
      <Heading text="升级消耗" width={width} />
      <Box size={[width, 124]}>
        <CostPill id="cost" centerX={0} />
        <GoldButton id="btnUpgrade" caption="升 级" width={220} centerX={0} bottom={0}>
          <RedDot redId={100310} right={0} top={-6} />
        </GoldButton>
      </Box>
    </VBox>
  </Card>
);
