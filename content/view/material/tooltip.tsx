import { CARD_TEXT_WIDTH, Card, Heading, ItemIcon, ink, type PropsOf, Text, VBox } from '@content/kit';

/** The card of an item; it shows the item's icon, which here opens nothing. */
export const Tooltip = (card: Omit<PropsOf<typeof Card>, 'picture'>) => (
  <Card
    closable
    picture={<ItemIcon id="boxIcon" size={[112, 112]} showName={false} showCount={false} tooltip={false} />}
    {...card}
  />
);

const PARAGRAPH = { width: CARD_TEXT_WIDTH, wrap: true, leading: 8 };

/** What an item is and where it is found; a script binds it with `story = node(ItemStoryScript)`. */
export const ItemStory = () => (
  <VBox id="story" gap={12} script="game/module/material/ItemStoryScript">
    <Heading text="物品描述" width={CARD_TEXT_WIDTH} />
    <Text id="labelDes" {...PARAGRAPH} />
    <VBox id="boxSources" gap={12}>
      <Heading text="获得途径" width={CARD_TEXT_WIDTH} />
      <Text id="labelSources" color={ink.quietOnLacquer} {...PARAGRAPH} />
    </VBox>
  </VBox>
);
