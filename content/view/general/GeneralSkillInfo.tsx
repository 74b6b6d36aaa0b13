/*
 * Shows one skill on a card: its state, its present effect and, in another colour, the next one.
 */
import { CARD_TEXT_WIDTH, Card, Heading, ink, SkillIcon, Text } from '@content/kit';

/**
 * Shared by both long texts so they wrap alike; `labelNext` adds its colour after the spread.
 */
const words = { width: CARD_TEXT_WIDTH, wrap: true, leading: 6 };

export default (
  <Card
    id="GeneralSkillInfo"
    script="game/module/general/equip/partset/GeneralSkillInfoScript"
    picture={<SkillIcon size={[112, 112]} />}
    facts={<Text id="labelState" bold />}
  >
    <Heading text="技能效果" width={CARD_TEXT_WIDTH} />
    <Text id="labelDes" {...words} />
    <Text id="labelOutlook" fontSize={22} bold color={ink.heading} />
    <Text id="labelNext" {...words} color={ink.goodOnLacquer} />
  </Card>
);
