import { moveBy } from '../engine/actions.ts';
import { between, fixed, type Letting, type Step } from '../engine/grab.ts';
import type { Layer } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { onTap } from './forms/gestures.ts';
import { meadow } from './forms/places.ts';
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

  /** The tail is seen under the skirt, or the other one's has turned out a costume. */
  private known = false;

  override onLoad(): void {
    super.onLoad();
    const skirt = this.thing('skirt');
    const { y } = this.thing('zip');
    this.unmaskBy('zip', between({ y: [y - 70, y] }));
    this.unmaskBy('costume', fixed);
    for (const name of ['real', 'realBody', 'tail', 'skirt']) onTap(this.thing(name), () => this.choose());
    onRub(
      skirt,
      () => {
        if (this.state === 0) this.did('shoe');
        skirt.opacity -= 6;
        this.known ||= skirt.opacity < 215;
        if (skirt.opacity <= TRACE) this.did('rub');
      },
      () => this.state < 2,
    );
  }

  private unmaskBy(name: string, step: Step): void {
    const thing = this.thing(name);
    const lifted = ({ tap }: Letting) => {
      if (!this.open) return;
      if (tap) this.onBtn({ target: thing }, '1');
      else {
        this.known = true;
        this.say(this.thing('fake'), '别拉！这条是租的！');
      }
    };
    this.follow(thing, { step, raise: false, let: lifted });
  }

  private choose(): void {
    if (!this.open) return;
    if (this.known) {
      this.did('shoe');
      this.did('rub');
    } else this.say(this.thing('real'), '光看脸可不算，\n得看尾巴！');
  }
}

const torso = (name: string, x: number, fill: string): NodeData => {
  const arm = (side: 1 | -1): Layer => ({
    look: {
      draw: 'line',
      points: [
        [side * 40, 40],
        [side * 75, -20],
        [side * 45, -60],
      ],
      stroke: '#ffc83d',
      line: 24,
      round: true,
    },
    size: [200, 160],
  });
  const shirt: Layer = { look: { draw: 'box', fill, stroke: null, radius: 30 }, size: [104, 130] };
  return thing(name, [x, 145], { draw: 'layers', layers: [arm(-1), arm(1), shirt] }, [200, 160]);
};

export default level(
  velto_kfw_level750,
  {
    ask: '谁才是真正的美人鱼？',
    hint: '左边的尾巴有拉链，右边的裙子呢？',
    answer: '右边的裙子是画上去的：用手指来回擦，鱼尾巴就露出来。',
    praise: '真正的鱼，从不靠特效。',
  },
  [
    meadow(-70, '#f3d08a'),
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
    torso('fakeBody', -190, '#8b5fbf'),
    torso('realBody', 190, '#f472b6'),
    thing('fake', [-190, 265], 'woman', 180, { click: tap('onBtn', 1) }),
    thing('real', [190, 265], 'girl', 180),
    thing('shoe', [190, -160], 'high-heeled-shoe', 100, { click: tap('onStep', 'shoe') }),
    thing('fish', [-150, -340], 'fish', 130),
    thing('mirror', [150, -340], 'mirror', 130, withVideo),
  ],
);
