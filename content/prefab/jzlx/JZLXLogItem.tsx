import { Box, Note, Text } from '@content/kit';

export default (
  <Box width={620} script="game/module/jzlx/sub/JZLXLogItemScript">
    <Note id="labelTime" y={2} />
    <Text id="labelDes" fontSize={22} x={72} width={548} wrap />
  </Box>
);
