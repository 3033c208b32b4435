import { dropLevel } from './forms/drop.ts';
import { counter } from './forms/places.ts';
import { group, thing } from './forms/scene.ts';
import { ConeLevel } from './sets/cone.ts';

export class velto_kfw_level606 extends ConeLevel {
  protected readonly rule = { drag: ['iceCream'], onto: ['customer', 'hand'], answer: null };
}

export default dropLevel(
  velto_kfw_level606,
  {
    ask: '拿到冰激凌。',
    hint: '“拿”，是用哪儿拿？',
    answer: '是“拿到”，不是“吃到”：把冰激凌拖到她举起的手里。',
    praise: '冰激凌：谢天谢地，没掉地上！',
  },
  [
    thing('iceCream', [190, -230], 'soft-ice-cream', 220, { z: 1 }),
    thing('customer', [0, 80], 'woman-raising-hand', 480),
    group('hand', [-145, 225], [], { size: [90, 90] }),
  ],
  [counter(-117, '#9bc4e2')],
  { tick: [-60, -300] },
);
