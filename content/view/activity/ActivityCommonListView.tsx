/*
 * Lays out a window with a row of activity tabs above an empty box of page size. The plaque's
 * title is just blank characters, and the image centred near it has no picture set here.
 */
import { ACTIVITY_PAGE, ActivityTabs, Box, Image, PAGE_WIDTH, TitlePlaque, Window } from '@content/kit';

export default (
  <Window script="game/module/activity/ActivityCommonListScript">
    <TitlePlaque title="　　　　" y={-40} />
    <Box size={[0, 0]} centerX={0} y={2}>
      <Image id="imageTitle" centered />
    </Box>
    <ActivityTabs at={[18, 52, PAGE_WIDTH, 120]} />
    <Box id="boxContent" at={[18, 178, ...ACTIVITY_PAGE]} />
  </Window>
);
