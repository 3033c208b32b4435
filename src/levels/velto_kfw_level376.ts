import { BLUE, GREEN, key, optionLevel, since, tap, thing, word, YELLOW } from './forms/scene.ts';
import { room } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';
import { ChoiceLevel } from './sets/choice.ts';

export class velto_kfw_level376 extends ChoiceLevel {
  protected override readonly clicks = false;
  protected override readonly pause = 1;
}

export default optionLevel(
  velto_kfw_level376,
  {
    ask: ['点击', word('answer', '任意位置', { click: tap('onBtn', 2) }), '继续！'],
    hint: '四个字，写得明明白白。',
    answer: '点题目里的“任意位置”这四个字。',
    praise: '妈妈问晚饭吃什么，可别回答“随便”。',
  },
  [
    room(-170, { wall: '#e8eef6' }),
    thing('case', [0, 25], { draw: 'box', fill: '#7f86b8', radius: 40 }, [600, 440]),
    thing('screen', [0, 25], { draw: 'box', fill: '#fffdf4', radius: 14 }, [540, 380]),
    key('item1', [0, 120], '继续', tap('onBtn', 1), [420, 140], GREEN),
    key('item2', [-120, -90], '这里', null, [200, 140], YELLOW),
    key('item3', [120, -90], '那里', null, [200, 140], BLUE),
    thing('hand', [60, -260], 'own/hand', 170),
    since(saying([225, -240], '随便！', 0.1)),
  ],
  { ring: true, tick: [108, 353, 130] },
);
