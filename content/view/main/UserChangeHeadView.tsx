/*
 * Offers a grid of portraits to choose from and a button to save the choice. Four cells of 136 and
 * three gaps of 10 make 574, exactly the list's width.
 */
import { GoldButton, Paper, Popup, VirtualList } from '@content/kit';

export default (
  <Popup
    id="UserChangeHeadView"
    script="game/module/main/UserHeadChangeViewScript"
    title="更换头像"
    size={[648, 780]}
  >
    <Paper inset={[58, 20, 136, 20]}>
      <VirtualList
        id="candidates"
        item="prefab/core/main/UserHeadSelectPrefab"
        cell={[136, 148]}
        columns={4}
        margin={[10, 10]}
        at={[17, 6, 574, 574]}
      />
    </Paper>
    <GoldButton id="btnOk" plate="l" caption="选择并保存" centerX={0} bottom={24} />
  </Popup>
);
