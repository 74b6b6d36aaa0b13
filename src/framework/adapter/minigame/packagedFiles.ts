/** What a mini-game always reads from its own package. The build puts them there. */
export const PACKAGED_FILES = [
  'scene/GameScene.json',
  'scene/StartScene.json',
  'lang/lang_cn.json',
  'lang/lang_tw.json',
];

/** In the package as well, so that a player without a network can be told so. */
export const ALERT_FILES = {
  view: 'view/login/LoginAlertView.json',
  atlas: 'packaged/alert.atlas',
  sheet: 'packaged/alert.png',
};
