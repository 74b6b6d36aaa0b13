import { node } from '@/engine';
import { MaterialListScript } from '../material/MaterialListScript';
import { JZLXAttackCityRewardScript } from './JZLXAttackCityRewardScript';

/** The same for a member of the sect that took the city, with the sect's reward. */
export class JZLXAttackCitySectRewardScript extends JZLXAttackCityRewardScript {
  sectRewards = node(MaterialListScript);

  override onEnable(): void {
    super.onEnable();
    this.sectRewards.updataMaterials(this.args.cityWarData.sectAwards);
  }
}
