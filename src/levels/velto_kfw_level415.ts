import type { Look } from '../engine/look/textures.ts';
import { NailLevel } from './sets/nail.ts';

function shoe(rotation: number): Look {
  return { draw: 'layers', layers: [{ look: 'high-heeled-shoe', size: [170, 170], rotation }] };
}

/** Out of hammers. */
export class velto_kfw_level415 extends NailLevel {
  sunSpriteFrame: [Look, Look] = [shoe(14), shoe(0)];
  override speedNum = 1;
  override downTime = 0.12;
  protected override readonly quick = true;
}
