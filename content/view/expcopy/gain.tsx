import { HBox, Image, ink, type PropsOf, Text } from '@content/kit';

/** An item's icon and name, and `id` for how many there are. */
export const Gain = ({
  id,
  icon,
  caption,
  ...row
}: { icon: number; caption: string } & PropsOf<typeof HBox>) => (
  <HBox height={40} gap={6} align="center" {...row}>
    <Image skin={`texture/icon/item/Icon_${icon}.png`} size={[40, 40]} />
    <Text text={caption} fontSize={22} />
    <Text id={id} bold color={ink.goodOnLacquer} />
  </HBox>
);

export const ICONS = { exp: 204, lingyuan: 210, spirit: 9, token: 37, ingot: 202 };
