import type { Notes } from '../../../engine/tune.ts';

export default [1, 0, 988, 0, 0.06, 0.28, 1, 1.8, 0, 0, 330, 0.06] satisfies Notes;
