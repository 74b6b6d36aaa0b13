/*
 * Lays out a window of four tabs. Two pages are a banner over a scrolling list; the other two go
 * through `Entry`, which gives them rules, rewards and a great button, and takes the strip of
 * facts as children. Each page names its own script, apart from the window's, and is built once as
 * a constant that the tabs refer to.
 */
import {
  Countdown,
  DarkButton,
  Glass,
  HBox,
  ink,
  Page,
  RedDot,
  RimText,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { CopyFunction } from '@/core/const/adventure/copy';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Entry } from './entry';
import { LAYER_ROW, MATERIAL_ROW } from './rows';

/**
 * Edges instead of a size, so that a list fills whatever height its page has below the banner.
 */
const list = { left: 0, right: 0, top: 232, bottom: 0 };
/**
 * `as const` keeps 'center' a literal type; as a plain string it would not fit a prop that takes a
 * fixed set of words.
 */
const line = { gap: 8, align: 'center', centerY: 0 } as const;
const value = { bold: true, color: ink.goodOnLacquer };

const material = (
  <Page script="game/module/copy/MaterialCopyScript">
    <TopBanner picture="bg_fb_cl.png" title="灵矿谷" note="" />
    <VirtualList
      id="copies"
      item="prefab/copy/MaterialCopyItem"
      sign="CustomListScript.MaterialCopyItem"
      cell={MATERIAL_ROW}
      gap={[0, 8]}
      {...list}
    />
  </Page>
);

const exp = (
  <Page script="game/module/expcopy/ExpCopyScript">
    <TopBanner picture="bg_fb_jy.png" title="太虚幻境" note="" />
    <VirtualList
      id="layers"
      item="prefab/expcopy/ExpCopyItem"
      sign="CustomListScript.expCopyItem"
      cell={LAYER_ROW}
      gap={[0, 8]}
      {...list}
    />
  </Page>
);

/**
 * `btnBuy` and `labelBought` hold the same spot, 140 wide and 12 from the right, so one has to be
 * hidden while the other shows. The offer's text stands at 162 from the right, which is 12 + 140
 * and a gap of 10.
 */
const treasure = (
  <Entry
    script="game/module/copy/TreasureEntryScript"
    picture="bg_fb_longgong.jpg"
    title="龙宫寻宝"
    note="潜入东海九宫，借深海祝福之力，夺龙王秘藏。"
    caption="开始挑战"
    dot={<RedDot redId={300231} right={4} top={-2} />}
  >
    <Glass inset={[6, 0, 6, 0]}>
      <HBox x={20} {...line}>
        <Text text="剩余次数：" fontSize={22} />
        <Text id="labelTimes" {...value} />
      </HBox>
      <Text text="购买至尊卡每日挑战次数+1" fontSize={20} color={ink.heading} right={162} centerY={0} />
      <DarkButton id="btnBuy" plate="s" caption="我要购买" width={140} right={12} centerY={0} />
      <Text id="labelBought" text="已购买" width={140} align="center" right={12} centerY={0} {...value} />
    </Glass>
  </Entry>
);

/**
 * `labelPassed` lies outside the strip on purpose: the strip is 84 high, and 106 puts the words 22
 * below its end, down where the great button stands.
 */
const west = (
  <Entry
    script="game/module/copy/WestEntryScript"
    picture="bg_fb_xitian.jpg"
    title="西天取经"
    note="踏过九九八十一难，求得心法真经。"
    caption="挑 战"
  >
    <Glass inset={[6, 0, 6, 0]}>
      <HBox x={20} {...line}>
        <Text text="关卡进度:" fontSize={22} />
        <Text id="labelProgress" {...value} />
      </HBox>
      <HBox right={20} {...line}>
        <Text text="重置倒计时:" fontSize={22} />
        <Countdown id="labelTime" {...value} />
      </HBox>
    </Glass>
    <RimText
      id="labelPassed"
      text="完美通关"
      fontSize={44}
      stroke={3}
      color={ink.title}
      centerX={0}
      y={106}
    />
  </Entry>
);

/**
 * The first tab carries no `funcId`, unlike the other three, and the last has no `redId`.
 */
export default (
  <TabWindow
    title="副本"
    trigger={GuideTrigger.TriggerCopyTabChange}
    script="game/module/copy/CopyMainScript"
    tabs={[
      { caption: '材料副本', title: '材料副本', redId: 300305, page: material },
      { caption: '经验副本', title: '经验副本', redId: 300304, funcId: CopyFunction.Exp, page: exp },
      {
        caption: '龙宫寻宝',
        title: '龙宫寻宝',
        redId: 300203,
        funcId: CopyFunction.Treasure,
        page: treasure,
      },
      { caption: '西天取经', title: '西天取经', funcId: CopyFunction.West, page: west },
    ]}
  />
);
