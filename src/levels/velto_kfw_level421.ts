import { moveByX, repeat, rotateTo, spawn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { level, option } from './forms/scene.ts';
import { PairLevel } from './sets/pair.ts';

/** Who takes only one gets neither. */
export class velto_kfw_level421 extends PairLevel {
  bookNode = nodes('item');

  override setUpTouch(one: Node, k: number): void {
    super.setUpTouch(one, k);
    const lean = (seconds: number, turn: number, x: number) => spawn(rotateTo(seconds, turn), moveByX(seconds, x));
    one.on('touch-start', () => {
      one.run(repeat(2, lean(0.05, 5, 10), lean(0.1, -5, -20), lean(0.05, 0, 10)));
    });
  }
}

export default level(
  velto_kfw_level421,
  {
    ask: '幸福该选哪个？',
    hint: '小孩子才做选择。',
    answer: '成年人全都要：两根手指同时按住“有钱”和“有爱”。',
    praise: '鱼和熊掌：原来可以一起端走。',
  },
  [
    option('item1', [-180, 0], 'red-envelope', 0, '有钱', { size: [300, 340], pic: 200, click: undefined }),
    option('item2', [180, 0], 'woman-red-hair', 0, '有爱', { size: [300, 340], pic: 200, click: undefined }),
  ],
  { bind: { hand: ['item1', 'item2'].map((name) => node(name)) } },
);
