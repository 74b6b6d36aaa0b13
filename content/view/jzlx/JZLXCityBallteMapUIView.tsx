/*
 * An assault screen with a reward button and a boss effect added.
 */
import { Effect } from '../../prefab/equip/pieces';
import { assaultScreen, RewardButton } from './fields';

export default assaultScreen('JZLXCityBallteMapUIScript', [
  <RewardButton />,
  <Effect id="boxBossEffect" file="bossmove" />,
]);
