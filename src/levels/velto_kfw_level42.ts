import { moveToY } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { ORANGE } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { DragLevel } from './forms/drag.ts';
import { floor, wall } from './forms/places.ts';
import { draggable, group, INK, key, level, tap, thing, word, YELLOW } from './forms/scene.ts';

/** The lift goes up by hand, or the word for it; its switch doesn't help. */
export class velto_kfw_level42 extends DragLevel {
  private readonly lifts = [node('text'), node('lift')];
  private floors: number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.floors = this.lifts.map(({ y }) => y);
  }

  protected right(): boolean {
    return this.lifts.some(({ y }, i) => y > this.floors[i] + 50);
  }

  /** It stops below the question. */
  protected override solve(): void {
    const [, lift] = this.lifts;
    lift.run(moveToY(0.2, Math.min(lift.y, this.floors[1] + 70)));
    super.solve();
  }

  onBtn({ target }: TouchEvent): void {
    if (this.free) this.missAt(target.getWorldPosition());
  }
}

const button = (name: string, y: number, arrow: string, data: number): NodeData =>
  key(name, [230, y], arrow, tap('onBtn', data), [110, 110], YELLOW);

export default level(
  velto_kfw_level42,
  {
    ask: ['按钮坏了，怎么让', word('text', '电梯', draggable), '上去？'],
    hint: '电梯不动，你动手。',
    answer: '按钮没用。按住电梯，用手指往上推。',
    praise: '人力电梯，又环保又费手。',
  },
  [
    wall(-350),
    floor(-350),
    thing(
      'lift',
      [-80, -110],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 10, fill: '#b8b0c8' }, size: [400, 520] },
          { look: { draw: 'box', radius: 4, fill: '#e8e3ef' }, size: [160, 410], at: [-79, -40] },
          { look: { draw: 'box', radius: 4, fill: '#e8e3ef' }, size: [160, 410], at: [79, -40] },
          { look: { draw: 'box', radius: 8, fill: INK }, size: [130, 60], at: [0, 210] },
          { look: { draw: 'text', lines: ['1'], size: 46, color: ORANGE }, size: [130, 60], at: [0, 210] },
        ],
      },
      [400, 520],
      draggable,
    ),
    group('switch', [0, 0], [button('up', -40, '▲', 1), button('down', -170, '▼', 2)]),
  ],
  { askY: 290, tick: [230, 110] },
);
