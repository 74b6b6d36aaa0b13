import type {
  InnerAudio,
  MiniGameApi,
  Outcome,
  QQApi,
  WechatApi,
} from '@/framework/adapter/platform/runtime';
import { type Desk, soon } from './Desk';

const grant = ({ success }: Outcome) => soon(() => success?.({}));

/** What both runtimes offer the game. The engine stays on the page: only a mini-game build stands on the runtime. */
function fakeRuntime(desk: Desk, name: string): MiniGameApi {
  const watched = desk.watch(name, {
    loadSubpackage: grant,
    setKeepScreenOn: grant,
    setClipboardData: grant,
    setInnerAudioOption() {},
  });
  return { ...watched, createInnerAudioContext };
}

export function fakeQQ(desk: Desk): QQApi {
  const context = desk.watch('openDataContext', { postMessage() {} });
  return {
    ...fakeRuntime(desk, 'qq'),
    ...desk.watch('qq', { getOpenDataContext: () => context, authorize: grant }),
  };
}

export function fakeWechat(desk: Desk): WechatApi {
  const own = {
    getLaunchOptionsSync: () => ({}),
    shareAppMessage() {},
    reportUserBehaviorBranchAnalytics() {},
  };
  return { ...fakeRuntime(desk, 'wx'), ...desk.watch('wx', own) };
}

/** The page's own audio element, with the runtime's way of listening. */
function createInnerAudioContext(): InnerAudio {
  const audio = document.createElement('audio');
  const play = audio.play.bind(audio);
  const on = (type: string) => (listener: () => void) => audio.addEventListener(type, listener);
  return Object.assign(audio, {
    // A page that hasn't been touched yet refuses to play.
    play: () => play().catch(() => {}),
    stop: () => audio.pause(),
    destroy: () => audio.pause(),
    onPlay: on('play'),
    onEnded: on('ended'),
    onError() {},
  });
}
