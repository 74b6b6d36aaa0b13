import { Box, type Children, PAGE_WIDTH, PaperText, RankRow, RewardGrid, Row } from '@content/kit';
import { MIDDLE, SECT_ROOM, warScript } from '../../view/jzlx/pieces';

/** A ranked player with the name of his sect. */
export const playerRow = (script: string) => (
  <RankRow room={SECT_ROOM} script={warScript(`sub/${script}`)}>
    <PaperText
      id="labelSectName"
      fontSize={22}
      size={[SECT_ROOM - 10, 40]}
      right={12}
      centerY={0}
      {...MIDDLE}
    />
  </RankRow>
);

/** What it takes on the left, and what that pays on the right. */
export const RewardRow = ({ script, children }: { script: string; children?: Children }) => (
  <Box size={[PAGE_WIDTH, 104]} script={script}>
    <Row inset={[0, 0, -4, 0]} />
    <Box at={[20, 0, 220, 104]}>{children}</Box>
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={78}
      gap={[24, 0]}
      showName={false}
      at={[320, 13, 320, 78]}
    />
  </Box>
);
