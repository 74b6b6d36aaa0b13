import { Paper, Popup, type PropsOf, RewardGrid } from '@content/kit';

interface RewardPopupProps extends PropsOf<typeof Popup> {
  gridId: string;
  /** The lacquer under the sheet. */
  footroom: number;
}

/** Two rows of rewards on a sheet, under a title that the script sets. */
export const RewardPopup = ({ gridId, footroom, children, ...popup }: RewardPopupProps) => (
  <Popup size={[660, 390 + footroom]} anyWords {...popup}>
    <Paper inset={[60, 20, footroom, 20]} />
    <RewardGrid id={gridId} centerX={0} top={74} bottom={footroom + 12} middle slide />
    {children}
  </Popup>
);
