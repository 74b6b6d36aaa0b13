import { Popup, type PropsOf, VirtualList } from '@content/kit';

/** The pieces for one part, or other rows of that size; up to six in sight. */
export const ChangeList = ({
  item = 'prefab/pet/PetEquipChangeItem',
  empty = '这个部位还没有可穿戴的装备',
  ...popup
}: { item?: string; empty?: string } & PropsOf<typeof Popup>) => (
  <Popup title="更换" size={[648, 926]} {...popup}>
    <VirtualList
      id="list"
      item={item}
      cell={[608, 132]}
      gap={[0, 8]}
      select="none"
      empty={empty}
      inset={[62, 20, 26, 20]}
    />
  </Popup>
);
