import { Box, Image, type PropsOf, SkillIcon } from '@content/kit';
import { PET_SKILL_SLOTS } from '@/core/const/lineup/pet';
import { petPicture } from './PetTopInfoPrefab';

/** A skill to look at; a script binds it with `node(PetSkilShowPrefabScript)`. */
export const PetSkillShow = ({ children, ...box }: PropsOf<typeof Box>) => (
  <SkillIcon size={[88, 88]} script="game/module/pet/PetSkilShowPrefabScript" {...box}>
    <Image id="imageInnate" skin={petPicture('wz_tiansheng')} centerX={0} bottom={-8} />
    {children}
  </SkillIcon>
);

/** All slots, "skills", in two rows. */
export const PetSkillGrid = (box: PropsOf<typeof Box>) => (
  <Box size={[552, 196]} centerX={0} {...box}>
    {Array.from({ length: PET_SKILL_SLOTS }, (_, slot) => (
      <PetSkillShow id="skills" at={[116 * (slot % 5), 108 * Math.floor(slot / 5)]} />
    ))}
  </Box>
);

export default <PetSkillShow />;
