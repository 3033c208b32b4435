import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { ORANGE } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { carry } from './forms/carry.ts';
import { StirredLevel } from './forms/posture.ts';
import { GREEN, level, thing } from './forms/scene.ts';

export class velto_kfw_level315 extends StirredLevel {
  circleNode = node();
  rectangleNode = node();
  protected readonly gesture = 'HANDSTAND';
  protected override readonly wait = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode);
    this.setUpTouch(this.rectangleNode);
  }

  /** It is nailed down, and gives but a little. */
  setUpTouch(shape: Node): void {
    const home = shape.position;
    const give = (to: number, from: number) => Math.min(from + 24, Math.max(from - 24, to));
    carry(this, shape, {
      step: ({ x, y }, by) => ({ x: give(x + by.x * 0.2, home.x), y: give(y + by.y * 0.2, home.y) }),
      lifted: () => {
        shape.run(moveTo(0.2, home.x, home.y));
        this.after(0, () => this.onBtn({ target: shape }, 1));
      },
    });
  }
}

const NAIL = thing(
  'nail',
  [0, 0],
  {
    draw: 'layers',
    layers: [
      { look: { draw: 'circle', fill: '#b8bfc8', line: 5 }, size: [54, 54] },
      { look: { draw: 'circle', fill: '#fff', stroke: null }, size: [14, 14], at: [-8, 9] },
    ],
  },
  54,
);

export default level(
  velto_kfw_level315,
  {
    ask: '把长方形放在圆形右边。',
    hint: '它俩钉死了，换你动。',
    answer: '把手机倒过来，左边就变成右边了。',
    praise: '东西没搬，方向搬了。',
  },
  [
    thing('rectangle', [-190, 0], { draw: 'box', fill: GREEN, radius: 8 }, [200, 300], { children: [NAIL] }),
    thing('circle', [190, 0], { draw: 'circle', fill: ORANGE }, 260, { children: [NAIL] }),
  ],
);
