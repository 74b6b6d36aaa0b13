/*
 * One chapter on the map, with its picture, marks for passed and new, a hero in a frame and an
 * opening effect that starts inactive. Name and level sit apart in "spriteName", the node that is
 * handed to SynchroPosScript.
 */
import { Box, Image, ink, piece, RimText, refs, Script } from '@content/kit';
import { EffectRes } from '@/core/const/ResPath';

/**
 * The anchor makes the position of a chapter its middle. "spriteName" has no size, and its
 * children are laid around its origin, the band from -90 to 90 and the level from -60 to 60, so
 * both stay centred wherever it is put.
 */
export default (
  <Box size={[200, 200]} anchor={[0.5, 0.5]} script="game/module/maincopy/ChapterPrefabScript">
    <Script of="game/module/map/element/SynchroPosScript" nodes={refs('spriteName')} />
    <Box id="boxEffect" at={[100, 104, 0, 0]} scale={1.7} active={false}>
      <Script of="framework/avatar/MovieClipScript" skin={EffectRes.MapOpenRes} group="commonEffect" loop />
    </Box>
    <Image id="imageChapter" inset={0} />
    <Image id="imagePassed" skin="atlas/maincopy/pic_w_clear.png" centerX={48} y={6} touch="none" />
    <Image id="imageNew" skin="atlas/maincopy/wz_new.png" centerX={0} y={-4} touch="none" />
    <Image id="imageHeroFrame" at={[62, -40, 76, 76]} touch="none">
      <Image id="imageHero" inset={5} />
    </Image>
    <Box id="spriteName" size={[0, 0]} touch="none">
      <Image skin={piece('band-tip')} at={[-90, 62, 180, 40]}>
        <RimText id="labelName" fontSize={26} color={ink.title} centered />
      </Image>
      <RimText id="labelLevel" text="100级" fontSize={24} at={[-60, 104, 120, 28]} align="center" />
    </Box>
  </Box>
);
