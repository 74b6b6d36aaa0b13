/*
 * Asks for a new name of up to six characters. The free note and the cost line share one place, so
 * only one should show at once.
 */
import { CostLine, ink, Text } from '@content/kit';
import { InputPopup } from './pieces';

export default (
  <InputPopup
    id="UserReNameView"
    script="game/module/main/UserReNameViewScript"
    title="改名"
    prompt="最多6个字"
    maxLength={6}
    size={[600, 350]}
  >
    <Text id="labelFree" text="首次免费" color={ink.goodOnLacquer} centerX={0} y={184} />
    <CostLine id="costLine" onLacquer centerX={0} y={176} />
  </InputPopup>
);
