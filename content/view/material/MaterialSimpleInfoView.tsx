/*
 * Shows an item's card with the owned count as its fact, then the item's story.
 */
import { Fact } from '@content/kit';
import { ItemStory, Tooltip } from './tooltip';

export default (
  <Tooltip
    facts={<Fact id="labelCount" caption="拥有:" boxId="boxOwned" />}
    script="game/module/material/MaterialSimpleInfoScript"
  >
    <ItemStory />
  </Tooltip>
);
