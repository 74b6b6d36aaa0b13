import { loader } from '@/engine';
import { type InnerAudio, runtime } from './runtime';

const playing = new Set<InnerAudio>();

function end(audio: InnerAudio): void {
  if (playing.delete(audio)) audio.destroy();
}

/** The short sounds of a mini-game, whose runtime plays files by their address. */
export const innerSounds = {
  play(path: string): void {
    const audio = runtime.miniGame()?.createInnerAudioContext();
    if (!audio) return;
    playing.add(audio);
    audio.onEnded(() => end(audio));
    audio.onError(() => end(audio));
    audio.src = loader.address(path);
    audio.play();
  },

  stopSounds(): void {
    for (const audio of playing) end(audio);
  },
};
