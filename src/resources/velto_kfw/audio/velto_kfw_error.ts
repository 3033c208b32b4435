import type { Notes } from '../../../engine/tune.ts';

export default [1, 0, 190, 0.01, 0.12, 0.18, 3, 0.5, -1.5] satisfies Notes;
