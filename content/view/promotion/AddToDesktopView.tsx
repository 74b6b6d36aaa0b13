/*
 * Fills the shared promotion window with the picture, words and reward heading for adding the game
 * to the desktop.
 */
import { PromotionWindow } from './pieces';

export default (
  <PromotionWindow
    title="添加到桌面"
    script="game/module/promotion/AddToDesktopViewScript"
    banner={{
      picture: 'bg_zhuomian.jpg',
      title: '一步登仙',
      note: '将游戏添加到桌面，\n轻轻一点，重返三界！',
    }}
    heading="添加奖励"
  />
);
