/*
 * Puts the guide's skip label over a scripted battle scene.
 */
import { Screen } from '@content/kit';
import { SkipLabel } from '../guide/skipLabel';

export default (
  <Screen script="game/module/battle/CGBattleUIScript">
    <SkipLabel />
  </Screen>
);
