/*
 * Draws a crocodile's open mouth with eight numbered teeth to be pressed in order, from memory
 * once the numbers vanish. A hidden zigzag line lies over the teeth.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { group, hidden, INK, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level352 } from '../../../../levels/velto_kfw_level352.ts';

/**
 * Tooth numbers by position, four to a row from the upper left; it must stay a mix of 1 to 8
 * without repeats, as the numbers also name the nodes.
 */
const ORDER = [3, 7, 1, 5, 8, 2, 6, 4];
const JAW: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#5fbf5a', radius: 90 }, size: [640, 620] },
    { look: { draw: 'circle' }, size: [110, 110], at: [-130, 250] },
    { look: { draw: 'circle' }, size: [110, 110], at: [130, 250] },
    { look: { draw: 'circle', fill: INK }, size: [40, 50], at: [-130, 245] },
    { look: { draw: 'circle', fill: INK }, size: [40, 50], at: [130, 245] },
    { look: { draw: 'box', fill: '#b3304a', radius: 60 }, size: [540, 370], at: [0, -70] },
  ],
};

/**
 * The index gives the place and the number gives the name: 5 is fourth, at [189, 0], and 8 starts
 * the lower row at [-189, -200].
 */
export default level(
  velto_kfw_level352,
  {
    ask: '按顺序按下8颗牙齿。',
    hint: '趁数字还在，先记住。',
    answer: '数字按到第三颗就没了，开头先把 1 到 8 的位置记牢。',
    praise: '鳄鱼：牙医都没你手稳。',
  },
  [
    thing('jaw', [0, -30], JAW, [660, 640]),
    group(
      'head1',
      [0, 0],
      ORDER.map((n, i) =>
        thing(String(n), [-189 + (i % 4) * 126, i < 4 ? 0 : -200], { draw: 'box', radius: 26 }, [112, 130], {
          children: [text('lb', [0, 0], String(n), 56)],
        }),
      ),
    ),
    hidden(
      thing(
        'head2',
        [0, -100],
        {
          draw: 'line',
          points: [
            [-220, 0],
            [-110, 30],
            [0, 0],
            [110, 30],
            [220, 0],
          ],
          line: 12,
          stroke: '#fff',
        },
        [520, 90],
      ),
    ),
  ],
);
