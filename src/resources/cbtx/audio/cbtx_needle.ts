import type { Notes } from '../../../engine/tune.ts';

const notes: Notes = [0.9, 0, 1100, 0.001, 0.01, 0.12, 3, 0.6, -9, 0, 0, 0, 0, 0.4, 0, 0.1];

export default notes;
