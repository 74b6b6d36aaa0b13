/*
 * Lays out a small herald with an activity's name, a note and a time. It starts hidden, and its
 * name and note start empty, so nothing is seen until code shows it and fills them by id.
 */
import { ink, Note, Screen, Text } from '@content/kit';
import { Herald } from '../main/pieces';

export default (
  <Screen id="ActivityPreview" script="game/module/activity/ActivityPreviewScript" visible={false}>
    <Herald top={219}>
      <Text id="labelActName" fontSize={20} bold color={ink.title} shrink at={[14, 9, 186, 26]} />
      <Note id="labelActDec" fontSize={18} at={[14, 39]} />
      <Note id="labelSubTime" text="00:00:00" fontSize={18} color={ink.goodOnLacquer} right={14} y={39} />
    </Herald>
  </Screen>
);
