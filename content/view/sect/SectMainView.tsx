/*
 * Gathers the four sect pages into one tabbed window, with pages built elsewhere and passed in as
 * elements. The banner inviting the player to join is a child of the window and not of a page, so
 * it does not belong to a single tab.
 */
import { Image, ink, PAGE_WIDTH, piece, TabWindow, Text } from '@content/kit';
import { guardPage } from './guard';
import { hallPage } from './hall';
import { listPage, membersPage } from './pages';
import { sectScript } from './pieces';

export default (
  <TabWindow
    title="宗门"
    script={sectScript('SectMainScript')}
    tabs={[
      { caption: '宗门大厅', title: '宗门', page: hallPage, redId: 400100 },
      { caption: '成员信息', title: '成员信息', page: membersPage },
      { caption: '守卫宗门', title: '守卫宗门', page: guardPage, redId: 400300 },
      { caption: '宗门列表', title: '宗门列表', page: listPage },
    ]}
  >
    <Image id="imageBanner" skin={piece('band-tip')} at={[0, 1038, PAGE_WIDTH, 52]}>
      <Text text="加入宗门，同享神兽守护、蟠桃盛会与宝库福利" color={ink.heading} centered />
    </Image>
  </TabWindow>
);
