import { Image, ink, piece, RimText } from '@content/kit';

/** In the same place on every screen of the opening story, clear of the run bar, the fighters and the main screen. */
export const SkipLabel = () => (
  <Image id="labelSkip" skin={piece('pill')} size={[212, 48]} centerX={0} y={358}>
    <RimText text="跳过剧情>>" fontSize={28} color={ink.heading} centered />
  </Image>
);
