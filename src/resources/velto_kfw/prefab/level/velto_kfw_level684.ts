/*
 * Builds a race between a duck and a turtle whose shell hides a rocket. The shell is a separate
 * piece lying over the rocket, so it has to be dragged away before the rocket can be tapped. The
 * finish line is drawn from small squares.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import { GREEN, group, hidden, INK, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level684 } from '../../../../levels/velto_kfw_level684.ts';

const SQUARE = 22;
/**
 * Two columns of 20 squares make a strip 44 wide and 440 high, enough to cross both lanes.
 */
const chequers: Layer[] = Array.from({ length: 40 }, (_, i) => {
  // Even indexes go to the left column, and the row grows after two squares: i = 5 gives column 1,
  // row 2.
  const [column, row] = [i % 2, Math.floor(i / 2)];
  // An odd sum of column and row is white, so neighbours differ. The halves centre the strip:
  // columns lie at x = -11 and 11, rows run from y = 209 down to -209.
  return {
    look: { draw: 'box', radius: 0, stroke: null, fill: (column + row) % 2 ? '#fff' : INK },
    size: [SQUARE, SQUARE],
    at: [(column - 0.5) * SQUARE, (9.5 - row) * SQUARE],
  };
});

/**
 * The shell comes after the turtle group and so is drawn over the booster. It is not a child of
 * the group, so its position is in scene coordinates: the booster's centre works out at [-285,
 * -66], close to the shell's [-274, -60].
 */
export default level(
  velto_kfw_level684,
  {
    ask: '让乌龟胜出！',
    hint: '背着房子怎么跑得快？',
    answer: '开跑后把龟壳拖走，再点壳底下藏着的火箭。',
    praise: '鸭子：说好的慢性子呢？',
  },
  [
    thing('road1', [0, 150], { draw: 'box', radius: 6, fill: '#d9f2d6' }, [740, 210]),
    thing('road2', [0, -70], { draw: 'box', radius: 6, fill: '#d9f2d6' }, [740, 210]),
    thing('destination', [290, 40], { draw: 'layers', layers: chequers }, [SQUARE * 2, SQUARE * 20]),
    thing('duck1', [-270, 160], 'duck', 170, { scale: [-1, 1] }),
    group(
      'snail',
      [-235, -100],
      [
        hidden(
          thing(
            'flame',
            [-150, 34],
            { draw: 'layers', layers: [{ look: 'fire', size: [110, 110], rotation: -90 }] },
            110,
          ),
        ),
        thing('pic', [0, 0], 'own/turtle-body', 260),
        thing(
          'booster',
          [-50, 34],
          { draw: 'layers', layers: [{ look: 'rocket', size: [130, 130], rotation: 45 }] },
          [150, 100],
          { click: tap('clickBtn') },
        ),
      ],
      { size: [260, 180] },
    ),
    thing('shell', [-274, -60], 'own/turtle-shell', 190),
    {
      name: 'goBtn',
      at: [0, -330],
      size: [280, 110],
      look: { draw: 'box', fill: GREEN },
      click: tap('goBtn'),
      children: [text('start', [0, 0], '开始')],
    },
  ],
);
