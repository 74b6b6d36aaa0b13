/*
 * Builds the lower half of the pattern screen as two tabbed pages. The tab bar drives the view
 * stack through the id "pages", so the order of the tab captions must match the order of the
 * stack's children. Each page carries its own script.
 */
import {
  Box,
  Glass,
  ink,
  Note,
  PAGE_WIDTH,
  Page,
  PropertyRows,
  TabBar,
  Text,
  ViewStack,
  VirtualList,
} from '@content/kit';
import { PatternGrid } from './cells';

/**
 * The note and the suit list overlap in the glass panel, which ends at 424, just the height the
 * 500 tall box leaves below the 76 inset.
 */
const detail = (
  <Page script="game/module/general/pattern/PatternDetailScript">
    <PropertyRows id="totals" rows={6} columns={2} />
    <Glass at={[0, 320, PAGE_WIDTH, 104]}>
      <Text text={'套装\n技能'} color={ink.heading} bold leading={4} x={18} centerY={0} />
      <Note id="labelNoSuit" text="同套战纹合计10星、20星时激活套装技能" x={96} centerY={0} />
      <VirtualList
        id="suits"
        item="prefab/pattern/PatternSkillItem"
        cell={[88, 88]}
        gap={[6, 0]}
        horizontal
        at={[84, 8, 564, 88]}
      />
    </Glass>
  </Page>
);

const bag = (
  <Page script="game/module/general/pattern/PatternPackageScript">
    <VirtualList
      id="filters"
      item="prefab/pattern/PatternPackageTypeItem"
      cell={[88, 76]}
      gap={[4, 0]}
      horizontal
      at={[8, 0, 644, 76]}
    />
    <PatternGrid x={8} top={82} bottom={0} />
  </Page>
);

export default (
  <Box id="patternUnder" size={[PAGE_WIDTH, 500]} script="game/module/general/pattern/PatternUnderScript">
    <TabBar id="tabs" tabs={['战纹详情', '战纹背包']} tabWidth={180} stack="pages" />
    <ViewStack id="pages" inset={[76, 0, 0, 0]}>
      {detail}
      {bag}
    </ViewStack>
  </Box>
);
