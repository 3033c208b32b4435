import { moveBy } from '../engine/actions.ts';
import { onRub, TRACE } from './forms/rub.ts';
import { level, tap, thing, withVideo } from './forms/scene.ts';
import { own, StepLevel } from './forms/steps.ts';

/** Two wear a tail; one grew it. */
export class velto_kfw_level750 extends StepLevel {
  protected override readonly decoy = 'mirror';
  protected override readonly drags = ['fish'];
  protected readonly steps = [
    own('shoe', { after: () => this.thing('shoe').run(moveBy(0.2, 95, -10)) }),
    own('rub', { hide: 'skirt', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const skirt = this.thing('skirt');
    onRub(
      skirt,
      () => {
        if (this.state === 0) this.did('shoe');
        skirt.opacity -= 6;
        if (skirt.opacity <= TRACE) this.did('rub');
      },
      () => this.state < 2,
    );
  }
}

export default level(
  velto_kfw_level750,
  {
    ask: '谁才是真正的美人鱼？',
    hint: '先脱鞋，再擦擦裙子。',
    answer: '点掉右边女孩的鞋，再把她的长裙擦掉，露出鱼尾巴。',
    praise: '真正的鱼，从不靠特效。',
  },
  [
    thing(
      'costume',
      [-190, 20],
      {
        draw: 'path',
        d: 'M30 0 L70 0 Q80 60 60 110 L95 150 L50 136 L5 150 L40 110 Q20 60 30 0Z',
        view: [100, 150],
        fill: '#7fc8a9',
      },
      [170, 270],
    ),
    thing(
      'zip',
      [-190, 60],
      {
        draw: 'line',
        points: [
          [0, 70],
          [0, -60],
        ],
        dash: [10, 8],
        line: 6,
      },
      [20, 170],
    ),
    thing(
      'tail',
      [190, 20],
      {
        draw: 'path',
        d: 'M30 0 L70 0 Q80 60 60 110 L95 150 L50 136 L5 150 L40 110 Q20 60 30 0Z',
        view: [100, 150],
        fill: '#2a9d8f',
      },
      [170, 270],
    ),
    thing(
      'skirt',
      [190, 5],
      { draw: 'path', d: 'M30 0 L70 0 L98 150 L2 150Z', view: [100, 150], fill: '#ff9fb2' },
      [260, 270],
    ),
    thing('fake', [-190, 200], 'woman', 200, { click: tap('onBtn', 1) }),
    thing('real', [190, 200], 'girl', 200),
    thing('shoe', [190, -160], 'high-heeled-shoe', 100, { click: tap('onStep', 'shoe') }),
    thing('fish', [-150, -340], 'fish', 130),
    thing('mirror', [150, -340], 'mirror', 130, withVideo),
  ],
);
