/*
 * Lays out an event window with a model and a grand prize on the stage, four task cards in a row,
 * and a button for the final reward below them. Each card runs its own script and shows one task,
 * while the window's script handles the progress and the end button.
 */
import {
  Box,
  DarkButton,
  FeastTitle,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  PaperText,
  piece,
  RedDot,
  RimText,
  Row,
  Stage,
  Text,
  TimeLeft,
  Window,
} from '@content/kit';

const WIDTH = 155;

/**
 * btnReady, btnGo and imageDone share the foot of the card as its three states, so one shows at a
 * time. The red dot in btnReady has no id and starts visible, so it comes and goes with the
 * button. Cards step by 167: the last starts at 519 and ends at 674.
 */
const Task = ({ index }: { index: number }) => (
  <Box
    id="tasks"
    at={[18 + index * (WIDTH + 12), 652, WIDTH, 290]}
    script="game/module/activity/welfare/JTXNTaskScript"
  >
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText
      id="labelDes"
      fontSize={22}
      bold
      at={[8, 20, WIDTH - 16, 32]}
      align="center"
      valign="middle"
      shrink
    />
    <ItemIcon id="item" centerX={0} y={66} nameRoom={22} />
    <GoldButton id="btnReady" plate="s" centerX={0} bottom={24}>
      <RedDot visible right={-2} top={-8} />
    </GoldButton>
    <DarkButton id="btnGo" caption="前往" plate="s" centerX={0} bottom={24} />
    <Image id="imageDone" skin={piece('tb_yilingqu')} centerX={0} bottom={14} />
  </Box>
);

export default (
  <Window title="九天玄女" script="game/module/activity/welfare/JTXNView">
    <Stage picture="bg_xuannv.jpg" height={580} foot={170} model at={[18, 58]}>
      <FeastTitle text="玄女下凡，助君伏魔" fontSize={50} centerX={0} y={452} />
      <TimeLeft caption="活动时间" centerX={0} bottom={14} />
      <ItemIcon id="prize" right={36} y={270} showName={false} />
    </Stage>
    {Array.from({ length: 4 }, (_, index) => (
      <Task index={index} />
    ))}
    <RimText id="labelTips" fontSize={24} color={ink.heading} centerX={0} y={962} />
    <Text id="labelProgress" centerX={0} y={1006} />
    <GoldButton id="btnEnd" plate="l" centerX={0} y={1056}>
      <RedDot id="imageRed" right={8} top={-4} />
    </GoldButton>
  </Window>
);
