import { Box, Image, Nested } from '@content/kit';
import MaterialIcon from '../material/MaterialIconSimple';

export default (
  <Box size={[116, 126]} script="game/module/mail/MailRewardItemScript">
    <Nested of={MaterialIcon} id="materialNode" at={[10, 0]} />
    <Box id="imageReward" at={[14, 4, 88, 88]} fill="#FBF4E380">
      <Image skin="atlas/battle/pic_yilingqu.png" size={[98, 56]} centered />
    </Box>
  </Box>
);
