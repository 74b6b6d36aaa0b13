import { Box, type PropsOf, Script } from '@content/kit';

type PartProps = PropsOf<typeof Box> & { group: string; action?: string };

/** The box in which one part of a standing figure loops; its origin is where the feet stand. */
export const FigurePart = ({ group, action = 'stand', ...box }: PartProps) => (
  <Box size={[0, 0]} touch="none" {...box}>
    <Script of="framework/avatar/MovieClipScript" group={group} action={action} loop inStep />
  </Box>
);
