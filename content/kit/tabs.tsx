import { ref, Script } from './element';
import { Box, Button, Image, Panel, type PropsOf, ViewStack } from './elements';
import { TitlePlaque, Window } from './frames';
import type { Children } from './jsx-runtime';
import { ink, PAGE_HEIGHT, PAGE_WIDTH, piece } from './look';
import { RedDot } from './widgets';

type BoxProps = PropsOf<typeof Box>;

const TAB_HEIGHT = 66;
const TAB_GAP = 4;
const CAPTION_SIZE = 26;
/** Four and a half fit a window, which tells that they scroll. */
const SCROLLING_TAB = 143;
/** Above the tabs of a strip that scrolls, and so clips. */
const DOT_ROOM = 6;

export interface TabSpec {
  caption: string;
  id?: string;
  /** While this function is locked, the tab wears a padlock and a tap tells when it opens. */
  funcId?: number;
  redId?: number;
  /** More for the button, such as a dot that the window lights itself. */
  extra?: Children;
}

interface TabBarProps extends BoxProps {
  tabs: readonly (string | TabSpec)[];
  /** With a `width` the tabs share that instead, and scroll where their captions would not fit. */
  tabWidth?: number;
  /** What the guide is told, with the index, when a tab is chosen. */
  trigger?: string;
  /** Name of a `ViewStack` that follows the tabs. */
  stack?: string;
}

function sharedWidth(width: number, tabs: readonly TabSpec[]): number {
  const share = Math.floor((width + TAB_GAP) / tabs.length) - TAB_GAP;
  const needed = Math.max(...tabs.map(tab => tab.caption.length)) * CAPTION_SIZE + 20;
  return share >= needed ? share : Math.max(needed, SCROLLING_TAB);
}

const TabButton = ({ caption, id, funcId, redId, extra, at }: TabSpec & Pick<BoxProps, 'at'>) => (
  <Button id={id} at={at} skin={piece('tab-off')} caption={caption} captionSize={CAPTION_SIZE} captionBold>
    <Script
      of="framework/ui/CustomButtonRadio"
      skinSelect={piece('tab-on')}
      labelNomalColor={ink.heading}
      labelSelectColor={ink.onPaper}
    />
    {!!funcId && [
      <Image id="tabLock" skin={piece('lock')} right={6} top={12} visible={false} />,
      <Script of="game/module/core/func/FuncOpenScript" funcId={funcId} lockMark={ref('tabLock')} />,
    ]}
    {redId !== undefined && <RedDot redId={redId} right={0} top={-4} />}
    {extra}
  </Button>
);

/** A row of tabs; a script binds it with `node(TabsScript)`. */
export function TabBar(props: TabBarProps & { pageOfTab?: number[]; titles?: string }) {
  const { tabs: given, tabWidth = 128, trigger, stack, pageOfTab, titles, ...box } = props;
  const tabs = given.map(tab => (typeof tab === 'string' ? { caption: tab } : tab));
  const each = box.width ? sharedWidth(box.width, tabs) : tabWidth;
  const length = tabs.length * (each + TAB_GAP) - TAB_GAP;
  const scrolls = length > (box.width ?? length);
  const top = scrolls ? DOT_ROOM : 0;
  const parts = [
    <Script of="framework/ui/CustomRadioGroup" />,
    <Script
      of="game/module/kit/TabsScript"
      trigger={trigger}
      funcIds={tabs.map(tab => tab.funcId ?? 0)}
      stack={stack ? ref(stack) : undefined}
      pageOfTab={pageOfTab}
      titles={titles ? ref(titles) : undefined}
    />,
    tabs.map((tab, index) => <TabButton {...tab} at={[index * (each + TAB_GAP), top, each, TAB_HEIGHT]} />),
  ];
  const strip = { width: length, height: TAB_HEIGHT + top, ...box, children: parts };
  return scrolls ? <Panel axis="horizontal" {...strip} /> : <Box {...strip} />;
}

export interface PageSpec extends TabSpec {
  /** The window's title on this tab. */
  title?: string;
  /** Without one, the tab shares the page of the tab before it. */
  page?: Children;
}

interface TabWindowProps extends PropsOf<typeof Window> {
  title: string;
  tabs: readonly (string | PageSpec)[];
  trigger?: string;
  /** Room above the pages for what all of them share. */
  pageTop?: number;
  /** What all pages share and may lie over. */
  behind?: Children;
}

/**
 * A whole window with tabs along its foot, which its script binds with `tabs = node(TabsScript)`.
 * Its children lie over every page, in a box of `PAGE_WIDTH` by `PAGE_HEIGHT`.
 */
export function TabWindow(props: TabWindowProps) {
  const { title, tabs: given, trigger, pageTop = 0, behind, children, ...window } = props;
  const tabs = given.map((tab): PageSpec => (typeof tab === 'string' ? { caption: tab } : tab));
  const pagesUpTo = (index: number) => tabs.slice(0, index + 1).filter(tab => tab.page);
  const titles = tabs.some(tab => tab.title) ? tabs.map(tab => tab.title ?? title) : undefined;
  return (
    <Window title={titles ? undefined : title} {...window}>
      <Box at={[18, 58, PAGE_WIDTH, PAGE_HEIGHT]}>
        {behind}
        <ViewStack id="tabPages" at={[0, pageTop, PAGE_WIDTH, PAGE_HEIGHT - pageTop]}>
          {tabs.map(tab => tab.page)}
        </ViewStack>
        {children}
      </Box>
      <TabBar
        id="tabs"
        tabs={tabs}
        trigger={trigger}
        stack="tabPages"
        pageOfTab={tabs.map((_, index) => pagesUpTo(index).length - 1)}
        titles={titles && 'tabTitles'}
        width={PAGE_WIDTH}
        x={18}
        bottom={16}
      />
      {titles && (
        <ViewStack id="tabTitles" left={0} right={0} y={-40} height={88} touch="none">
          {titles.map(words => (
            <TitlePlaque title={words} />
          ))}
        </ViewStack>
      )}
    </Window>
  );
}

/** The root of a tab's page. */
export const Page = (box: BoxProps) => <Box inset={0} {...box} />;
