/*
 * Makes the kit's cost line, with its defaults, available as a prefab.
 */
import { CostLine } from '@content/kit';

export default <CostLine />;
