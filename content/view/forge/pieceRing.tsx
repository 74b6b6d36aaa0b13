import { type Children, Image, PAGE_WIDTH, piece, RimText, Stage } from '@content/kit';
import { EquipIcon } from '@content/prefab/equip/pieces';

/** The middles of the eight parts round a stage, in the order of the cycle: clockwise from the top. */
function ring(centreY: number, [across, upright]: [number, number]): [x: number, y: number][] {
  return Array.from({ length: 8 }, (_, position) => {
    const angle = (position * Math.PI) / 4;
    return [
      Math.round(PAGE_WIDTH / 2 + across * Math.sin(angle)),
      Math.round(centreY - upright * Math.cos(angle)),
    ];
  });
}

const MIDDLE = [0.5, 0.5] as const;

interface PieceRingProps {
  picture: string;
  height: number;
  /** Of the chosen piece. */
  middleY: number;
  /** What lies on the cell at a position. */
  onCell?: (position: number) => Children;
}

/** A seat's pieces round the chosen one; a script binds it with `ring = node(PieceRingScript)`. */
export const PieceRing = ({ picture, height, middleY, onCell }: PieceRingProps) => (
  <Stage id="ring" picture={picture} height={height} script="game/module/forge/PieceRingScript">
    <Image skin={piece('fx-rays')} at={[328, middleY, 300, 300]} anchor={MIDDLE} />
    <EquipIcon id="chosenIcon" side={124} at={[328, middleY]} anchor={MIDDLE} />
    <Image
      id="boxName"
      skin={piece('band-tip')}
      size={[260, 42]}
      centerX={0}
      y={middleY + 78}
      visible={false}
    >
      <RimText id="labelChosen" fontSize={26} centered />
    </Image>
    <Image id="imageMarker" skin={piece('frame-select')} size={[116, 116]} anchor={MIDDLE} touch="none" />
    {ring(height / 2, [262, Math.min(210, height / 2 - 58)]).map((at, position) => (
      <EquipIcon id="cells" side={92} at={at} anchor={MIDDLE}>
        {onCell?.(position)}
      </EquipIcon>
    ))}
    <Image id="imageGliding" size={[100, 100]} anchor={MIDDLE} touch="none" />
  </Stage>
);
