import { callPage } from './page-calls.ts';
import { type Made, make } from './strict.ts';

const players: Made<WechatMinigame.InnerAudioContext>[] = [];

/** Creates a player for audio files. The web page plays the file. */
export function createInnerAudioContext(): WechatMinigame.InnerAudioContext {
  const id = players.length;
  const control = (action: 'play' | 'pause' | 'stop' | 'destroy') => () => {
    const { src, loop, volume, playbackRate, startTime } = object;
    void callPage('controlSound', id, action, { src, loop, volume, playbackRate, startTime });
  };
  const made = make<WechatMinigame.InnerAudioContext>('InnerAudioContext', {
    src: '',
    autoplay: false,
    loop: false,
    volume: 1,
    playbackRate: 1,
    startTime: 0,
    obeyMuteSwitch: true,
    currentTime: 0,
    duration: 0,
    paused: true,
    play: control('play'),
    pause: control('pause'),
    stop: control('stop'),
    destroy: control('destroy'),
    seek: (position) => void callPage('seekSound', id, position),
  });
  const { object } = made;
  players.push(made);
  return object;
}

/** Passes an event of the page's player on, such as "Ended". */
export const emitSoundEvent = (id: number, event: string): void => players[id].emit(event, {});

const createBuffer = (channels: number, length: number, sampleRate: number): WechatMinigame.AudioBuffer => {
  const data = Array.from({ length: channels }, () => new Float32Array(length));
  return make<WechatMinigame.AudioBuffer>('AudioBuffer', {
    length,
    sampleRate,
    numberOfChannels: channels,
    duration: length / sampleRate,
    getChannelData: (channel) => data[channel],
    copyToChannel: (source, channel, start = 0) => data[channel].set(source, start),
  }).object;
};

const createNode = () => ({ connect() {}, disconnect() {} });

/** An audio parameter that only keeps its value. */
function createParam(value: number) {
  const set = (value: number) => {
    param.value = value;
  };
  const param = { value, setValueAtTime: set, linearRampToValueAtTime: set, exponentialRampToValueAtTime: set };
  return param;
}

function createBufferSource(): WechatMinigame.BufferSourceNode {
  let end = 0;
  const finish = () => object.onended?.({});
  const { object } = make<WechatMinigame.BufferSourceNode>('BufferSourceNode', {
    ...createNode(),
    buffer: undefined,
    loop: false,
    loopStart: 0,
    loopEnd: 0,
    onended: undefined,
    playbackRate: createParam(1) as never,
    start(_when, offset = 0) {
      if (!object.loop) end = setTimeout(finish, ((object.buffer?.duration ?? 0) - offset) * 1000);
    },
    stop() {
      clearTimeout(end);
      end = setTimeout(finish);
    },
  });
  return object;
}

/** Creates an audio context that keeps time and decodes files, but is silent. */
export function createWebAudioContext(): WechatMinigame.WebAudioContext {
  const start = Date.now();
  const changeState = (state: string) => async () => {
    object.state = state;
    object.onstatechange?.();
  };
  const { object } = make<WechatMinigame.WebAudioContext>('WebAudioContext', {
    state: 'running',
    sampleRate: 48_000,
    destination: createNode() as never,
    onstatechange: undefined,
    get currentTime() {
      return (Date.now() - start) / 1000;
    },
    createBuffer,
    createBufferSource,
    createGain: () => ({ ...createNode(), gain: createParam(1) }),
    decodeAudioData(file, done, fail) {
      callPage('decodeSound', file).then((sound) => {
        if (!sound) return fail?.(new Error('EncodingError'));
        const buffer = createBuffer(sound.channels.length, sound.channels[0].length, sound.sampleRate);
        for (const [i, data] of sound.channels.entries()) buffer.copyToChannel(data, i, 0);
        return done(buffer);
      });
    },
    suspend: changeState('suspended'),
    resume: changeState('running'),
    close: changeState('closed'),
  });
  return object;
}
