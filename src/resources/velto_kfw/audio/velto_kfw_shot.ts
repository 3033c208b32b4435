import type { Notes } from '../../../engine/tune.ts';

export default [1.1, 0, 700, 0.01, 0.02, 0.15, 2, 1.8, -9, 0, 0, 0, 0, 0.4] satisfies Notes;
