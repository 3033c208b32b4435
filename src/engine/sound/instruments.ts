/**
 * Notes in `instruments.mp3` with their lengths in seconds. `tools/record-instruments.ts` records them in this order.
 */
export const RECORDED = {
  marimba: { C3: 1.3, C4: 1.1, C5: 0.9, C6: 0.6 },
  vibraphone: { F4: 2.2, F5: 1.8 },
  celesta: { C4: 1.6, C5: 1.5, C6: 1.1 },
  glockenspiel: { G5: 1.8, G6: 1.4 },
  harp: { G2: 1.9, G3: 1.8, G4: 1.5, G5: 1.2 },
  pizzicato: { F3: 0.7, D4: 0.6 },
  bass: { A1: 1.2, F2: 1.1 },
  bassoon: { C3: 0.4 },
  drum: { C3: 0.9 },
  woodblock: { C5: 0.2 },
  shaker: { C5: 0.15 },
} satisfies Record<string, Record<string, number>>;

/** Seconds of silence after each recorded note, because MP3 decoders may shift the notes slightly. */
export const PAUSE = 0.12;
export const RATE = 24000;
