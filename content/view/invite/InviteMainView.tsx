/*
 * Fills the common promotion window with the title, script and banner for inviting friends.
 */
import { PromotionWindow } from '../promotion/pieces';

export default (
  <PromotionWindow
    title="邀请"
    script="game/module/invite/InviteMainViewScript"
    banner={{
      picture: 'bg_yaoqing.jpg',
      title: '呼朋唤友',
      note: '仙路漫漫，何不结伴同行？\n每次邀请，都有谢礼！',
    }}
  />
);
