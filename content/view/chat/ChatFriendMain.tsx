/*
 * Builds the friends window with four tabs: friends, recommended players, applications and the
 * blacklist. Each tab has its own page with a heading and buttons, while the banner behind, the
 * list, the empty note and the row menu exist once and serve all the tabs. The script therefore
 * has to refill that one list when the tab changes.
 */
import {
  Box,
  DarkButton,
  EmptyNote,
  Field,
  GoldButton,
  IconButton,
  ink,
  PAGE_WIDTH,
  Page,
  RimText,
  RowMenu,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { FRIEND_ROW } from '@content/prefab/chat/ChatFriendItem';

/**
 * Only the tabs for friends and for applications carry a dot.
 */
const [FRIEND_DOT, APPLY_DOT] = [300102, 300103];
/**
 * Pairs each button name with its caption; the entries keep the order in which they are written.
 */
const MENU = { btnChat: '私聊', btnLook: '查看', btnRemove: '删除', btnBlock: '拉黑', btnSpar: '切磋' };

/**
 * Without a `note` no text is created at all, which leaves the place free: the recommended page
 * puts its name field at 96, where a note starting at 78 would run into it.
 */
const Head = ({ title, note }: { title: string; note?: string }) => (
  <Box>
    <RimText text={title} fontSize={38} stroke={3} color={ink.title} at={[26, 22]} />
    {note !== undefined && <RimText text={note} at={[28, 78]} width={360} leading={6} wrap />}
  </Box>
);
const Count = ({ id }: { id: string }) => <Text id={id} x={12} bottom={30} />;
/**
 * Common to the large buttons at the foot of the pages. Two of them centred at -130 and 130 stand
 * 260 apart, so 28 remains between plates 232 wide.
 */
const great = { plate: 'l', width: 232, bottom: 0 } as const;

const friends = (
  <Page>
    <Head title="同道好友" note="每日互赠爱心，可得友情点。" />
    <Count id="labelFriends" />
    <GoldButton id="btnHearts" caption="一键赠领" centerX={0} {...great} />
  </Page>
);
const recommended = (
  <Page>
    <Head title="结识道友" />
    <Field id="inputName" prompt="请输入玩家名字" maxLength={12} fontSize={24} at={[24, 96, 300, 64]} />
    <IconButton id="btnFind" skin="atlas/chat/tb_find.png" at={[366, 128, 66, 68]} />
    <DarkButton id="btnOthers" caption="换一批" centerX={-130} {...great} />
    <GoldButton id="btnApplyAll" caption="一键添加" centerX={130} {...great} />
  </Page>
);
/**
 * The two answers sit in a box of their own, so they can be hidden together while the heading
 * stays. It spans the whole page, which keeps `centerX` relative to the middle of the page.
 */
const applications = (
  <Page>
    <Head title="好友申请" note="这些道友想与你结伴同行。" />
    <Box id="boxAnswers" left={0} right={0} bottom={0} height={90}>
      <DarkButton id="btnRefuseAll" caption="全部拒绝" centerX={-130} {...great} />
      <GoldButton id="btnAgreeAll" caption="全部同意" centerX={130} {...great} />
    </Box>
  </Page>
);
const blocked = (
  <Page>
    <Head title="黑名单" note="您将不会看见黑名单玩家的好友申请和任何消息" />
    <Count id="labelBlocked" />
    <GoldButton id="btnUnblockAll" caption="一键删除" centerX={0} {...great} />
  </Page>
);

/**
 * Starts 10 below the banner, which is 190 high. The list and the box of the empty note both use
 * it, so the note appears exactly where the rows would be.
 */
const LIST = [0, 200, PAGE_WIDTH, 724] as const;

export default (
  <TabWindow
    title="好友"
    script="game/module/chat/ChatFriendMainScript"
    behind={<TopBanner picture="bg_friends.jpg" height={190} />}
    tabs={[
      { caption: '好友', redId: FRIEND_DOT, page: friends },
      { caption: '推荐', page: recommended },
      { caption: '申请', redId: APPLY_DOT, page: applications },
      { caption: '黑名单', page: blocked },
    ]}
  >
    <Box at={LIST}>
      <EmptyNote id="boxEmpty" text="" textId="labelEmpty" />
    </Box>
    <VirtualList
      id="friendList"
      item="prefab/chat/ChatFriendItem"
      cell={FRIEND_ROW}
      gap={[0, 9]}
      select="none"
      at={LIST}
    />
    <RowMenu buttons={MENU} script="game/module/chat/FriendMenuScript" />
  </TabWindow>
);
