/*
 * Lays out the main window of the partners: medals to other functions in the banner, a tab for
 * each quality, the bag of partners, and a bottom bar. The same space serves browsing, setting the
 * lineup and decomposing, so several boxes lie over each other and the script has to choose among
 * them.
 */
import {
  Box,
  Button,
  CheckBox,
  DarkButton,
  FunctionGate,
  GoldButton,
  Image,
  ink,
  Lacquer,
  MedalButton,
  PAGE_WIDTH,
  piece,
  RedDot,
  RimText,
  RuleButton,
  SeatFace,
  Text,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';
import { rankTitle } from '@/config/rows/paths';
import { PARTNER_SEATS } from '@/services/seat/seats';

/**
 * Both the tabs' order and their title pictures come from this list. The fifth tab starts at 18 +
 * 104 * 4 = 434 and ends at 534, just before `labelCount` at 540, so a sixth would run into the
 * count.
 */
const QUALITIES = [2, 3, 4, 5, 6];
/**
 * The number of empty boxes put into the bag's list. They take no touches and start at 18, the
 * same as the list's `side`, which keeps their content in line with the cells.
 */
const LAYERS = 7;

/**
 * `boxBag` fills the whole 670 and comes after `boxSeats`, so the bag has to give way before the
 * 160 high seats can be seen. Seats are placed around seat 2: seat 1 would be at -170 and seat 3
 * at 170. In the bottom bar `boxBrowse`, `btnSave` and `boxDecompose` occupy the same 90 high
 * strip, and none of them starts hidden here.
 */
export default (
  <Window id="PartnerMainView" script="game/module/partner/PartnerMainView" title="伙伴">
    <TopBanner picture="bg_partners.jpg" title="仙途不孤" at={[18, 58]}>
      <MedalButton id="btnMerge" skin="atlas/general/medal-merge.png" caption="合成" at={[72, 154]}>
        <FunctionGate funcId={2020012} />
        <RedDot redId={100501} right={0} top={-2} />
      </MedalButton>
      <MedalButton id="btnBonds" skin="atlas/general/medal-bond.png" caption="羁绊" at={[172, 154]}>
        <FunctionGate funcId={2020011} />
        <RedDot redId={100510} right={0} top={-2} />
      </MedalButton>
      <RuleButton ruleId={1020} at={[272, 154]} />
    </TopBanner>

    {QUALITIES.map((quality, place) => (
      <Button id="btnQualities" skin={piece('tab-off')} at={[18 + 104 * place, 286, 100, 66]}>
        <Image id="imageMarkers" skin={piece('tab-on')} inset={0} visible={false} />
        <Image skin={rankTitle(quality)} centerX={0} centerY={2} />
      </Button>
    ))}
    <Text
      id="labelCount"
      bold
      color={ink.heading}
      at={[540, 290, 130, 62]}
      align="center"
      valign="middle"
      shrink
    />

    <Box at={[18, 362, PAGE_WIDTH, 670]}>
      <Lacquer id="boxSeats" size={[PAGE_WIDTH, 160]} visible={false}>
        {PARTNER_SEATS.map(seat => (
          <SeatFace id="seats" centerX={(seat - 2) * 170} y={6} />
        ))}
        <RimText
          text="点击下方伙伴上阵，点击阵位下阵"
          fontSize={20}
          bold={false}
          color={ink.quietOnLacquer}
          centerX={0}
          bottom={11}
        />
      </Lacquer>
      <Lacquer id="boxBag" size={[PAGE_WIDTH, 670]}>
        <VirtualList
          id="bag"
          item="prefab/partner/PartnerPackItem"
          cell={[104, 104]}
          columns={5}
          gap={[22, 26]}
          margin={[14, 20]}
          side={18}
          select="multiple"
          inset={[10, 6, 12, 6]}
        >
          {Array.from({ length: LAYERS }, () => (
            <Box id="layers" at={[18, 0, 0, 0]} touch="none" />
          ))}
        </VirtualList>
      </Lacquer>
    </Box>

    <Box at={[18, 1054, PAGE_WIDTH, 90]}>
      <Box id="boxBrowse" inset={0}>
        <DarkButton id="btnDecompose" caption="分 解" at={[76, 10]} />
        <GoldButton id="btnLineup" plate="l" caption="出 战" at={[316, 0]}>
          <RedDot redId={100503} right={8} top={-2} />
        </GoldButton>
      </Box>
      <GoldButton id="btnSave" plate="l" caption="保存" centerX={0} />
      <Box id="boxDecompose" inset={0}>
        <CheckBox id="tickGreen" caption="选中N卡" at={[20, 20]} />
        <CheckBox id="tickBlue" caption="选中R卡" at={[190, 20]} />
        <GoldButton id="btnConfirm" plate="l" caption="确定分解" right={10} />
      </Box>
    </Box>
  </Window>
);
