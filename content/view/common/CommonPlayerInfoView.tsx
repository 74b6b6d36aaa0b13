/*
 * Shows another player's card: portrait, level, name and sect, the figure with its power, then
 * three partners and a pet, and two buttons at the foot. The buttons have no captions here, only
 * ids for them, so their words must be set at run time.
 */
import {
  Box,
  type Children,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ink,
  Nested,
  Note,
  Popup,
  Power,
  piece,
  RimText,
  Stars,
  Text,
} from '@content/kit';
import PlayerShow from '../../prefab/common/CommonPlayerShowPrefab';

/**
 * The layers are drawn in order: frame, portrait inset by 6, quality rim, then the children. The
 * ids repeat with each head, and in order of appearance the pet's is the fourth. The caption hangs
 * 4 below the 108-high box, outside its bounds.
 */
const Head = ({ x, caption, children }: { x: number; caption: string; children?: Children }) => (
  <Box at={[x, 744, 108, 108]}>
    <Image skin={piece('frame-0')} inset={0} />
    <Image id="iconHeads" inset={6} />
    <Image id="quaHeads" skin={piece('pic_pz1a')} inset={0} />
    {children}
    <Note text={caption} centerX={0} y={112} />
  </Box>
);

/**
 * The partners stand at 70, 206 and 342 and the pet at 514, with a wider gap before it. The row
 * ends at 622, which leaves the same 70 on the right. Only the partners have `hboxStars`, so there
 * are three of those against four portraits.
 */
export default (
  <Popup
    title="玩家信息"
    size={[692, 1010]}
    close="imageBack"
    script="game/module/common/CommonPlayerInfoScript"
  >
    <Image skin={piece('portrait-ring')} at={[34, 50]} />
    <Image id="imageIcon" at={[42, 57, 96, 96]} />
    <Image skin={piece('tag-ink')} at={[58, 140, 64, 28]}>
      <Text id="labelLevel" fontSize={20} bold centered />
    </Image>
    <RimText
      id="labelName"
      literal
      fontSize={32}
      color={ink.heading}
      at={[164, 66, 490, 44]}
      valign="middle"
      shrink
    />
    <Text
      id="labelSectName"
      literal
      color={ink.quietOnLacquer}
      at={[164, 116, 490, 34]}
      valign="middle"
      shrink
    />
    <Image skin="texture/bigImage/bg_ring.png" at={[18, 172, 656, 560]}>
      <Nested of={PlayerShow} id="playerShow" at={[328, 400]} />
      <Image skin={piece('band-tip')} size={[520, 56]} centerX={0} bottom={24} />
      <Power left={0} right={0} bottom={28} />
    </Image>
    {[0, 1, 2].map(slot => (
      <Head x={70 + slot * 136} caption="伙伴">
        <Stars id="hboxStars" left={0} right={0} bottom={6} />
      </Head>
    ))}
    <Head x={514} caption="宠物" />
    <HBox left={0} right={0} bottom={28} gap={40} justify="center">
      <DarkButton id="imageBlock" captionId="labelBlock" width={220} />
      <GoldButton id="imageApply" captionId="labelApply" width={220} />
    </HBox>
  </Popup>
);
