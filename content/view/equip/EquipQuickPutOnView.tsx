/*
 * Offers one better piece of equipment in a small prompt, with its icon on lacquer and its name
 * below.
 */
import { RimText } from '@content/kit';
import { EquipIcon, QuickPrompt } from '@content/prefab/equip/pieces';

export default (
  <QuickPrompt
    id="EquipQuickPutOnView"
    title="更好的装备"
    script="game/module/equip/EquipQuickPutOnViewScript"
  >
    <EquipIcon centerX={0} onLacquer />
    <RimText id="labelEquipName" stroke={0} centerX={0} y={104} />
  </QuickPrompt>
);
