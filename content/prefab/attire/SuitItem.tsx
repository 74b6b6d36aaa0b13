/*
 * Lays out a suit card with crest, name and count; CardCell adds the background, selection frame
 * and red dot.
 */
import { Image, PaperText } from '@content/kit';
import { CardCell } from './pieces';

export default (
  <CardCell script="game/module/attire/SuitItemScript">
    <Image id="imageCrest" size={[92, 94]} centerX={0} y={10} />
    <PaperText id="labelName" fontSize={22} bold centerX={0} y={104} />
    <PaperText id="labelCount" fontSize={20} centerX={0} y={132} />
  </CardCell>
);
