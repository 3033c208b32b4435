import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';
import { cards, optionLevel } from './forms/scene.ts';

export class velto_kfw_level323 extends ChoiceLevel {
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 120, y: -100 });
  }
}

export default optionLevel(
  velto_kfw_level323,
  {
    ask: '大力士永远举不起什么？',
    hint: '照照镜子。',
    answer: '他自己。谁也举不起自己。',
    praise: '大力士：那我减减肥，再试一次？',
  },
  cards(2, [
    ['item1', 'person-lifting-weights', 2],
    ['item2', 'elephant', 1],
    ['item3', 'automobile', 1],
    ['item4', 'mountain', 1],
  ]),
);
