/*
 * Gives the kit's claim row its id and script.
 */
import { ClaimRow } from '@content/kit';

export default <ClaimRow id="SoaringTaskItem" script="game/module/soaring/SoaringTaskItemScript" />;
