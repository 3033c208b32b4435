import { velto_kfw_level139 } from './velto_kfw_level139.ts';

export class velto_kfw_level140 extends velto_kfw_level139 {}
