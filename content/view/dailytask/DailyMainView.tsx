/*
 * Lays out a window of four tabs, each a banner over a list of the same kind of row. Small helpers
 * build the pages, so ids such as `list` and `labelScore` occur on several of them; each page has
 * its own script, which must look them up within that page.
 */
import {
  CLAIM_ROW,
  HBox,
  ink,
  Note,
  PAGE_HEIGHT,
  PAGE_WIDTH,
  Page,
  RewardTrack,
  RimText,
  TabWindow,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { texts } from '@content/text/adventure/dailytask.text';

const FOOT_NOTE = 40;

/**
 * The list takes what is left of the page below `y`. With a note it also gives up `FOOT_NOTE`: at
 * `y` 260 it is `PAGE_HEIGHT` - 300 high. Without one it runs to the page's end.
 */
const Rows = ({ y, note, empty }: { y: number; note?: string; empty?: string }) => [
  <VirtualList
    id="list"
    item="prefab/daily/DailyTaskItem"
    sign="DailyTaskPrefab"
    cell={CLAIM_ROW}
    gap={[0, 5]}
    margin={[0, 4]}
    select="none"
    empty={empty}
    at={[0, y, PAGE_WIDTH, PAGE_HEIGHT - y - (note ? FOOT_NOTE : 0)]}
  />,
  note !== undefined && <Note text={note} centerX={0} bottom={6} />,
];

const Points = ({ caption, y }: { caption: string; y: number }) => (
  <HBox at={[28, y]} height={48} gap={4} align="center">
    <RimText text={caption} fontSize={24} />
    <RimText id="labelScore" fontSize={36} stroke={3} color={ink.goodOnLacquer} />
  </HBox>
);

/**
 * Rows start at 260, 10 below the banner's 250, so the two numbers change together. Without
 * `empty` the list gets no words for having no rows.
 */
const scorePage = (script: string, title: string, empty?: string) => (
  <Page script={script}>
    <TopBanner picture="bg_richang.jpg" height={250} title={title} foot>
      <Points caption="今日活跃度：" y={78} />
      <RewardTrack id="track" x={28} bottom={10} />
    </TopBanner>
    <Rows y={260} note="每日凌晨5点刷新任务次数" empty={empty} />
  </Page>
);

const retrievePage = (
  <Page script="game/module/dailytask/DailyTaskRetrieve">
    <TopBanner picture="bg_zhaohui.jpg" title="失而复得" note="错过的次数，可用活跃度找回" foot>
      <Points caption="今日可用活跃度：" y={156} />
    </TopBanner>
    <Rows
      y={230}
      note="可找回3天内的日常活动次数，次数于次日5点清除"
      empty={texts['dailytask.retrieve.nocounttips']}
    />
  </Page>
);

const strongPage = (
  <Page script="game/module/dailytask/BeStrongView">
    <TopBanner picture="bg_bianqiang.jpg" title="百尺竿头" note="星级越高，战力提升越显著" />
    <Rows y={230} />
  </Page>
);

/**
 * The first tab gives no `title` of its own, and the last no `redId`.
 */
export default (
  <TabWindow
    title="每日活动"
    script="game/module/dailytask/DailyMainView"
    tabs={[
      {
        caption: '每日活动',
        redId: 309997,
        page: scorePage('game/module/dailytask/DailyTaskView', '日日精进'),
      },
      {
        caption: '限时活动',
        title: '限时活动',
        redId: 309998,
        page: scorePage('game/module/dailytask/DailyTaskTimeView', '良辰盛会', '近期暂无限时活动'),
      },
      { caption: '资源找回', title: '资源找回', redId: 309999, page: retrievePage },
      { caption: '我要变强', title: '我要变强', page: strongPage },
    ]}
  />
);
