import { FindLevel } from './forms/find.ts';

export class velto_kfw_level430 extends FindLevel {}
