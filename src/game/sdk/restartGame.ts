import { byName } from '@/core/byName';
import { SceneUrl } from '@/core/const/ResPath';
import { GameSound } from '@/core/GameSound';
import { LaunchManager } from '@/core/LaunchManager';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { scenes } from '@/engine';
import { NetManager } from '@/net/NetManager';
import { LoginLogic } from '@/services/login/LoginLogic';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LoadingLogic } from '../login/LoadingLogic';

/** Forgets the login and opens the start scene again. The page, the engine and the pools stay. */
export function restartGame(): void {
  leaveGame();
  void scenes.open(SceneUrl.StartScene, { closeOthers: true });
}

/** Forgets the login and all that came of it. */
export function leaveGame(): void {
  ServiceCenter.instance.clear();
  const { socketClient } = NetManager.getInstance();
  socketClient.clear();
  socketClient.disconnect();
  LoginLogic.getInstance().clear();
  LoadingLogic.getInstance().clear();
  byName('LocationUtil')?.shared.clear();
  byName('ViewUtil')?.shared.clear();
  Tips.shared.clear();
  GameSound.clear();
  DragonBonesRes.shared.clearAll();
  scenes.closeAll();
  LaunchManager.instance.clearAll();
}
