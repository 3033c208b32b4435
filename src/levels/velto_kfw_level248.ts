import { velto_kfw_level235 } from './velto_kfw_level235.ts';

/** Shaken, the cola froths over. */
export class velto_kfw_level248 extends velto_kfw_level235 {}
