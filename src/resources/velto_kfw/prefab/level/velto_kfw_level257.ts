import { RED } from '../../../../engine/look/shapes.ts';
import { group, hidden, INK, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level257 } from '../../../../levels/velto_kfw_level257.ts';

export default level(
  velto_kfw_level257,
  {
    ask: '怎样让小美马上变轻？',
    hint: '有样东西，一直想往上跑。',
    answer: '把气球塞给小美。气球往上拽，秤上的指针就往回跑。',
    praise: '这个减肥法，吃完火锅也管用！',
  },
  [
    thing('floor', [0, -635], { draw: 'box', radius: 4, fill: '#ecd3ae' }, [1120, 690]),
    thing('balloon1', [245, 240], 'balloon', 190),
    thing('girl', [-60, 36], { draw: 'layers', layers: [{ look: 'woman-standing-light', size: [400, 400] }] }, 400, {
      size: [190, 400],
      children: [hidden(thing('balloon2', [84, 190], 'balloon', 190))],
    }),
    thing(
      'scale',
      [-60, -215],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#d3c0f5', radius: 22 }, size: [330, 150] },
          { look: { draw: 'circle' }, size: [120, 120] },
        ],
      },
      [330, 150],
      {
        children: [
          group(
            'needle',
            [0, 0],
            [thing('pointer', [0, 22], { draw: 'box', fill: RED, stroke: null, radius: 4 }, [9, 48])],
            { rotation: 60 },
          ),
          thing('hub', [0, 0], { draw: 'circle', fill: INK, stroke: null }, 16),
        ],
      },
    ),
    thing(
      'dumbbell',
      [240, -236],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#b8b0c8', radius: 4 }, size: [150, 24] },
          ...[-62, 62].map((x) => ({
            look: { draw: 'box', fill: '#6c6786', radius: 10 } as const,
            size: [40, 100] as const,
            at: [x, 0] as const,
          })),
        ],
      },
      [170, 110],
    ),
  ],
  { tick: [200, 20] },
);
