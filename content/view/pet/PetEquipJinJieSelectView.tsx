import { GoldButton, Popup, VirtualList } from '@content/kit';

export default (
  <Popup title="选择材料" size={[620, 560]} script="game/module/pet/equip/PetEquipJinJieSelectViewScript">
    <VirtualList
      id="candidates"
      item="prefab/pet/PetEquipJinJieSelectItem"
      cell={[104, 136]}
      columns={5}
      empty="没有符合条件的装备"
      inset={[70, 30, 116, 30]}
    />
    <GoldButton id="btnChoose" caption="选择" centerX={0} bottom={28} />
  </Popup>
);
