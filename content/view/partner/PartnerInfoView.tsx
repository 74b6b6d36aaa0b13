/*
 * Shows the details of a partner: its picture, the base properties, the skills in a row, and the
 * actions at the bottom.
 */
import {
  Box,
  GoldButton,
  HBox,
  Heading,
  Image,
  MedalButton,
  PropertyRows,
  RedDot,
  Window,
} from '@content/kit';
import { PartnerTopInfo } from '@content/prefab/partner/PartnerTopInfoPrefab';
import { skillSlots } from './pieces';

/**
 * `btnAwaken` and `imageAwakeState` are both centred in `boxActions` at nearly the same height, so
 * they would overlap if both showed. The medals mirror each other: one is at 84, the other at 572,
 * which is 84 from the right edge of 656.
 */
export default (
  <Window
    id="PartnerInfoView"
    script="game/module/partner/PartnerInfoViewScript"
    title="伙伴详情"
    height={1092}
  >
    <PartnerTopInfo />
    <Heading text="基础属性" at={[30, 590]} width={632} />
    <PropertyRows id="rows" rows={2} columns={2} at={[18, 636]} />
    <Heading text="技能" at={[30, 772]} width={632} />
    <HBox at={[18, 818, 656, 116]} gap={40} justify="center">
      {skillSlots}
    </HBox>
    <Box id="boxActions" at={[18, 950, 656, 110]}>
      <MedalButton id="btnShow" skin="atlas/general/medal-show.png" caption="展示" at={[84, 60]} />
      <GoldButton id="btnAwaken" plate="l" caption="觉 醒" centerX={0} y={16}>
        <RedDot redId={100502} right={8} top={-2} />
      </GoldButton>
      <Image id="imageAwakeState" centerX={0} y={22} />
      <MedalButton id="btnRebirth" skin="atlas/general/medal-rebirth.png" caption="重生" at={[572, 60]} />
    </Box>
  </Window>
);
