/*
 * The gate before the game: the chosen server with its state, the start button, links to the two
 * agreements and the notice button. The notice button stands outside Foreground, so it follows the
 * screen's corner and not the painting.
 */
import {
  Box,
  HBox,
  IconButton,
  Image,
  ink,
  Lacquer,
  Note,
  piece,
  RimText,
  Screen,
  Script,
  Text,
} from '@content/kit';
import { Foreground, HealthyNote, Logo } from './pieces';

/** High enough for a finger. */
const Words = (props: Parameters<typeof Note>[0]) => <Note height={48} valign="middle" {...props} />;

/**
 * The script is a child here because it takes two lists of pictures. They run in parallel: index 0
 * is the grey ball with the word for closed, 1 red with hot, 2 green with smooth, so reorder both
 * or neither. The line of agreements starts at 1184 and is 48 high, ending at 1232, just above the
 * health note at 1236.
 */
export default (
  <Screen>
    <Script
      of="game/login/script/LoginGateScript"
      ballSkins={['atlas/login/state-grey.png', 'atlas/login/state-red.png', 'atlas/login/state-green.png']}
      statusSkins={['atlas/login/word-closed.png', 'atlas/login/word-hot.png', 'atlas/login/word-smooth.png']}
    />
    <Foreground>
      <Logo />
      <Lacquer id="boxServer" size={[484, 82]} centerX={0} y={974}>
        <Image id="imgBall" x={26} centerY={-2} />
        <Image id="imgStatus" x={62} centerY={-2} />
        <Text
          id="labServer"
          text="1区"
          fontSize={28}
          bold
          width={230}
          align="center"
          shrink
          centerX={0}
          centerY={-2}
        />
        <Text text="换区" fontSize={22} color={ink.heading} right={52} centerY={-2} />
        <Image skin={piece('arrow-right')} size={[18, 24]} right={28} centerY={-1} />
      </Lacquer>
      <IconButton id="btnStart" skin="atlas/login/btn-start.png" size={[346, 104]} at={[360, 1126]} />
      <HBox centerX={0} y={1184}>
        <Words text="登录即同意" />
        <Words id="btnProtocol" text="《用户协议》" color={ink.heading} />
        <Words text="与" />
        <Words id="btnPrivacy" text="《隐私政策》" color={ink.heading} />
      </HBox>
      <HealthyNote />
    </Foreground>
    <Box id="btnNotice" size={[88, 100]} right={14} top={22}>
      <Image skin="atlas/login/btn-notice.png" size={[72, 74]} centerX={0} />
      <RimText text="公告" fontSize={20} centerX={0} y={68} />
    </Box>
  </Screen>
);
