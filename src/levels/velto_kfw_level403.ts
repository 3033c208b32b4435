import { PipesLevel } from './sets/pipes.ts';

export class velto_kfw_level403 extends PipesLevel {
  readonly rightArray = [270, 90, 90, 90, 0, 90, 90, 0, 270, 90, 270, 180];
}
