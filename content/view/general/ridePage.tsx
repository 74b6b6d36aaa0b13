/*
 * Builds the page on which a mount or wings are fed and raised, with one layout for both kinds.
 * The kind chooses the script, the stage picture, the equipment medal and the group of red dots.
 * The stage carries the figure, its name board and the progress bar, and skills, values and the
 * feeding row follow below.
 */
import {
  AutoBuy,
  Box,
  CostPill,
  DarkButton,
  GoldButton,
  GradeSkills,
  Image,
  ItemIcon,
  MedalButton,
  PAGE_WIDTH,
  Page,
  ProgressBar,
  PropertyRows,
  RedDot,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import type { RideKind } from '@/services/mount/RideRules';
import { NameBoard, RideStage } from './rideParts';

/**
 * The redId values of a kind are counted from firstDot: for the mount 100271 is on btnAuto, 100272
 * on btnSkins and 100273 on btnEquip. Keep the three in a row free when adding a kind.
 */
const FACES = {
  mount: { script: 'game/module/general/GeneralMountScript', picture: 'bg_mount.jpg', firstDot: 100271 },
  wing: { script: 'game/module/general/GeneralWingScript', picture: 'bg_wings.jpg', firstDot: 100281 },
};

/** The mount tab or the wing tab of the character window. */
export function ridePage(kind: RideKind) {
  const { script, picture, firstDot } = FACES[kind];
  // The order at the end matters. boxMask fills the page and catches touches once it is made
  // visible, and btnAuto comes after it, so that button alone stays within reach. imageFull lies
  // over the feeding row but outside boxFeed, so hiding the row does not hide it. The effect sits
  // in a box without size, which makes the doubled scale grow from that point.
  return (
    <Page script={script}>
      <RideStage picture={picture} height={470}>
        <Image id="imageGrade" anchor={[0.5, 0.5]} at={[66, 44]} />
        <NameBoard at={[34, 78]} />
        <Image id="imageShown" skin="atlas/general/tb_huanhuazhong.png" anchor={[0.5, 0.5]} at={[66, 286]} />
        <DarkButton id="btnShow" plate="s" caption="幻化" at={[10, 266]} />
        <MedalButton
          id="btnSkins"
          caption="皮肤"
          skin="atlas/general/medal-skins.png"
          at={[PAGE_WIDTH - 62, 70]}
        >
          <RedDot redId={firstDot + 1} right={-4} top={-4} />
        </MedalButton>
        <MedalButton
          id="btnEquip"
          caption="装备"
          skin={`atlas/general/medal-${kind}-equip.png`}
          at={[PAGE_WIDTH - 62, 180]}
        >
          <RedDot redId={firstDot + 2} right={-4} top={-4} />
        </MedalButton>
        <ProgressBar id="bar" labelId="labelExp" width={520} height={30} centerX={0} y={420} />
        <Box at={[PAGE_WIDTH / 2, 200, 0, 0]} scale={2}>
          <Effect id="effectGrade" file="tupo" />
        </Box>
        <Box id="boxCrit" at={[PAGE_WIDTH / 2 + 150, 330, 0, 0]} />
      </RideStage>
      <GradeSkills y={478} />
      <PropertyRows id="values" y={598} />
      <Box id="boxFeed" at={[0, 770, PAGE_WIDTH, 130]}>
        <ItemIcon id="iconFeed" size={[84, 84]} at={[50, 10]} showCount={false} onLacquer />
        <CostPill id="feedCost" withOwned centerX={0} />
        <AutoBuy id="autoBuy" at={[470, 36]} />
      </Box>
      <Image id="imageFull" skin="atlas/general/tb_manjie.png" centerX={0} y={776} />
      <Box id="boxMask" inset={0} touch="catch" visible={false} />
      <GoldButton id="btnAuto" plate="l" centerX={0} y={812}>
        <RedDot redId={firstDot} right={4} top={-6} />
      </GoldButton>
    </Page>
  );
}
