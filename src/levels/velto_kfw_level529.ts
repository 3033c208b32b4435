import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { digit, placeIn } from './forms/matches.ts';
import { keypadLevel, NumberLevel } from './forms/numbers.ts';

export class velto_kfw_level529 extends NumberLevel {
  match = node();
  targetNode = node('target');
  protected readonly answer: number = 136;
  protected override readonly rightAt = { x: 25, y: -100 };

  /** The match shows how. */
  protected override closing(done: () => void): void {
    const { x, y } = this.targetNode;
    this.match.run(sequence(moveTo(0.5, x, y), call(done)));
  }
}

const place = (name: string, [x, y]: readonly [number, number]): NodeData => ({ name, at: [x, y], size: [30, 30] });

export default keypadLevel(
  velto_kfw_level529,
  {
    ask: '移动一根火柴\n得到的最小数是多少？',
    hint: '中间那个数，能变小吗？',
    answer: '把 5 左上角的火柴移到右上角，156 变成 136。',
    praise: '省下来的 20，请你吃糖。',
  },
  [
    ...digit(1, [-235, 190]),
    ...digit(5, [-45, 190], { upperLeft: 'match' }),
    ...digit(6, [145, 190]),
    place('target', placeIn([-45, 190], 'upperRight')),
  ],
);
