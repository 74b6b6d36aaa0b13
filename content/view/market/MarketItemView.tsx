/*
 * Shows an item gained at auction in a quick prompt whose button uses it.
 */
import { ItemIcon } from '@content/kit';
import { QuickPrompt } from '@content/prefab/equip/pieces';

export default (
  <QuickPrompt title="获得拍品" accept="使用" centerX={-130} script="game/module/market/MarketItemScript">
    <ItemIcon id="goods" centerX={0} y={6} nameRoom={50} onLacquer />
  </QuickPrompt>
);
