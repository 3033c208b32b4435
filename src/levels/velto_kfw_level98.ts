import { OptionLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { bare, meadow } from './forms/places.ts';
import { answers, optionLevel, since, tap, thing, word } from './forms/scene.ts';
import { outdoors } from './forms/scenery.ts';

export class velto_kfw_level98 extends OptionLevel {
  rightId = 9;
}

export default optionLevel(
  velto_kfw_level98,
  {
    ask: ['唐僧师徒去取经，', word('ringhtBtn', '一', { click: tap('onBtn', 9) }), '共有几个人？'],
    hint: '先查查谁有身份证。',
    answer: '只有唐僧是人，徒弟和马都不是。点题目里的“一”。',
    praise: '师父又被妖怪认出来了。',
  },
  [
    outdoors(190, '#fdf0cf'),
    bare(meadow(190, '#e5c394')),
    // Pointing at the only man among them counts as well.
    { ...person('monk', [-272, 262], 'man-bald', 170, { shirt: '#f2c14e' }), click: tap('onBtn', 9) },
    person('monkey', [-136, 262], 'monkey-face', 170, { shirt: '#e8804a', skin: '#8b5c4b' }),
    person('pig', [0, 262], 'pig-face', 170, { shirt: '#4a4e69', skin: '#ff8687' }),
    person('sha', [136, 262], 'man-beard', 170, { shirt: '#5b8c6e' }),
    thing('horse', [272, 262], 'horse', 180),
    ...answers(
      2,
      [
        ['btn1', '2 个', 1],
        ['btn2', '3 个', 2],
        ['btn3', '4 个', 3],
        ['btn4', '5 个', 4],
        ['btn5', '6 个', 5],
        ['btn6', '8 个', 6],
      ],
      -70,
    ),
    since(thing('human', [-272, 262], { draw: 'ring' }, [150, 210])),
  ],
  { ring: true, tick: [95, 392, 100] },
);
