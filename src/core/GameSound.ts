import { loader, sound } from '@/engine';
import { innerSounds } from '@/framework/adapter/platform/innerSounds';
import { type InnerAudio, type MiniGameApi, runtime } from '@/framework/adapter/platform/runtime';
import { byName, registerName } from './byName';
import { BoolString, ClientDataKey } from './const/ClientDataKey';
import { ResPath } from './const/ResPath';

/** Music and sounds, under the player's two switches. The switches are client data, so they follow the account. */
export class GameSound {
  /** What was asked for, the latest last. */
  static readonly #musicHistory = new Set<string>();
  static readonly #soundHistory = new Set<string>();
  static #miniGameMusic?: { url: string; audio: InnerAudio };

  static getSoundUrl(name: string): string {
    return `${ResPath.SoundBase}sound/${name}`;
  }

  static getMusicUrl(name: string): string {
    return `${ResPath.SoundBase}music/${name}`;
  }

  static get isCloseMusic(): boolean {
    return readSwitch(ClientDataKey.CommonCloseMusic);
  }
  static set isCloseMusic(closed: boolean) {
    writeSwitch(ClientDataKey.CommonCloseMusic, closed);
  }

  static get isCloseSound(): boolean {
    return readSwitch(ClientDataKey.CommonCloseSound);
  }
  static set isCloseSound(closed: boolean) {
    writeSwitch(ClientDataKey.CommonCloseSound, closed);
  }

  /** Loops a music, unless it is playing already. While music is off, it waits for `turnMusicOn`. */
  static playMusic(url: string): void {
    remember(GameSound.#musicHistory, url);
    if (GameSound.isCloseMusic || url === (GameSound.#miniGameMusic?.url ?? sound.music)) return;
    sound.musicVolume = 1;
    const miniGame = runtime.miniGame();
    if (miniGame) {
      GameSound.stopMusic();
      GameSound.#miniGameMusic = { url, audio: loopInMiniGame(miniGame, url) };
      return;
    }
    sound.stopAll();
    sound.playMusic(url);
  }

  /** Takes up the music that was asked for last. */
  static playDefaultMusic(): void {
    // A runtime halts the music of a mini-game that is left, and doesn't say so.
    GameSound.#miniGameMusic?.audio.play();
    const url = [...GameSound.#musicHistory].at(-1);
    if (url) GameSound.playMusic(url);
  }

  static stopMusic(): void {
    sound.stopMusic();
    const audio = GameSound.#miniGameMusic?.audio;
    if (!audio) return;
    GameSound.#miniGameMusic = undefined;
    audio.src = '';
    audio.pause();
    audio.stop();
    audio.destroy();
  }

  /** Releases the loaded file. */
  static clearMusic(url: string): void {
    sound.release(url);
  }

  static playSound(url: string): void {
    if (runtime.isNativeShell()) console.error(url);
    const file = runtime.isNativeShell() ? url.replaceAll('.mp3', '.ogg') : url;
    remember(GameSound.#soundHistory, file);
    if (!GameSound.isCloseSound) shortSounds().play(file);
  }

  static turnMusicOff(): void {
    GameSound.isCloseMusic = true;
    GameSound.stopMusic();
  }

  static turnMusicOn(): void {
    GameSound.isCloseMusic = false;
    GameSound.playDefaultMusic();
  }

  static turnSoundOff(): void {
    GameSound.isCloseSound = true;
    shortSounds().stopSounds();
  }

  static turnSoundOn(): void {
    GameSound.isCloseSound = false;
  }

  /** Falls silent and releases everything that was played. */
  static clear(): void {
    GameSound.stopMusic();
    shortSounds().stopSounds();
    for (const history of [GameSound.#musicHistory, GameSound.#soundHistory]) {
      for (const url of history) sound.release(url);
      history.clear();
    }
  }
}

function shortSounds(): typeof innerSounds {
  return runtime.isMiniGame() ? innerSounds : sound;
}

/** A mini-game's login screens sound before its services have come. */
function readSwitch(key: ClientDataKey): boolean {
  return byName('ServiceCenter')?.playerService?.getClientData(key) === BoolString.TRUE;
}

function writeSwitch(key: ClientDataKey, on: boolean): void {
  byName('ServiceCenter')?.playerService.updateClientData(key, on ? BoolString.TRUE : BoolString.FALSE);
}

function remember(history: Set<string>, url: string): void {
  history.delete(url);
  history.add(url);
}

function loopInMiniGame(miniGame: MiniGameApi, url: string): InnerAudio {
  const audio = miniGame.createInnerAudioContext();
  audio.autoplay = true;
  audio.loop = true;
  audio.src = loader.address(url);
  console.log('播放音乐地址', audio.src);
  audio.onPlay(() => console.log('开始播放', url));
  audio.onEnded(() => {
    console.log('播放完毕 继续循环播放');
    audio.play();
  });
  audio.onError(({ errMsg, errCode }) => console.error(errMsg, errCode));
  return audio;
}

declare module '@/core/byName' {
  interface NamedClasses {
    GameSound: typeof GameSound;
  }
}
registerName('GameSound', GameSound);
