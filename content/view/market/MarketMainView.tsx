/*
 * Builds the auction house: a tabbed window with a shared banner behind its pages, one page for
 * all listings and one for the player's own. Both pages are made of `Captions` over `Listings`,
 * differing in row prefab, sign and empty text, and each has its own script.
 */
import {
  Box,
  DarkButton,
  HBox,
  Image,
  ink,
  Lacquer,
  PAGE_WIDTH,
  Page,
  type PropsOf,
  piece,
  RimText,
  RuleButton,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { Ingots, LISTING_ROW } from './pieces';

/**
 * All entries get the id `filters`, so their order is what tells them apart.
 */
const FILTERS = ['全部', '装备', '其他'];
const FILTER_HEIGHT = 56;
/**
 * The captions take 36 from here, to 238, and the list starts at 244.
 */
const TOP = 202;

/** The names of the columns, each by its middle. */
const Captions = ({ at }: { at: Record<string, number> }) => (
  <Box at={[0, TOP, PAGE_WIDTH, 36]}>
    {Object.entries(at).map(([text, middle]) => (
      <Text
        text={text}
        fontSize={22}
        bold
        color={ink.heading}
        x={middle - 70}
        width={140}
        align="center"
        centerY={0}
      />
    ))}
  </Box>
);

const Listings = (list: Pick<PropsOf<typeof VirtualList>, 'item' | 'sign' | 'empty'>) => (
  <VirtualList
    id="list"
    cell={LISTING_ROW}
    margin={[0, 6]}
    select="none"
    width={PAGE_WIDTH}
    top={TOP + 42}
    bottom={0}
    {...list}
  />
);

/**
 * `boxMenu` must come after the list to be drawn over it: it is 3 * 56 + 24 = 192 high and reaches
 * from y 180 to 372. It catches touches, so a tap between entries does not fall through to the
 * rows.
 */
const listingPage = (
  <Page id="BoxQfpm" script="game/module/market/MarketAll">
    <Captions at={{ 商品名称: 174, 当前竞价: 364, 竞价: 539 }} />
    <Listings item="prefab/market/ImageQfpmItem" sign="qfpmpm" empty="暂无拍品" />
    <RimText text="分类：" at={[28, 138]} />
    <DarkButton id="btnFilter" plate="s" caption="全部" at={[98, 126]} width={150}>
      <Image skin={piece('arrow-drop')} size={[20, 17]} right={20} centerY={0} />
    </DarkButton>
    <Lacquer id="boxMenu" at={[98, 180, 150, FILTERS.length * FILTER_HEIGHT + 24]} touch="catch">
      {FILTERS.map((text, index) => (
        <Text
          id="filters"
          text={text}
          at={[0, 10 + index * FILTER_HEIGHT, 150, FILTER_HEIGHT]}
          align="center"
          valign="middle"
        />
      ))}
    </Lacquer>
  </Page>
);

const ownPage = (
  <Page id="BoxMyAuction" script="game/module/market/MarketMy">
    <Captions at={{ 商品名称: 174, 竞价状态: 385, 预计收益: 561 }} />
    <Listings item="prefab/market/ImageMyAucItem" sign="mygoods" empty="还没有上架的拍品" />
    <HBox at={[28, 134]} gap={10} align="center">
      <RimText text="预计可获得收益" />
      <Ingots id="labelProfit" fontSize={28} color={ink.title} />
    </HBox>
  </Page>
);

/**
 * The second tab is given as a caption alone, without a page.
 */
export default (
  <TabWindow
    title="拍卖行"
    tabs={[{ caption: '全服拍卖', page: listingPage }, '宗门拍卖', { caption: '我的拍卖', page: ownPage }]}
    script="game/module/market/MarketMainView"
    behind={
      <TopBanner
        picture="bg_paimai.jpg"
        title="奇货可居"
        note="价高者得，商品与收益经邮件送达"
        height={190}
        foot
      >
        <RuleButton ruleId={1011} caption="拍卖规则" at={[600, 136]} />
      </TopBanner>
    }
  />
);
