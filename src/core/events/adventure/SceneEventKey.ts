/** What the map scene routes to the services; an NPC's row names one as `evt`. */
export enum SceneEventKey {
  ClickPlayer = 'clickPlayer',
  RoleMoveComplete = 'roleMoveComplete',
  Boss = 'boss',
  ExpCopy = 'expCopy',
  Sect = 'sect',
  SectGuard = 'sectGuard',
  SectBoss = 'sectBoss',
  GongCheng = 'gongcheng',
  DaNaoTianGong = 'danaotiangong',
  JueZhanLingXiao = 'juezhanlingxiao',
  CreateBoss = 'CreateBoss',
  TryFindNpc = 'TryClickNpc',
  WudaohueiNpc = 'wudaohueiNpc',
}
