/*
 * Previews the result of merging two pets: the model with its name and level, the range of each
 * quality, and the skills in the best case.
 */
import { HBox, Heading, Image, ink, Paper, PaperText, piece, RimText, Stage, Window } from '@content/kit';
import { PetSkillGrid } from '@content/prefab/pet/PetSkillShowPrefab';
import { PET_STAGE_HEIGHT } from '@content/prefab/pet/PetTopInfoPrefab';

/**
 * The captions fill two columns row by row, and the values beside them all have the id `ranges`.
 * Whatever fills the values has to follow this order.
 */
const RANGES = ['攻击资质:', '根骨:', '生命资质:', '悟性:', '防御资质:', '速度:', '成长率:'];

/**
 * An even index goes to the left column, an odd one to the right. The seventh caption, index 6,
 * lands at x 32 and y 14 + 44 * 3 = 146, and ends at 190 within the paper's 204.
 */
export default (
  <Window
    id="PetMergePreView"
    script="game/module/pet/merge/PetMergePreViewScript"
    title="合宠预览"
    height={1100}
  >
    <Stage picture="bg_pet.jpg" at={[18, 58]} height={PET_STAGE_HEIGHT} model>
      <Image skin={piece('band-tip')} size={[560, 56]} centerX={0} bottom={24}>
        <HBox inset={0} gap={10} align="center" justify="center">
          <RimText id="labelName" fontSize={30} />
          <RimText id="labelLevel" />
          <Image id="imageBadge" />
        </HBox>
      </Image>
    </Stage>
    <Heading text="资质特性范围" at={[30, 560]} width={632} />
    <Paper at={[18, 598, 656, 204]}>
      {RANGES.map((caption, index) => (
        <HBox
          at={[index % 2 ? 410 : 32, 14 + 44 * Math.floor(index / 2)]}
          height={44}
          gap={10}
          align="center"
        >
          <PaperText text={caption} color={ink.quietOnPaper} />
          <PaperText id="ranges" bold />
        </HBox>
      ))}
    </Paper>
    <Heading text="技能最多的情况" at={[30, 816]} width={632} />
    <PetSkillGrid y={864} />
  </Window>
);
