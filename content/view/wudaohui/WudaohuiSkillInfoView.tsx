/*
 * Shows one skill with its level, its present bonus and a line on the next level; the close
 * control is off and TapToClose takes its place.
 */
import { ink, Paper, PaperText, Popup, SkillIcon, TapToClose, Text } from '@content/kit';
import { scriptOf } from './parts';

export default (
  <Popup title="人气BUFF" size={[600, 510]} close={false} script={scriptOf('WudaohuiSkillInfoScript')}>
    <SkillIcon size={[88, 88]} x={206} y={66} />
    <Text id="labelLevel" fontSize={34} bold color={ink.heading} x={312} y={90} />
    <Paper at={[20, 172, 560, 254]}>
      <PaperText id="labelBonus" inset={24} leading={10} wrap />
    </Paper>
    <Text id="labelNext" color={ink.goodOnLacquer} centerX={0} bottom={34} />
    <TapToClose />
  </Popup>
);
