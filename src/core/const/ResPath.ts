/** Folders and path prefixes of the shipped resources. */
export const ResPath = {
  Json: 'json/',
  /** The atlas files themselves; their pictures are named under `AtlasBase`. */
  Atlas: 'res/atlas/atlas/',
  AtlasBase: 'atlas/',
  TextureBase: 'texture/',
  SoundBase: 'sound/',
  DragonboneBase: 'dragonbone/',
  PrefabBase: 'prefab/',
  SceneBase: 'scene/',
  ViewBase: 'view/',
  BigImageBase: 'texture/bigImage/',
  /** Per map: `<resId>/map.json`, `<resId>/small.jpg` and the tiles `<resId>/<col>_<row>.jpg`. */
  MapBase: 'texture/map/',
  /** Quality frame `<qual>a.png` and quality background `<qual>b.png`. */
  quaBase: 'atlas/common/pic_pz',
  IconItemBase: 'texture/icon/item/Icon_',
  IconSkillBase: 'texture/icon/skill/Icon_',
  /** `<res>.png`, and `y_<res>.png` for the round head. */
  IconHeroBase: 'texture/icon/head/Icon_',
  /** Stands for any hero ("1.png") or any equipment ("2.png") of a grade. */
  IconHeroCommon: 'texture/icon/head/Hero_Common_',
  IconSpiritBase: 'texture/icon/head/Icon_',
  IconLxEquipBase: 'texture/icon/item/Icon_',
  IconLxEquipStar: 'atlas/general/tb_star',
  IconBossIconBase: 'texture/icon/head/Icon_boss_',
  IconActivity: 'atlas/activity/',
  TitleIconBase: 'texture/icon/chenghao/',
  RechargeIconBase: 'atlas/chongzhi/',
  StrongBase: 'atlas/strong/',
  PatternBase: 'atlas/general/tb_zw',
} as const;

export enum SceneUrl {
  GameScene = 'scene/GameScene.scene',
  StartScene = 'scene/StartScene.scene',
}

/** The login screens and the views that stand outside the location table. */
export enum ViewUrl {
  LoginView = 'view/login/LoginView.scene',
  LoginGateView = 'view/login/LoginGateView.scene',
  CreateRoleView = 'view/login/CreateRoleView.scene',
  NoticeView = 'view/login/NoticeView.scene',
  DocView = 'view/login/DocView.scene',
  ServiceView = 'view/login/ServiceView.scene',
  ServerSelectView = 'view/login/ServerSelectView.scene',
  LoadingGameView = 'view/login/LoadingGameView.scene',
  LoginAlertView = 'view/login/LoginAlertView.scene',
  GuideMainView = 'view/guide/GuideMainView.scene',
  MainTitle = 'view/main/MainTitle.scene',
  MainUIView = 'view/main/MainUIView.scene',
  ControlBar = 'view/main/ControlBar.scene',
  LoadingView = 'view/core/LoadingView.scene',
  MainChatView = 'view/chat/MainChatView.scene',
  TargetTaskView = 'view/task/TargetTaskView.scene',
  QuickControlButtons = 'view/main/QuickControlButtons.scene',
  NpcFindView = 'view/maincity/NpcFindView.scene',
  ActivityPreview = 'view/activity/ActivityPreview.scene',
  FunctionPreviewTips = 'view/main/FunctionPreviewTips.scene',
}

/** Prefabs that are loaded once and then taken from the pool. */
export enum PrefabUrl {
  LoginPrefabUrl = 'prefab/core/tips/LoginTipsPrefab.prefab',
  TipsPrefabUrl = 'prefab/core/tips/TipsPrefab.prefab',
  PowerChangePrefabUrl = 'prefab/core/tips/PowerChangePrefab.prefab',
  ExpChangePrefabUrl = 'prefab/core/main/ExpNumEffect.prefab',
  CritEffctPrefabUrl = 'prefab/effect/CritEffect.prefab',
}

/** Skeleton effects that several features play. */
export enum EffectRes {
  /** Pet equipment was put on. */
  EquipTuPo = 'dragonbone/common/tupo.sk',
  /** A chapter opens. */
  MapOpenRes = 'dragonbone/common/ditujihuo.sk',
  /** A slot has a new piece or skill. */
  EquipChangeRes = 'dragonbone/common/zbshuaxin.sk',
  /** A reward was claimed. */
  AwardsReciveRes = 'dragonbone/common/danyao.sk',
}
