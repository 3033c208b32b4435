import { group, hidden, INK, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level432 } from '../../../../levels/velto_kfw_level432.ts';

const HOLE = {
  look: {
    draw: 'path' as const,
    view: [60, 60] as const,
    d: 'M30 4L36 20L54 16L42 30L54 46L36 40L30 56L24 40L6 46L18 30L6 16L24 20Z',
    fill: INK,
  },
  size: [52, 52] as const,
};

export default level(
  velto_kfw_level432,
  {
    ask: '要一只大气球！',
    hint: '怎么吹都不鼓？它漏气。',
    answer: '一根手指按住气球上的破洞，另一根手指打四下气筒。',
    praise: '气球：不好意思，我膨胀了。',
  },
  [
    thing(
      'hose',
      [0, -190],
      {
        draw: 'line',
        points: [
          [-150, 130],
          [-140, -60],
          [60, -100],
          [190, -70],
        ],
        round: true,
        line: 14,
        stroke: '#6b7780',
      },
      [420, 260],
    ),
    group(
      'balloon',
      [-150, 90],
      [
        thing(
          'limp',
          [0, -80],
          {
            draw: 'layers',
            layers: [
              {
                look: {
                  draw: 'path',
                  view: [100, 90],
                  d: 'M50 86C40 66 8 70 8 44C8 20 32 26 50 12C66 26 92 18 92 44C92 70 60 66 50 86Z',
                  fill: '#f8312f',
                },
                size: [170, 150],
              },
              HOLE,
            ],
          },
          [170, 160],
        ),
        hidden(
          thing(
            'round',
            [0, 10],
            {
              draw: 'layers',
              layers: [
                {
                  look: {
                    draw: 'path',
                    view: [100, 120],
                    d: 'M50 108C18 92 6 66 6 46C6 20 26 5 50 5C74 5 94 20 94 46C94 66 82 92 50 108ZM43 117L50 106L57 117Z',
                    fill: '#f8312f',
                  },
                  size: [300, 350],
                },
                HOLE,
              ],
            },
            [310, 360],
            { scale: [0.5, 1] },
          ),
        ),
      ],
      { size: [320, 380] },
    ),
    group(
      'pump',
      [210, -190],
      [
        thing(
          'handle',
          [0, 110],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', fill: '#a9b4ba', radius: 3 }, size: [20, 150], at: [0, -15] },
              { look: { draw: 'box', fill: INK, radius: 10 }, size: [150, 32], at: [0, 70] },
            ],
          },
          [160, 180],
        ),
        thing('barrel', [0, -40], { draw: 'box', fill: '#2f8fe6', radius: 10 }, [76, 210]),
        thing('foot', [0, -150], { draw: 'box', fill: INK, radius: 8 }, [160, 26]),
      ],
      { size: [220, 400] },
    ),
  ],
);
