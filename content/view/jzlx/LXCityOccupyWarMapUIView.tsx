/*
 * The plain assault screen, with nothing added to it.
 */
import { assaultScreen } from './fields';

export default assaultScreen('LXCityOccupyWarMapUIScript');
