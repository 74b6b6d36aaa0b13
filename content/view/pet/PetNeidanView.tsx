/*
 * Lays out the pet core page: the shared pet header, a row of core holes on a lacquer strip, then
 * the property rows and a line of explanation. The page script drives the whole, while each hole
 * box carries its own script and the same named parts. The page has no window frame of its own;
 * PetsMainView mounts it as a tab.
 */
import { Box, Heading, Image, Lacquer, Note, Page, PropertyRows, piece, RimText, Text } from '@content/kit';
import { PetTopInfo } from '@content/prefab/pet/PetTopInfoPrefab';
import { CORE_HOLES } from '@/core/const/lineup/pet';

/**
 * Each entry of CORE_HOLES is used as a number, so it sets the place as well as the count. Hole 0
 * lies at x 24 and hole 2 at 24 + 312 = 336; a hole 3 would end at 632, leaving the same margin of
 * 24 on the right of the 656 strip.
 */
export default (
  <Page script="game/module/pet/neidan/PetNeidanViewScript">
    <PetTopInfo arrows />
    <Lacquer at={[0, 500, 656, 212]}>
      {CORE_HOLES.map(hole => (
        <Box
          id="holes"
          at={[24 + 156 * hole, 16, 140, 184]}
          touch="catch"
          script="game/module/pet/neidan/CoreHoleScript"
        >
          <Image id="imageGlow" skin={piece('fx-glow')} at={[-20, -26, 180, 180]} touch="none" />
          <Image skin="atlas/pet/core-ground.png" at={[17, 11, 106, 106]} />
          <Image skin={piece('portrait-ring')} at={[8, 3, 124, 126]} />
          <Image id="imageCore" at={[14, 8, 112, 112]} />
          <Image id="imageSign" centerX={0} y={40} size={[46, 48]} />
          <RimText id="labelState" at={[0, 128, 140, 28]} align="center" />
          <Note id="labelAbout" at={[0, 156, 140, 26]} align="center" />
        </Box>
      ))}
    </Lacquer>
    <Heading text="内丹属性" at={[12, 724]} width={632} />
    <PropertyRows id="rows" rows={4} columns={2} y={764} />
    <Text text="内丹由所有宠物共用，对出战的宠物生效" fontSize={20} centerX={0} y={990} />
  </Page>
);
