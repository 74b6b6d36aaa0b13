import { Image, ink, piece, RimText } from '@content/kit';

/** In the same place on every screen of the opening story, below the run bar and clear of the fighters. */
export const SkipLabel = () => (
  <Image
    id="labelSkip"
    skin={piece('pill')}
    size={[212, 48]}
    centerX={0}
    y={358}
    script="game/module/guide/SkipStoryScript"
  >
    <RimText text="跳过剧情>>" fontSize={28} color={ink.heading} centered />
  </Image>
);
