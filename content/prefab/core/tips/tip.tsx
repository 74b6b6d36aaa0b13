import { Box, Image, RimText } from '@content/kit';

/** A floating text on its band; its script sizes both to the text. */
export const Tip = ({ band, script }: { band: string; script: string }) => (
  <Box centerX={0} touch="none" script={script}>
    <Image id="imageBg" skin={band} />
    <RimText
      id="textTips"
      font="Microsoft YaHei"
      fontSize={26}
      color="#ffffff"
      align="center"
      wrap
      centered
    />
  </Box>
);
