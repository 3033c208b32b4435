import { AwayLevel } from './forms/away.ts';

export class velto_kfw_level521 extends AwayLevel {}
