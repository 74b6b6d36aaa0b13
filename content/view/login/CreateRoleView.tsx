/*
 * The screen on which a new player picks one of two characters and a name. The painting and all
 * that must keep its place in it stand in the middle, while the back button stands outside
 * Foreground and so keeps to the screen's corner. The choice, the random name and the countdown
 * are left to the screen's script, which reaches the parts by id.
 */
import {
  Box,
  Field,
  HBox,
  IconButton,
  Image,
  ink,
  Note,
  piece,
  RimText,
  Screen,
  Script,
  TitlePlaque,
} from '@content/kit';
import { Backdrop, Foreground, HealthyNote } from './pieces';

interface HeadProps {
  id: string;
  /**
   * The id of the frame that marks this head as chosen; each head needs its own.
   */
  markId: string;
  skin: string;
  caption: string;
  x: number;
}

/**
 * The chosen frame has the size of the plate and comes after the portrait, so it is drawn over
 * both.
 */
const Head = ({ id, markId, skin, caption, x }: HeadProps) => (
  <Box id={id} at={[x, 866, 132, 150]}>
    <Image skin="atlas/login/head-plate.png" size={[132, 132]} />
    <Image skin={skin} at={[14, 14, 104, 104]} />
    <Image id={markId} skin="atlas/login/head-chosen.png" size={[132, 132]} />
    <RimText text={caption} fontSize={24} centerX={0} y={114} />
  </Box>
);

/**
 * The heads are 132 wide, so at 204 and 384 their middles are 270 and 450, 90 to each side of the
 * middle of the 720 wide Foreground. labTime has a fixed width and is aligned right, so the words
 * after it don't shift when the seconds drop to one digit.
 */
export default (
  <Screen script="game/login/script/CreateRoleScript">
    <Backdrop id="imgBg" skin="texture/bigImage/bg_create.jpg" />
    <Foreground>
      <TitlePlaque title="创建角色" y={48} />
      <Box id="avatar" at={[360, 800]}>
        <Script of="framework/avatar/MovieClipScript" action="stand" loop />
      </Box>
      <Head id="btnMale" markId="markMale" skin="texture/icon/head/Icon_y_1001.png" caption="少侠" x={204} />
      <Head
        id="btnFemale"
        markId="markFemale"
        skin="texture/icon/head/Icon_y_1002.png"
        caption="仙子"
        x={384}
      />
      <Field
        id="inputName"
        prompt="请输入名字"
        align="center"
        fontSize={28}
        maxLength={16}
        at={[190, 1022, 340, 64]}
      />
      <IconButton id="btnRandom" skin="atlas/login/btn-dice.png" size={[72, 74]} at={[576, 1055]} />
      <Image
        id="btnStart"
        runtime="framework/runTime/SceleImageRunTime"
        skin="atlas/login/btn-enter.png"
        size={[346, 104]}
        at={[360, 1150]}
      />
      <HBox gap={4} centerX={0} y={1206}>
        <Note id="labTime" text="40s" bold color={ink.heading} width={40} align="right" />
        <Note text="后自动进入游戏" />
      </HBox>
      <HealthyNote id="labHealthy" y={1240} />
    </Foreground>
    <IconButton id="btnBack" skin={piece('btn-back')} left={20} top={24} />
  </Screen>
);
