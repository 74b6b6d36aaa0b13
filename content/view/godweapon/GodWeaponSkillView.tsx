/*
 * Builds the card of one weapon skill: its effect now, the effect at the next level, and what the
 * upgrade asks for. The next level and the conditions each have a box with an id, so either can be
 * hidden together with its heading.
 */
import {
  Box,
  CARD_TEXT_WIDTH,
  Card,
  CostLine,
  GoldButton,
  Heading,
  Image,
  ItemIcon,
  ink,
  Markup,
  piece,
  SkillIcon,
  Text,
  VBox,
} from '@content/kit';

/**
 * Takes only x and the children from the props, and anything else passed in is dropped. Without x
 * it stands at the left.
 */
const Condition = ({ x, children }: Parameters<typeof Box>[0]) => (
  <Box at={[x ?? 0, 44, 244, 88]}>{children}</Box>
);

/**
 * Both conditions end at 44 + 88 = 132 within a box of 226, which leaves 94 for the button at its
 * foot.
 */
export default (
  <Card
    script="game/module/godweapon/GodWeaponSkilScript"
    picture={<SkillIcon size={[112, 112]} />}
    facts={<Text id="labelLevel" />}
  >
    <Heading text="技能效果" width={CARD_TEXT_WIDTH} />
    <Markup id="htmlDes" width={CARD_TEXT_WIDTH} />
    <VBox id="boxNext" width={CARD_TEXT_WIDTH} gap={8}>
      <Heading text="下一级:" width={CARD_TEXT_WIDTH} />
      <Markup id="htmlNext" width={CARD_TEXT_WIDTH} color={ink.goodOnLacquer} />
    </VBox>
    <Box id="boxCondition" size={[CARD_TEXT_WIDTH, 226]}>
      <Text id="labelCondition" fontSize={22} bold color={ink.heading} at={[-10, 6]} />
      <Condition>
        <Image skin={piece('frame-0')} size={[88, 88]}>
          <Image id="imageWeapon" inset={5} />
        </Image>
        <Text id="labelWeapon" fontSize={22} bold at={[100, 10]} />
        <Text id="labelNeed" bold at={[100, 48]} />
      </Condition>
      <Condition x={240}>
        <ItemIcon id="iconBook" size={[88, 88]} showName={false} showCount={false} />
        <Text id="labelBook" fontSize={22} bold at={[100, 10]} />
        <CostLine id="bookCost" withOwned onLacquer width={110} at={[92, 42]} />
      </Condition>
      <GoldButton id="btnUpgrade" centerX={0} bottom={0} />
    </Box>
  </Card>
);
