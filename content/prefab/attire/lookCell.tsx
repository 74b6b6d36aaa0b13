/*
 * Builds a look card for whichever script path is given, so different lists can share one layout.
 */
import { ItemIcon, PaperText } from '@content/kit';
import { CardCell, WornMark } from './pieces';

/**
 * Margins of 6 leave 134 of the card's 146 for text; longer names shrink.
 */
const line = { left: 6, right: 6, height: 26, align: 'center', valign: 'middle', shrink: true } as const;

export const lookCell = (script: string) => (
  <CardCell script={script}>
    <ItemIcon
      id="item"
      size={[90, 90]}
      centerX={0}
      y={12}
      showName={false}
      showCount={false}
      showGlow={false}
      touch="none"
    />
    <PaperText id="labelName" fontSize={22} bold y={104} {...line} />
    <PaperText id="labelState" fontSize={20} y={130} {...line} />
    <WornMark at={[-2, 2]} />
  </CardCell>
);
