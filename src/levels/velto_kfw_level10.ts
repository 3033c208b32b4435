import { OptionLevel } from './forms/options.ts';
import { BLUE, cards, GREEN, optionLevel, tap, word, YELLOW } from './forms/scene.ts';

export class velto_kfw_level10 extends OptionLevel {
  rightId = 6;

  /** The ring makes no sound, and what it has told the host is not told again. */
  override playBtnSound(): void {}
  override playRightAction(): void {
    this.tickOff({ quiet: true });
  }
}

export default optionLevel(
  velto_kfw_level10,
  {
    ask: ['请找出这里的圆形', word('btn6', '。', { click: tap('onBtn', 6) })],
    hint: '一句话说完，总要画个圈。',
    answer: '点题目末尾的句号。它是这一关唯一的圆。',
    praise: '这一关，画上了圆满的句号。',
  },
  [
    ...cards(
      2,
      [
        [
          'btn1',
          {
            draw: 'polygon',
            fill: YELLOW,
            points: [
              [-62, -50],
              [62, -50],
              [0, 60],
            ],
          },
          1,
        ],
        ['btn2', { draw: 'box', fill: GREEN, radius: 30 }, 2],
        ['btn3', { draw: 'layers', layers: [{ look: { draw: 'circle', fill: BLUE }, size: [190, 100] }] }, 3],
        [
          'btn4',
          {
            draw: 'polygon',
            fill: '#ffb3a7',
            points: [
              [-70, 0],
              [-35, 60],
              [35, 60],
              [70, 0],
              [35, -60],
              [-35, -60],
            ],
          },
          4,
        ],
        ['btn5', 'red-heart', 5],
      ],
      { pic: 150 },
      -60,
    ),
  ],
  { ring: true },
);
