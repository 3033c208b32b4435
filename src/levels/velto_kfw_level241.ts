import { velto_kfw_level225 } from './velto_kfw_level225.ts';

/** Old money and a pillar, together on the plate. */
export class velto_kfw_level241 extends velto_kfw_level225 {}
