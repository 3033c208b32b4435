import { counterLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { INK, rows, tap, thing } from './forms/scene.ts';

export class velto_kfw_level219 extends ConfirmLevel {
  answer = 10;
}

const LIT = [2, 5, 8, 11, 14];

export default counterLevel(
  velto_kfw_level219,
  {
    ask: '15 支蜡烛，风吹灭了 10 支。\n第二天早上，还剩几支？',
    hint: '没吹灭的，一直在烧。',
    answer: '没灭的 5 支一夜烧光，剩下的正是吹灭的那些。加到 10，按“确定”。',
    praise: '省下来的蜡烛，留着过生日。',
  },
  [
    thing('candles', [0, 130], { draw: 'box', fill: '#31476b' }, [660, 440], {
      click: tap('playWrongAction'),
      children: rows(15, 5, [126, 138], -24).flatMap(([x, y], i) => [
        thing('body', [x, y], { draw: 'box', fill: '#fff1d0', radius: 8, line: 4 }, [34, 84]),
        thing('wick', [x, y + 48], { draw: 'box', fill: INK, stroke: '#fff1d0', radius: 2, line: 2 }, [8, 20]),
        LIT.includes(i)
          ? thing('flame', [x, y + 62], 'fire', 46)
          : thing(
              'smoke',
              [x + 4, y + 68],
              {
                draw: 'path',
                d: 'M10 38Q0 28 10 20Q20 12 10 2',
                view: [20, 40],
                fill: null,
                stroke: '#c6d0e2',
                line: 4,
              },
              [20, 36],
            ),
      ]),
    }),
  ],
);
