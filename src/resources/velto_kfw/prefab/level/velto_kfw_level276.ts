import { group, hidden, level, rows, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level276 } from '../../../../levels/velto_kfw_level276.ts';

const SPOTS = rows(6, 3, [235, 215], 150);
const WOLF = 4;

export default level(
  velto_kfw_level276,
  {
    ask: '羊群里混进了一只狼，\n快把它揪出来！',
    hint: '羊馋草，狼馋什么？',
    answer: '拿肉在羊群里晃一圈，流口水的那只就是狼，把肉给它！',
    praise: '狼：我在减肥，就闻一下……',
  },
  [
    thing('field', [0, 140], { draw: 'box', fill: '#c9efb8', radius: 30 }, [710, 480]),
    group(
      'sheepRoot',
      [0, 0],
      [
        ...SPOTS.flatMap((at, i) => (i === WOLF ? [] : [thing(`sheep${i}`, at, 'ewe', 180)])),
        hidden(
          thing(
            'waterSheep',
            SPOTS[WOLF],
            {
              draw: 'layers',
              layers: [
                { look: 'ewe', size: [180, 180] },
                { look: 'sweat-droplets', size: [70, 70], at: [-70, -20], rotation: 160 },
              ],
            },
            180,
          ),
        ),
        thing('targetSheep', SPOTS[WOLF], 'ewe', 180),
      ],
    ),
    hidden(thing('wolf', SPOTS[WOLF], 'wolf', 200)),
    { name: 'target1', at: SPOTS[WOLF], size: [90, 70] },
    thing('grass1', [-270, -270], 'herb', 130),
    thing('grass2', [-90, -270], 'sheaf-of-rice', 130),
    thing('rock', [90, -270], 'rock', 130),
    thing('pork', [270, -270], 'cut-of-meat', 130),
  ],
  { tick: [0, -140] },
);
