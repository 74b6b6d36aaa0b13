/*
 * Lays out the mail window: a banner on top, a scrolling list under it, and a foot with the claim
 * limit and the claim-all button. The list and `labelCount` hold no data here; the window's script
 * reaches them by id.
 */
import { GoldButton, HBox, ink, PAGE_WIDTH, Text, TopBanner, VirtualList, Window } from '@content/kit';
import { MAIL_ROW } from '@content/prefab/mail/MailItem';

/**
 * The list covers y 290 to 844 of the window's 970, so a taller list would run into the foot,
 * which is placed from the bottom edge.
 */
export default (
  <Window title="邮件" height={970} script="game/module/mail/MailMainScript">
    <TopBanner picture="bg_mail.jpg" title="青鸟传书" note="各处的赏赐与消息，都送到这里。" at={[18, 58]} />
    <VirtualList
      id="mailList"
      item="prefab/mail/MailItem"
      sign="mailItem"
      cell={MAIL_ROW}
      select="none"
      empty="暂无邮件"
      at={[18, 290, PAGE_WIDTH, 554]}
    />
    <HBox x={30} bottom={48} height={36} gap={4} align="center">
      <Text text="收取上限：" fontSize={22} color={ink.quietOnLacquer} />
      <Text id="labelCount" fontSize={22} bold />
    </HBox>
    <GoldButton id="btnClaimAll" plate="l" caption="一键领取" centerX={0} bottom={20} />
  </Window>
);
