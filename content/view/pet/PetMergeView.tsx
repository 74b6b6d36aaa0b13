/*
 * Lays out the merging of two pets: a stage for the model, three heads that read as a sum, and
 * buttons to preview and to merge. The heads run the same script and share one id, so their order,
 * main pet, second pet and result, is what tells them apart.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  Image,
  ink,
  Lacquer,
  Note,
  piece,
  RimText,
  RuleButton,
  Stage,
  Window,
} from '@content/kit';
import { PetRule } from '@/core/const/lineup/pet';
import { PetFace } from './pieces';

/**
 * `picked` says whether the player chooses this pet: the head then shows a plus sign while empty,
 * and otherwise a question mark. Both signs have the id `signEmpty`, so the head's script can
 * treat them alike.
 */
const Head = ({ x, caption, picked = true }: { x: number; caption: string; picked?: boolean }) => (
  <Box id="heads" at={[x, 14, 150, 172]} touch="catch" script="game/module/pet/merge/MergeHeadScript">
    <RimText text={caption} color={ink.heading} centerX={0} />
    <PetFace centerX={0} y={36}>
      {picked ? (
        <Image id="signEmpty" skin={piece('tb_add')} size={[48, 48]} centered />
      ) : (
        <RimText id="signEmpty" text="?" fontSize={48} color={ink.quietOnLacquer} centered />
      )}
      <RimText id="labelLevel" fontSize={18} right={8} bottom={5} />
    </PetFace>
    <RimText id="labelName" at={[0, 138, 150, 30]} align="center" valign="middle" shrink />
  </Box>
);

/**
 * The heads are 150 wide and leave room for the signs between them: the first ends at 26 + 150 =
 * 176, the plus takes 180 to 244, and the second starts at 248. Moving one of them means moving
 * its neighbours.
 */
export default (
  <Window id="PetMergeView" script="game/module/pet/merge/PetMergeMainScript" title="合宠" height={1040}>
    <Stage picture="bg_pet_merge.jpg" at={[18, 58]} model>
      <RimText id="labelHint" text="请选择主宠与副宠" fontSize={28} color={ink.title} centerX={0} y={230} />
      <RuleButton ruleId={PetRule.Merge} caption="玩法说明" at={[596, 60]} />
    </Stage>
    <Lacquer at={[18, 628, 656, 196]}>
      <Head x={26} caption="主宠" />
      <RimText
        text="+"
        fontSize={48}
        color={ink.heading}
        at={[180, 68, 64, 60]}
        align="center"
        valign="middle"
      />
      <Head x={248} caption="副宠" />
      <Image skin={piece('arrow-next')} at={[414, 86]} />
      <Head x={480} caption="合成" picked={false} />
    </Lacquer>
    <Note text="合成宠物成长率为主,副宠的平均值" centerX={0} y={840} />
    <Note text="副宠等级经验会折算驭兽丸返还" centerX={0} y={872} />
    <DarkButton id="btnPreview" plate="l" caption="预 览" centerX={-146} bottom={28} />
    <GoldButton id="btnMerge" plate="l" caption="合 成" centerX={146} bottom={28} />
  </Window>
);
