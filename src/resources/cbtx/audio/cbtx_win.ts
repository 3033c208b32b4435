import type { Notes } from '../../../engine/tune.ts';

const notes: Notes = [1.2, 0, 523, 0.02, 0.28, 0.4, 1, 1.4, 0, 0, 262, 0.08, 0, 0, 0, 0, 0.12, 0.8, 0.05];

export default notes;
