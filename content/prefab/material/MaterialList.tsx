/*
 * Makes the kit's reward grid, with its defaults, available as a prefab.
 */
import { RewardGrid } from '@content/kit';

export default <RewardGrid />;
