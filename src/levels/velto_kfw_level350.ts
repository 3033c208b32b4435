import type { Place } from './forms/level.ts';
import { counterLevel, TouchNumber } from './forms/numbers.ts';
import { thing, YELLOW } from './forms/scene.ts';

export class velto_kfw_level350 extends TouchNumber {
  protected readonly answer = 6;
  protected override readonly pause = 1;

  protected override crossAt(): Place {
    return { on: this.countLabel.node };
  }
}

const SERIES = ['1', '2', '3', '4', '5', '?', 'R'];

export default counterLevel(
  velto_kfw_level350,
  {
    ask: '缺少的数字是几？',
    hint: '想想车里的挡把。',
    answer: '这是汽车的挡位，5 挡后面是 6 挡。加到 6，按“确定”。',
    praise: '六挡到手，可别急着上高速。',
  },
  [
    thing('knob', [0, 140], { draw: 'box', fill: '#433b6b' }, [560, 330]),
    ...SERIES.map((words, i) => {
      const [x, y] = [-180 + Math.floor(i / 2) * 120, i % 2 ? 50 : 230];
      return thing(
        `gear${i}`,
        [x, y],
        { draw: 'text', lines: [words], size: 70, color: words === '?' ? YELLOW : '#fff' },
        [90, 90],
      );
    }),
    thing(
      'slots',
      [0, 140],
      {
        draw: 'path',
        view: [200, 100],
        fill: null,
        stroke: '#fff',
        line: 7,
        d: 'M16 10L16 90M72 10L72 90M128 10L128 90M184 10L184 50M16 50L184 50',
      },
      [380, 100],
    ),
  ],
);
