/*
 * Shows the cores set in the holes of CORE_HOLES and the sum of what they add, and answers a tap
 * on a hole with a window, a tip or the panel for a missing item. A tap stores its hole before
 * anything opens, because the choosing window answers through a service event that carries the id
 * of a core and no hole. The answers to learning, upgrading and forgetting, like a change of
 * level, end in updateView.
 */
import { CORE_KEYS } from '@/config/rows/pet';
import { LocationIds } from '@/core/const/LocationIds';
import { CORE_HOLES } from '@/core/const/lineup/pet';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { coreProperties, isHoleOpen } from '@/services/pet/formulas';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { SelectedPetTab } from '../SelectedPetTab';
import { CoreHoleScript, opensAt } from './CoreHoleScript';

/** The tab of the four inner cores, which are the same under every pet. */
export class PetNeidanViewScript extends SelectedPetTab {
  holes = nodes(CoreHoleScript, CORE_HOLES.length);
  rows = node(PropertyRowsScript);

  /**
   * The hole tapped last. The listener for PetNeidanSelectItem takes it from here as the place to
   * learn the chosen core in.
   */
  #tapped = 0;

  override onAwake(): void {
    super.onAwake();
    for (const hole of CORE_HOLES) this.onClick(this.holes[hole].node, this.#tap, hole);
  }

  override onEnable(): void {
    const { petService } = ServiceCenter;
    this.listen(petService, PetsServiceEvents.PetNeidanSelectItem, ({ data: id }) =>
      petService.petNeidanLearn(this.#tapped, id),
    );
    this.listen(petService, PetsServiceEvents.PetNeidanLearnResp, this.updateView);
    this.listen(petService, PetsServiceEvents.PetNeidanUpgradeResp, this.updateView);
    this.listen(petService, PetsServiceEvents.PetNeidanForgetResp, this.updateView);
    listenToLevel(this, this.updateView);
  }

  protected draw(): void {
    const { petService, cfgService } = ServiceCenter;
    const gains = CORE_HOLES.map(hole => {
      this.holes[hole].show(hole);
      const core = petService.getNeidan(hole);
      const row = cfgService.materialContainer.getPetNeidanDefine(core?.id);
      // An empty hole, or a core without a row, gives an empty object, which sumOf counts as 0 for
      // each key.
      return core && row ? coreProperties(row, core.level) : {};
    });
    const sumOf = (key: (typeof CORE_KEYS)[number]) => gains.reduce((sum, gain) => sum + (gain[key] ?? 0), 0);
    this.rows.showGains(Object.fromEntries(CORE_KEYS.map(key => [key, sumOf(key)])));
  }

  #tap(hole: number): void {
    const { petService, playerService, cfgService } = ServiceCenter;
    const { PetNeidanUpgradeView, PetNeidanSelectView } = LocationIds.Pet;
    const neidan = petService.getNeidan(hole);
    const ids = petService.getNeidanCandidates(hole).map(row => row.cfgData.id);
    // Must be set before the choosing window opens, or the chosen core would go into the hole of
    // an earlier tap.
    this.#tapped = hole;
    // The order of the cases matters: a filled hole can be upgraded without a look at the level,
    // and a closed one names its level even when fitting cores are owned.
    if (neidan) LocationUtil.shared.showLocationView(PetNeidanUpgradeView, { neidan, index: hole });
    else if (!isHoleOpen(hole, playerService.userInfo.level)) Tips.shared.showTips(opensAt(hole));
    else if (ids.length > 0) LocationUtil.shared.showLocationView(PetNeidanSelectView, { ids });
    else {
      // With nothing to set, the panel is shown for the first cost of an example: the first core
      // of the table for hole 0, the last for the others.
      const example = cfgService.materialContainer.getAllNeidanDefines().at(hole === 0 ? 0 : -1)!;
      CommonViewUtil.showPropLackPanel(example.cfgData.cost[0]);
    }
  }
}
