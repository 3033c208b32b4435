import { call, moveBy, moveByX, moveByY, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { clip, nodes, part } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Point } from '../engine/geometry.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { onLift, onSwipe } from './forms/gestures.ts';
import { person } from './forms/people.ts';
import { meadow } from './forms/places.ts';
import { hidden, tap, thing } from './forms/scene.ts';

/** Her hair is the ladder; whoever pulls it gets her too. */
export class velto_kfw_level747 extends DropLevel {
  protected readonly rule = { drag: ['bomb', 'balloon'], onto: ['ledge'] };
  manSprite = part(Sprite, 'man');
  princess = nodes('princess');
  isRuning = false;
  boomAudio = clip('velto_kfw_boom');
  jumpAudio = clip('velto_kfw_jump');
  private manPos: Point = { x: 0, y: 0 };
  protected override readonly raise = false;

  override onLoad(): void {
    super.onLoad();
    this.manPos = this.manSprite.node.position;
    onLift(this.manSprite.node, () => {
      if (this.princess[1].active) this.princessBtn({}, '1');
    });
    for (const step of [0, 1]) {
      onSwipe(
        this.princess[step],
        (way) => way === 'down' && this.princessBtn({}, String(step)),
        () => !this.blocked,
      );
    }
  }

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }
  protected override released({ i, hits }: Release): void {
    if (hits.length) this.runningFn(i);
  }

  /** What the other ways up lead to. */
  runningFn(i: number): void {
    if (this.blocked) return;
    this.playBtnSound();
    this.isRuning = true;
    const item = this.bagArray[i];
    const man = this.manSprite.node;
    const { x, y } = this.thing('ledge');
    item.run(moveTo(0.1, x, y));
    const leap = i
      ? spawn(moveBy(0.5, 400, 700), rotateBy(0.5, 1080), scaleTo(0.5, 0))
      : sequence(moveByY(0.5, 200), spawn(moveBy(0.5, 100, -250), rotateBy(0.5, 360)));
    man.run(
      sequence(
        moveTo(0.3, x, y + 140),
        call(() => this.sound(i ? this.jumpAudio : this.boomAudio)),
        leap,
        call(() => this.onBtn({ target: item }, i)),
      ),
    );
  }

  /** First she lets her hair down, then he pulls. */
  princessBtn(_event: unknown, data: string): void {
    if (this.blocked) return;
    this.playBtnSound();
    this.isRuning = true;
    if (sameData(data, 0)) this.letDown();
    else this.pull();
  }

  private show(which: number): void {
    this.princess.forEach((one, i) => {
      one.active = i === which;
    });
  }

  private letDown(): void {
    this.after(0.3, () => {
      this.show(1);
      this.isRuning = false;
    });
  }

  private pull(): void {
    this.manSprite.node.run(sequence(moveByX(0.5, 100), moveByX(0.5, -100)));
    this.after(0.5, () => {
      this.show(2);
      const { x, y } = this.princess[1];
      this.princess[2].position = { x, y };
      this.princess[2].run(
        sequence(
          spawn(moveByY(1, -265), rotateBy(1, 720)),
          call(() => this.autoSolve()),
        ),
      );
    });
  }

  protected override right(): void {
    this.tickBy(this.princess[2], 25, 150);
  }
  override init(): void {
    const man = this.manSprite.node;
    man.position = this.manPos;
    man.rotation = 0;
    man.scale = 1;
    for (const i of this.bagArray.keys()) this.jumpHome(i);
    this.show(0);
    this.isRuning = false;
  }
}

export default dropLevel(
  velto_kfw_level747,
  {
    ask: '救出塔上的长发公主！',
    hint: '公主的头发，可不是白长的。',
    answer: '点公主放下长发，再点头发，王子一拉，公主就下来了。',
    praise: '公主：救是救了，头皮有点疼。',
  },
  ['bomb', 'balloon', 'ledge'],
  [
    meadow(-235),
    thing(
      'tower',
      [150, -20],
      {
        draw: 'polygon',
        fill: '#c9b18c',
        points: [
          [-90, 190],
          [90, 190],
          [110, -240],
          [-110, -240],
        ],
      },
      [240, 500],
    ),
    thing(
      'roof',
      [150, 250],
      {
        draw: 'polygon',
        fill: '#e63946',
        points: [
          [0, 80],
          [130, -70],
          [-130, -70],
        ],
      },
      [280, 170],
    ),
    thing('window', [150, 90], { draw: 'box', fill: '#4a4e69', radius: 50 }, [130, 150]),
    thing('princess1', [150, 85], 'princess', 130, { click: tap('princessBtn', 0) }),
    hidden({
      name: 'princess2',
      at: [150, 85],
      size: [130, 400],
      anchor: [0.5, 0.75],
      click: tap('princessBtn', 1),
      children: [
        thing(
          'hair',
          [0, -130],
          {
            draw: 'line',
            points: [
              [0, 130],
              [-14, 60],
              [12, -10],
              [-12, -80],
              [0, -140],
            ],
            stroke: '#f0b030',
            line: 30,
            round: true,
          },
          [90, 320],
        ),
        thing('head', [0, 0], 'princess', 130),
      ],
    }),
    hidden(person('princess3', [150, 85], 'princess', 220, { shirt: '#8b5fbf', trousers: '#8b5fbf' })),
    person('man', [-60, -150], 'prince', 220, { shirt: '#5092ff' }),
    { name: 'ledge', at: [-60, -260], size: [150, 60] },
    thing('bomb', [-270, -330], 'bomb', 120),
    thing('balloon', [-150, 260], 'balloon', 130),
  ],
);
