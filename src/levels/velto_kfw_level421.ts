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
    hint: '你有两只手呢。',
    answer: '两样都要：两根手指同时按住“家人”和“朋友”。',
    praise: '左手一个，右手一个，抱紧了。',
  },
  [
    option('item1', [-180, 0], 'house-with-garden', 0, '家人', { size: [300, 340], pic: 200, click: undefined }),
    option('item2', [180, 0], 'handshake', 0, '朋友', { size: [300, 340], pic: 200, click: undefined }),
  ],
  { bind: { hand: ['item1', 'item2'].map((name) => node(name)) } },
);
