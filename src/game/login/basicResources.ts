import { ResPath, ViewUrl } from '@/core/const/ResPath';
import { LaunchManager } from '@/core/LaunchManager';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { loader, type SkeletonTemplate } from '@/engine';
import { LoadingViewMgr } from '../view/LoadingViewMgr';

const ATLASES = ['main', 'common', 'common1', 'general', 'battle', 'xinshou'];

/** The fixed views of the main screen, and the alerts, which must be at hand when the network is gone. */
const VIEWS = [
  ViewUrl.LoginAlertView,
  `${ResPath.ViewBase}core/AlertView.scene`,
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
  return [
    loadTemplet(DragonBonesRes.defauletTempletUrl, 'defaultTemplet'),
    loadTemplet(DragonBonesRes.bossTempletUrl, 'bossTemplet'),
    ...ATLASES.map(name => loader.load(`${ResPath.Atlas}${name}.atlas`, { priority: 4 })),
    launch.loadView(ViewUrl.LoadingView).then(view => LoadingViewMgr.instance.init(view)),
    ...VIEWS.map(url => launch.load(url)),
  ];
}

async function loadTemplet(url: string, place: 'defaultTemplet' | 'bossTemplet'): Promise<void> {
  const template = await loader.load<SkeletonTemplate>(url);
  if (template) DragonBonesRes.shared[place] = template;
}
