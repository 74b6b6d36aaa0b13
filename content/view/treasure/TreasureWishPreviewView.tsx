/*
 * Shows the blessings gained so far as a list without selection, with a hint in place of an empty
 * list.
 */
import { Note, Popup } from '@content/kit';
import { Wishes } from './wishes';

export default (
  <Popup title="深海祝福" size={[640, 620]} script="game/module/treasure/TreasureWishPreviewScript">
    <Wishes y={66} height={484} select="none" empty="击败宫殿守卫即可获得深海祝福~" />
    <Note text="深海祝福在本次龙宫寻宝内持续生效" centerX={0} bottom={26} />
  </Popup>
);
