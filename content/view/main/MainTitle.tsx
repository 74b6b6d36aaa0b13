/*
 * Builds the head of the main screen: portrait, name, power and VIP marks at the left, three
 * purses at the right. The root script gets its fields through `fieldsFor`, which lowers the first
 * letter of each name and refers to the node with that id, so renaming a node here also renames
 * the script's field.
 */
import {
  Box,
  Digits,
  HBox,
  Image,
  ink,
  Label,
  Portrait,
  piece,
  RedDot,
  RimText,
  Screen,
  Script,
} from '@content/kit';
import { FloatingGround, fieldsFor, mainPicture, NotchCover } from './pieces';

/**
 * Both number displays, power and VIP level, take this as their sheet, so it lists the only
 * characters that they can show.
 */
const DIGITS = '0123456789';

/** `room` is kept free at the right end. */
const Purse = ({
  id,
  coin,
  x,
  width,
  room = 10,
}: Record<'id' | 'coin', string> & { x: number; width: number; room?: number }) => (
  <Image skin={piece('pill')} at={[x, 14, width, 32]}>
    <Image skin={piece(coin)} anchor={[0.5, 0.5]} at={[16, 16]} />
    <Label
      id={id}
      at={[33, 0, width - 33 - room, 32]}
      fontSize={19}
      bold
      shrink
      valign="middle"
      color={ink.onLacquer}
    />
  </Image>
);

/**
 * Touches on the head are caught by two boxes, a strip 60 high over the full width and a block of
 * 340 by 98 at the left, so the lower right part of `ImageBg` has no catching box. The diamond
 * purse keeps 33 free instead of 10 because the add button lies over its end: its label is 128 -
 * 33 - 33 = 62 wide and stops at x 97, and the 32 wide picture, centred in `ImageAdd`, starts at
 * 98. `ImageAdd` must stay after the purses to be drawn above them. `ImgVipRed` has no `redId` and
 * is handed to the script instead.
 */
export default (
  <Screen id="MainTitle">
    <Script
      of="game/module/main/MainTitleScript"
      {...fieldsFor('Main', 'ImageBg', 'BoxUserInfo', 'ImageHead', 'ImageLabel', 'LabelName')}
      {...fieldsFor('NodeVip', 'ImgVipRed', 'ImgZzCard', 'ImageAdd')}
    />
    <NotchCover edge="top" fill="#1D4249" />
    <Image skin={mainPicture('shade')} left={0} right={0} y={0} height={100} />
    <Box id="Main" left={0} right={0} height={140}>
      <Image id="ImageBg" skin={piece('hud-head')} left={0} right={0} height={98}>
        <Box left={0} right={0} height={60} touch="catch" />
        <Box size={[340, 98]} touch="catch" />
      </Image>
      <Box id="BoxUserInfo" size={[340, 140]}>
        <FloatingGround at={[62, 6, 262, 86]} />
        <Portrait id="ImageHead" at={[6, 10]}>
          <Image skin={piece('tag-ink')} at={[26, 90, 60, 28]}>
            <RimText id="labelLevel" fontSize={19} color={ink.title} stroke={0} centered />
          </Image>
        </Portrait>
        <HBox id="BoxName" at={[124, 10, 214, 36]} gap={6} align="center">
          <Image id="ImageLabel" />
          <RimText id="LabelName" literal fontSize={23} />
        </HBox>
        <Image skin={piece('word-power')} anchor={[0, 0.5]} at={[120, 70]} />
        <Digits
          id="clipPower"
          skin={mainPicture('digits-middle')}
          sheet={DIGITS}
          anchor={[0, 0.5]}
          at={[176, 68]}
        />
        <HBox at={[122, 102]} gap={10} align="center">
          <Image id="NodeVip" skin={piece('tag-ink')} size={[96, 34]}>
            <HBox centered align="center">
              <Image skin={mainPicture('word-vip')} />
              <Digits id="clipVip" skin={mainPicture('digits-small')} sheet={DIGITS} />
            </HBox>
            <RedDot id="ImgVipRed" right={-12} top={-10} />
          </Image>
          <Image id="ImgZzCard" skin={mainPicture('tb_zzcard0')}>
            <RedDot id="ImgZzRed" redId={210000} right={-12} top={-10} />
          </Image>
        </HBox>
      </Box>
      <Box size={[380, 60]} right={0}>
        <Purse id="labelDiamond" coin="coin-jade" x={2} width={128} room={33} />
        <Purse id="labelGold" coin="coin-gold" x={134} width={116} />
        <Purse id="labelCoin" coin="coin-cash" x={254} width={122} />
        <Box id="ImageAdd" at={[86, 2, 56, 56]}>
          <Image skin={piece('btn-add')} size={[32, 33]} centered />
          <RedDot redId={690100} size={[24, 24]} right={4} top={0} />
        </Box>
      </Box>
    </Box>
  </Screen>
);
