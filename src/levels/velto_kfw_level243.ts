import { moveTo, scaleBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { isOn } from '../engine/seen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { homing } from './forms/drag.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { OneCrossLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { floor } from './forms/places.ts';
import { draggable, group, level, tap, thing } from './forms/scene.ts';

/** One prop is still in the bag. */
export class velto_kfw_level243 extends OneCrossLevel {
  greenBag = part(velto_kfw_TouchDragger, 'greenBag/front');
  wig = part(velto_kfw_TouchDragger, 'greenBag/wig');
  gifts = [1, 2, 3, 4].map((i) => part(velto_kfw_TouchDragger, `btn${i}`));
  grandpa = node();
  protected override readonly pause = 1.5;

  override onLoad(): void {
    for (const gift of this.gifts) homing(this, gift, 0.2, () => false);
    for (const given of [this.greenBag, this.wig]) homing(this, given, 0.2, () => this.worn(given));
  }

  private worn(given: velto_kfw_TouchDragger): boolean {
    if (!isOn(given.node, this.grandpa)) return false;
    for (const one of [this.greenBag, this.wig]) one.stopMove();
    this.greenBag.node.run(moveTo(0.2, 170, -295));
    this.wig.node.run(spawn(moveTo(0.2, 1, 345), scaleTo(0.2, 0.82)));
    this.solve();
    return true;
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (this.only1 && !this.btnState[0]) event.target.run(sequence(scaleBy(0.2, 1.2), scaleTo(0.2, 1)));
    super.onBtn(event, data);
  }
}

const GIFTS = ['ring', 'bouquet', 'chocolate-bar', 'love-letter'];

export default level(
  velto_kfw_level243,
  {
    ask: '王大爷要上台演小伙子，还缺什么？',
    hint: '道具齐了，绿袋子里还有一样。',
    answer: '绿袋子里露出来的是假发。拖到王大爷头上，立马年轻二十岁！',
    praise: '台下的王奶奶：哟，这小伙子是谁？',
  },
  [
    floor(-60),
    person('man', [0, 120], 'old-man', 520),
    { name: 'grandpa', at: [0, 155], size: [240, 430] },
    ...GIFTS.map((gift, i) =>
      thing(`btn${i + 1}`, [[-265, -95, -265, -95][i], [-225, -225, -375, -375][i]], gift, 140, {
        ...draggable,
        click: tap('onBtn', 1),
      }),
    ),
    group(
      'greenBag',
      [0, 0],
      [
        thing('wig', [170, -170], 'own/wig', [250, 190], {
          ...draggable,
          z: 0,
        }),
        thing(
          'front',
          [170, -295],
          {
            draw: 'layers',
            layers: [
              {
                look: { draw: 'path', d: 'M34 34C34 4 66 4 66 34', view: [100, 40], fill: null, line: 7 },
                size: [220, 70],
                at: [0, 92],
              },
              {
                look: {
                  draw: 'polygon',
                  fill: '#5fbf7f',
                  points: [
                    [-125, 90],
                    [125, 90],
                    [112, -110],
                    [-112, -110],
                  ],
                },
                size: [270, 240],
              },
              { look: 'red-heart', size: [70, 70], at: [0, -16] },
            ],
          },
          [270, 260],
          { ...draggable, z: 0 },
        ),
      ],
    ),
  ],
  { tick: [180, 200] },
);
