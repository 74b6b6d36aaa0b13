import { Box, type Children, Image } from '@content/kit';

/** A layer of a figure; its origin is where the feet stand. */
export const Layer = (props: { id: string; children?: Children }) => <Box size={[0, 0]} {...props} />;

/** The first five layers of every figure, on maps and in battles. Its life bar and its name follow, in that order. */
export const figureLayers = [
  <Image id="AvatarShadow" skin="atlas/scene/pic_shadow.png" anchor={[0.5, 0.5]} />,
  <Layer id="AvatarDown" />,
  <Layer id="AvatarMiddle">
    <Layer id="AvatarBodyDown" />
    <Layer id="AvatarBodyMiddle" />
    <Layer id="AvatarBodyUp" />
  </Layer>,
  <Layer id="AvatarUp" />,
  <Layer id="AvatarEffect" />,
];
