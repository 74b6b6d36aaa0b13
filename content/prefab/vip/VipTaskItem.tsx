/*
 * Binds the kit's shared claim row to its script and adds no layout.
 */
import { ClaimRow } from '@content/kit';

export default <ClaimRow script="game/module/vip/VipTaskItem" />;
