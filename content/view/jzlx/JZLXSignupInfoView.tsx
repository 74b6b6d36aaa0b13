/*
 * A popup that ranks sign-ups by power, for members or for sects.
 */
import { PAGE_WIDTH, TabBar } from '@content/kit';
import { LIST_X, ListPopup, RankTable, warScript } from './pieces';

/**
 * The tabs name no stack: one table serves both, and labTitleName has no fixed heading.
 */
export default (
  <ListPopup title="报名信息" script={warScript('JZLXSignupInfoScript')}>
    <RankTable
      item="JZLXSignupSimpleItem"
      headings={['', '报名战力']}
      empty="本服尚未报名"
      top={60}
      bottom={94}
    />
    <TabBar id="boxTab" tabs={['成员', '宗门']} width={PAGE_WIDTH} x={LIST_X} bottom={16} />
  </ListPopup>
);
