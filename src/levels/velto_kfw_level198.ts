import { call, fadeOut, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { use } from '../engine/scene-data.ts';
import { isIn } from '../engine/seen.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { OptionLevel } from './forms/options.ts';
import { INK, option, optionLevel, rows, thing } from './forms/scene.ts';

/** Without its dot the character for ice is the one for water. */
export class velto_kfw_level198 extends OptionLevel {
  titleNode = node('frame');
  waterNode = part(velto_kfw_TouchDragger, 'water');
  /** None of the buttons is. */
  rightId = 0;

  override onLoad(): void {
    this.poll(0.1, () => {
      const piece = this.waterNode.node;
      if (!this.only1 || this.waterNode.getMoveState()) return;
      if (isIn(piece, this.titleNode)) return;
      this.only1 = false;
      piece.run(
        sequence(
          fadeOut(0.3),
          call(() => this.playRightAction()),
        ),
      );
    });
  }
}

export default optionLevel(
  velto_kfw_level198,
  {
    ask: '用最快的办法，\n把下面的大字变成“水”。',
    hint: '少一点，就化了。',
    answer: '这个字左上角多了一点，把那一点拖走，就是“水”。',
    praise: '化冰为水，只用一根手指。',
  },
  [
    thing('frame', [0, 240], { draw: 'box', fill: null, stroke: null }, [230, 260]),
    thing('character', [10, 230], { draw: 'text', lines: ['水'], size: 200 }, [220, 240]),
    thing(
      'water',
      [-72, 315],
      {
        draw: 'polygon',
        fill: INK,
        stroke: null,
        round: true,
        points: [
          [-26, 26],
          [4, 22],
          [28, -18],
          [8, -28],
        ],
      },
      [64, 64],
      {
        parts: [use(velto_kfw_TouchDragger)],
      },
    ),
    ...rows(4, 2, [370, 215], -185).map((at, i) =>
      option(`btn${i + 1}`, at, ['candle', 'fire', 'hammer', 'sun'][i], i + 1, '', { size: [250, 195] }),
    ),
  ],
  { tick: [200, 200] },
);
