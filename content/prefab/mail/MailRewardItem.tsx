/*
 * One reward of a mail, with the received mark laid over its icon.
 */
import { Box, Nested, ReceivedMark } from '@content/kit';
import MaterialIcon from '../material/MaterialIconSimple';

/**
 * The mark is centred across the box: 14 + 88 / 2 is half of 116.
 */
export default (
  <Box size={[116, 126]} script="game/module/mail/MailRewardItemScript">
    <Nested of={MaterialIcon} id="materialNode" at={[10, 0]} />
    <ReceivedMark id="imageReward" at={[14, 4, 88, 88]} />
  </Box>
);
