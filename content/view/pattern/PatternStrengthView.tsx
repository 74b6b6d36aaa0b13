/*
 * Lays out the strengthening of a pattern: the pattern with its effect, its values, and two
 * presses side by side, one for a single step and one for many. Each press carries its own pair of
 * costs, whose id it is given, so the script can fill them separately.
 */
import {
  Box,
  type Children,
  CostPill,
  DarkButton,
  GoldButton,
  Heading,
  Image,
  ink,
  Note,
  Popup,
  PropertyRows,
  type PropsOf,
  piece,
  RimText,
  Text,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import { PatternCell } from '@content/prefab/pattern/cells';

/** What a press takes, over its button. */
const Press = ({ costs, children, ...box }: { costs: string; children: Children } & PropsOf<typeof Box>) => (
  <Box size={[260, 184]} {...box}>
    {[0, 46].map(y => (
      <CostPill id={costs} size={[260, 40]} y={y} />
    ))}
    {children}
  </Box>
);

/**
 * The presses are 260 wide and centred 140 to either side, which leaves 20 between them.
 * `imageFull` at 547 falls within `boxStep`, which spans 500 to 684, so the two are meant for
 * different states; neither starts hidden here. The effect is a child of the cell and so moves
 * with it.
 */
export default (
  <Popup
    id="PatternStrengthView"
    title="战纹强化"
    size={[620, 710]}
    script="game/module/general/pattern/PatternStrengthScript"
  >
    <Image skin={piece('fx-glow')} size={[240, 240]} centerX={0} y={10} alpha={0.6} />
    <PatternCell centerX={0} y={80}>
      <Effect id="effectRaise" file="qianghua" />
    </PatternCell>
    <RimText id="labelName" fontSize={28} centerX={0} y={194} />
    <PropertyRows id="values" rows={1} width={572} at={[24, 246]} />
    <Heading text="副属性" at={[32, 334]} width={556} />
    <Text id="labelSeconds" at={[32, 376]} />
    <Text
      id="labelAddsSecond"
      text="本次强化将新增或提升副属性"
      fontSize={22}
      color={ink.goodOnLacquer}
      centerX={0}
      y={420}
    />
    <Note id="labelTip" centerX={0} y={456} />
    <Box id="boxStep" at={[0, 500, 620, 184]}>
      <Press costs="costsOneKey" centerX={-140}>
        <DarkButton id="btnOneKey" caption="一键强化" width={220} centerX={0} y={104} />
      </Press>
      <Press costs="costs" centerX={140}>
        <GoldButton id="btnStrengthen" caption="强 化" width={220} centerX={0} y={104} />
      </Press>
    </Box>
    <Image id="imageFull" skin="atlas/general/tb_manji.png" centerX={0} y={547} />
  </Popup>
);
