import { CREAM } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import { UpturnedLevel } from './forms/posture.ts';

export class velto_kfw_level592 extends UpturnedLevel {
  /** The lid hangs open beside it. */
  protected readonly boxSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'bucket', size: [230, 230], at: [-24, -11] },
      { look: { draw: 'box', radius: 8, fill: CREAM, line: 4 }, size: [120, 54], at: [-24, -22] },
      { look: { draw: 'text', lines: ['垃圾桶'], size: 34 }, size: [120, 54], at: [-24, -22] },
    ],
  };
  protected override readonly rise = 200;
  protected override readonly beside = { x: 100, y: -150 };

  protected override reveal(): void {
    const { node: box } = this.boxSprite;
    [box.width, box.height, box.anchorX] = [243, 253, 0.4];
    super.reveal();
  }
}
