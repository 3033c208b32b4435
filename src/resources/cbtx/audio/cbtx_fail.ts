import type { Notes } from '../../../engine/tune.ts';

const notes: Notes = [1.1, 0, 330, 0.02, 0.2, 0.5, 2, 1.2, -3.2, 0, -80, 0.18, 0, 0, 0, 0, 0.1, 0.7, 0.08];

export default notes;
