/*
 * Lays out a short popup that advertises the pass, with two fixed lines over a picture.
 */
import { GoldButton, ink, Popup, RimText, Stage } from '@content/kit';

/**
 * The picture ends at 538 of 670, which leaves the button its own strip.
 */
export default (
  <Popup title="飞升令" size={[692, 670]} script="game/module/soaring/SoaringCardView">
    <Stage picture="bg_feishengka.jpg" height={480} at={[18, 58]}>
      <RimText text="抓鬼必遇满星鬼怪" fontSize={34} stroke={3} color={ink.title} centerX={0} bottom={62} />
      <RimText text="另有进阶奖励与主线收益加成" centerX={0} bottom={24} />
    </Stage>
    <GoldButton id="imgBtn" plate="l" caption="激活飞升令" centerX={0} bottom={24} />
  </Popup>
);
