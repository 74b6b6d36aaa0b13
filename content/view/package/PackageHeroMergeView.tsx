/*
 * Adds a counter for the number to merge, without its tens, to the stack card.
 */
import { CARD_TEXT_WIDTH, Counter, Heading } from '@content/kit';
import { StackCard, UseButton } from './pieces';

export default (
  <StackCard script="game/module/package/PackageHeroMergeScript">
    <Heading text="合成数量" width={CARD_TEXT_WIDTH} />
    <Counter tens={false} width={CARD_TEXT_WIDTH} />
    <UseButton />
  </StackCard>
);
