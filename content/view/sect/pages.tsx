/*
 * Holds two pages of the sect window, the members and the search for a sect, which share one shape
 * of list. Each page has its own script, so the id `rows` can serve in both.
 */
import {
  Box,
  DarkButton,
  Field,
  GoldButton,
  IconButton,
  Lacquer,
  PAGE_WIDTH,
  Page,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { SECT_ROW, sectPicture, sectScript } from './pieces';

/**
 * Adds the prefab folder to the item and keeps 100 free at the foot for the buttons. The type
 * admits just the item, the top and the empty text, so the pages can't drift apart in the rest.
 */
const Rows = ({ item, ...list }: { item: string; top: number; empty?: string }) => (
  <VirtualList
    id="rows"
    item={`prefab/sect/${item}`}
    cell={SECT_ROW}
    margin={[0, 6]}
    select="none"
    width={PAGE_WIDTH}
    bottom={100}
    {...list}
  />
);

/**
 * `boxActions` starts hidden and covers the page when shown; it catches touches so that they don't
 * reach the rows beneath. The five buttons share an id, so their order tells them apart.
 */
export const membersPage = (
  <Page id="members" script={sectScript('SectMemberInfoScript')}>
    <Rows item="SectMemberInfoItem" top={0} />
    <GoldButton id="btnApplySet" caption="设置申请" width={240} centerX={0} bottom={10} />
    <Box id="boxActions" inset={0} touch="catch" visible={false}>
      <Lacquer id="imageActions" width={164} right={6}>
        {['踢出', '成员', '精英', '长老', '副门主'].map(caption => (
          <DarkButton id="actions" plate="s" caption={caption} width={132} x={16} />
        ))}
      </Lacquer>
    </Box>
  </Page>
);

/**
 * The quit button lies across the other two: it spans 120 either side of the middle, while they
 * begin 20 from it. Showing it means hiding them.
 */
export const listPage = (
  <Page id="list" script={sectScript('SectListScript')}>
    <TopBanner picture="bg_zmlb.jpg" title="寻访山门" note="志同道合，方可共证大道。">
      <Field
        id="inputName"
        prompt="请输入您要找的宗门名称"
        fontSize={22}
        maxLength={12}
        at={[20, 138, 310, 60]}
      />
      <IconButton id="btnSearch" skin={sectPicture('btn-search')} size={[64, 66]} at={[370, 169]} />
    </TopBanner>
    <Rows item="SectListItem" top={232} empty="没有找到宗门" />
    <DarkButton id="btnCreate" caption="创建宗门" width={240} centerX={-140} bottom={10} />
    <GoldButton id="btnApplyAny" caption="一键申请" width={240} centerX={140} bottom={10} />
    <DarkButton id="btnQuit" caption="退出宗门" width={240} centerX={0} bottom={10} />
  </Page>
);
