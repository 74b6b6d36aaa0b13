/*
 * Renders each sound's samples to 16-bit mono and encodes them as MP3, one sound after the other,
 * keyed by a fingerprint of the samples and the bit rate.
 */
import { Mp3Encoder } from '@breezystack/lamejs';
import { type Build, type SourceKind, sourcesIn } from '../Build';
import { fingerprint } from '../fingerprint';

const SAMPLE_RATE = 22_050;
const KILOBITS = 56;

interface Sound {
  path: string;
  samples(): Float32Array;
}

const sounds: SourceKind<{ sounds: Sound[] }, string[]> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/sound', '.sounds.ts'),
  async compile(module, output) {
    for (const sound of module.sounds) {
      // Levels beyond -1 to 1 are clamped first, since Int16Array would wrap them around: 1.5
      // becomes 32767, and 0.5 becomes 16383.
      const samples = Int16Array.from(sound.samples(), level => Math.max(-1, Math.min(1, level)) * 0x7fff);
      const print = fingerprint(new Uint8Array(samples.buffer), KILOBITS);
      await output.writeOnce(sound.path, print, async () => toMp3(samples));
    }
    return module.sounds.map(({ path }) => path);
  },
};

function toMp3(samples: Int16Array): Uint8Array {
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, KILOBITS);
  // The flush must come second: it returns the last frames, which the encoder still holds back.
  return Buffer.concat([encoder.encodeBuffer(samples), encoder.flush()].map(bytes => Buffer.from(bytes)));
}

/** Writes every sound and tune as an MP3 file; answers with their paths. */
export async function buildSounds(build: Build): Promise<string[]> {
  return (await build.compile(sounds)).flatMap(({ note }) => note);
}
