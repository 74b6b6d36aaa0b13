/** The publishing platforms; the three app shells are known by the settings only. */
export enum PlatformType {
  PCBrowser = 'release',
  Apk = 'releaseApk',
  Wechat = 'wechat',
  QQGame = 'qqmin',
  VekH5 = 'vekh5',
  Quick = 'quick',
  Torvik = 'torvik',
  TorvikAndroid = 'torvikApk',
  QuickApk = 'quickApk',
}

export enum OsType {
  Other = 0,
  Android = 1,
  IOS = 2,
}

export enum LangType {
  LangCN = 'zh_cn',
  LangTW = 'zh_tw',
}
