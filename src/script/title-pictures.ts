import type { Look } from '../engine/look/textures.ts';

/** The player's head at each title, from the first to the last. */
export const titlePictures: Look[] = [
  'baby',
  'child',
  'boy',
  'person-raising-hand',
  'student',
  'man-student',
  'woman-student',
  'technologist',
  'office-worker',
  'scientist',
  'man-scientist',
  'teacher',
  'person-in-lotus-position',
  'man-teacher',
  'judge',
  'man-white-hair',
  'astronaut',
  'detective',
  'person-superhero',
  'man-genie',
];
