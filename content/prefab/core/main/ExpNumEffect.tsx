/*
 * Shows gained experience as a word picture and digits, placed by its bottom left corner.
 */
import { Digits, HBox, Image } from '@content/kit';
import { mainPicture } from '@content/view/main/pieces';

export default (
  <HBox script="game/module/main/ExpNumEffectScript" anchor={[0, 1]} align="center" touch="none">
    <Image skin={mainPicture('word-exp')} />
    <Digits id="clipNum" skin={mainPicture('digits-small')} sheet="0123456789+" />
  </HBox>
);
