import { Card, ItemIcon, type PropsOf } from '@content/kit';

/** The card of an item; it shows the item's icon, which here opens nothing. */
export const Tooltip = (card: Omit<PropsOf<typeof Card>, 'picture'>) => (
  <Card
    closable
    picture={<ItemIcon id="boxIcon" size={[112, 112]} showName={false} showCount={false} tooltip={false} />}
    {...card}
  />
);
