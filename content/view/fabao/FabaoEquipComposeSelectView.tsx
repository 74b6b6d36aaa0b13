import { GoldButton, Popup, VirtualList } from '@content/kit';

export default (
  <Popup
    id="FabaoEquipComposeSelectView"
    title="选择材料"
    size={[620, 560]}
    script="game/module/fabao/FabaoEquipComposeSelectScript"
  >
    <VirtualList
      id="candidates"
      item="prefab/fabao/FabaoEquipSelectItem"
      cell={[104, 136]}
      columns={5}
      select="multiple"
      empty="没有符合条件的部件"
      inset={[70, 30, 116, 30]}
    />
    <GoldButton id="btnOk" caption="选择" centerX={0} bottom={28} />
  </Popup>
);
