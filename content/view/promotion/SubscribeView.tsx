/*
 * Fills the shared promotion window with the picture, words and reward heading for subscribing to
 * messages.
 */
import { PromotionWindow } from './pieces';

export default (
  <PromotionWindow
    title="订阅"
    script="game/module/promotion/SubscribeViewScript"
    banner={{ picture: 'bg_dingyue.jpg', title: '仙音传讯', note: '订阅游戏消息，\n三界盛事不再错过！' }}
    heading="订阅奖励"
  />
);
