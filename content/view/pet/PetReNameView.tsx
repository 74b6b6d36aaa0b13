/*
 * Builds the pet renaming popup from the shared input popup, adding a prompt line and the cost of
 * the change.
 */
import { CostLine, Text } from '@content/kit';
import { InputPopup } from '../main/pieces';

/**
 * The prompt states the limit of six in words and maxLength enforces it, so change both together.
 */
export default (
  <InputPopup
    id="PetReNameView"
    script="game/module/pet/PetReNameScript"
    title="改名"
    prompt="最多6个字"
    maxLength={6}
    size={[600, 380]}
  >
    <Text text="输入新的宠物名字" centerX={0} y={168} />
    <CostLine id="costLine" onLacquer centerX={0} y={212} />
  </InputPopup>
);
