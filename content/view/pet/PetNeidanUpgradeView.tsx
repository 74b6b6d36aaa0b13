/*
 * Lays out the upgrade of a pet's core: its picture and name, the current level against the next,
 * and the cost with the upgrade button. The parts are stacked in a popup that is given a width but
 * no height. Each of the two level sections has its own script, while the popup's script handles
 * the whole.
 */
import {
  Box,
  GoldButton,
  GrowingPopup,
  HBox,
  Image,
  ink,
  Markup,
  MedalButton,
  PaperText,
  PropertyRows,
  piece,
  RimText,
  Sheet,
  Text,
  VBox,
} from '@content/kit';
import { petPicture } from '@content/prefab/pet/PetTopInfoPrefab';

/**
 * The width of the stacked parts; the popup is 40 wider.
 */
const WIDTH = 580;

/**
 * The ids inside repeat in both sections, so a lookup has to go through the section, `present` or
 * `next`, first. The markup is 48 narrower than the sheet, for the side room of 24 taken twice.
 */
const Section = ({ id, title }: { id: string; title: string }) => (
  <VBox id={id} width={WIDTH} gap={6} script="game/module/pet/neidan/CoreLevelScript">
    <Text text={title} bold fontSize={22} color={ink.heading} />
    <PropertyRows id="rows" rows={2} columns={2} width={WIDTH} />
    <Sheet id="boxSkill" width={WIDTH} room={[14, 24, 14]} gap={4}>
      <PaperText id="labelSkill" bold fontSize={22} color={ink.accentOnPaper} />
      <Markup id="textSkill" fontSize={20} color={ink.onPaper} width={WIDTH - 48} />
    </Sheet>
  </VBox>
);

/**
 * The glow and the core share a centre: -24 + 180 / 2 and 10 + 112 / 2 are both 66, and -34 + 90
 * and 0 + 56 are both 56. Resizing one means shifting it to match. `boxTop` and `boxCost` both
 * start visible, so this layout makes no choice between them.
 */
export default (
  <GrowingPopup
    id="PetNeidanUpgradeView"
    script="game/module/pet/neidan/PetNeidanUpgradeViewScript"
    title="内丹"
    width={WIDTH + 40}
  >
    <Box size={[WIDTH, 112]}>
      <Image skin={piece('fx-glow')} at={[-24, -34, 180, 180]} />
      <Image id="imageCore" at={[10, 0, 112, 112]} />
      <RimText id="labelName" fontSize={32} color={ink.heading} at={[140, 14]} />
      <Text id="labelLevel" at={[140, 64]} />
      <MedalButton id="btnForget" skin={petPicture('medal-forget')} caption="遗忘" at={[524, 58]} />
    </Box>
    <Section id="present" title="【当前】" />
    <Section id="next" title="【下一级】" />
    <Box id="boxTop" size={[WIDTH, 80]}>
      <Image skin="atlas/general/tb_manji.png" centered />
    </Box>
    <Box id="boxCost" size={[WIDTH, 148]}>
      <HBox size={[WIDTH, 52]} gap={6} align="center" justify="center">
        <Text text="消耗" />
        <Image id="imageOwn" size={[52, 52]} />
        <Text text="或" />
        <Image id="imageEssence" size={[52, 52]} />
        <Text id="labelOwned" bold />
        <Text id="labelNeeded" bold />
      </HBox>
      <GoldButton id="btnUpgrade" plate="l" caption="提 升" centerX={0} bottom={0} />
    </Box>
  </GrowingPopup>
);
