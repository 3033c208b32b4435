import { node } from '../engine/bindings.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { ConfirmLevel } from './forms/options.ts';
import { meadow } from './forms/places.ts';
import { cross, tap, text, thing } from './forms/scene.ts';
import { typedLevel } from './forms/typed.ts';

export class velto_kfw_level84 extends ConfirmLevel {
  answer = ['两头牛', '2头牛', '二头牛', '俩头牛'];
  wrongNode2 = node('wrong2');

  playFalseAction1(): void {
    this.playFalseAction();
  }
  playFalseAction2(): void {
    if (this.free) this.miss(this.wrongNode2);
  }
}

const beast = (i: number, x: number, look: string): NodeData[] => [
  thing(look, [x, 110], look, 280, { click: tap(`playFalseAction${i}`) }),
  cross(`wrong${i}`, [x, 110]),
];

export default typedLevel(
  velto_kfw_level84,
  {
    ask: '一头公牛加一头母牛，\n等于什么？（三个字）',
    hint: '一加一，等于几？',
    answer: '一加一等于二，牛也一样。写“两头牛”，按“确定”。',
    praise: '这一题，算得真牛！',
  },
  [meadow(10), ...beast(1, -185, 'ox'), text('plus', [0, 110], '+', 110), ...beast(2, 185, 'cow')],
);
