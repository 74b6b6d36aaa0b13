import { ItemIcon } from '@content/kit';
import { QuickPrompt } from '@content/prefab/equip/pieces';

/** It stands beside the prompt for better equipment, which may show at the same time. */
export default (
  <QuickPrompt title="获得礼包" centerX={-110} script="game/module/equip/GiftQuickUseViewScript">
    <ItemIcon id="gift" centerX={0} nameRoom={50} nameSize={22} onLacquer tooltip={false} />
  </QuickPrompt>
);
