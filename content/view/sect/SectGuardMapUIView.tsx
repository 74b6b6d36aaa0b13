/*
 * Lays the controls of the sect guard event over its map: a glass panel with time, score and
 * contribution, a reward chest, a notice that the event is ending, and the rule button. Places at
 * the top and bottom are reckoned from FIELD, and the chest has a script apart from that of the
 * screen.
 */
import {
  AutoTicks,
  Box,
  Countdown,
  EventScreen,
  FIELD,
  Glass,
  Image,
  ink,
  piece,
  RedDot,
  RimText,
  RuleButton,
  Text,
} from '@content/kit';
import { SectRule } from '@/core/const/sect/sect';
import { sectScript } from './pieces';

/**
 * Captions step by 34 from 56, and the values are placed by hand at 54, 88 and 122, so a caption
 * added or moved needs its value moved too. The ending notice starts at 200 below the field's top,
 * 18 under the panel, which ends at 182.
 */
export default (
  <EventScreen script={sectScript('SectGuardMapUIScript')}>
    <Glass at={[8, FIELD.top + 12, 280, 170]}>
      <Text text="守卫宗门" fontSize={26} bold color={ink.heading} centerX={0} y={12} />
      {['剩余时间：', '我的积分：', '宗门贡献：'].map((caption, line) => (
        <Text text={caption} fontSize={22} color={ink.quietOnLacquer} at={[20, 56 + 34 * line]} />
      ))}
      <Countdown id="countdown" at={[140, 54]} />
      <RimText id="labelScore" at={[140, 88]} />
      <RimText id="labelDevote" at={[140, 122]} />
    </Glass>
    <Glass id="box" size={[140, 140]} right={8} y={FIELD.top + 12} script={sectScript('sub/SectChestScript')}>
      <Image id="imageGlow" skin={piece('fx-glow')} at={[-6, -18, 152, 152]} touch="none" />
      <Image id="imageChest" at={[28, 14, 84, 84]} />
      <RimText id="labelNeed" centerX={0} bottom={10} />
      <Image id="imageClaimed" skin={piece('tb_yilingqu')} centered />
      <RedDot id="imageRed" right={4} top={4} />
    </Glass>
    <Box id="boxEnding" size={[400, 52]} centerX={0} y={FIELD.top + 200} touch="none">
      <Image skin={piece('band-tip')} inset={0} />
      <RimText text="活动即将结束" fontSize={28} color={ink.badOnLacquer} centered />
    </Box>
    <RuleButton ruleId={SectRule.Guard} caption="规则说明" left={24} bottom={FIELD.bottom} />
    <AutoTicks revive={false} />
  </EventScreen>
);
