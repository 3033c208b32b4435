import type { Notes } from '../../../engine/tune.ts';

export default [1.3, 0, 320, 0.01, 0.03, 0.3, 4, 2, -3, 0, 0, 0, 0, 1.2, 0, 0.1] satisfies Notes;
