import type { Order } from '../sea.ts';

export default [['jg -190, jg2 -190', 'open']] satisfies Order[];
