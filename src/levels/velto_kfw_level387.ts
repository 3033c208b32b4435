import { call, moveBy, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { within } from './forms/area.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { meadow } from './forms/places.ts';
import { level, tap, text, thing, YELLOW } from './forms/scene.ts';

/** So far down, and everybody sees that it has sunk. */
const SUNK = 60;

export class velto_kfw_level387 extends AutoLevel {
  bagArray = nodes('lift');
  protected override readonly tickAt = { x: 215, y: -330 };

  private get last(): number {
    return this.bagArray.length - 1;
  }

  override onLoad(): void {
    super.onLoad();
    for (const lift of this.bagArray) this.setUpTouch(lift);
  }

  setUpTouch(lift: Node): void {
    const along = within(-400, 400);
    const top = lift.y;
    carry(this, lift, {
      step: (item, { y }) => along(item, { x: 0, y }),
      moved: () => lift.y <= -200,
      lifted: (tap) => {
        if (tap) this.onBtn({ target: lift }, -1);
        else if (lift.y < top - SUNK) this.arrive();
        else this.clickMusic();
      },
    });
  }

  /** Out of order. */
  press({ target }: { target: Node }): void {
    if (this.isEnd) return;
    this.crossOut(this.wrongNode, { at: { x: 325, y: target.y } });
    this.say(target, '按钮坏了');
  }

  private arrive(): void {
    this.isFinsh = true;
    this.onBtn({}, this.last);
  }

  override onBtn(event: Answer, id: string | number): void {
    if (this.isEnd) return;
    if (sameData(id, this.last) && this.isFinsh) {
      this.isEnd = true;
      this.playRightAction();
    } else this.playWrongAction(event.target, { x: -50, y: 0 });
  }

  protected override autoSolve(): void {
    const lift = this.bagArray[this.last];
    lift.run(
      sequence(
        moveBy(0.5, 0, -100),
        call(() => this.arrive()),
      ),
    );
  }
}

const floor = (n: number, y: number): NodeData[] => [
  thing(`floor${n}`, [0, y - 118], { draw: 'box', radius: 3, fill: '#b9a58c' }, [560, 20]),
  text(`number${n}`, [-215, y], `${n}楼`, 50),
];

const arrow = (name: string, y: number, way: 1 | -1): NodeData =>
  thing(
    name,
    [225, y],
    {
      draw: 'polygon',
      fill: '#bbb',
      line: 3,
      points: [
        [-20, -15 * way],
        [20, -15 * way],
        [0, 15 * way],
      ],
    },
    [78, 56],
    { click: tap('press') },
  );

export default level(
  velto_kfw_level387,
  {
    ask: '让电梯下降！',
    hint: '按钮坏了，手没坏。',
    answer: '不用按按钮，直接把电梯往下拖。',
    praise: '力气真大，电梯都怕你。',
  },
  [
    meadow(-345),
    thing('house', [0, 10], { draw: 'box', radius: 8, fill: '#fff' }, [580, 760]),
    thing('shaft', [30, 10], { draw: 'box', radius: 2, fill: '#d8e2e8' }, [230, 730]),
    ...floor(3, 265),
    ...floor(2, 25),
    ...floor(1, -215),
    thing('panel', [225, 25], { draw: 'box', radius: 12, fill: '#eee' }, [80, 130]),
    arrow('up', 53, 1),
    arrow('down', -3, -1),
    thing(
      'lift1',
      [30, 245],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 6, fill: YELLOW }, size: [210, 226] },
          {
            look: {
              draw: 'line',
              points: [
                [0, 106],
                [0, -106],
              ],
            },
            size: [20, 226],
          },
          { look: { draw: 'box', radius: 6, fill: '#fff' }, size: [60, 80], at: [-50, 30] },
          { look: { draw: 'box', radius: 6, fill: '#fff' }, size: [60, 80], at: [50, 30] },
        ],
      },
      [210, 226],
    ),
  ],
);
