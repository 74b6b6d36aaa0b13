/*
 * A popup of servers or players ranked by score; labTitleName starts without a heading.
 */
import { ListPopup, RankTable, warScript } from './pieces';

export default (
  <ListPopup title="排名信息" height={740} script={warScript('JZLXRankInfoScript')}>
    <RankTable item="JZLXSignupSimpleItem" headings={['', '积分']} empty="尚无人得分" top={60} bottom={20} />
  </ListPopup>
);
