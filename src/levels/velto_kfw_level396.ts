import { moveBy, repeatForever } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { within } from './forms/area.ts';
import { carry } from './forms/carry.ts';
import { onWag } from './forms/gestures.ts';
import { meadow } from './forms/places.ts';
import { StirredLevel } from './forms/posture.ts';
import { group, hidden, level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level396 extends StirredLevel {
  /** What comes out. */
  chicken = node('lava');
  fan = node();
  cone = node();
  boomAudio = clip('velto_kfw_boom');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly wait = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.fan);
    onWag(
      this.cone,
      () => this.held(),
      () => !this.isEnd,
    );
  }

  /** It blows in vain, and jumps home. */
  setUpTouch(fan: Node): void {
    const home = fan.position;
    carry(this, fan, {
      step: within(-400, 400, true),
      lifted: (tap) => {
        this.onBtn({ target: fan }, 1);
        this.after(tap ? 0 : 0.5, () => {
          fan.position = home;
        });
      },
    });
  }

  protected override stir(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    this.chicken.active = true;
    this.sound(this.boomAudio);
    this.chicken.parent?.run(repeatForever(moveBy(0.1, 0, 10), moveBy(0.1, 0, -10)));
  }
}

export default level(
  velto_kfw_level396,
  {
    ask: '让火山喷发。',
    hint: '汽水摇一摇，会怎么样？',
    answer: '使劲摇一摇手机，火山憋不住就喷了。',
    praise: '火山：憋了三千年，总算舒服了！',
  },
  [
    meadow(-270),
    group(
      'volcano',
      [0, 0],
      [
        hidden(
          group(
            'lava',
            [0, 148],
            [
              thing(
                'fountain',
                [0, 40],
                {
                  draw: 'path',
                  view: [200, 200],
                  fill: ['#ffd166', '#ff6b3d', '#e63946'],
                  d: 'M70 196Q60 120 10 110Q30 70 60 90Q50 30 100 6Q150 30 140 90Q170 70 190 110Q140 120 130 196Z',
                },
                [300, 260],
              ),
              thing('smoke1', [-130, 170], 'cloud', 130),
              thing('smoke2', [120, 180], 'cloud', 150),
            ],
          ),
        ),
        thing(
          'cone',
          [0, -110],
          {
            draw: 'path',
            view: [400, 300],
            fill: ['#8a6a5c', '#6e4f45'],
            d: 'M6 294Q110 210 140 10Q170 30 200 14Q230 32 260 10Q290 210 394 294Z',
          },
          [620, 400],
        ),
        thing(
          'stream',
          [-40, -12],
          {
            draw: 'path',
            view: [60, 150],
            stroke: null,
            fill: '#ff8c5a',
            d: 'M14 4Q30 12 48 4Q52 60 40 90Q44 140 28 140Q14 140 20 96Q6 60 14 4Z',
          },
          [70, 170],
        ),
      ],
    ),
    thing('fan', [-250, -385], 'folding-hand-fan', 140),
    thing('item1', [240, -385], 'firecracker', 140, { click: tap('onBtn', 1) }),
  ],
);
