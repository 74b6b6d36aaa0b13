/*
 * Provides the popup a player sees after dying, in a general form and in the one for boss fights.
 * `RevivePopup` holds the killer's line, the price and the revive button; whatever is nested
 * inside is added after them, and other props can replace its default title, size or missing close
 * button.
 */
import {
  DarkButton,
  Digits,
  GoldButton,
  ink,
  Markup,
  Note,
  Popup,
  type PropsOf,
  piece,
  RimText,
  Text,
} from '@content/kit';
import { IngotPrice } from './parts';

/** Who killed the player, and the button that revives him at once for a price; its `script` extends `ReviveBase`. */
export const RevivePopup = ({ caption, children, ...popup }: { caption: string } & PropsOf<typeof Popup>) => (
  <Popup title="复活" size={[560, 450]} close={false} {...popup}>
    <Markup id="htmlKillDes" width={476} centerX={0} y={72} fontSize={26} leading={10} align="center" />
    <IngotPrice id="boxCost" labelId="labelCostNum" width={200} right={50} bottom={104} />
    <GoldButton id="imageReviveBtn" caption={caption} width={200} right={50} bottom={32} />
    {children}
  </Popup>
);

/**
 * Both timers start hidden at almost the same place, 176 and 180, so show one at a time.
 * `labelDec` likewise covers the spot of the price above the revive button.
 */
export default (
  <RevivePopup id="BossReviveView" script="game/module/boss/BossReviveScript" caption="立即复活">
    <Digits id="fontTime" skin={piece('digits-power')} centerX={0} y={176} visible={false} />
    <RimText id="labSubTime" fontSize={44} color={ink.title} centerX={0} y={180} visible={false} />
    <Note id="labelBossRewardDes" text="击杀BOSS才能获得奖励" centerX={0} y={258} />
    <Text id="labelDec" fontSize={22} width={200} align="center" right={50} bottom={110} />
    <DarkButton id="imageOutBtn" caption="退出副本" width={200} left={50} bottom={32} />
  </RevivePopup>
);
