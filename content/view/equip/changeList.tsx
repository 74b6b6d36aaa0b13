import { Popup, type PropsOf, VirtualList } from '@content/kit';

/** The pieces for one part, up to six in sight. */
export const ChangeList = (popup: PropsOf<typeof Popup>) => (
  <Popup title="更换" size={[648, 926]} {...popup}>
    <VirtualList
      id="list"
      item="prefab/pet/PetEquipChangeItem"
      cell={[608, 132]}
      gap={[0, 8]}
      select="none"
      empty="这个部位还没有可穿戴的装备"
      inset={[62, 20, 26, 20]}
    />
  </Popup>
);
