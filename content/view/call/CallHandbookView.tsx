/*
 * Shows the handbook of heroes: a banner, a five-column list whose cells come from the handbook
 * item prefab, and along the bottom a button for each quality from 2 to 5.
 */
import { DarkButton, Image, PAGE_WIDTH, piece, TopBanner, VirtualList, Window } from '@content/kit';
import { BOOK_CELL } from '@content/prefab/call/CallHandbookItem';
import { rankTitle } from '@/config/rows/paths';

/**
 * The four buttons share one id and stand in ascending quality, so index 0 is quality 2. They
 * start at 24, 188, 352 and 516, which leaves 12 between plates 152 wide.
 */
export default (
  <Window id="CallHandbookView" script="game/module/call/CallHandbookScript" title="图鉴">
    <TopBanner picture="bg_handbook.jpg" title="群仙谱" note="" at={[18, 58]} />
    <VirtualList
      id="heroList"
      item="prefab/call/CallHandbookItem"
      cell={BOOK_CELL}
      columns={5}
      gap={[18, 10]}
      margin={[12, 8]}
      side={12}
      at={[18, 284, PAGE_WIDTH, 790]}
    />
    {[2, 3, 4, 5].map((quality, index) => (
      <DarkButton id="btnQualities" width={152} x={24 + 164 * index} bottom={18}>
        <Image skin={rankTitle(quality)} centerX={0} centerY={-2} />
      </DarkButton>
    ))}
    <Image id="imageChosen" skin={piece('check-on')} size={[34, 34]} right={-2} top={-8} touch="none" />
  </Window>
);
