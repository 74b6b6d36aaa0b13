import { LoadGroup } from '@/core/const/LoadGroup';
import { ResPath, SceneUrl, ViewUrl } from '@/core/const/ResPath';
import { LaunchManager } from '@/core/LaunchManager';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { keepView, loader, type SkeletonTemplate } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LoadingViewMgr } from '../view/LoadingViewMgr';

const ATLASES = ['main', 'common', 'common1', 'general', 'battle', 'xinshou'].map(
  name => `${ResPath.Atlas}${name}.atlas`,
);
const TEMPLETS = [DragonBonesRes.defauletTempletUrl, DragonBonesRes.bossTempletUrl];
const TABLES = 'cfg/config.bin';

/** They must be at hand when the network is gone. */
const ALERTS = [ViewUrl.LoginAlertView, `${ResPath.ViewBase}core/AlertView.scene`];

/** With the fixed views of the main screen. */
const VIEWS = [
  ...ALERTS,
  ViewUrl.GuideMainView,
  ViewUrl.MainTitle,
  ViewUrl.MainUIView,
  ViewUrl.ControlBar,
  ViewUrl.MainChatView,
  ViewUrl.TargetTaskView,
  ViewUrl.QuickControlButtons,
  ViewUrl.NpcFindView,
  ViewUrl.ActivityPreview,
  ViewUrl.FunctionPreviewTips,
];

/** Starts loading what every screen of the game needs. Only a view is worth failing for. */
export function loadBasicResources(): Promise<unknown>[] {
  const launch = LaunchManager.instance;
  for (const atlas of ATLASES) loader.keep(atlas);
  for (const alert of ALERTS) void keepView(alert);
  return [
    loadTemplet(DragonBonesRes.defauletTempletUrl, 'defaultTemplet'),
    loadTemplet(DragonBonesRes.bossTempletUrl, 'bossTemplet'),
    ...ATLASES.map(atlas => loader.load(atlas, { priority: 4 })),
    launch.loadView(ViewUrl.LoadingView).then(view => LoadingViewMgr.instance.init(view)),
    ...VIEWS.map(url => launch.load(url)),
  ];
}

/** Fetches the same files ahead of the login, behind all that a login screen asks for. */
export async function fetchBasicResources(): Promise<void> {
  const hasTables = ServiceCenter.zipFileService.zipFile !== undefined;
  await Promise.all([
    hasTables || loader.load(TABLES, { priority: 5, group: LoadGroup.Login }),
    loader.loadAll([...ATLASES, ...TEMPLETS, ViewUrl.LoadingView, ...VIEWS, SceneUrl.GameScene], {
      priority: 5,
    }),
  ]);
}

async function loadTemplet(url: string, place: 'defaultTemplet' | 'bossTemplet'): Promise<void> {
  const template = await loader.load<SkeletonTemplate>(url);
  if (template) DragonBonesRes.shared[place] = template;
}
