import { FADE_SECONDS } from '../sound/audio-output.ts';
import { RATE } from '../sound/instruments.ts';
import type { SoundFile } from '../sound/sound-files.ts';
import { type AudioPlayer, fadeOut } from './audio-player.ts';
import { readBytes } from './files.ts';

type Context = WechatMinigame.WebAudioContext;

/** Seconds of silence that the MP3 encoder adds at the start of a file. Some decoders remove it. */
const ENCODER_DELAY = 1105 / RATE;

async function decode(context: Context, file: string): Promise<WechatMinigame.AudioBuffer> {
  const bytes = await readBytes(file);
  return new Promise((done, fail) => {
    context.decodeAudioData(bytes, done, () => fail(new Error(`can't decode ${file}`)));
  });
}

/** Plays sounds with the runtime's Web Audio functions. */
export const audioBuffers = (context: Context): AudioPlayer => ({
  async load({ file, loopStart, loopEnd }: SoundFile) {
    const buffer = await decode(context, file);
    const silence = buffer.duration < loopEnd + ENCODER_DELAY ? 0 : ENCODER_DELAY;
    return ({ loop, volume }, detune, onEnded) => {
      const rate = 2 ** (detune / 1200);
      const gain = context.createGain();
      gain.gain.value = volume;
      gain.connect(context.destination);
      /** Null while the sound is paused. */
      let source: WechatMinigame.BufferSourceNode | null = null;
      let startedAt = 0;
      /** Where the source started, in seconds from the start of the sound. */
      let position = 0;

      const start = () => {
        const own = context.createBufferSource();
        Object.assign(own, { buffer, loop, loopStart: silence + loopStart, loopEnd: silence + loopEnd });
        if (own.playbackRate) own.playbackRate.value = rate;
        own.onended = () => own === source && onEnded();
        own.connect(gain);
        own.start(0, silence + position);
        startedAt = context.currentTime;
        source = own;
      };
      start();
      return {
        // A source can't be paused: the playback rate must be above 0. So stop the source, and start another one later.
        setPaused(isPaused) {
          if (!isPaused) {
            if (!source) start();
            return;
          }
          const old = source;
          if (!old) return;
          source = null;
          position += (context.currentTime - startedAt) * rate;
          if (loop && position > loopEnd) position = loopStart + ((position - loopStart) % (loopEnd - loopStart));
          old.stop();
        },
        stop() {
          fadeOut(volume, (value) => {
            gain.gain.value = value;
          });
          source?.stop(context.currentTime + FADE_SECONDS);
        },
      };
    };
  },
  suspend: () => void context.suspend(),
  resume: () => void context.resume(),
});
