/*
 * Builds the five pages of the attire window, four of them for wearing or collecting and one for
 * breaking down spare pieces. The first four start with the same nested preview of the figure and
 * put their list below it, measured from shared constants. The scripts are chosen by tab name
 * through `scriptOf`, and the layout gives several states of a page the same place, so the scripts
 * have to show one at a time.
 */
import {
  Box,
  DarkButton,
  Glass,
  GoldButton,
  HBox,
  Heading,
  Image,
  ItemIcon,
  ink,
  Nested,
  Note,
  PAGE_WIDTH,
  Page,
  Paper,
  PaperNote,
  PaperText,
  ProgressBar,
  PropertyRows,
  piece,
  RimText,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import Preview from '@content/prefab/attire/AttirePlayerShow';
import { ActivationCost, EitherCost, LOOK_CELL, OwnDot, TITLE_CELL } from '@content/prefab/attire/pieces';

/**
 * The y where the area under the preview begins; the title list, the paper beside it and the card
 * row are all measured from it.
 */
const BELOW_STAGE = 568;
/**
 * Shared height of the main buttons, so that they hardly move when the player changes tabs; the
 * suit page adds 6 and the resolve page 2.
 */
const BUTTON_Y = 926;
/**
 * Left edge of the title page's right column. The list beside it is 314 wide, which leaves a gap
 * of 12.
 */
const SIDE = 326;

/**
 * The tab name is part of a path: 'Weapon' gives `game/module/attire/WeaponViewScript`. Renaming a
 * script therefore means changing the argument as well.
 */
const scriptOf = (tab: string) => `game/module/attire/${tab}ViewScript`;

/**
 * The row starts 6 above the stage's edge, at 562, and ends at 562 + 178 = 740, just short of the
 * values at 746.
 */
const CardRow = ({ item }: { item: string }) => (
  <VirtualList
    id="list"
    item={`prefab/attire/${item}`}
    cell={LOOK_CELL}
    horizontal
    gap={[8, 8]}
    margin={[6, 6]}
    at={[0, BELOW_STAGE - 6, PAGE_WIDTH, 178]}
    shift={8}
  />
);

/**
 * Fits pages where the values follow the card row directly. The suit page has a heading in between
 * and places its own rows at 776.
 */
const Values = () => <PropertyRows id="values" rows={2} columns={2} y={746} />;

/**
 * The band lies at 508 to 546, over the lower part of the preview, so it must come after the
 * preview to be drawn on top.
 */
const Remark = ({ text }: { text: string }) => (
  <Image skin={piece('band-tip')} size={[520, 38]} centerX={0} y={508}>
    <Note text={text} color={ink.onLacquer} centered />
  </Image>
);

/**
 * `labelTime` at 192 falls inside the box of `labelDes`, which spans 158 to 218, so text in both
 * would overlap. In the same way `btnActivate`, `imageMissing` and `btnWear` stand for different
 * states of the chosen title and share the space below the paper.
 */
export const titlePage = (
  <Page script={scriptOf('Title')}>
    <Nested of={Preview} id="preview" />
    <VirtualList
      id="list"
      item="prefab/attire/TitleItem"
      cell={TITLE_CELL}
      gap={[8, 8]}
      margin={[6, 6]}
      side={6}
      at={[0, BELOW_STAGE, 314, 450]}
    />
    <Paper at={[SIDE, BELOW_STAGE + 6, PAGE_WIDTH - SIDE, 276]}>
      <PaperText id="labelValue" fontSize={30} bold centerX={0} y={24} />
      <PaperNote text="(对所有角色生效)" centerX={0} y={66} />
      <Image skin={piece('stripe')} at={[12, 104, 306, 48]}>
        <PaperNote text="5角色时战力提升" x={14} centerY={0} />
        <PaperText id="labelPower" bold color={ink.accentOnPaper} right={14} centerY={0} />
      </Image>
      <PaperText id="labelTime" fontSize={22} color={ink.goodOnPaper} centerX={0} y={192} />
      <PaperText id="labelDes" fontSize={22} at={[20, 158, 290, 60]} align="center" valign="middle" wrap />
      <ProgressBar id="bar" labelId="labelProgress" width={282} height={28} at={[24, 222]} />
    </Paper>
    <ActivationCost id="activation" width={PAGE_WIDTH - SIDE} at={[SIDE, 866]} />
    <GoldButton id="btnActivate" plate="l" caption="激活" at={[SIDE + 33, BUTTON_Y]}>
      <OwnDot right={4} />
    </GoldButton>
    <Image id="imageMissing" skin="atlas/zhuangban/stamp_missing.png" at={[SIDE + 108, 926]} />
    <GoldButton id="btnWear" plate="l" at={[SIDE + 33, 890]} />
  </Page>
);

/**
 * The argument picks both the script and the card: 'Fashion' leads to `FashionViewScript` and
 * `prefab/attire/FashionItem`. `activation` and `boxUpgrade` have the same centre and y, being the
 * costs of two different steps, and the stamp `imageTop` at 896 covers the button's place.
 */
export const lookPage = (tab: 'Weapon' | 'Fashion') => (
  <Page script={scriptOf(tab)}>
    <Nested of={Preview} id="preview" />
    <Image id="boxLevel" skin={piece('tag-ink')} at={[20, 226, 80, 32]}>
      <RimText id="labelLevel" fontSize={20} stroke={0} centered />
    </Image>
    <Remark text="所有时装属性累加，对所有上阵成员有效" />
    <DarkButton id="btnWear" width={136} at={[PAGE_WIDTH - 152, 420]} />
    <CardRow item={`${tab}Item`} />
    <Values />
    <ActivationCost id="activation" width={400} centerX={0} y={874} />
    <EitherCost id="boxUpgrade" centerX={0} y={874} />
    <GoldButton id="btnAction" plate="l" centerX={0} y={BUTTON_Y}>
      <OwnDot id="imageReady" right={4} />
    </GoldButton>
    <Image id="imageTop" skin="atlas/zhuangban/stamp_top.png" centerX={0} y={896} />
  </Page>
);

/**
 * The five icons share the id `slots`, so only their order tells them apart. The heading at 742
 * comes right after the card row's end at 740 and pushes the values down to 776.
 */
export const suitPage = (
  <Page script={scriptOf('Suit')}>
    <Nested of={Preview} id="preview" />
    <HBox at={[0, 470, PAGE_WIDTH, 80]} gap={10} justify="center">
      {[0, 1, 2, 3, 4].map(() => (
        <ItemIcon id="slots" size={[80, 80]} showName={false} showCount={false} tooltip={false} />
      ))}
    </HBox>
    <CardRow item="SuitItem" />
    <Heading text="套装属性" at={[8, 742]} width={PAGE_WIDTH - 16} />
    <PropertyRows id="values" rows={2} columns={2} y={776} />
    <Text id="labelCounter" fontSize={22} centerX={0} y={900} />
    <GoldButton id="btnActivate" plate="l" caption="激活" centerX={0} y={BUTTON_Y + 6}>
      <OwnDot id="imageReady" right={4} />
    </GoldButton>
    <Image id="imageActivated" skin="atlas/zhuangban/stamp_activated.png" centerX={0} y={908} />
  </Page>
);

/**
 * Both uses give their list the id `lists`, so a script can distinguish them only by order: the
 * recommended one comes first. Five cells of 96 with four gaps of 28 take 592 of the width.
 * Several pieces can be selected at once.
 */
const Spares = ({ y, title, note }: { y: number; title: string; note: string }) => (
  <Glass at={[0, y, PAGE_WIDTH, 376]}>
    <HBox at={[24, 12]} height={34} gap={10} align="center">
      <Text text={title} bold color={ink.heading} />
      <Note text={note} />
    </HBox>
    <VirtualList
      id="lists"
      item="prefab/attire/FashionResolveItem"
      cell={[96, 96]}
      columns={5}
      gap={[28, 8]}
      side={16}
      select="multiple"
      empty="暂无多余的碎片"
      at={[16, 56, PAGE_WIDTH - 32, 308]}
    />
  </Glass>
);

/**
 * The first block ends at 158 + 376 = 534 and the second starts at 542, leaving 8 between them. It
 * ends at 918, above the yield line and the button. Swapping the two blocks would also swap the
 * order of their lists.
 */
export const resolvePage = (
  <Page script={scriptOf('Resolve')}>
    <TopBanner picture="bg_fenjie.jpg" height={150} title="碎片分解" note="多余的碎片可化为时装精髓" />
    <Spares y={158} title="推荐分解" note="(所有角色已升至满级的时装)" />
    <Spares y={542} title="不推荐分解" note="(所有角色未升至满级的时装)" />
    <Box at={[16, 950, 320, 44]}>
      <Image skin={piece('pill')} inset={[2, 0, 2, 0]} />
      <HBox inset={0} gap={4} align="center" justify="center">
        <Text text="分解可得：" color={ink.quietOnLacquer} />
        <Image skin="texture/icon/item/Icon_412.png" size={[44, 44]} />
        <Text id="labelYield" bold />
      </HBox>
    </Box>
    <GoldButton id="btnResolve" plate="l" caption="分解" right={16} y={BUTTON_Y + 2} />
  </Page>
);
