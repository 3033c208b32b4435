import { node } from '../engine/bindings.ts';
import { RED, type Shape } from '../engine/look/shapes.ts';
import { ChoiceLevel } from './forms/auto.ts';
import { cards, hidden, level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level346 extends ChoiceLevel {
  answerNode = node('match');
  redCircle = node();

  protected override autoSolve(): void {
    this.onBtn({ target: this.answerNode }, 2);
  }
  protected override right(): void {
    this.redCircle.active = true;
    this.tickBy(this.answerNode, 25, -60);
  }
}

const MATCH: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#f3cf96', radius: 4, line: 4 }, size: [230, 22], at: [20, 0] },
    { look: { draw: 'circle', fill: RED, line: 4 }, size: [58, 42], at: [-100, 0] },
  ],
};

export default level(
  velto_kfw_level346,
  {
    ask: '在一个寒冷的山洞里，\n你只有一根火柴，你应该先点燃哪个？',
    hint: '想点别的，总得先点它。',
    answer: '先点燃火柴。火柴不着，什么也点不着。',
    praise: '洞里的蝙蝠：麻烦把灯关一下。',
  },
  [
    ...cards(3, [
      ['item1', 'candle', 1, '蜡烛'],
      ['item2', 'diya-lamp', 1, '油灯'],
      ['item3', 'wood', 1, '木柴'],
    ]).map((card) => ({ ...card, at: [card.at?.[0] ?? 0, 130] as const })),
    thing('match', [0, -190], MATCH, [280, 110], { rotation: -14, click: tap('onBtn', 2) }),
    hidden(thing('redCircle', [0, -190], { draw: 'ring' }, [350, 180])),
  ],
);
