import { SceneUrl } from '@/core/const/ResPath';
import { ScreenAdapterConst } from '@/core/const/views';

/** What the engine is started with. Apart from `GameConfig`, because a mini-game starts before it has all classes. */
export const engineSettings = {
  width: ScreenAdapterConst.DesignWidth,
  height: ScreenAdapterConst.DesignHeight,
  scaleMode: 'fixedauto',
  screenMode: 'none',
  startScene: SceneUrl.StartScene,
  debug: false,
  stat: false,
} as const;
