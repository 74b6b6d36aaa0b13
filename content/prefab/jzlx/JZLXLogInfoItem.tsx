import { Box, Image, ink, PaperText, piece, prefab, Script } from '@content/kit';

export default (
  <Box width={620}>
    <Script of="game/module/jzlx/sub/JZLXLogInfoItemScript" itemPrefab={prefab('prefab/jzlx/JZLXLogItem')} />
    <Image skin={piece('stripe')} size={[620, 34]} />
    <PaperText
      id="labelTime"
      fontSize={22}
      bold
      color={ink.accentOnPaper}
      at={[8, 0, 300, 34]}
      valign="middle"
    />
    <Box id="vbox" y={40} size={[620, 0]} />
  </Box>
);
