import { call, jumpTo, moveBy, sequence } from '../engine/actions.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { face, person } from './forms/people.ts';
import { ground, group, INK, thing } from './forms/scene.ts';
import { hills } from './forms/scenery.ts';

/** The box catches the rabbit on its way to the carrot. */
export class velto_kfw_level688 extends DropLevel {
  protected readonly rule = { drag: ['crate'], onto: [] };
  readonly boxSpriteFrame = CAUGHT;
  /** The rabbit hops. */
  isRuning = false;

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }

  protected override released({ item, tap }: Release): void {
    if (tap && item.name === 'lure') this.spring();
    this.clickMusic();
  }

  private spring(): void {
    const [rabbit, , lure] = this.bagArray;
    this.isRuning = true;
    lure.child(0)?.run(moveBy(0.1, 0, 70));
    rabbit.run(
      sequence(
        jumpTo(0.5, lure.x, lure.y, 30, 5),
        call(() => this.refuse(rabbit)),
      ),
    );
  }

  protected override tick(): void {
    if (this.isEnd || !this.isRuning) return;
    const [rabbit, box] = this.bagArray;
    const across = Math.abs(rabbit.x - box.x) < (rabbit.width + box.width) / 4;
    const along = Math.abs(rabbit.y - box.y) < (rabbit.height + box.height) / 2;
    if (across && along) this.trap();
  }

  private trap(): void {
    const [rabbit, box] = this.bagArray;
    this.isRuning = false;
    rabbit.stopAllActions();
    rabbit.active = false;
    (box.child(1) as Node).active = false;
    this.relook(box.child(0), this.boxSpriteFrame);
    this.solve();
  }

  override init(): void {
    this.allHome();
    (this.thing('lure').child(0) as Node).y = CARROT;
    this.isRuning = false;
  }
}

const CARROT = -10;

const crate = (turn: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#d3883e', radius: 8 }, size: [170, 110], rotation: turn, at: [0, turn ? 22 : -10] },
    {
      look: { draw: 'box', fill: '#a56953', radius: 4, line: 4 },
      size: [176, 22],
      rotation: turn,
      at: turn ? [-14, 62] : [0, 36],
    },
  ],
});

const CAUGHT: Shape = {
  draw: 'layers',
  layers: [
    { look: crate(0), size: [240, 250] },
    { look: { draw: 'circle', fill: INK }, size: [92, 72], at: [0, -20] },
    { look: face('rabbit', 76, 'startled'), size: [76, 76], at: [2, -20] },
  ],
};

export default dropLevel(
  velto_kfw_level688,
  {
    ask: '帮我抓住那只兔子！',
    hint: '守株待兔，株要放对地方。',
    answer: '把木箱拖到兔子和萝卜中间，再点萝卜。',
    praise: '天上不掉萝卜，掉箱子。',
  },
  [
    thing('rabbit', [-270, 60], { draw: 'layers', layers: [{ look: 'rabbit', size: [160, 160], flip: true }] }, 160),
    group(
      'crate',
      [0, -300],
      [
        thing('pic', [0, 0], crate(-24), [240, 250]),
        thing('prop', [74, -32], { draw: 'box', fill: '#6d4534', radius: 3, line: 4 }, [14, 84]),
      ],
      { size: [200, 170] },
    ),
    group(
      'lure',
      [260, 60],
      [
        thing('carrot', [0, CARROT], 'carrot', 110, { rotation: -45 }),
        thing(
          'earth',
          [0, -46],
          { draw: 'path', view: [100, 50], d: 'M2 48C14 12 36 6 50 6C68 6 86 14 98 48Z', fill: '#b98054' },
          [170, 90],
        ),
      ],
      { size: [170, 170] },
    ),
  ],
  [
    hills(10),
    ground('meadow', -490, { draw: 'box', fill: '#cfe5a3', radius: 0, strewn: 'tufts' }, 1000),
    person('boy', [-250, -260], 'boy', 300, {
      mood: 'sad',
      glad: [
        [-21, -20],
        [27, 6],
      ],
    }),
  ],
  { tick: { by: 'crate', at: [0, -170] } },
);
