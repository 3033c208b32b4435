import type { Notes } from '../../../engine/tune.ts';

export default [1.7, 0, 120, 0, 0.03, 0.14, 3, 1.5, -3, 0, 0, 0, 0, 0.7] satisfies Notes;
