import { AwayLevel } from './sets/away.ts';

export class velto_kfw_level521 extends AwayLevel {}
