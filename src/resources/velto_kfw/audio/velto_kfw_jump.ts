import type { Notes } from '../../../engine/tune.ts';

export default [0.9, 0, 260, 0.02, 0.06, 0.18, 0, 1.2, 9] satisfies Notes;
