/*
 * Provides a pet's skill slot and a skill book cell. The slot wraps the plain skill view and adds
 * a second script to it, so both scripts work on one node; passing a script prop would replace the
 * view's script, not the slot's. In the book, everything but the ground picture sits in "boxBook",
 * so it can be hidden as one and leave an empty cell.
 */
import { Box, FaceLight, Image, type PropsOf, piece, RimText, Script } from '@content/kit';
import { Effect } from '../equip/pieces';
import { PetSkillShow } from './PetSkillShowPrefab';
import { petPicture } from './PetTopInfoPrefab';

/** One of the pet's slots, with its lock. */
export const PetSkillSlot = (box: PropsOf<typeof Box>) => (
  <PetSkillShow {...box}>
    <Script of="game/module/pet/PetSkillBoxPrefabScript" />
    <Image id="imageStatus" centered />
    <Box id="btnLock" at={[50, -14, 52, 52]} touch="catch">
      <Image id="imageLock" skin={petPicture('tb_unlocked')} at={[8, 6, 36, 36]} />
    </Box>
    <Effect id="effect" file="zbshuaxin" />
  </PetSkillShow>
);

/** A skill book, with the number owned. */
export const PetBook = (box: PropsOf<typeof Box>) => (
  <Box size={[92, 92]} script="game/module/pet/PetSkillStudyPrefabScript" {...box}>
    <Image skin={piece('pic_iconbg_0')} inset={0} />
    <Box id="boxBook" inset={0}>
      <Image id="imageIcon" inset={5} />
      <Image id="imageFrame" inset={0} />
      <Image id="imageMask" skin={petPicture('pic_mask')} inset={4} />
      <Image id="imageLearned" skin={petPicture('wz_yixuexi')} centerX={0} y={6} />
      <RimText id="labelCount" fontSize={20} right={8} bottom={4} />
      <FaceLight />
    </Box>
  </Box>
);

/**
 * With no props given, the slot keeps the 88 square size set by PetSkillShow.
 */
export default <PetSkillSlot />;
