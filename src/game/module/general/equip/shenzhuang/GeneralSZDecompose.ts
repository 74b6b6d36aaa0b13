import type { ItemRef } from '@/core/const/items';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../../../equip/ChangeListBase';

/** The god pieces that nobody wears, to be broken up into fragments. */
export class GeneralSZDecompose extends ChangeListBase<object, number> {
  override onEnable(): void {
    super.onEnable();
    this.listen(ServiceCenter.equipService, EquipServiceEvents.EquipDecompose, ({ data }) =>
      this.#onDecomposed(data),
    );
  }

  protected choices(): number[] {
    return ServiceCenter.equipService.getGodEquipOffLine();
  }

  #onDecomposed([first]: readonly ItemRef[]): void {
    if (first) Tips.shared.showTips(LANG('general.shenzhuang.decompose', first.n));
    this.list.setParam(this.choices());
  }
}
