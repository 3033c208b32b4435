import './silence.ts';
import { ZZFX } from 'zzfx';

export const RATE = ZZFX.sampleRate;

/** The numbers of one sound; frequency is the third. */
export type Notes = readonly (number | undefined)[];

/** A short piece that can repeat without a gap. */
export interface Tune {
  /** Seconds a beat. */
  beat: number;
  voices: readonly {
    sound: Notes;
    /** A note a beat: "C4", "F#5"; "-" rests. */
    notes: string;
  }[];
}

/** Lifts the synthesizer's quiet samples to what a phone can be heard at. */
const LOUDNESS = 1.2;

const STEPS = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'];

function pitch(note: string): number {
  const octave = Number(note.at(-1));
  return 440 * 2 ** ((STEPS.indexOf(note.slice(0, -1)) - 9) / 12 + octave - 4);
}

const build = (sound: Notes, frequency?: number): number[] => {
  const numbers = [...sound];
  // Each sound the same every time.
  numbers[1] ??= 0;
  if (frequency) numbers[2] = frequency;
  return ZZFX.buildSamples(...numbers);
};

export function render(what: Notes | Tune): Float32Array<ArrayBuffer> {
  if (!('voices' in what)) return Float32Array.from(build(what), (value) => value * LOUDNESS);
  const voices = what.voices.map(({ sound, notes }) => ({ sound, notes: notes.trim().split(/\s+/) }));
  const length = Math.round(Math.max(...voices.map(({ notes }) => notes.length)) * what.beat * RATE);
  const all = new Float32Array(length);
  for (const { sound, notes } of voices) {
    const made = new Map<string, number[]>();
    notes.forEach((note, i) => {
      if (note === '-') return;
      const samples = made.get(note) ?? build(sound, pitch(note));
      made.set(note, samples);
      const start = Math.round(i * what.beat * RATE);
      // What rings on past the end belongs to the next round.
      samples.forEach((value, k) => {
        all[(start + k) % length] += value * LOUDNESS;
      });
    });
  }
  return all;
}
