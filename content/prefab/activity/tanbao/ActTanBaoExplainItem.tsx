import { Box, Image, PaperText, piece } from '@content/kit';

export default (
  <Box size={[270, 46]} script="game/module/activity/tanbao/ActTanBaoExplainItem">
    <Image skin={piece('stripe')} inset={0} />
    <PaperText id="labelName" fontSize={22} x={12} width={164} shrink centerY={0} />
    <PaperText id="labelExplain" fontSize={22} bold right={12} centerY={0} />
  </Box>
);
