/*
 * Shows an item that can be put up for auction only for a limited time, with a countdown, a note
 * on the limit and the use button.
 */
import { CARD_TEXT_WIDTH, Fact, ink, PaperNote, PaperText, Script, Sheet } from '@content/kit';
import { StackCard, UseButton } from './pieces';

/**
 * `StackCard` spreads its props after its own `facts`, so the countdown replaces the count and
 * this card has no `labelCount`.
 */
export default (
  <StackCard
    facts={
      <Fact id="labelLeft" caption="剩余时间:">
        <Script of="game/module/kit/CountdownScript" />
      </Fact>
    }
    script="game/module/package/PackageMarketItemShowScript"
  >
    <Sheet width={CARD_TEXT_WIDTH} gap={8}>
      <PaperText text="【拍品有效时长:24小时】" bold />
      <PaperNote
        text="拍品超过有效时长后，只能自己使用，无法上架拍卖行"
        width={CARD_TEXT_WIDTH - 48}
        fontSize={19}
        wrap
      />
      <PaperText id="labelEnd" fontSize={22} color={ink.badOnPaper} />
    </Sheet>
    <UseButton caption="使用" />
  </StackCard>
);
