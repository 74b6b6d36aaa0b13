/*
 * A popup that lists the defenders of an island under a banner, with the button for joining them
 * at its foot.
 */
import { GoldButton, TopBanner } from '@content/kit';
import { LIST_X, ListPopup, RankTable, warScript } from './pieces';

/**
 * The table runs from 270, below the banner's end at 258, to 130 above the foot, which keeps its
 * rows clear of the button.
 */
export default (
  <ListPopup title="驻守人员" height={1080} close="imagClose" script={warScript('JZLXDefMemeberListScript')}>
    <TopBanner
      picture="bg_jzlx_guard.jpg"
      title="镇守仙岛"
      note="驻守战力前30名玩家将自动进行防卫"
      at={[LIST_X, 58]}
      height={200}
    />
    <RankTable
      item="JZLXDefMemberListItem"
      sign="jzlxdefmemberlistitem"
      headings={['玩家名', '战力', '宗门']}
      empty="尚无人驻守"
      top={270}
      bottom={130}
    />
    <GoldButton id="imagDef" plate="l" caption="驻 守" centerX={0} bottom={26} />
  </ListPopup>
);
