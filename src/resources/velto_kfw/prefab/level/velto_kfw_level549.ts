import type { Look } from '../../../../engine/look/textures.ts';
import { hidden, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level549 } from '../../../../levels/velto_kfw_level549.ts';

const wheel: Look = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#3b2f2f' }, size: [46, 46] },
    {
      look: {
        draw: 'line',
        points: [
          [-9, 0],
          [9, 0],
        ],
        stroke: '#fff',
        line: 4,
      },
      size: [46, 46],
    },
    {
      look: {
        draw: 'line',
        points: [
          [0, -9],
          [0, 9],
        ],
        stroke: '#fff',
        line: 4,
      },
      size: [46, 46],
    },
  ],
};
const ice = (width: number): Look => ({
  draw: 'layers',
  layers: [{ look: { draw: 'box', fill: '#d5f1ff', radius: 16 }, size: [width, 46], at: [0, -((240 - width) / 24)] }],
});

export default level(
  velto_kfw_level549,
  {
    ask: '路上有冰块，\n把车开到路牌边。',
    hint: '太阳躲在云后面。',
    answer: '两根手指把云拨开，太阳晒化了冰，再开车。',
    praise: '老天爷都给你让路。',
  },
  [
    thing('sun', [0, 270], 'sun-with-face', 190, { scale: 0.9 }),
    hidden(thing('half1', [-60, 265], 'cloud', 230)),
    hidden(thing('half2', [60, 265], 'cloud', 230)),
    thing('cloud', [0, 260], 'cloud', 330),
    thing('tree', [-130, -28], 'evergreen-tree', 190, { click: tap('clickMusic') }),
    thing('road', [0, -215], { draw: 'box', fill: '#b9b3a9', radius: 6 }, [760, 190]),
    thing('guidepost', [280, -42], 'bus-stop', 160),
    thing('ice', [30, -120], ice(240), [250, 60]),
    {
      name: 'car',
      at: [-255, -90],
      size: [190, 110],
      children: [
        thing('body', [0, 0], 'automobile', 190, { scale: [-1, 1] }),
        thing('wheel1', [-56, -42], wheel, 46),
        thing('wheel2', [52, -42], wheel, 46),
      ],
    },
    key('startBtn', [0, -370], '开车', tap('startBtn'), [240, 104], YELLOW),
  ],
  { bind: { iceSpriteFrame: [ice(240), ice(160), ice(90), ice(40)] } },
);
