/** What the windows of the draws are made of. */
import {
  Box,
  CostPill,
  DarkButton,
  Glass,
  GoldButton,
  Image,
  ItemIcon,
  Note,
  PAGE_WIDTH,
  type PropsOf,
  RedDot,
  VirtualList,
} from '@content/kit';
import { SLOT } from './turntables';

type BoxProps = PropsOf<typeof Box>;

/** Slots around these middles, and the light that runs over them; bound with `node(TurntableScript)`. */
export const Turntable = ({
  slots,
  ...box
}: { slots: readonly (readonly [number, number])[] } & BoxProps) => (
  <Box inset={0} touch="through" script="game/module/activity/draws/TurntableScript" {...box}>
    {slots.map(([x, y]) => (
      <ItemIcon id="slots" showName={false} at={[x - SLOT / 2, y - SLOT / 2]} />
    ))}
    <Box id="boxLight" size={[SLOT + 10, SLOT + 8]} visible={false} touch="none">
      <Image skin="atlas/activity/pic_zhuanpan_light.png" centered />
    </Box>
  </Box>
);

/** "btnOne" and "btnTen" under their prices "costOne" and "costTen", 136 high; `dots` adds "redOne" and "redTen". */
export function DrawButtons({ verb, dots, ...box }: { verb: string; dots?: boolean } & BoxProps) {
  const pill = { size: [220, 40], y: 0 } as const;
  return (
    <Box size={[PAGE_WIDTH, 136]} {...box}>
      <CostPill id="costOne" x={62} {...pill} />
      <CostPill id="costTen" x={374} {...pill} />
      <DarkButton id="btnOne" plate="l" caption={`${verb}1次`} x={40} bottom={0}>
        {dots && <RedDot id="redOne" right={4} top={-4} />}
      </DarkButton>
      <GoldButton id="btnTen" plate="l" caption={`${verb}10次`} right={40} bottom={0}>
        {dots && <RedDot id="redTen" right={4} top={-4} />}
      </GoldButton>
    </Box>
  );
}

const LOG_LINE = [620, 32] as const;

/** Who has won what, the list "logs"; its `item` is a `LogLine`. */
export const DrawLog = ({ item, ...glass }: { item: string } & PropsOf<typeof Glass>) => (
  <Glass width={PAGE_WIDTH} {...glass}>
    <VirtualList id="logs" item={item} cell={LOG_LINE} gap={[0, 0]} select="none" inset={[8, 18, 8, 18]} />
  </Glass>
);

/** Its `script` extends `LogItemBase`. */
export const LogLine = ({ verb, ...box }: { verb: string } & BoxProps) => (
  <Box size={LOG_LINE} {...box}>
    <Note id="labelName" fontSize={22} at={[0, 0, 220, 32]} align="right" valign="middle" shrink />
    <Note text={verb} fontSize={22} at={[224, 0, 84, 32]} align="center" valign="middle" />
    <Note id="labelPrize" fontSize={22} bold at={[312, 0, 308, 32]} valign="middle" shrink />
  </Box>
);
