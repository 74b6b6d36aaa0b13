/*
 * An item in the bag: the kit's icon as root, with marks for part, auction, tick and red dot over
 * it.
 */
import { Image, ItemIcon, piece, RedDot } from '@content/kit';

/**
 * The tick follows its box, so it is drawn over it.
 */
export default (
  <ItemIcon tooltip={false} nameRoom={14} nameSize={19} script="game/module/package/PackageItemScript">
    <Image id="imagePart" at={[-4, -4, 34, 34]} />
    <Image id="imageAuction" skin="atlas/battle/tb_paipin.png" at={[-4, -4]} />
    <Image id="imageTickBox" skin={piece('check-off')} at={[64, -6, 38, 38]} />
    <Image id="imageTick" skin={piece('tb_gou')} at={[66, -6]} />
    <RedDot id="imageRed" />
  </ItemIcon>
);
