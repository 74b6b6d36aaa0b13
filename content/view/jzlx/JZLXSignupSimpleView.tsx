/*
 * A popup in which servers sign up for the battle: a banner with the condition, the ranked
 * servers, and buttons to sign up and to see the details.
 */
import { GoldButton, MedalButton, Note, TopBanner } from '@content/kit';
import { LIST_X, ListPopup, RankTable, warPicture, warScript } from './pieces';

/**
 * The table ends at 270 + 420 = 690 of 860, which leaves the foot to the note and the two buttons.
 */
export default (
  <ListPopup title="报名" height={860} script={warScript('JZLXSignupSimpleScript')}>
    <TopBanner
      picture="bg_jzlx_hall.jpg"
      title="问鼎凌霄"
      note="报名战力前二可参与决战凌霄"
      at={[LIST_X, 58]}
      height={200}
    />
    <RankTable
      item="JZLXSignupSimpleItem"
      headings={['服务器名', '报名战力']}
      empty="尚无服务器报名"
      y={270}
      height={420}
    />
    <Note text="驻守战力前30名玩家将自动进行防卫" centerX={0} bottom={128} />
    <GoldButton id="imageSignup" plate="l" caption="报 名" centerX={0} bottom={26} />
    <MedalButton id="imageSignupIcon" skin={warPicture('medal-roll')} caption="报名信息" at={[600, 786]} />
  </ListPopup>
);
