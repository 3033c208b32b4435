import type { MoveCase } from '../sea.ts';

export default [['jg -190, jg2 -190', 'open']] satisfies MoveCase[];
