import { Box, CARD_TEXT_WIDTH, Fact, GoldButton, type PropsOf } from '@content/kit';
import { ItemStory, Tooltip } from '../material/tooltip';

/** The card of a stack: how many there are, what it is, and then its children. */
export const StackCard = ({ children, ...card }: Partial<PropsOf<typeof Tooltip>>) => (
  <Tooltip facts={<Fact id="labelCount" caption="数量:" />} {...card}>
    <ItemStory />
    {children}
  </Tooltip>
);

/** The last line of a card. */
export const UseButton = (button: PropsOf<typeof GoldButton>) => (
  <Box size={[CARD_TEXT_WIDTH, 76]}>
    <GoldButton id="btnUse" caption="使 用" width={220} centerX={0} bottom={0} {...button} />
  </Box>
);
