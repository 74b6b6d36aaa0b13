/*
 * Lays out the page where a pet is levelled up: the list of pets across the top, the pet's stage
 * with a column of medal buttons on either side, its properties, and at the foot the pill, its
 * cost, the level bar and the action buttons. The page script handles these parts by id; the list
 * draws its cells from a separate item prefab.
 */
import {
  AutoBuy,
  Box,
  CostLine,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  MedalButton,
  Page,
  ProgressBar,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  Text,
  VirtualList,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import { PetTopInfo, petPicture } from '@content/prefab/pet/PetTopInfoPrefab';

/**
 * The two columns mirror each other about the middle of the page, since 56 + 600 = 656.
 */
const [LEFT, RIGHT] = [56, 600];
/**
 * The three medal rows stand 104 apart, and both columns use them, so facing buttons stay level.
 */
const [FIRST, SECOND, THIRD] = [120, 224, 328];

/**
 * btnDeploy and btnRest hold the same place, so only one should be visible at a time. The red dot
 * on the upgrade button passes "upgradePage" in asks, the same text as the id of this page; change
 * the two together. The progress bar starts at 100 to clear the pill icon and ends at 616, the
 * full width of its box.
 */
export const upgradePage = (
  <Page id="upgradePage" script="game/module/pet/PetUpgradeScript">
    <VirtualList
      id="petList"
      item="prefab/pet/PetUpgradeItem"
      cell={[104, 126]}
      gap={[12, 0]}
      margin={[6, 6]}
      horizontal
      layers={6}
      shift={10}
      at={[0, 0, 656, 140]}
    />
    <PetTopInfo y={144}>
      <Effect id="effect" file="tupo" scale={1.8} />
      <Image skin={piece('pill')} at={[484, 18, 158, 36]}>
        <HBox inset={0} gap={6} align="center" justify="center">
          <RimText text="容量" stroke={0} color={ink.heading} />
          <RimText id="labelRoom" stroke={0} />
        </HBox>
      </Image>
      <MedalButton id="btnMerge" skin="atlas/general/medal-merge.png" caption="合宠" at={[LEFT, FIRST]} />
      <MedalButton id="btnPills" skin={petPicture('medal-pills')} caption="丹药" at={[LEFT, SECOND]}>
        <RedDot redId={200140} right={0} top={-2} />
      </MedalButton>
      <MedalButton id="btnPatterns" skin={petPicture('medal-patterns')} caption="战纹" at={[LEFT, THIRD]} />
      <MedalButton
        id="btnProperties"
        skin={petPicture('medal-properties')}
        caption="属性"
        at={[RIGHT, FIRST]}
      />
      <MedalButton id="btnShow" skin="atlas/general/medal-show.png" caption="展示" at={[RIGHT, SECOND]} />
      <MedalButton id="btnRelease" skin={petPicture('medal-release')} caption="放生" at={[RIGHT, THIRD]} />
    </PetTopInfo>
    <PropertyRows id="rows" y={644} />
    <Box at={[20, 826, 616, 84]}>
      <ItemIcon id="pillIcon" size={[84, 84]} showName={false} showCount={false} />
      <Text id="labelPill" bold at={[100, 8]} />
      <CostLine id="costLine" onLacquer size={[160, 40]} at={[180, 2]} />
      <Text id="labelLevel" color={ink.heading} right={0} y={8} />
      <ProgressBar id="bar" width={516} at={[100, 52]} />
    </Box>
    <DarkButton id="btnDeploy" caption="出 战" width={160} at={[16, 936]} />
    <DarkButton id="btnRest" caption="休 息" width={160} at={[16, 936]} />
    <GoldButton id="btnUpgrade" plate="l" caption="一键升级" centerX={0} y={926}>
      <RedDot redId={200102} asks="upgradePage" right={8} top={-2} />
    </GoldButton>
    <AutoBuy id="autoBuy" at={[470, 914]} />
  </Page>
);
