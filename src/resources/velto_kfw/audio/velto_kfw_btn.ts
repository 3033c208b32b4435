import type { Notes } from '../../../engine/tune.ts';

export default [0.7, 0, 620, 0, 0.01, 0.05, 1, 1.6, 6] satisfies Notes;
