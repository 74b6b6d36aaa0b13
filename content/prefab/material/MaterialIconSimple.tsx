/*
 * The kit's item icon with its defaults, which other prefabs can nest.
 */
import { ItemIcon } from '@content/kit';

export default <ItemIcon />;
