import { nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { AutoLevel } from './forms/auto.ts';
import { onStroke } from './forms/gestures.ts';
import { SKIN } from './forms/people.ts';
import { BLUE, level, since, thing } from './forms/scene.ts';
import { board } from './forms/scenery.ts';

/** Index, middle and ring finger down: the hand says six. */
export class velto_kfw_level523 extends AutoLevel {
  bagArray = nodes('finger');
  /** 1 while a finger is up. */
  holdArr = [1, 1, 1, 1, 1];

  override onLoad(): void {
    this.bagArray.forEach((finger, i) => {
      onStroke(finger, (way) => this.bend(i, way));
    });
  }

  private bend(i: number, { x, y }: Point): void {
    if (this.isEnd) return;
    if (Math.hypot(x, y) <= 10) this.clickMusic();
    if (Math.abs(y) <= 10) return;
    this.holdArr[i] = Number(y > 0);
    this.bagArray[i].opacity = 255 * this.holdArr[i];
    const up = this.holdArr.join('');
    if (up === '00011') this.solve();
    if (up === '00000') this.refuse();
  }

  override init(): void {
    this.holdArr = [1, 1, 1, 1, 1];
    for (const finger of this.bagArray) finger.opacity = 255;
  }
}

const finger = (i: number, at: readonly [number, number], long: number, rotation: number): NodeData =>
  thing(`finger${i}`, at, { draw: 'box', fill: SKIN, radius: 34 }, [72, long], { rotation });

/** A finger that is folded over the palm. */
const CURLED: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: SKIN, radius: 38 }, size: [84, 140] },
    { look: { draw: 'box', fill: '#fff0e4', radius: 16, line: 4 }, size: [42, 46], at: [0, -38] },
  ],
};

export default level(
  velto_kfw_level523,
  {
    ask: '为什么 5-3=6？',
    hint: '手指往下一划，就收起来了。',
    answer: '把中间三根手指一根根往下划，收起来，剩下的手势就是“6”。',
    praise: '老师：算得不对，比画得对。',
  },
  [
    board(405, -250),
    thing('arm', [22, -430], { draw: 'box', fill: SKIN, radius: 20 }, [190, 500]),
    thing('sleeve', [22, -620], { draw: 'box', fill: BLUE, radius: 20 }, [270, 500]),
    finger(1, [-88, 110], 270, -7),
    finger(2, [-10, 135], 300, 0),
    finger(3, [68, 115], 275, 6),
    finger(4, [-178, -70], 240, -52),
    finger(5, [146, 60], 225, 16),
    thing('palm', [22, -120], { draw: 'box', fill: SKIN, radius: 80 }, [290, 290]),
    thing(
      'fold',
      [-10, -150],
      {
        draw: 'line',
        points: [
          [-90, 30],
          [0, 10],
          [90, 40],
        ],
        round: true,
        line: 4,
      },
      [200, 90],
    ),
    since(...[-62, 14, 90].map((x, i) => thing(`curled${i}`, [x, -36], CURLED, [84, 140]))),
  ],
  { tick: [270, -150] },
);
