/*
 * Shows a small pane that announces a coming function, with icon, title and condition. `Herald`
 * gives it its place and look; the script fills the nodes by id, and long texts shrink to fit.
 */
import { Image, ink, Note, RedDot, Screen, Text } from '@content/kit';
import { Herald } from './pieces';

export default (
  <Screen id="FunctionPreviewTips" script="game/module/functionopen/FunctionPreviewTipsScript">
    <Herald top={146}>
      <Image id="imageIcon" at={[5, 12, 46, 46]} />
      <Text id="labelTitle" fontSize={20} bold color={ink.title} shrink at={[54, 9, 154, 26]} />
      <Note id="labelCondition" fontSize={18} shrink at={[54, 38, 150, 24]} />
      <RedDot redId={210003} />
    </Herald>
  </Screen>
);
