import { Box, Paper, Popup, VirtualList } from '@content/kit';

export default (
  <Popup title="概率说明" width={638} script="game/module/activity/tanbao/ActTanBaoExplainScript">
    <Box inset={[60, 20, 26, 20]}>
      <Paper inset={0} />
      <VirtualList
        id="lines"
        item="prefab/activity/tanbao/ActTanBaoExplainItem"
        cell={[270, 46]}
        columns={2}
        select="none"
        inset={[20, 24, 20, 24]}
      />
    </Box>
  </Popup>
);
