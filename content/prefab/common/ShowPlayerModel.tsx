import { Box, Image, ref, Script } from '@content/kit';
import { FigurePart } from './figurePart';

/** Its origin is where the feet stand; the figure is 150 high. */
export default (
  <Box size={[0, 0]}>
    <Script of="game/module/common/ShowPlayerModelScript" imageTitleIcon={ref('ImageTitleIcon')} />
    <FigurePart id="avatarWing" group="wing" />
    <FigurePart id="avatarMountBody" group="mount" />
    <FigurePart id="avatarModel" group="modelSkin" />
    <FigurePart id="avatarMountHead" group="mountHead" />
    <FigurePart id="avatarSprite" group="spirit" action="stand_1" at={[-60, -20]} />
    <FigurePart id="avatarWeapon" group="weapon" />
    <Image id="ImageTitleIcon" anchor={[0.5, 1]} scale={0.8} visible={false} />
  </Box>
);
