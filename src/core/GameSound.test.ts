/*
 * Checks when music starts, resumes and stays silent, with a map in place of the player's client
 * data. The sound class is static, so its history and current music would pass from one test to
 * the next if they weren't cleared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { registry, sound } from '@/engine';
import { GameSound } from './GameSound';

const clientData = new Map<string, string>();

class Services {
  static playerService = {
    getClientData: clientData.get.bind(clientData),
    updateClientData: clientData.set.bind(clientData),
  };
}
registry.register('ServiceCenter', Services);

beforeEach(() => {
  clientData.clear();
  GameSound.clear();
  vi.unstubAllGlobals();
});

test('a music is not begun again while it plays, but is once it was stopped', () => {
  const playMusic = vi.spyOn(sound, 'playMusic');
  GameSound.playMusic('field.mp3');
  GameSound.playMusic('field.mp3');
  expect(playMusic).toHaveBeenCalledOnce();
  GameSound.stopMusic();
  GameSound.playMusic('field.mp3');
  expect(sound.music).toBe('field.mp3');
});

test('in a mini-game, whose runtime halts it, the music goes on when the player comes back', () => {
  const audio = {
    play: vi.fn(),
    pause() {},
    stop() {},
    destroy() {},
    onPlay() {},
    onEnded() {},
    onError() {},
  };
  vi.stubGlobal('wx', { createInnerAudioContext: () => audio });
  GameSound.playMusic('city.mp3');
  GameSound.playDefaultMusic();
  // Starting relies on `autoplay`, not `play()`. The one call comes from `playDefaultMusic`, whose
  // own `playMusic` then returns early because the url is already current.
  expect(audio.play).toHaveBeenCalledOnce();
});

test('what is asked for while music is off plays when it is turned on, unless all was cleared', () => {
  GameSound.playMusic('city.mp3');
  GameSound.turnMusicOff();
  // Remembered although music is off, which makes it the latest entry when the switch turns.
  GameSound.playMusic('fight.mp3');
  expect([sound.music, clientData.get('CommonCloseMusic')]).toEqual([undefined, 'true']);
  GameSound.turnMusicOn();
  expect(sound.music).toBe('fight.mp3');

  GameSound.clear();
  GameSound.turnMusicOn();
  expect(sound.music).toBeUndefined();
});
