import { ink, RimText } from '@content/kit';

/** In the same place on every screen of the opening story. */
export const SkipLabel = () => (
  <RimText
    id="labelSkip"
    text="跳过剧情>>"
    fontSize={28}
    color={ink.heading}
    size={[180, 56]}
    align="center"
    valign="middle"
    right={16}
    y={104}
  />
);
