/*
 * Lays out the first-kill page: a horizontal strip of bosses, the name of a boss, and two prize
 * panels below for the server-wide and the personal kill. Both panels come from one component and
 * run the same script, so they differ by id, heading, note and height on the page.
 */
import {
  ActivityPage,
  Box,
  DarkButton,
  GoldButton,
  Image,
  ink,
  PAGE_WIDTH,
  PaperText,
  piece,
  RedDot,
  RewardGrid,
  Row,
  Text,
  UNDER_FEAST_BANNER,
  VirtualList,
} from '@content/kit';

/**
 * Shared place of the claim button, the go button and the waiting label; they would overlap if
 * shown together, so a prize should show one at a time.
 */
const action = { right: 20, y: 128 };

/**
 * Child ids repeat in both panels, so look them up inside "server" or "personal", not from the
 * page.
 */
const Prize = ({ id, heading, note, y }: { id: string; heading: string; note?: string; y: number }) => (
  <Box id={id} at={[0, y, PAGE_WIDTH, 256]} script="game/module/activity/welfare/FirstKillPrizeScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText text={heading} font="Brush" fontSize={38} color={ink.accentOnPaper} at={[26, 16]} />
    <PaperText id="labelNote" text={note} fontSize={22} at={[28, 66, 600, 32]} valign="middle" shrink />
    <RewardGrid id="rewards" line="horizontal" gap={[28, 0]} at={[36, 112, 400, 124]} />
    <GoldButton id="btnClaim" caption="领取" {...action}>
      <RedDot visible right={0} top={-6} />
    </GoldButton>
    <DarkButton id="btnGo" caption="立即前往" {...action} />
    <PaperText
      id="labelWaiting"
      text="尚未击败"
      bold
      color={ink.quietOnPaper}
      size={[176, 70]}
      align="center"
      valign="middle"
      {...action}
    />
    <Image id="imageDone" skin={piece('tb_yilingqu')} right={44} y={124} />
  </Box>
);

/**
 * The strip is 124 high for cells of 104, which leaves room for the selection frame that sticks
 * out 8 on either side. The panels are 256 high: the first spans 454 to 710, and the second starts
 * 12 lower at 722.
 */
export default (
  <ActivityPage
    script="game/module/activity/welfare/BossFirstKillScript"
    banner={{
      picture: 'banner_shousha.jpg',
      title: '冥域首杀',
      note: '一人斩得鬼王，全服同享；\n亲手击败，另有重赏！',
      timed: '活动结束倒计时：',
    }}
  >
    <VirtualList
      id="rows"
      item="prefab/activity/welfare/BossFirstKillItem"
      cell={[104, 104]}
      gap={[14, 0]}
      margin={[8, 8]}
      shift={10}
      horizontal
      at={[0, UNDER_FEAST_BANNER, PAGE_WIDTH, 124]}
    />
    <Text id="labelBoss" fontSize={26} bold color={ink.heading} centerX={0} y={406} />
    <Prize id="server" heading="全服首杀" y={454} />
    <Prize id="personal" heading="个人首杀" note="首次亲手击败这只BOSS，可领取：" y={722} />
  </ActivityPage>
);
