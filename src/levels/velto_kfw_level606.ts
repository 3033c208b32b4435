import type { Shape } from '../engine/look/shapes.ts';
import { person, SKIN } from './art/people.ts';
import { floor, table } from './art/places.ts';
import { outdoors } from './art/scenery.ts';
import { dropLevel } from './forms/drop.ts';
import { group, sinceSolved, thing } from './forms/scene.ts';
import { ConeLevel } from './sets/cone.ts';

export class velto_kfw_level606 extends ConeLevel {
  protected readonly rule = { drag: ['iceCream'], onto: ['customer', 'hand'] };
}

const CREAM_DAB: Shape = {
  draw: 'path',
  view: [50, 32],
  d: 'M4 22Q2 10 14 10Q20 0 30 6Q44 6 46 18Q44 29 30 26Q16 32 4 22Z',
  fill: '#fffdf7',
  line: 4,
};

export default dropLevel(
  velto_kfw_level606,
  {
    ask: '拿到冰激凌。',
    hint: '“拿”，是用哪儿拿？',
    answer: '是“拿到”，不是“吃到”：把冰激凌拖到她空着的那只手里。',
    praise: '冰激凌：谢天谢地，没掉地上！',
  },
  [
    thing('iceCream', [215, 5], 'soft-ice-cream', 190, { z: 1 }),
    group(
      'customer',
      [-90, 70],
      [
        person('body', [0, 0], 'woman', 500, {
          shirt: '#9b6fc8',
          hands: [
            [-33, -14],
            [21, -20],
          ],
          mood: 'sad',
        }),
      ],
      { size: [280, 500] },
    ),
    group('hand', [-255, 45], [], { size: [110, 130], anchor: [0.5, 0.85] }),
  ],
  [
    outdoors(-130),
    floor(-130, '#cfe6d8'),
    table(215, -85, 220, 150),
    thing('bag', [15, -80], 'handbag', 120),
    { ...sinceSolved(thing('fist', [-255, -8], { draw: 'circle', fill: SKIN }, [48, 42])), z: 2 },
    { ...sinceSolved(thing('cream', [-82, 160], CREAM_DAB, [50, 32])), z: 1 },
  ],
  { checkMark: [215, 30] },
);
