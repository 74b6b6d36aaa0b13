/*
 * Lays the words and figures of a run over the map: the record, the first stage and a countdown
 * before it starts, and a panel near the foot with the stage, the record and the gains. The panel
 * comes after the mask, so the mask does not dim it.
 */
import {
  Box,
  Digits,
  Glass,
  HBox,
  Image,
  ink,
  Lacquer,
  Note,
  piece,
  RimText,
  Screen,
  Text,
  VBox,
} from '@content/kit';
import { Gain, ICONS } from './gain';

/**
 * Centres what a row or column holds; Figure sets its narrower gap after the spread, so that it
 * wins.
 */
const line = { gap: 8, align: 'center', justify: 'center' } as const;
/**
 * Makes the two numbers in boxMiddle stand out from the words of size 26 round them.
 */
const stressed = { fontSize: 32, bold: true, color: ink.title };

/**
 * The id belongs to the digits and not to the column. At a width of 130, the figures at 14 and 144
 * meet without overlap.
 */
const Figure = ({ id, caption, x }: { id: string; caption: string; x: number }) => (
  <VBox at={[x, 0, 130, 140]} {...line} gap={2}>
    <Digits id={id} skin={piece('digits-power')} />
    <Note text={caption} />
  </VBox>
);

/** The words before a run stand below the role, so that they cover nobody; each line by its distance from the foot. */
const BELOW_ROLE = { countdown: 380, words: 466 };

/**
 * Counted from the foot, the panel ends at 228 + 140 = 368, the countdown runs from 380 to 460 and
 * the words begin at 466, so a taller block needs the others moved. boxTop and boxMiddle both
 * begin at 466 and would overlap if shown together.
 */
export default (
  <Screen id="ExpCopyMapUIView" script="game/module/expcopy/ExpCopyMapUIScript">
    <Image id="imageMask" skin={piece('pic_zhezhao')} inset={0} alpha={0.5} touch="catch" />
    <Image id="boxTop" skin={piece('band-tip')} size={[440, 48]} centerX={0} bottom={BELOW_ROLE.words}>
      <RimText id="labelTitle" fontSize={28} color={ink.title} centered />
    </Image>
    <Lacquer id="boxMiddle" size={[500, 124]} centerX={0} bottom={BELOW_ROLE.words}>
      <HBox left={0} right={0} y={14} height={48} {...line}>
        <Text text="历史最高记录：" fontSize={26} />
        <Text id="labelBest" {...stressed} />
      </HBox>
      <HBox left={0} right={0} y={62} height={48} {...line}>
        <Text text="本次从" fontSize={26} />
        <Text id="labelStart" {...stressed} />
        <Text text="开始挑战" fontSize={26} />
      </HBox>
    </Lacquer>
    <Image
      id="boxCountdown"
      skin={piece('band-tip')}
      size={[440, 80]}
      centerX={0}
      bottom={BELOW_ROLE.countdown}
    >
      <HBox inset={0} {...line}>
        <Digits id="fontCountdown" skin={piece('digits-power')} />
        <RimText text="秒后开始挑战" fontSize={26} />
      </HBox>
    </Image>
    <Glass size={[600, 140]} centerX={0} bottom={228} touch="none">
      <Figure id="fontStage" caption="当前关卡" x={14} />
      <Figure id="fontBest" caption="最高记录" x={144} />
      <Box fill="#E8BA5A59" at={[288, 16, 2, 108]} />
      <Gain id="labelExp" icon={ICONS.exp} caption="获得经验" at={[306, 10]} />
      <Gain id="labelLingyuan" icon={ICONS.lingyuan} caption="获得灵元" at={[306, 50]} />
      <Gain id="labelSpirit" icon={ICONS.spirit} caption="精灵加成" at={[306, 90]} />
    </Glass>
  </Screen>
);
