/*
 * Centres both joystick pictures on the origin of a zero-sized box, so the inner one rests at 0,
 * 0.
 */
import { Box, Image } from '@content/kit';

export default (
  <Box id="Joysticks" size={[0, 0]} touch="none" script="game/module/map/JoysticksPrefabScript">
    <Image skin="atlas/main/pic_yaogan.png" anchor={[0.5, 0.5]} />
    <Image id="imgJoysticks" skin="atlas/main/pic_yaogan2.png" anchor={[0.5, 0.5]} />
  </Box>
);
