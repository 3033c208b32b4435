import { velto_kfw_level581 } from './velto_kfw_level581.ts';

export class velto_kfw_level582 extends velto_kfw_level581 {}
