import { FeastBanner, GoldButton, PAGE_WIDTH, Window } from '@content/kit';
import { PrizeSheet } from '../activity/prizeSheet';

interface Props extends NonNullable<Parameters<typeof Window>[0]> {
  banner: { picture: string; title: string; note: string };
  heading?: string;
}

/** A favour that the game asks: why, for what reward, and the button "btnAct". */
export const PromotionWindow = ({ banner, heading, ...frame }: Props) => (
  <Window height={724} {...frame}>
    <FeastBanner {...banner} height={300} x={18} y={56} />
    <PrizeSheet heading={heading} at={[18, 368, PAGE_WIDTH, 212]} />
    <GoldButton id="btnAct" plate="l" centerX={0} y={604} />
  </Window>
);
