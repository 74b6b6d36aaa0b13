import { Box, ref, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';
import { FigurePart } from '../common/figurePart';

/** Its origin is where the feet stand. */
export default (
  <Box size={[0, 0]} touch="none">
    <Script
      of="game/module/rank/SystemRankShowPrefabScript"
      boxMountBody={ref('BoxMountBody')}
      boxMountHead={ref('BoxMountHead')}
    />
    <FigurePart id="BoxMountBody" group={LoadGroup.AvataModelShow} />
    <FigurePart id="BoxMountHead" group={LoadGroup.AvataModelShow} />
  </Box>
);
