import { call, jumpTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { onWag } from './forms/gestures.ts';
import { OptionLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { ground, hidden, level, tap, thing, YELLOW } from './forms/scene.ts';
import { room, scenery } from './forms/scenery.ts';

export class velto_kfw_level236 extends OptionLevel {
  rightId = 0;
  bottle = node('btn1');
  /** The cork, and the foam after it. */
  btn2 = node('btn2');
  btn3 = node('btn3');

  override onLoad(): void {
    for (const part of [this.bottle, this.btn2]) onWag(part, () => this.solve());
  }

  override solve(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.btn2.run(
      sequence(
        jumpTo(0.4, -100, 200, 100),
        call(() => {
          this.btn3.active = true;
          this.playRightAction();
        }),
      ),
    );
  }
}

export default level(
  velto_kfw_level236,
  {
    ask: '快开香槟，庆祝一下！',
    hint: '它憋着一肚子气呢。',
    answer: '使劲摇手机，瓶里的气就把木塞顶飞了。',
    praise: '干杯！擦地板的事，明天再说。',
  },
  [
    room(-352, { wall: '#fbe1e8' }),
    scenery(
      person('guest1', [-235, -210], 'man-red-hair', 300, {
        shirt: '#9be7c4',
        hopes: true,
        hands: [
          [-25, 14],
          [24, -14],
        ],
      }),
      person('guest2', [268, -210], 'woman', 300, {
        shirt: '#f48fb1',
        hopes: true,
        hands: [
          [-24, -14],
          [25, 14],
        ],
      }),
    ),
    ground('table', -675, { draw: 'box', fill: '#e3b07c', radius: 4, strewn: 'boards' }, 650),
    hidden(
      thing(
        'btn3',
        [60, 280],
        {
          draw: 'layers',
          layers: [
            { look: { draw: 'circle', fill: '#fffaf0' }, size: [86, 70], at: [0, -60] },
            { look: { draw: 'circle', fill: '#fffaf0' }, size: [66, 60], at: [-44, -30] },
            { look: { draw: 'circle', fill: '#fffaf0' }, size: [74, 66], at: [42, -18] },
            { look: 'sweat-droplets', size: [120, 120], at: [6, 40] },
          ],
        },
        [220, 220],
      ),
    ),
    thing(
      'btn1',
      [60, -90],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'path',
              d: 'M38 4H62V62C62 84 94 96 94 136V276Q94 296 74 296H26Q6 296 6 276V136C6 96 38 84 38 62Z',
              view: [100, 300],
              fill: '#3f8f5a',
            },
            size: [190, 560],
          },
          { look: { draw: 'box', fill: YELLOW, radius: 4 }, size: [52, 100], at: [0, 214] },
          { look: { draw: 'box', fill: '#fffaf0', radius: 6 }, size: [166, 130], at: [0, -100] },
          { look: 'clinking-glasses', size: [96, 96], at: [0, -100] },
        ],
      },
      [190, 560],
      { click: tap('onBtn', 1) },
    ),
    thing(
      'btn2',
      [60, 206],
      {
        draw: 'path',
        d: 'M10 30Q10 4 40 4Q70 4 70 30L60 34L60 76L20 76L20 34Z',
        view: [80, 80],
        fill: '#e0b07a',
      },
      [70, 70],
    ),
    thing('hat', [190, -232], 'party-popper', 75),
    thing('glass', [-150, -236], 'clinking-glasses', 85),
  ],
  { tick: [255, 20], hold: { gesture: 'SHAKE', seconds: 0.2 } },
);
