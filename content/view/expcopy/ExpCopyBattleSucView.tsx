/*
 * Shows the result of a run that was won: the stages passed and the goods gained, then the choice
 * to leave or to claim them once more, at a price or for free.
 */
import {
  DarkButton,
  Digits,
  GoldButton,
  HBox,
  Image,
  ink,
  Note,
  piece,
  RimText,
  Text,
  VBox,
} from '@content/kit';
import { Banner } from '../common/banner';
import { Gain, ICONS } from './gain';

/**
 * Spread before any gap of its own that a row sets, since the later prop wins; boxCost gets 2 that
 * way.
 */
const line = { gap: 8, align: 'center', justify: 'center' } as const;
/**
 * The place above btnClaim, whose x of 376 it repeats. boxCost and labelFree both take it, so they
 * would cover each other if shown together.
 */
const overClaim = { width: 264, x: 376, bottom: 118, height: 36 };

/**
 * The column ends at 150 + 264 = 414, just above the line of text at 422.
 */
export default (
  <Banner
    height={620}
    title="atlas/battle/wz_tiaozhancg.png"
    script="game/module/expcopy/ExpCopyBattleSucScript"
  >
    <VBox left={0} right={0} y={150} height={264} {...line}>
      <HBox height={64} {...line}>
        <RimText text="本次闯过" fontSize={30} />
        <Digits id="fontStage" skin={piece('digits-power')} />
        <RimText text="关" fontSize={30} />
      </HBox>
      <VBox gap={8}>
        <Gain id="labelExp" icon={ICONS.exp} caption="获得经验" />
        <Gain id="labelLingyuan" icon={ICONS.lingyuan} caption="获得灵元" />
      </VBox>
      <HBox id="boxToken" {...line}>
        <Gain id="labelToken" icon={ICONS.token} caption="获得抽奖令" />
        <Note text="（活动期间掉落）" />
      </HBox>
    </VBox>
    <RimText text="经验与灵元翻倍领取" fontSize={26} color={ink.heading} centerX={0} y={422} />
    <HBox id="boxCost" {...overClaim} {...line} gap={2}>
      <Image skin={`texture/icon/item/Icon_${ICONS.ingot}.png`} size={[36, 36]} />
      <Text id="labelCost" bold />
    </HBox>
    <Text
      id="labelFree"
      text="免费"
      bold
      color={ink.goodOnLacquer}
      align="center"
      valign="middle"
      {...overClaim}
    />
    <DarkButton id="btnLeave" plate="l" caption="狠心离开" x={80} bottom={26} />
    <GoldButton id="btnClaim" plate="l" caption="再领一次" x={376} bottom={26} />
  </Banner>
);
