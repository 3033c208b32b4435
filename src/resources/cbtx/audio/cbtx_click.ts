import type { Notes } from '../../../engine/tune.ts';

const notes: Notes = [1, 0, 620, 0.005, 0.01, 0.05, 1, 1.6, 6];

export default notes;
