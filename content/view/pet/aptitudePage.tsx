/*
 * Lays out the aptitude page, where present values stand on the left and the result of a wash, or
 * an explanation, on the right. Small local components build the repeated pieces, and the ids they
 * are given tell the page script which copy is which. Each bar also runs a script of its own.
 */
import {
  Box,
  type Children,
  CostPill,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ink,
  Lacquer,
  Page,
  Paper,
  PaperNote,
  PaperText,
  ProgressBar,
  type PropsOf,
  RedDot,
  Text,
} from '@content/kit';
import { PetTopInfo } from '@content/prefab/pet/PetTopInfoPrefab';

/**
 * One dot element serves both wash buttons, so they show the same red dot state whichever is on
 * screen.
 */
const washDot = <RedDot redId={200104} right={8} top={-2} />;

/**
 * Two sheets of 324 with the second at x 332 leave a gap of 8 and fill the width of 656.
 */
const SHEET = { width: 324, height: 288, y: 582 };

/**
 * The name is part of the ids: "Wuxing" gives labelWuxing and btnWuxing. Renaming it breaks
 * whatever looks those ids up.
 */
const Gift = ({ name, caption, redId, x }: { name: string; caption: string; redId: number; x: number }) => (
  <HBox at={[x, 0, 226, 76]} align="center" gap={2}>
    <Text text={caption} fontSize={22} color={ink.quietOnLacquer} />
    <Text id={`label${name}`} bold fontSize={26} color={ink.heading} width={38} />
    <DarkButton id={`btn${name}`} plate="s" caption="培养" width={100}>
      <RedDot redId={redId} right={-4} top={-6} />
    </DarkButton>
  </HBox>
);

/**
 * The caller's box props are spread after SHEET, so an x or id adds to the defaults and a repeated
 * key replaces them.
 */
const Sheet = ({ title, children, ...box }: { title: string; children: Children } & PropsOf<typeof Box>) => (
  <Box {...SHEET} {...box}>
    <Paper inset={0} />
    <PaperText text={title} bold color={ink.accentOnPaper} centerX={0} y={16} />
    {children}
  </Box>
);

/**
 * Three bars share the given id and are told apart by order: life, attack, defence. They start at
 * y 60, 132 and 204, so the last ends at 266, inside the sheet's 288.
 */
const bars = (id: string, colour: 'jade' | 'gold') =>
  ['生命资质:', '攻击资质:', '防御资质:'].map((caption, line) => (
    <Box id={id} at={[22, 60 + 72 * line, 280, 62]} script="game/module/pet/AptitudeBarScript">
      <PaperText text={caption} fontSize={22} />
      <HBox right={0} size={[120, 28]} gap={4} align="center" justify="end">
        <Image id="imageTrend" size={[20, 24]} />
        <PaperText id="labelGain" bold fontSize={22} />
      </HBox>
      <ProgressBar id="bar" labelId="labelValue" colour={colour} width={280} height={26} y={32} />
    </Box>
  ));

/**
 * boxPreview and boxAbout both lie at x 332 on the same ground, so with both visible the later one
 * covers the earlier.
 */
export const aptitudePage = (
  <Page script="game/module/pet/PetZizhiScript">
    <PetTopInfo arrows />
    <Lacquer at={[0, 498, 656, 76]}>
      <HBox at={[20, 0, 170, 76]} align="center" gap={2}>
        <Text text="成长率：" fontSize={22} color={ink.quietOnLacquer} />
        <Image id="imageGrade" />
      </HBox>
      <Gift name="Wuxing" caption="悟性：" redId={200161} x={196} />
      <Gift name="Gengu" caption="根骨：" redId={200162} x={428} />
    </Lacquer>
    <Sheet title="当前资质">{bars('presentBars', 'jade')}</Sheet>
    <Sheet id="boxPreview" title="新增资质" x={332}>
      {bars('washedBars', 'gold')}
    </Sheet>
    <Sheet id="boxAbout" title="资质说明" x={332}>
      <PaperNote id="labelAbout" fontSize={19} at={[20, 62]} width={290} leading={11} wrap />
    </Sheet>
    <CostPill id="costLine" centerX={0} y={880} />
    <HBox at={[0, 926, 656, 90]} gap={24} justify="center">
      <GoldButton id="btnWash" plate="l" caption="洗炼">
        {washDot}
      </GoldButton>
      <DarkButton id="btnWashAgain" plate="l" caption="洗炼">
        {washDot}
      </DarkButton>
      <GoldButton id="btnSave" plate="l" caption="保存" />
    </HBox>
  </Page>
);
