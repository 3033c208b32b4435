import type { Notes } from '../../../engine/tune.ts';

const notes: Notes = [0.9, 0, 880, 0.01, 0.06, 0.22, 0, 1.4, 0, 0, 330, 0.06];

export default notes;
