import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level246 } from '../../../../levels/velto_kfw_level246.ts';

export default level(
  velto_kfw_level246,
  {
    ask: '怎样让她追着我跑？',
    hint: '送她东西，不如……',
    answer: '把她的包塞给我。我抢了包就跑，她追得比谁都快！',
    praise: '包里有口红，她能追你三条街。',
  },
  [
    thing(
      'road',
      [0, -47],
      {
        draw: 'line',
        points: [
          [-350, 0],
          [350, 0],
        ],
      },
      [720, 12],
    ),
    thing('girl1', [-170, 100], { draw: 'layers', layers: [{ look: 'woman-standing-light', size: [330, 330] }] }, 330, {
      size: [150, 330],
    }),
    thing('boy1', [120, 100], { draw: 'layers', layers: [{ look: 'man-standing-light', size: [330, 330] }] }, 330, {
      size: [150, 330],
    }),
    hidden(thing('girl2', [-170, 90], 'woman-running-facing-right-light', 300)),
    hidden(
      thing(
        'boy2',
        [120, 90],
        {
          draw: 'layers',
          layers: [
            { look: 'man-running-facing-right-light', size: [300, 300] },
            { look: 'handbag', size: [96, 96], at: [-70, 10] },
          ],
        },
        300,
      ),
    ),
    thing('redBag', [-265, -250], 'handbag', 140),
    thing('diamond', [-90, -250], 'gem-stone', 140),
    thing('money', [90, -250], 'money-bag', 140),
    thing('redCar', [265, -250], 'racing-car', 150),
  ],
  { tick: [0, 100] },
);
