/*
 * Provides a reward sheet for windows to place, passing on the props of Box.
 */
import { Box, ink, Paper, PaperText, RewardGrid } from '@content/kit';

/**
 * The heading may be left out; labelHeading still exists, so a script can set its text later.
 */
type Props = { heading?: string } & Parameters<typeof Box>[0];

/** A sheet with the heading "labelHeading" over one row of "rewards". */
export const PrizeSheet = ({ heading, ...box }: Props) => (
  <Box {...box}>
    <Paper inset={0} />
    <PaperText
      id="labelHeading"
      text={heading}
      fontSize={28}
      bold
      color={ink.accentOnPaper}
      centerX={0}
      y={16}
    />
    <RewardGrid
      id="rewards"
      line="horizontal"
      gap={[36, 0]}
      middle
      size={[620, 96]}
      centerX={0}
      centerY={10}
    />
  </Box>
);
