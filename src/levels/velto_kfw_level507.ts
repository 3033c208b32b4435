import { FindLevel } from './forms/find.ts';

export class velto_kfw_level507 extends FindLevel {}
