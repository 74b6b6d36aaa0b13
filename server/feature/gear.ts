import { MaterialType } from '@/core/const/items';
import { msgFabao } from '@/generated/messages';
import { answer, feature } from '../kit/feature';
import { Pieces } from '../ledger/Pieces';
import { addSmeltable } from '../ledger/smelting';

const plain = () => ({});

const fabaoEquips = new Pieces('fabaoEquips', {
  kind: MaterialType.FabaoEquip,
  fresh: plain,
  push: (role, fabaoequips) => role.push(msgFabao.SCFabaoequipChange, { fabaoequips }),
});

// Nothing can be worn yet.
addSmeltable(fabaoEquips, () => false);

/** The kinds that are only owned so far: they can be granted, and are listed at the login. */
export default feature({
  requests: [answer(msgFabao.CSFabaoequipQuery, role => ({ fabaoequips: fabaoEquips.records(role) }))],
});
