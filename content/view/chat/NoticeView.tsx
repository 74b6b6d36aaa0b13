import { Box, Glass, Image, Markup, Screen } from '@content/kit';

export default (
  <Screen script="game/module/chat/NoticeScript" touch="none">
    <Glass size={[560, 44]} centerX={0} y={300}>
      <Image skin="atlas/chat/tb_chat1.png" x={10} centerY={0} />
      <Box id="bg" at={[74, 0, 474, 44]} clip>
        <Markup id="htmlTxt" wrap={false} fontSize={22} y={8} />
      </Box>
    </Glass>
  </Screen>
);
