/*
 * Lays out the upper stage of the pattern screen: a hero face in the middle and one framed slot
 * per entry of SLOT_PICTURES.
 */
import { HeroFace, Image, PAGE_WIDTH, piece, Stage } from '@content/kit';
import { SLOT_PICTURES } from '@/config/rows/pattern';
import { CELL, PatternCell } from './cells';

export const TOP_HEIGHT = 460;

/** Three down each side, in an arc. */
function Slot({ index }: { index: number }) {
  // The middle slot of each side sits nearer the edge: index 1 gets x 36 and y 174, index 2 gets x
  // 84 and y 312.
  const side = index % 3 === 1 ? 36 : 84;
  return (
    <Image
      skin={piece('frame-0')}
      at={[index < 3 ? side : PAGE_WIDTH - side - CELL, 36 + (index % 3) * 138, CELL, CELL]}
    >
      <Image skin={`atlas/general/tb_zwb${SLOT_PICTURES[index]}.png`} centered alpha={0.55} />
      <PatternCell id="slots" />
    </Image>
  );
}

export default (
  <Stage
    id="patternTop"
    picture="bg_zhanwen.jpg"
    height={TOP_HEIGHT}
    script="game/module/general/pattern/PatternTopScript"
    power
  >
    <HeroFace id="face" size={[144, 144]} centerX={0} y={150} />
    {SLOT_PICTURES.map((_, index) => (
      <Slot index={index} />
    ))}
  </Stage>
);
