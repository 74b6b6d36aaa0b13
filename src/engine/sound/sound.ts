import { host } from '../host';
import { defineFileKind } from '../loader/kinds';
import { loader } from '../loader/Loader';
import { pointer } from '../pointer';
import { stage } from '../stage/stage';

interface Voice {
  path: string;
  /** None while its file is on the way. */
  source?: AudioBufferSourceNode;
}

const SILENCE = 0.005;

/** An MP3 file begins and ends with some silence, which would be a gap in every round. */
function loopAudible(source: AudioBufferSourceNode, buffer: AudioBuffer): void {
  const samples = buffer.getChannelData(0);
  const isHeard = (sample: number) => Math.abs(sample) > SILENCE;
  source.loop = true;
  source.loopStart = Math.max(0, samples.findIndex(isHeard)) / buffer.sampleRate;
  source.loopEnd = (samples.findLastIndex(isHeard) + 1) / buffer.sampleRate;
}

/** Plays one looping music and any number of short sounds. A missing file, like a runtime without sound, is silence. */
class Sound {
  #output: { context: AudioContext; musicGain: GainNode } | undefined;
  #musicVolume = 1;
  #away = false;
  #music: Voice | undefined;
  readonly #voices = new Set<Voice>();

  constructor() {
    // Browsers keep a page silent until the player has touched it.
    pointer.on('release', () => this.#wake());
    stage.on('focus', () => {
      this.#away = false;
      this.#wake();
    });
    stage.on('blur', () => {
      this.#away = true;
      this.stopSounds();
      void this.#output?.context.suspend();
    });
  }

  /** The music that plays, or will as soon as its file has come. */
  get music(): string | undefined {
    return this.#music?.path;
  }

  get musicVolume(): number {
    return this.#musicVolume;
  }
  set musicVolume(value: number) {
    this.#musicVolume = value;
    if (this.#output) this.#output.musicGain.gain.value = value;
  }

  /** Loops a music in place of the one before; the same one goes on. */
  playMusic(path: string): void {
    if (path === this.music) return;
    this.stopMusic();
    this.#music = { path };
    void this.#start(this.#music);
  }

  /** Plays a sound once. */
  play(path: string): void {
    // While the page is silent, sounds would pile up and all ring out at the first touch.
    if (this.#open()?.context.state === 'running') void this.#start({ path });
  }

  stopMusic(): void {
    if (this.#music) this.#stop(this.#music);
  }

  stopSounds(): void {
    for (const voice of this.#voices) {
      if (voice !== this.#music) this.#stop(voice);
    }
  }

  stopAll(): void {
    this.stopMusic();
    this.stopSounds();
  }

  /** Forgets a file; what plays it now plays on. */
  release(path: string): void {
    loader.release(path);
  }

  async decode(bytes: ArrayBuffer): Promise<AudioBuffer | null> {
    return (await this.#open()?.context.decodeAudioData(bytes)) ?? null;
  }

  async #start(voice: Voice): Promise<void> {
    const output = this.#open();
    if (!output) return;
    this.#voices.add(voice);
    const buffer = await loader.load<AudioBuffer>(voice.path, { kind: 'sound', priority: 4 });
    if (!buffer || !this.#voices.has(voice)) {
      this.#stop(voice);
      return;
    }
    const source = output.context.createBufferSource();
    source.buffer = buffer;
    if (voice === this.#music) loopAudible(source, buffer);
    source.connect(source.loop ? output.musicGain : output.context.destination);
    source.onended = () => this.#voices.delete(voice);
    source.start();
    voice.source = source;
  }

  #stop(voice: Voice): void {
    voice.source?.stop();
    this.#voices.delete(voice);
    if (voice === this.#music) this.#music = undefined;
  }

  #open(): { context: AudioContext; musicGain: GainNode } | undefined {
    if (this.#output) return this.#output;
    const context = host.createAudio();
    if (!context) return undefined;
    const musicGain = context.createGain();
    musicGain.gain.value = this.#musicVolume;
    musicGain.connect(context.destination);
    if (this.#away) void context.suspend();
    this.#output = { context, musicGain };
    return this.#output;
  }

  #wake(): void {
    const context = this.#open()?.context;
    if (context && context.state !== 'running' && !this.#away) void context.resume();
  }
}

export const sound = new Sound();

defineFileKind<AudioBuffer | null>({
  name: 'sound',
  endings: ['.mp3', '.ogg', '.wav'],
  open: bytes => sound.decode(bytes),
  // Nothing is to be taken down, but it marks sounds as files that go when nobody uses them.
  close() {},
});
