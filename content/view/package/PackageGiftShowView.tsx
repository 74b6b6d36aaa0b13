/*
 * Adds a counter for the number to use, and the use button, to the stack card.
 */
import { CARD_TEXT_WIDTH, Counter, Heading } from '@content/kit';
import { StackCard, UseButton } from './pieces';

export default (
  <StackCard script="game/module/package/PackageGiftShowScript">
    <Heading text="使用数量" width={CARD_TEXT_WIDTH} />
    <Counter width={CARD_TEXT_WIDTH} />
    <UseButton />
  </StackCard>
);
