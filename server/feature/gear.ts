import { MaterialType } from '@/core/const/items';
import { msgFabao, msgMount, msgWing } from '@/generated/messages';
import { answer, feature } from '../kit/feature';
import { Pieces } from '../ledger/Pieces';
import { addSmeltable } from '../ledger/smelting';

const plain = () => ({});

const fabaoEquips = new Pieces('fabaoEquips', {
  kind: MaterialType.FabaoEquip,
  fresh: plain,
  push: (role, fabaoequips) => role.push(msgFabao.SCFabaoequipChange, { fabaoequips }),
});

const wingEquips = new Pieces('wingEquips', {
  kind: MaterialType.WingEquip,
  fresh: plain,
  push: (role, wingequips) => role.push(msgWing.SCWingequipChange, { wingequips }),
});

const mountEquips = new Pieces('mountEquips', {
  kind: MaterialType.MountEquip,
  fresh: plain,
  push: (role, mountequips) => role.push(msgMount.SCMountequipChange, { mountequips }),
});

// Nothing can be worn yet.
for (const store of [fabaoEquips, wingEquips, mountEquips]) addSmeltable(store, () => false);

/** The kinds that are only owned so far: they can be granted, and are listed at the login. */
export default feature({
  requests: [
    answer(msgFabao.CSFabaoequipQuery, role => ({ fabaoequips: fabaoEquips.records(role) })),
    answer(msgWing.CSWingequipQuery, role => ({ wingequips: wingEquips.records(role) })),
    answer(msgMount.CSMountequipQuery, role => ({ mountequips: mountEquips.records(role) })),
  ],
});
