/*
 * The loading screen: a main and a smaller bar under a caption, with a hint below. It catches
 * touches, and its backdrop gets no picture here.
 */
import { ink, Note, ProgressBar, Screen, Text } from '@content/kit';
import { Backdrop, Foreground, HealthyNote } from './pieces';

export default (
  <Screen script="game/login/script/LoadingGameScript" touch="catch">
    <Backdrop id="imgBg" />
    <Foreground>
      <Text id="labDes" text="加载中" color={ink.heading} centerX={0} y={1056} />
      <ProgressBar id="mainBar" colour="gold" width={580} height={26} centerX={0} y={1098} />
      <ProgressBar id="subBar" width={580} height={16} centerX={0} y={1132} />
      <Note id="labTips" text="首次加载会比较慢,请耐心等待" fontSize={22} centerX={0} y={1168} />
      <HealthyNote />
    </Foreground>
  </Screen>
);
