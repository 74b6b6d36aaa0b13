/** Resources that are released together. */
export enum LoadGroup {
  /** Released with the start scene. */
  Login = 'login',
  PreLoginGroup = 'preLoginGroup',
  /** Released when the map scene is cleared. */
  Map = 'map',
  /** Released after every battle, with `SkillMoviceClip`. */
  AvatarBattle = 'AvatarBattle',
  SkillMoviceClip = 'SkillMoviceClip',
  CommonMoviceClip = 'CommonMoviceClip',
  CommonEffect = 'commonEffect',
  /** Models shown in windows; released when the equipment tab or the tongtian tower closes. */
  AvataModelShow = 'avataModelShow',
  WestMapUI = 'westMapUI',
  GodWeaponModelShow = 'GodWeaponModelShowGroup',
  WingSkillIcon = 'wingSkillIcon',
  MountSkillIcon = 'mountSkillIcon',
}
