/*
 * Shows one hero of the handbook in detail: the partner header with arrows to both sides and a
 * reward to claim, then the lore, a two-by-two block of properties and the skills. The skill slots
 * are shared with the partner views.
 */
import {
  Box,
  HBox,
  Heading,
  IconButton,
  ItemIcon,
  ink,
  PropertyRows,
  RedDot,
  RimText,
  Text,
  Window,
} from '@content/kit';
import { PartnerTopInfo } from '@content/prefab/partner/PartnerTopInfoPrefab';
import { skillSlots } from '../partner/pieces';

/**
 * The dot in `boxReward` is given no red-dot id and is simply visible, so it comes and goes with
 * the box around it.
 */
export default (
  <Window
    id="HandbookHeroInfoView"
    script="game/module/call/HandbookHeroInfoScript"
    title="伙伴图鉴"
    height={980}
  >
    <PartnerTopInfo>
      <IconButton id="btnLeft" skin="atlas/mall/btn-left.png" at={[50, 260]} />
      <IconButton id="btnRight" skin="atlas/mall/btn-right.png" at={[606, 260]} />
      <Box id="boxReward" at={[536, 28, 96, 128]}>
        <ItemIcon id="rewardIcon" tooltip={false} showName={false} />
        <RedDot visible touch="none" />
        <RimText text="点击领取" fontSize={20} color={ink.heading} centerX={0} bottom={0} />
      </Box>
    </PartnerTopInfo>
    <Text id="labelLore" at={[30, 586, 632, 48]} align="center" valign="middle" shrink />
    <PropertyRows id="rows" rows={2} columns={2} at={[18, 642]} />
    <Heading text="技能" at={[30, 776]} width={632} />
    <HBox at={[18, 822, 656, 116]} gap={40} justify="center">
      {skillSlots}
    </HBox>
  </Window>
);
