/*
 * Lays out the arena window, whose tabs hold the arena itself and the tournament page imported
 * from elsewhere. In the arena, fighters' models stand on a stage with a slot over each for rank,
 * name, power and taps. Models and slots are made from the same ARENA_FEET in the same order, so
 * the model and the slot at one index belong together.
 */
import {
  Box,
  Glass,
  IconButton,
  Image,
  ink,
  MedalButton,
  Nested,
  PAGE_WIDTH,
  Page,
  Power,
  piece,
  RedDot,
  RimText,
  Stage,
  TabWindow,
  Text,
} from '@content/kit';
import Model from '@content/prefab/common/ShowPlayerModel';
import { tournament } from '../wudaohui/tournament';
import { ARENA_FEET, ARENA_HEIGHT } from './places';

/**
 * The feet are divided by this because the parent scales them again: 190 becomes 200, and 200 *
 * 0.95 is drawn at 190. Without the division the models would drift from their slots.
 */
const MODEL_SCALE = 0.95;
const LAYERS = 6;
/** A slot reaches this far above the feet, so that a tap on the figure is one on the slot. */
const FIGURE = 160;
const SLOT_WIDTH = 204;

/**
 * x and y are the point where the feet stand, and the box is centred on x, so offsets from FIGURE
 * lie below the feet. The first slot has a medal in place of imageRank and labelRank, so the
 * slot's script can't count on finding those. Power is 300 wide but scaled by 0.62 to 186, which
 * fits in the 204 of the slot.
 */
const Slot = ({ x, y, isFirst }: { x: number; y: number; isFirst: boolean }) => (
  <Box
    id="slots"
    at={[x - SLOT_WIDTH / 2, y - FIGURE, SLOT_WIDTH, FIGURE + 124]}
    script="game/module/arena/ArenaSlotScript"
  >
    <Glass left={4} right={4} y={FIGURE + 34} height={88} />
    {isFirst ? (
      <Image skin="atlas/jjc/tb_rank1.png" size={[44, 48]} centerX={0} y={FIGURE + 6} />
    ) : (
      <Image id="imageRank" skin="atlas/jjc/pic_rankbg.png" size={[148, 34]} centerX={0} y={FIGURE + 18}>
        <RimText id="labelRank" fontSize={20} color={ink.title} centered />
      </Image>
    )}
    <Text
      id="labelName"
      bold
      left={12}
      right={12}
      y={FIGURE + 54}
      height={30}
      align="center"
      valign="middle"
      shrink
    />
    <Power x={SLOT_WIDTH / 2} y={FIGURE + 100} width={300} anchor={[0.5, 0.5]} scale={0.62} />
  </Box>
);

/**
 * The slots come after the models so that they lie on top and receive the taps. The six layers
 * precede the models in the same scaled box and take no touch.
 */
const arena = (
  <Page id="arena" script="game/module/arena/ArenaScript">
    <Stage picture="pic_jjc.jpg" height={ARENA_HEIGHT}>
      <Box size={[0, 0]} scale={MODEL_SCALE}>
        {Array.from({ length: LAYERS }, () => (
          <Box id="layers" size={[0, 0]} touch="none" />
        ))}
        {ARENA_FEET.map(([x, y]) => (
          <Nested of={Model} id="models" at={[x / MODEL_SCALE, y / MODEL_SCALE]} />
        ))}
      </Box>
      {ARENA_FEET.map(([x, y], index) => (
        <Slot x={x} y={y} isFirst={index === 0} />
      ))}
    </Stage>
    <MedalButton id="btnRank" skin="atlas/jjc/medal-ladder.png" caption="排行" at={[64, 976]}>
      <RedDot id="dotRank" right={0} top={-4} />
    </MedalButton>
    <Box size={[360, 56]} centerX={0} y={946}>
      <Image skin={piece('pill')} inset={[6, 0, 6, 0]} />
      <Text id="labelTimes" bold centerX={-18} centerY={0} />
      <IconButton id="btnAdd" skin={piece('wz_jia')} size={[52, 52]} at={[336, 28]} />
    </Box>
    <MedalButton
      id="btnShop"
      skin="atlas/jjc/medal-shop.png"
      caption="荣誉商店"
      at={[PAGE_WIDTH - 64, 976]}
    />
  </Page>
);

export default (
  <TabWindow
    title="竞技场"
    script="game/module/arena/ArenaMainScript"
    tabs={[
      { caption: '竞技场', page: arena },
      { caption: '武道会', title: '武道会', page: tournament },
    ]}
  />
);
