/*
 * Tells what was earned while the player was away: time and map in the banner, then resources,
 * equipment and smelting rewards, and last the bonus of a card. The cells are drawn by `Gain` and
 * the card's extras by `Bonus`, and every amount starts as a zero text with an id. The three
 * `gainLabels` and the three `cardLabels` follow the same order of icons, 204, 201, 210, so a
 * change to one row needs the same change to the other.
 */
import {
  Box,
  Column,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  PaperText,
  Popup,
  type PropsOf,
  RimText,
  Row,
  Sheet,
  TopBanner,
} from '@content/kit';
import { qualityBackdrop, qualityFrame } from '@/config/rows/paths';
import { onPaper } from '@/core/const/palette';

/**
 * The 36 is twice the side room of 18 that the column leaves.
 */
const POPUP_WIDTH = PAGE_WIDTH + 36;
/**
 * The 48 is twice the side room of 24 in the sheet.
 */
const LINE = PAGE_WIDTH - 48;
const CELL = [LINE / 3, 134] as const;
/**
 * Height of the card row; its picture of 84 starts at y 18 and ends at 102.
 */
const CARD = 122;

const itemPicture = (icon: number) => `texture/icon/item/Icon_${icon}.png`;

interface GainProps {
  id: string;
  caption: string;
  icon: number;
  /**
   * Chooses the backdrop and the frame but not the text colour, which `color` sets on its own.
   */
  quality: number;
  /**
   * A text, not a number, because some cells start with a "×" before the zero.
   */
  count?: string;
  color?: string;
}

/**
 * `id` goes to the amount, not to the cell. The picture takes the upper 92 of the 134 and the
 * caption line runs from 98 to 132, so a larger picture would touch the text.
 */
const Gain = ({ id, caption, icon, quality, count = '0', color = ink.onPaper }: GainProps) => (
  <Box size={CELL}>
    <Image skin={qualityBackdrop(quality)} size={[92, 92]} centerX={0}>
      <Image skin={itemPicture(icon)} inset={5} />
      <Image skin={qualityFrame(quality)} inset={0} />
    </Image>
    <HBox left={0} right={0} y={98} height={34} align="center" justify="center">
      <PaperText text={caption} fontSize={22} color={color} />
      <PaperText id={id} text={count} fontSize={26} color={color} bold />
    </HBox>
  </Box>
);

const Bonus = ({ icon }: { icon: number }) => (
  <HBox gap={4} align="center">
    <Image skin={itemPicture(icon)} size={[36, 36]} />
    <PaperText id="cardLabels" text="+0" fontSize={24} bold color={ink.goodOnPaper} />
  </HBox>
);

/** Opens the cells below it, with a line to its end. */
const Title = ({ text, ...box }: { text: string } & PropsOf<typeof Box>) => (
  <Box height={30} {...box}>
    <PaperText text={text} bold color={ink.accentOnPaper} centerY={0} />
    <Box fill={`${onPaper.quiet}55`} left={text.length * 24 + 12} right={0} height={2} centerY={0} />
  </Box>
);

/**
 * The equipment heading spans two cells less a gap of 20, and the smelting heading takes the
 * third: with a `LINE` of 600 they would be 380 wide at 0 and 200 wide at 400. `Title` starts its
 * line by the number of characters, so a heading of four gets it at 4 * 24 + 12 = 108.
 */
export default (
  <Popup
    title="离线收益"
    width={POPUP_WIDTH}
    height={undefined}
    script="game/module/maincopy/OffLineRewardScript"
  >
    <Column width={POPUP_WIDTH} room={[60, 18, 40]}>
      <TopBanner picture="bg_offline0.jpg" pictureId="imageRest">
        <RimText text="挂机时长：" at={[28, 26]} />
        <RimText id="labelTime" fontSize={52} stroke={3} color={ink.title} at={[26, 50]} />
        <HBox at={[28, 126]} align="center">
          <RimText text="挂机地图：" />
          <RimText id="labelMap" fontSize={26} color={ink.title} />
        </HBox>
        <RimText text="离线收益最多累计24小时" fontSize={20} at={[28, 170]} />
      </TopBanner>
      <Sheet width={PAGE_WIDTH} room={[18, 24, 12]} gap={12}>
        <Title text="获得资源" width={LINE} />
        <HBox>
          <Gain id="gainLabels" caption="经验：" icon={204} quality={3} />
          <Gain id="gainLabels" caption="金币：" icon={201} quality={2} />
          <Gain id="gainLabels" caption="灵元：" icon={210} quality={3} />
        </HBox>
        <Box size={[LINE, 30]}>
          <Title text="获得装备：" width={2 * CELL[0] - 20} />
          <Title text="熔炼奖励：" x={2 * CELL[0]} width={CELL[0]} />
        </Box>
        <HBox>
          <Gain
            id="labelGreen"
            caption="绿色装备"
            icon={2022}
            quality={2}
            count="×0"
            color={onPaper.quality[2]}
          />
          <Gain
            id="labelBlue"
            caption="蓝色装备"
            icon={2038}
            quality={3}
            count="×0"
            color={onPaper.quality[3]}
          />
          <Gain id="labelSmelted" caption="精炼石" icon={13} quality={3} count="×0" />
        </HBox>
      </Sheet>
      <Row state="ready" size={[PAGE_WIDTH, CARD]}>
        <Image skin="atlas/maincopy/tb_zhizun.png" at={[12, 18, 84, 84]} />
        <PaperText text="至尊卡加成" fontSize={26} bold color={ink.accentOnPaper} at={[104, 20]} />
        <HBox at={[102, 68]} gap={18}>
          <Bonus icon={204} />
          <Bonus icon={201} />
          <Bonus icon={210} />
        </HBox>
        <GoldButton id="btnActivate" plate="s" caption="前往激活" width={150} right={18} y={14} />
      </Row>
    </Column>
  </Popup>
);
