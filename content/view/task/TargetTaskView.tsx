import { Box, Glass, Image, ink, piece, Screen, Text } from '@content/kit';

export default (
  <Screen id="TargetTaskView" script="game/module/task/TargetTaskMainScript">
    <Box id="boxMain" size={[330, 72]} left={96} bottom={228} visible={false}>
      <Glass id="imageTouch" inset={0}>
        <Image skin={piece('tag-jade')} at={[12, 8, 64, 28]}>
          <Text text="主线" fontSize={18} bold centered />
        </Image>
        <Text id="labTaskStatus" fontSize={20} bold color={ink.heading} at={[86, 10]} />
        <Text id="labTaskDes" fontSize={20} shrink at={[16, 40, 298, 26]} />
      </Glass>
    </Box>
  </Screen>
);
