import {
  Box,
  Column,
  GoldButton,
  HBox,
  Image,
  ink,
  PaperText,
  Popup,
  type PropsOf,
  RimText,
  Sheet,
  TopBanner,
} from '@content/kit';
import { onPaper } from '@/core/const/palette';

const WIDTH = 656;
const LINE = [WIDTH - 48, 52] as const;
const [GAINS, EXTRAS] = [190, 400];

const RESOURCES = [
  ['经验：', 204],
  ['金币：', 201],
  ['灵元：', 210],
] as const;

const Told = ({ id, caption, y }: { id: string; caption: string; y: number }) => (
  <HBox at={[28, y]} align="center">
    <RimText text={caption} fontSize={26} />
    <RimText id={id} fontSize={30} color={ink.title} />
  </HBox>
);

const Words = (props: PropsOf<typeof PaperText>) => <PaperText fontSize={26} centerY={0} {...props} />;
const Rule = () => <Box size={[LINE[0], 2]} fill={`${onPaper.quiet}55`} />;

const Counted = ({ id, caption, color, x }: { id: string; caption: string; color: string; x: number }) => (
  <HBox x={x} centerY={0} gap={4}>
    <PaperText text={caption} fontSize={26} color={color} />
    <PaperText id={id} text="×0" fontSize={26} color={color} bold />
  </HBox>
);

export default (
  <Popup
    title="离线收益"
    width={WIDTH + 36}
    height={undefined}
    script="game/module/maincopy/OffLineRewardScript"
  >
    <Column width={WIDTH + 36} room={[60, 18, 24]}>
      <TopBanner picture="bg_offline.jpg">
        <Told id="labelTime" caption="挂机时长：" y={36} />
        <Told id="labelMap" caption="挂机地图：" y={90} />
        <RimText text="离线收益最多累计24小时" at={[28, 164]} />
      </TopBanner>
      <Sheet width={WIDTH} gap={6}>
        <Box size={LINE}>
          <Words text="获得资源" color={ink.accentOnPaper} bold />
          <Words text="至尊卡加成" color={ink.accentOnPaper} bold x={EXTRAS} />
        </Box>
        {RESOURCES.map(([caption, icon]) => (
          <Box size={LINE}>
            <Image skin={`texture/icon/item/Icon_${icon}.png`} size={[52, 52]} />
            <Words text={caption} x={62} />
            <Words id="gainLabels" text="0" bold x={GAINS} />
            <Words id="cardLabels" text="+0" bold color={ink.goodOnPaper} x={EXTRAS} />
          </Box>
        ))}
        <Rule />
        <Box size={LINE}>
          <Words text="获得装备：" color={ink.accentOnPaper} bold />
          <Counted id="labelGreen" caption="绿色装备" color={onPaper.quality[2]} x={GAINS} />
          <Counted id="labelBlue" caption="蓝色装备" color={onPaper.quality[3]} x={EXTRAS} />
        </Box>
        <Box size={LINE}>
          <Words text="熔炼奖励：" color={ink.accentOnPaper} bold />
          <Counted id="labelSmelted" caption="精炼石" color={ink.onPaper} x={GAINS} />
        </Box>
      </Sheet>
      <GoldButton id="btnActivate" caption="前往激活" width={240} x={(WIDTH - 240) / 2} />
    </Column>
  </Popup>
);
