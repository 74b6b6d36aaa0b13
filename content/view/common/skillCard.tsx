import {
  type Box,
  CARD_TEXT_WIDTH,
  Card,
  Fact,
  Heading,
  Image,
  type PropsOf,
  piece,
  Text,
} from '@content/kit';

/** How the words of a skill are set, as plain text or as markup. */
export const SKILL_TEXT = {
  width: CARD_TEXT_WIDTH,
  wrap: true,
  fontSize: 24,
  leading: 6,
  color: '#bb9b7b',
  bold: true,
};

interface SkillCardProps extends PropsOf<typeof Box> {
  /** Names of the parts of the head. */
  ids: { icon: string; name: string; kind: string };
  withLevel?: boolean;
}

export const SkillCard = ({ ids, withLevel, children, ...root }: SkillCardProps) => (
  <Card
    nameId={ids.name}
    picture={[
      <Image id="skillIconBg" skin={piece('pic_jineng')} size={[112, 114]} />,
      <Image id={ids.icon} size={[92, 92]} centered />,
    ]}
    facts={[withLevel && <Fact id="labelLevel" caption="等级" />, <Text id={ids.kind} color="#E4D2AA" />]}
    {...root}
  >
    <Heading text="技能效果" width={CARD_TEXT_WIDTH} />
    {children}
  </Card>
);
