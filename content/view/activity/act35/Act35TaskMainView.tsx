/*
 * Lays out the feast's task window, in which a shared banner stands above two lists that fill the
 * same area. With three tabs and two lists, a tab's index does not pick a list directly.
 */
import {
  FeastBanner,
  HBox,
  Image,
  ink,
  piece,
  RedDot,
  RimText,
  TabWindow,
  Text,
  UNDER_FEAST_BANNER,
  VirtualList,
  WIDE_CLAIM_ROW,
} from '@content/kit';

/**
 * The id tabDots repeats once per tab, so the dots are told apart by their order, which is that of
 * the captions.
 */
const tabs = ['在线', '礼包', '消费'].map(caption => ({
  caption,
  extra: <RedDot id="tabDots" right={0} top={-4} />,
}));

/**
 * Both lists get the same inset and so cover each other; one has to be hidden while the other is
 * in use.
 */
const List = ({ id, item }: { id: string; item: string }) => (
  <VirtualList
    id={id}
    item={`prefab/activity/act35/${item}`}
    cell={WIDE_CLAIM_ROW}
    select="none"
    inset={[UNDER_FEAST_BANNER, 0, 0, 0]}
  />
);

/**
 * boxOnline and labelRate share the lower left corner of the banner and are alternatives too.
 */
export default (
  <TabWindow title="盛宴任务" tabs={tabs} script="game/module/activity/act35/Act35TaskMainScript">
    <FeastBanner picture="bg_kaifurw.jpg" title="赢盛典卡" note="">
      <Image id="boxOnline" skin={piece('pill')} size={[300, 40]} x={22} bottom={18}>
        <HBox inset={0} align="center" justify="center">
          <Text text="今日已在线：" fontSize={22} />
          <Text id="labelOnline" fontSize={22} bold color={ink.goodOnLacquer} />
        </HBox>
      </Image>
      <RimText id="labelRate" fontSize={26} color={ink.heading} x={28} bottom={24} />
    </FeastBanner>
    <List id="tasks" item="Act35TaskItem" />
    <List id="packs" item="Act35PackItem" />
  </TabWindow>
);
