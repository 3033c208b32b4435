import { FindLevel } from './forms/find.ts';

export class velto_kfw_level372 extends FindLevel {}
