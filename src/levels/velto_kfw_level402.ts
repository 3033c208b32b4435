import { PipesLevel } from './sets/pipes.ts';

export class velto_kfw_level402 extends PipesLevel {
  readonly rightArray = [270, 90, 90, 0, 90, 180, 270, 90, 90];
}
